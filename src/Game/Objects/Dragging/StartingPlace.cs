namespace Quarn.Objects;

/// <summary>Where a thing was resting when a finger came down on it.</summary>
readonly record struct StartingPlace(ComponentContainer Holder, Vector2 Position, Rect Body)
{
    const float Sunk = 0.02f;
    const float Nearby = 0.3f;

    /// <summary>Null for a thing in the air, and for one that a press does not move.</summary>
    public static StartingPlace? Of(PlaysetObject thing)
    {
        if (thing.IsInTheAir || thing.IsPushedAlong) return null;
        if (thing.WorldCollisionDetector.GroundCollisionBox is not { WorldRect: var body }) return null;

        var holder = thing.Holder ?? FloorAt(FootOf(body));
        return holder is null ? null : new(holder, thing.Node.Position2D, body);
    }

    /// <summary>Whether the thing is let go so near that the same holder is meant, and nearer to no mouth or bin.</summary>
    public bool IsMeant(PlaysetObject thing)
    {
        var distance = MovedBy(thing).Length();
        if (distance >= Nearby) return false;
        if (thing.Attachment is not { GripPoint: { } finger } held || AttachTargets.Choose(held) is not { } rival) return true;

        return rival == Holder || distance <= Vector2.Distance(finger, rival.Middle ?? rival.Node.Position2D);
    }

    /// <summary>Sends the thing back there. False when its holder will not have it now.</summary>
    /// <param name="exactly">To the very spot; else only to the same holder.</param>
    public bool TakeBack(PlaysetObject thing, bool exactly)
    {
        if (!Holder.Exists() || !Holder.IsLive) return false;

        var shown = thing.Node.Position2D;
        if (exactly) thing.Node.Position2D = Position; // Whether it is wanted, and where it lands, are measured from here.
        var isTaken = false;
        thing.Fall.LeadsBack = true;
        try
        {
            isTaken = Offer(thing, FootOf(Body) + (exactly ? Vector2.Zero : MovedBy(thing)));
        }
        finally
        {
            thing.Fall.LeadsBack = false;
        }
        if (isTaken) thing.Fall.RestartFrom(shown);
        else thing.Node.Position2D = shown;
        return isTaken;
    }

    // Measured at the middle, since what lay in a sleeper's arm stands up under the finger.
    Vector2 MovedBy(PlaysetObject thing) => thing.WorldCollisionDetector.GroundCollisionBox!.WorldRect.Center - Body.Center;

    static Vector2 FootOf(Rect body) => body.Center with { Y = body.Min.Y };

    // Floors do not adopt what stands on them.
    static ComponentContainer? FloorAt(Vector2 foot)
    {
        foreach (var ground in WorldSurface.WorldColliders)
        {
            var bears = ground.Collider.Contains(foot) || ground.Collider.Contains(foot with { Y = foot.Y - Sunk });
            if (bears && ground.Owner.DepthSorting.SortingType == DepthSort.SortType.None) return ground.Owner;
        }
        return null;
    }

    // Sleepers take nothing new, but keep what they went to bed with.
    static bool TakesBack(IAttachTarget target, AttachableComponent held) => target switch
    {
        Hand { Sleeping: true } or WearSpot { IsOwnerAsleep: true } => true,
        Hand hand => HandSearch.Accepts(hand, held),
        _ => target.Wants(held),
    };

    bool Offer(PlaysetObject thing, Vector2 foot)
    {
        switch (Holder)
        {
            // A seesaw tips as soon as somebody is lifted, and takes nobody else until it rests.
            case WorldSurface surface when surface.IsAllowedToAttach(thing)
                || surface is { SurfaceCollider.IsSeat: true, IsSeatTaken: false }:
                thing.DepthSorting.ForceToFront = false;
                thing.MoveToCollider(foot, surface.SurfaceCollider);
                return true;
            case Container box when thing is Item item && ContainerSearch.Accepts(box, item):
                item.MoveToCollider(foot, box.Surface);
                return true;
            case IAttachTarget target when thing.Attachment is { } held && TakesBack(target, held):
                target.Take(held);
                return true;
            default:
                return false;
        }
    }
}
