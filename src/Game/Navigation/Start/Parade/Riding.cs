namespace Quarn.Navigation;

static class Riding
{
    /// <summary>Puts the rider onto the first surface of a horse or vehicle at once: sitting, lying or standing.</summary>
    public static void Carry(this Item mount, Character rider)
    {
        var surface = mount.Node.GetInChildren<WorldSurface>()!;
        var collider = surface.SurfaceCollider.Collider;
        rider.AttachTo(surface.Node);
        rider.Node.LocalAngle = 0f;
        var top = collider.Bounds.Center with { Y = collider.Bounds.Max.Y };
        var headEnd = top with { X = surface.BedHeadSide == DirectionX.Left ? collider.Bounds.Min.X : collider.Bounds.Max.X };
        var (anchor, place) = surface.Type switch
        {
            SurfaceType.Bed => (headEnd, rider.GetBedPos(collider, Vector2.Zero, surface.BedHeadSide)),
            SurfaceType.Chair => (top, rider.GetSitPos(collider, Vector2.Zero, surface.Type)),
            _ => (top, top),
        };

        // Those places are for a rider of full size, and the parade is drawn smaller.
        rider.Node.Position2D = Vector2.Lerp(anchor, place, rider.Node.Scale.Y);
    }

    /// <summary>Has the spot wear the item, without a flight across the screen.</summary>
    public static void PutOn(this WearSpot spot, Item item)
    {
        item.Node.Position2D = spot.Node.Position2D;
        item.AttachTo(spot.Node);
    }
}
