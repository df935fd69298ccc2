namespace Quarn.Objects;

/// <summary>Sees to it that nothing lands where it would be lost behind something bigger.</summary>
static class HidingPlaces
{
    const float Slack = 0.05f;
    const float JustInFront = 0.001f;

    /// <summary>Moves each hidden hit to the foot of what hides it, or strikes it out when there is no ground there.</summary>
    public static void KeepInSight(CollisionDetector detector, List<CollisionHit> hits)
    {
        var hiders = new List<CollisionArea>();
        for (var i = hits.Count - 1; i >= 0; i--)
        {
            if (InSight(detector, hits[i], hiders) is { } hit) hits[i] = hit;
            else hits.RemoveAt(i);
        }
    }

    static CollisionHit? InSight(CollisionDetector detector, CollisionHit found, List<CollisionArea> hiders)
    {
        var thing = detector.Thing;
        using var trial = new Trial(thing.Node);
        thing.Node.Position2D = detector.GetClampedPosition(found.Collider, found.Point);

        hiders.Clear();
        SceneBlocker.DoesOverlapWithSceneBlockers(detector.GroundCollisionBox!, found.Collider.Node.Z, thing.Node, hiders);
        if (InFrontOf(hiders, detector, found) is not { } hit) return null;
        if (thing.DepthSorting.SortArea is not { } sortArea) return hit;

        hiders.Clear();
        DepthSort.SmallerThanOtherObject(sortArea, hit.Collider.Node.Z, hiders);
        return InFrontOf(hiders, detector, hit);
    }

    static CollisionHit? InFrontOf(List<CollisionArea> hiders, CollisionDetector detector, CollisionHit hit) =>
        hiders.Count == 0 ? hit : GroundAt(CollisionArea.LowestYInSet(hiders), detector);

    static CollisionHit? GroundAt(float height, CollisionDetector detector)
    {
        var foot = detector.Footprint;
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var collider = surface.Collider;
            if (detector.IsInLayerMask(collider.Node) && detector.IsAllowedToAttach(surface.Owner)
                && IsNear(collider, foot.Min.X, height) && IsNear(collider, foot.Max.X, height))
                return new(collider, new(foot.Center.X, height - JustInFront));
        }
        return null;
    }

    static bool IsNear(Collider collider, float x, float y) =>
        collider.Contains(new(x, y - Slack)) || collider.Contains(new(x, y + Slack));
}
