namespace Quarn.Objects;

/// <summary>Finds a thing room near the spot where it would land, so that it is seen there and buries nothing.</summary>
[FilledAtStart]
static class RoomBeside
{
    const float Stride = 0.1f, Farthest = 5f, MostOnTable = 2.8f;
    const float Unnoticed = 0.3f; // Of the box around a drawing, which is never full.
    const float WayPerShare = 8f; // The thing goes 0.8 aside rather than have another tenth of it hidden.
    const float Lost = 0.7f; // Where more is hidden, it goes only if there is no other place near here.
    const float DeepestTable = 0.2f, Sole = 0.1f, HighestStage = 2f;
    const float HalfHidden = 0.5f;
    const float FarthestOnTable = 1.5f; // Where a table has no room so near, the thing goes onto the floor before it.

    // From the nearest on. A step to the front or back counts threefold, as it hides more.
    static readonly (Vector2 Way, float Length)[] Ways =
    [
        .. from column in Steps(Stride)
           from row in Steps(3f * Stride)
           let length = new Vector2(column, 3f * row).Length()
           where length < Farthest
           orderby length, row, column
           select (new Vector2(column, row), length),
    ];

    /// <summary>Whether it is a floor, also that of a cabin, a rink or a pool.</summary>
    public static bool IsFloor(SurfaceCollider surface) =>
        IsDeep(surface) && (surface.Type is SurfaceType.Normal or SurfaceType.Elevator
            || (surface.IsWaterOrIce && surface.Owner.DepthSorting.SortingType == DepthSort.SortType.None));

    /// <summary>Whether it is a table, a tub or the like, with little room.</summary>
    public static bool IsScarceOn(SurfaceCollider surface) =>
        surface.Type is SurfaceType.Counter or SurfaceType.Shelf or SurfaceType.WrappingArea or SurfaceType.Slope
            or SurfaceType.CharacterFloor or SurfaceType.BobSurface
        || (surface.Type is SurfaceType.Normal or SurfaceType.Water && !IsFloor(surface));

    /// <summary>
    /// The best place. Null if a table is so full that the thing would be lost or bury another wherever it went near here; on a
    /// full floor, it goes where most is seen.
    /// </summary>
    /// <param name="isWish">A child wants it there, so it stays near, and goes only if something would vanish.</param>
    public static Vector2? Near(
        Vector2 place, PlaysetObject thing, WorldSurface ground, Among among = Among.Everything, bool isWish = false)
    {
        var isDeep = IsDeep(ground.SurfaceCollider);
        // On a table, a pet may stand among food.
        var goesClearOfFaces = thing is IPerson || (thing.IsCreature && ground.SurfaceCollider.IsSeat);
        var farthest = isWish && !isDeep && !goesClearOfFaces ? FarthestOnTable : Farthest;
        var crowd = new Crowd(thing, ground, place, farthest, among);
        var mostHidden = among is Among.Everything or Among.AllButHeldThings ? Unnoticed : HalfHidden;
        if (isWish && crowd.HiddenAt(place) < mostHidden && !crowd.IsBehindFrontAt(place)) return place;

        var isAlone = ground.DepthSorting.SortingType == DepthSort.SortType.None && !IsStage(ground.SurfaceCollider);
        var most = isAlone ? float.PositiveInfinity : isDeep ? Farthest : MostOnTable;
        Span<float> costs = stackalloc float[Ways.Length];
        costs.Fill(float.NaN);
        using var trial = new Trial(thing.Node);
        thing.Node.LocalAngle = thing.SurfaceRotation;

        // Whether the ground is free takes longest to find out, so it is asked only about the best way left.
        while (BestOf(costs) is { } best)
        {
            var (way, _) = Ways[best];
            var spot = thing.Node.Position2D = Beside(way);
            var isFree = isDeep ? IsOnFreeGround() : (way == default || IsOnTable()) && !(thing is Item && crowd.HidesAt(spot));
            if (isFree && !crowd.IsBehindFrontAt(spot)) return spot;

            costs[best] = float.PositiveInfinity;
        }
        return null;

        int? BestOf(Span<float> costs)
        {
            var (best, least) = ((int?)null, most);
            for (var i = 0; i < Ways.Length; i++)
            {
                var (way, length) = Ways[i];
                if (length >= least || length > farthest) break;
                if (way.Y != 0f && !isDeep) continue;

                if (float.IsNaN(costs[i])) costs[i] = CostOf(way, length);
                if (costs[i] < least) (best, least) = (i, costs[i]);
            }
            return best;
        }

        float CostOf(Vector2 way, float length)
        {
            var hidden = crowd.HiddenAt(Beside(way));
            var tolerated = goesClearOfFaces ? Unnoticed : mostHidden;
            var lost = goesClearOfFaces && !isDeep ? HalfHidden : Lost; // Before a full bench there is more room.
            return length + WayPerShare * MathF.Max(0f, hidden - tolerated) + (hidden > lost ? Farthest : 0f);
        }

        Vector2 Beside(Vector2 way)
        {
            var spot = place + way + new Vector2(0f, Rise(ground.SurfaceCollider, place.X, place.X + way.X));
            if (!ground.SurfaceCollider.IsWaterOrIce) return spot;

            thing.Node.Position2D = spot; // Beside a sloping shore it lands lower.
            return thing.Fall.LandingPoint(thing.Footprint.Min, ground.SurfaceCollider, out _);
        }

        bool IsOnTable()
        {
            var (foot, top) = (thing.Footprint, ground.SurfaceCollider.Collider.Bounds);
            return foot.Min.X >= top.Min.X && foot.Max.X <= top.Max.X
                && SurfaceChoice.Takes(thing, ground, new(foot.Center.X, foot.Min.Y));
        }

        bool IsOnFreeGround()
        {
            var (foot, room) = (thing.Footprint, ground.SurfaceCollider.Collider.Bounds);
            return foot.Min.Y >= room.Min.Y - HidingPlaces.MostBeyondEdge && foot.Min.Y <= room.Max.Y
                && IsOnTable() && !IsOverWater(ground, foot);
        }
    }

    static IEnumerable<float> Steps(float stride)
    {
        for (var step = -MathF.Floor(Farthest / stride); step * stride <= Farthest; step++) yield return step * stride;
    }

    static bool IsDeep(SurfaceCollider surface) =>
        surface.Type != SurfaceType.Slope && surface.Collider.Bounds.Height > DeepestTable;

    // Whether there is a dry floor right before this one, a step lower.
    static bool IsStage(SurfaceCollider ground)
    {
        var boards = ground.Collider.Bounds;
        foreach (var floor in WorldSurface.WorldColliders)
            if (floor.Type == SurfaceType.Normal && IsFloor(floor)
                && floor is { Collider.Bounds: var lower, WorldSurface: { } before }
                && boards.Min.Y - lower.Max.Y is > 0f and < HighestStage
                && lower.Min.X <= boards.Min.X && lower.Max.X >= boards.Max.X)
                return !IsOverWater(before, boards with { Min = boards.Min with { Y = lower.Max.Y - Sole } });
        return false;
    }

    static float Rise(SurfaceCollider surface, float from, float to) =>
        surface is { Type: SurfaceType.Slope, Collider: PolygonCollider slope }
        && (TopEdge.Over(slope, from), TopEdge.Over(slope, to)) is ({ Height: var start }, { Height: var end })
            ? end - start
            : 0f;

    // What stands in front of a pool may hide some of it.
    static bool IsOverWater(WorldSurface ground, Rect body)
    {
        var foot = body with { Max = body.Max with { Y = body.Min.Y + Sole } };
        foreach (var patch in WorldSurface.WorldColliders)
            if (patch.IsWaterOrIce && patch.WorldSurface != ground && patch.Collider.Bounds.Overlaps(foot)) return true;
        return false;
    }
}
