namespace Quarn.Objects;

/// <summary>
/// Finds a thing that is handed out the free spot nearest to where it would fall, so that a child sees each thing that comes.
/// When the table is full, that is on the floor in front of it.
/// </summary>
sealed class RoomBeside(PlaysetObject thing)
{
    const float Stride = 0.2f, Farthest = 6f;
    const float HardlyHidden = 0.2f, HalfHidden = 0.5f, MostlyHidden = 0.65f; // As shares of a drawing.
    const float ShallowestFloor = 0.2f;
    const float JustInFront = 0.05f;

    // From the nearest on. A step to the front or back counts threefold, as it hides more.
    static readonly Vector2[] Ways =
    [
        .. from column in Steps(Farthest)
           from row in Steps(Farthest / 3f)
           orderby new Vector2(column, 3f * row).LengthSquared(), row, column
           select new Vector2(column, row),
    ];

    readonly Crowd crowd = new(thing, Farthest);
    readonly HidingPlaces hidingPlaces = new(thing.WorldCollisionDetector);

    /// <summary>Turns a fall that has just begun towards free room.</summary>
    public static void Turn(PlaysetObject thing)
    {
        if (thing.Fall.MovingToSurface?.WorldSurface is not { } below) return;

        var (outlet, goal, room) = (thing.Node.Position2D, thing.MoveTo, new RoomBeside(thing));
        var isPlain = below.Type is SurfaceType.Normal or SurfaceType.Counter or SurfaceType.Shelf;
        if (isPlain && room.Near(goal, below, HardlyHidden, HardlyHidden) is { } free) room.FallTo(free, below, outlet);
        else if (room.FloorBefore(below, outlet) is var (floor, start)) room.FallTo(room.NearestTo(start, floor), floor, outlet);
    }

    /// <summary>Where a thing that is put onto a surface near this place is seen best.</summary>
    public static Vector2 On(WorldSurface surface, PlaysetObject thing, Vector2 place) =>
        new RoomBeside(thing).NearestTo(place, surface);

    static IEnumerable<float> Steps(float farthest)
    {
        for (var step = -MathF.Round(farthest / Stride); step * Stride <= farthest; step++) yield return step * Stride;
    }

    static bool IsDeep(WorldSurface ground) => ground.SurfaceCollider.Collider.Bounds.Height > ShallowestFloor;

    static bool IsOverWater(WorldSurface ground, Rect foot)
    {
        foreach (var patch in WorldSurface.WorldColliders)
            if (patch.IsWaterOrIce && patch.WorldSurface != ground && patch.Collider.Bounds.Overlaps(foot)) return true;
        return false;
    }

    // In a heap, the newest thing at least is seen.
    Vector2 NearestTo(Vector2 place, WorldSurface ground) =>
        Near(place, ground, HardlyHidden, HardlyHidden)
        ?? Near(place, ground, HalfHidden, HalfHidden)
        ?? Near(place, ground, MostlyHidden, MostlyHidden)
        ?? Near(place, ground, HalfHidden, hiding: float.PositiveInfinity)
        ?? place;

    Vector2? Near(Vector2 place, WorldSurface ground, float hidden, float hiding)
    {
        using var trial = new Trial(thing.Node);
        thing.Node.LocalAngle = thing.SurfaceRotation;
        foreach (var way in Ways)
        {
            if (way.Y != 0f && !IsDeep(ground)) continue;

            thing.Node.Position2D = place + way;
            if (IsWithin(ground) && crowd.HasRoom(ground, hidden, hiding, isMeant: way == default) && Fits(ground)
                && !hidingPlaces.Hide(ground.SurfaceCollider.Collider)) return place + way;
        }
        return null;
    }

    bool IsWithin(WorldSurface ground)
    {
        var (foot, room) = (thing.WorldCollisionDetector.Footprint, ground.SurfaceCollider.Collider.Bounds);
        return foot.Min.X >= room.Min.X && foot.Max.X <= room.Max.X
            && (!IsDeep(ground) || (foot.Min.Y >= room.Min.Y && foot.Min.Y <= room.Max.Y));
    }

    bool Fits(WorldSurface ground)
    {
        var foot = thing.WorldCollisionDetector.Footprint;
        return !IsOverWater(ground, foot) && SurfaceChoice.Takes(thing, ground, new(foot.Center.X, foot.Min.Y));
    }

    /// <summary>The floor under a surface, and where on it something would stand just before the surface's furniture.</summary>
    (WorldSurface Floor, Vector2 Start)? FloorBefore(WorldSurface top, Vector2 outlet)
    {
        if (top.OwnerItem is null && top.Type == SurfaceType.Normal) return (top, thing.MoveTo);

        WorldSurface? floor = null;
        foreach (var ground in WorldSurface.WorldColliders)
        {
            var strip = ground.Collider.Bounds;
            if (ground is not { Type: SurfaceType.Normal, WorldSurface: { OwnerItem: null } surface }) continue;
            if (!IsDeep(surface)) continue;
            if (strip.Min.X > outlet.X || strip.Max.X < outlet.X || strip.Min.Y > outlet.Y) continue;
            if (floor is null || strip.Max.Y > floor.SurfaceCollider.Collider.Bounds.Max.Y) floor = surface;
        }
        if (floor is null) return null;

        var feet = top.DepthSorting.GetBasiestDepthSort()?.GetTheY() ?? float.PositiveInfinity;
        var height = MathF.Min(floor.SurfaceCollider.Collider.Bounds.Max.Y, feet) - JustInFront;
        return (floor, new(outlet.X, height + thing.WorldCollisionDetector.GetOffsetYToTransformWorldPosY()));
    }

    void FallTo(Vector2 spot, WorldSurface ground, Vector2 outlet)
    {
        if (spot == thing.MoveTo && thing.Fall.MovingToSurface == ground.SurfaceCollider) return;

        thing.DepthSorting.DetachFromParentDepthSorter();
        thing.Node.Position2D = spot;
        thing.MoveToCollider(thing.WorldCollisionDetector.Footprint.Min, ground.SurfaceCollider);
        thing.MoveTo = spot; // On a table, the fall has looked for elbowroom by itself.
        thing.Fall.RestartFrom(outlet);
    }
}
