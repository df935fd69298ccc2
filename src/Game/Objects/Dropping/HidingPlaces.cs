namespace Quarn.Objects;

/// <summary>Keeps a dropped thing from landing where it would be lost behind something bigger.</summary>
sealed class HidingPlaces(CollisionDetector detector, FallPurpose purpose)
{
    /// <summary>So far beyond an edge of its ground may a thing stand, to be in front of one that stands at that edge.</summary>
    public const float MostBeyondEdge = Slack + JustInFront;

    const float Slack = 0.05f;
    const float JustInFront = 0.001f;

    readonly List<CollisionArea> hiders = [];
    List<ComponentContainer>? fixtures; // Listed when first asked for.

    /// <summary>Moves each hidden hit to the foot of what hides it.</summary>
    /// <param name="mayStrikeOut">Gives up a hit where there is no ground at that foot, even the last one.</param>
    public void KeepInSight(List<CollisionHit> hits, bool mayStrikeOut)
    {
        for (var i = hits.Count - 1; i >= 0; i--)
        {
            if (InSight(hits[i]) is { } hit) hits[i] = hit;
            else if (mayStrikeOut || hits.Count > 1) hits.RemoveAt(i);
        }
    }

    /// <summary>Whether the thing would be lost there.</summary>
    public bool Contain(CollisionHit hit) => InSight(hit) != hit;

    static bool IsNear(Collider collider, float x, float y) =>
        collider.Contains(new(x, y - Slack)) || collider.Contains(new(x, y + Slack));

    CollisionHit? InSight(CollisionHit hit)
    {
        using var trial = new Trial(detector.Node);
        detector.Node.LocalAngle = detector.Thing.SurfaceRotation;
        detector.Node.Position2D = detector.GetClampedPosition(hit.Collider, hit.Point);

        FindHiders(hit.Collider);
        if (hiders.Count == 0) return hit;
        if (GroundAt(CollisionArea.LowestYInSet(hiders)) is not { } inFront) return null;

        // The new spot may be hidden by something further in front.
        return inFront.Point.Y < hit.Point.Y ? InSight(inFront) ?? inFront : inFront;
    }

    void FindHiders(Collider ground)
    {
        var depth = ground.Node.Z;
        hiders.Clear();
        SceneBlocker.DoesOverlapWithSceneBlockers(detector.GroundCollisionBox!, depth, detector.Node, hiders);
        if (detector.Owner.DepthSorting.SortArea is { } sortArea) DepthSort.SmallerThanOtherObject(sortArea, depth, hiders);

        if (detector.Owner is not (Item { IsRug: true } or Item { MayHideThings: true })) return;

        foreach (var fixture in fixtures ??= AllFixtures())
            if (fixture.Node.Z < depth && fixture.HidingArea is { } area
                && !ground.Node.IsWithin(fixture.Node) && WouldBury(fixture, area)) hiders.Add(area);
    }

    static List<ComponentContainer> AllFixtures()
    {
        List<ComponentContainer> fixtures = [];
        foreach (var item in Item.AllItemsInScene)
            if (!item.Drag.Enabled || item.IsRug) fixtures.Add(item);
        for (var root = SceneDepthHandler.Instance.BaseDepthHandlers.First; root is not null; root = root.Next)
            if (root.Value.Owner is not PlaysetObject and var prop) fixtures.Add(prop);
        return fixtures;
    }

    /// <summary>
    /// Whether something fixed would cover the touch area of the dropped thing, or of anything that it carries. Testing the foot
    /// alone is not enough: a rug lies below its foot, and a load may stick out beside it.
    /// </summary>
    bool WouldBury(ComponentContainer fixture, CollisionArea itsFoot)
    {
        if (detector.Footprint.Min.Y < itsFoot.WorldRect.Min.Y - JustInFront / 2f) return false;
        if (fixture.Node.IsWithin(detector.Node) || fixture.Node.Get<TouchInputParser>()?.CBArea is not { } cover) return false;
        if (fixture is Item { Pile: { } other } && detector.Owner is Item { Pile: { } own }) // The newer rug lies on top.
            return other.SurfaceCollider.Collider.Bounds.Overlaps(own.SurfaceCollider.Collider.Bounds);

        foreach (var carried in detector.Owner.DepthSorting.AttachedBases)
            if (Covers(cover, carried)) return true;
        return Covers(cover, detector.Owner);
    }

    static bool Covers(CollisionArea cover, ComponentContainer thing) =>
        thing is PlaysetObject { Node.ActiveInTree: true, TouchParser.CBArea.WorldRect: var grip }
        && cover.Contains(grip.Center) && cover.GetWorldWidth() > grip.Width / 2f;

    /// <summary>The frontmost ground at this height that takes the thing: the rug rather than the floor under it.</summary>
    CollisionHit? GroundAt(float height)
    {
        var foot = detector.Footprint;
        var point = new Vector2(foot.Center.X, height - JustInFront);
        Collider? nearest = null;
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var collider = surface.Collider;
            if (!detector.IsInLayerMask(collider.Node)) continue;
            if (nearest is not null && collider.Node.Z >= nearest.Node.Z) continue;

            var bearsFoot = IsNear(collider, foot.Min.X, height) && IsNear(collider, foot.Max.X, height);
            if (bearsFoot && Takes(surface, point)) nearest = collider;
        }
        return nearest is null ? null : new(nearest, point);
    }

    bool Takes(SurfaceCollider surface, Vector2 point) =>
        detector.IsAllowedToAttach(surface.Owner, purpose) && SurfaceChoice.Takes(detector.Thing, surface.WorldSurface!, point);
}
