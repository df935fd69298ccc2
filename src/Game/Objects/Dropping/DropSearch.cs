using System.Runtime.InteropServices;

namespace Quarn.Objects;

/// <summary>Finds everything that a thing could land on from where it was let go.</summary>
sealed class DropSearch(CollisionDetector detector, FallPurpose purpose)
{
    const float CastHeight = 0.01f;
    const float Slack = 0.05f;
    const float BackWall = 0.5f; // A pool is drawn this far beyond its patch, and nothing should stand on that.
    const float JustBeside = 0.2f;
    const float LongestLeap = 0.5f; // Onto a rug.
    const float Rebound = 0.25f; // The farther beyond an end, the farther inside it lands, or all would heap up on the edge.
    const float ReachIntoCompartment = 0.3f; // Of its height.

    readonly Node node = detector.Node;
    readonly HidingPlaces hidingPlaces = new(detector, purpose);
    readonly List<CollisionHit> hits = [];
    readonly List<Hit> met = [];

    /// <summary>Where a thing goes that was let go beyond an end of the place.</summary>
    public float InsideEnds()
    {
        var foot = detector.UprightFootprint;
        if (ScrollingBackground.GetInstance()?.Range is not { } place) return node.X;

        var (beyondLeft, beyondRight) = (place.LeftMostClampX - foot.Min.X, foot.Max.X - place.RightMostClampX);
        return node.X + (beyondLeft > 0f ? (1f + Rebound) * beyondLeft + Slack
            : beyondRight > 0f ? -(1f + Rebound) * beyondRight - Slack : 0f);
    }

    /// <param name="clamp">First raises the thing into the place, if it was let go below.</param>
    public ReadOnlySpan<CollisionHit> Run(bool clamp, bool up)
    {
        using var trial = new Trial(node);
        node.LocalAngle = detector.Thing.SurfaceRotation;
        node.LocalScale = detector.Thing.GetOriginalRootObjectScale();
        if (clamp) RaiseIntoPlace();

        // First all that could bear the thing. Of two hits on one surface the first stays.
        hits.Clear();
        // Over a step it is meant for the lower ground, not for what it dips into.
        if (!AddSurfacesUnderfoot(up)) AddSurfacesAround();
        AddCastHits(up);
        if (!up) AddTopsWithinReach(); // Replaces the hit of a top that is also below, by one within reach of the hand.

        // Then what was not meant goes. Floors go before hidden hits are moved, for those may end on the floor,
        // and must stay there.
        PreferWaterAndIce(up);
        if (!up && !detector.Thing.IsInWater) PreferLowTops(); // After the pools: a raft on one is a low top too.
        hidingPlaces.KeepInSight(hits, mayStrikeOut: !clamp); // On the last try, half hidden is better than in the air.
        if (!up) KeepToCompartment(); // Last, for a lower board that is shut away must not take a thing from the upper one.
        return CollectionsMarshal.AsSpan(hits);
    }

    static Vector2? RayDown(Vector2 from, Collider onto) => onto.Raycast(from, -Vector2.UnitY)?.Point;

    static WorldSurface? SurfaceOf(CollisionHit hit) => hit.Collider.Node.Get<WorldSurface>();

    void RaiseIntoPlace()
    {
        if (ScrollingBackground.GetInstance()?.Range is { ClampArea.WorldRect.Min.Y: var front })
            node.Y += MathF.Max(0f, front - detector.Footprint.Min.Y);
    }

    /// <returns>Whether the thing hangs over a step, and can stand on the lower one.</returns>
    bool AddSurfacesUnderfoot(bool up)
    {
        var foot = detector.Footprint;
        var stepsDown = false;
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var collider = surface.Collider;
            if (!detector.IsInLayerMask(collider.Node)) continue;

            var (holdsLeft, holdsRight) = (collider.Contains(foot.Min), collider.Contains(foot.BottomRight));
            if (!(holdsLeft || holdsRight) || !detector.IsAllowedToAttach(surface.Owner, purpose)) continue;

            if (holdsLeft && holdsRight) hits.Add(new(collider, foot.Min));
            else if (!up && RayDown(holdsLeft ? foot.BottomRight : foot.Min, collider) is { } step && step.Y < foot.Min.Y
                && Holds(collider, step, holdsLeft ? DirectionX.Left : DirectionX.Right))
            {
                hits.Add(new(collider, step));
                stepsDown = true;
            }
        }
        return stepsDown;
    }

    /// <summary>
    /// A thing whose middle is in a table top was meant to go onto it. Floors are left out: all things reach into them.
    /// </summary>
    void AddSurfacesAround()
    {
        var middle = detector.Footprint.Center;
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var collider = surface.Collider;
            if (!(detector.LayerMask & ~LayerFlags.Normal).Holds(collider.Node.Layer) || !collider.Contains(middle)) continue;
            if (surface.IsWaterOrIce || !detector.IsAllowedToAttach(surface.Owner, purpose)) continue;

            if (Holds(collider, middle, DirectionX.Both)) AddOnce(collider, middle);
        }
    }

    void AddCastHits(bool up)
    {
        foreach (var hit in Cast(up ? Vertical.Up : Vertical.Down))
        {
            if (!CanTake(hit.Collider) || IsBesidePatch(hit.Collider)) continue;

            if ((up ? hit.Point : LowerToCorners(hit.Collider, hit.Point)) is { } point) AddOnce(hit.Collider, point);
        }
    }

    void AddTopsWithinReach()
    {
        var foot = detector.Footprint;
        foreach (var (collider, _, _) in Cast(Vertical.Up))
        {
            if (collider.Node.Get<WorldSurface>() is not { SurfaceCollider.Reach: > 0f and var reach }) continue;
            if (IsBeside(collider, JustBeside)) continue;

            var x = Maths.MoveTowards(foot.Center.X, collider.Bounds.Center.X, IsBeside(collider) ? JustBeside : 0f);
            if (RayDown(new(x, collider.Bounds.Max.Y + Slack), collider) is not { } top) continue;
            if (top.Y - foot.Min.Y > reach || !CanTake(collider)) continue;

            hits.RemoveAll(hit => hit.Collider == collider);
            hits.Add(new(collider, top));
        }
    }

    /// <summary>
    /// Of two boards with the hand between them, drops the upper one unless the hand is near it: what is let go in a compartment
    /// is meant for its floor. The lower board may also be a stool in front.
    /// </summary>
    void KeepToCompartment()
    {
        var sole = detector.Footprint.Min.Y;
        for (var i = hits.Count - 1; i >= 0; i--)
        {
            var upper = hits[i];
            if (upper.Point.Y > sole && FurnitureOf(upper) is not null
                && hits.Exists(lower => IsMeantRatherThan(upper, lower, sole))) hits.RemoveAt(i);
        }
    }

    bool IsMeantRatherThan(CollisionHit upper, CollisionHit lower, float sole)
    {
        var height = upper.Point.Y - lower.Point.Y;
        if (height <= Slack || upper.Point.Y - sole <= ReachIntoCompartment * height || IsBeside(lower.Collider)) return false;

        // But a cabin's seat reaches as far down to the cabin's floor as any chair.
        if (SurfaceOf(upper)!.SurfaceCollider.IsSeat && SurfaceOf(lower) is { SurfaceCollider.IsGround: true }) return false;

        var isSameOrInFront = FurnitureOf(lower) is { } furniture
            && (furniture == FurnitureOf(upper) || furniture.Node.Z < upper.Collider.Node.Z);
        return isSameOrInFront && SurfaceChoice.Takes(detector.Thing, SurfaceOf(lower)!, lower.Point);
    }

    /// <summary>What the hit's top belongs to; null for ground that reaches for nothing.</summary>
    static ComponentContainer? FurnitureOf(CollisionHit hit) =>
        SurfaceOf(hit) is { SurfaceCollider.Reach: > 0f } top ? top.GetBaseObject() : null;

    /// <summary>
    /// Drops the floor from the hits when a thing is let go over a pool or rink that lies in it. Only a thing whose foot is on
    /// the floor behind or in front of the pool was meant to stay dry.
    /// </summary>
    void PreferWaterAndIce(bool up)
    {
        var index = hits.FindIndex(hit => SurfaceOf(hit) is { SurfaceCollider.IsWaterOrIce: true, OwnerItem: null });
        if (index < 0) return;

        var patch = hits[index];
        var sole = detector.Footprint.Min.Y;
        hits.RemoveAll(hit => SurfaceOf(hit) is { Type: SurfaceType.Normal, OwnerItem: null }
            && hit.Collider.Bounds.Overlaps(patch.Collider.Bounds)
            && (up || sole > hit.Point.Y + Slack || sole < patch.Point.Y + BackWall));
    }

    /// <summary>
    /// Drops the floor from the hits when an item is let go over a low table, or somebody over a pair of skis. In the picture
    /// the floor behind these lies above their top, and would be hit first.
    /// </summary>
    void PreferLowTops()
    {
        var floor = hits.FindIndex(hit =>
            SurfaceOf(hit) is { Type: SurfaceType.Normal or SurfaceType.Water or SurfaceType.Ice, OwnerItem: null });
        if (floor < 0) return;

        var (sole, floorHeight) = (detector.Footprint.Min.Y, hits[floor].Point.Y);
        var comesFromAbove = sole > floorHeight + Slack;
        if (hits.Exists(IsMeant)) hits.RemoveAt(floor);

        bool IsMeant(CollisionHit hit) =>
            hit.Collider.Node.Get<WorldSurface>() is { SurfaceCollider.Reach: > 0f and var reach } top
            && (detector.Thing is Item || top.Type == SurfaceType.CharacterFloor)
            && hit.Point.Y < floorHeight && (comesFromAbove || sole - hit.Point.Y <= reach) && !IsBeside(hit.Collider, JustBeside)
            && SurfaceChoice.Takes(detector.Thing, top, hit.Point);
    }

    List<Hit> Cast(Vertical way)
    {
        var foot = detector.Footprint;
        var sole = foot.Center with { Y = foot.Min.Y };
        node.World.Colliders.BoxCast(sole, new(foot.Width, CastHeight), way, new((int)detector.LayerMask), met);
        return met;
    }

    // A table catches a thing that would just miss it, but a rug or a pool does not: a sofa over its end would leap far aside.
    // Nor does a slope, or the thing would come down beside its outline, and fall through the mountain.
    bool IsBesidePatch(Collider collider) => collider.Node.Get<WorldSurface>() switch
    {
        { Type: SurfaceType.Normal, OwnerItem: not null } =>
            IsBeside(collider, MathF.Min(0f, LongestLeap - detector.Footprint.Width / 2f)),
        { SurfaceCollider.IsWaterOrIce: true, OwnerItem: null } or { Type: SurfaceType.Slope } => IsBeside(collider),
        _ => false,
    };

    bool IsBeside(Collider collider, float margin = 0f) =>
        MathF.Abs(detector.Footprint.Center.X - collider.Bounds.Center.X) > collider.Bounds.Width / 2f + margin;

    // A hat or a photo is squeezed into a narrower bin, if it is let go right over that.
    bool HasRoom(Collider collider) =>
        (collider.Node.Get<ComponentContainer>()?.GetPart<SurfaceCollider>() is { } surface
            && SurfaceChoice.IsWideEnough(surface, detector.Thing, detector.GroundCollisionBox!.GetWidth()))
        || (collider.Node.Get<ISwallower>() is not null && !IsBeside(collider));

    bool CanTake(Collider collider) =>
        HasRoom(collider)
        && !LayerFlags.IgnoreRaycast.Holds(collider.Node.Layer)
        && collider.Node.Get<ComponentContainer>() is { } place && place.GetPart<SurfaceCollider>() is not null
        && detector.IsAllowedToAttach(place, purpose);

    /// <summary>
    /// On uneven ground, lowers the point until neither corner is in the air. Null if no corner would then be on the collider.
    /// </summary>
    Vector2? LowerToCorners(Collider collider, Vector2 point)
    {
        if (SurfaceOf(new(collider, point)) is { Type: SurfaceType.Slope }) return point; // It bears things by their middle.

        var foot = detector.FootprintOn(collider, node.Position2D);
        var leftHolds = false;
        if (RayDown(foot.BottomRight, collider) is { } right && right.Y + Slack < point.Y)
        {
            point = right;
            leftHolds = Holds(collider, right, DirectionX.Left);
        }

        if (RayDown(foot.Min, collider) is not { } left || left.Y + Slack >= point.Y) return point;

        return leftHolds || Holds(collider, left, DirectionX.Right) ? left : null;
    }

    /// <summary>Whether these corners would be on the collider if the thing stood at the point's height.</summary>
    bool Holds(Collider collider, Vector2 point, DirectionX corners)
    {
        var foot = detector.FootprintOn(collider, point);
        return (!corners.Includes(DirectionX.Left) || collider.Contains(foot.Min))
            && (!corners.Includes(DirectionX.Right) || collider.Contains(foot.BottomRight));
    }

    void AddOnce(Collider collider, Vector2 point)
    {
        foreach (var hit in hits)
            if (hit.Collider == collider) return;
        hits.Add(new(collider, point));
    }
}
