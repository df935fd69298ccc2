namespace Quarn.Objects;

/// <summary>
/// Lets a thing land a little beside the spot where it was let go on a crowded table, if it would vanish there or hide another.
/// </summary>
static class Elbowroom
{
    const float Farthest = 0.8f;
    const float MostHidden = 0.35f; // Of the box around a drawing, which is never full.
    const float Stride = 0.1f;
    const float DeepestTable = 0.2f;

    /// <summary>The place nearest to where the thing would land, on the surface that it is already attached to.</summary>
    public static Vector2 NearestPlace(PlaysetObject thing, SurfaceCollider top)
    {
        var (place, strip) = (thing.MoveTo, top.Collider.Bounds);
        var isTable = top.Type is SurfaceType.Counter or SurfaceType.Shelf
            || (top.Type == SurfaceType.Normal && strip.Height < DeepestTable);
        if (!isTable || thing is not Item || thing.DepthSorting.ParentCC != top.Owner) return place;
        if (BoxAt(place, thing) is not { } own) return place;

        var neighbours = NeighboursOf(thing);
        var foot = thing.WorldCollisionDetector.FootprintOn(top.Collider, place);
        var (best, least) = (0f, float.PositiveInfinity);
        for (var step = 0; step * Stride <= 2f * Farthest && least > MostHidden; step++)
        {
            var shift = (step + 1) / 2 * (step % 2 == 0 ? Stride : -Stride);
            if (shift != 0f && (foot.Min.X + shift < strip.Min.X || foot.Max.X + shift > strip.Max.X)) continue;

            var way = new Vector2(shift, 0f);
            var hidden = MostHiddenShare(new(own.Min + way, own.Max + way), neighbours);
            if (hidden < least) (best, least) = (shift, hidden);
        }
        return place with { X = place.X + best };
    }

    /// <summary>All others on the table, from the back to the front.</summary>
    static List<(Rect Box, bool IsBehind)> NeighboursOf(PlaysetObject thing)
    {
        var neighbours = new List<(Rect, bool)>();
        var isBehind = true;
        foreach (var node in thing.Node.Parent!.Children)
        {
            if (node == thing.Node) isBehind = false;
            else if (node.Active && node.Get<PlaysetObject>() is { } other
                     && BoxAt(other.Falling ? other.MoveTo : node.Position2D, other) is { } box) neighbours.Add((box, isBehind));
        }
        return neighbours;
    }

    /// <summary>How much would be covered of the thing or, if that is more, of a neighbour that it covers.</summary>
    static float MostHiddenShare(Rect own, List<(Rect Box, bool IsBehind)> neighbours)
    {
        var (ofThing, most) = (0f, 0f);
        for (var i = 0; i < neighbours.Count; i++)
        {
            var (box, isBehind) = neighbours[i];
            if (!isBehind) ofThing += ShareOf(own, box);
            else if (ShareOf(box, own) is > 0f and var share)
            {
                for (var j = i + 1; j < neighbours.Count; j++) share += ShareOf(box, neighbours[j].Box);
                most = MathF.Max(most, share);
            }
        }
        return MathF.Max(most, ofThing);
    }

    static float ShareOf(Rect hidden, Rect hider)
    {
        var common = Vector2.Min(hidden.Max, hider.Max) - Vector2.Max(hidden.Min, hider.Min);
        return common is { X: > 0f, Y: > 0f } ? common.X * common.Y / (hidden.Width * hidden.Height) : 0f;
    }

    /// <summary>The box around the thing's drawing and load, once it stands at this place and has shrunk again.</summary>
    static Rect? BoxAt(Vector2 place, PlaysetObject thing)
    {
        using var trial = new Trial(thing.Node);
        (thing.Node.Position2D, thing.Node.LocalAngle) = (place, thing.SurfaceRotation);
        if (thing.Node.DrawnBounds() is not { Rect: var drawn }) return null;

        return new(place + (drawn.Min - place) / thing.Enlargement, place + (drawn.Max - place) / thing.Enlargement);
    }
}
