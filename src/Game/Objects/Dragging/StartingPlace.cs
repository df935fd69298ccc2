namespace Quarn.Objects;

/// <summary>Who had a thing when a finger came down on it, and where. What is let go there goes back to that holder.</summary>
readonly record struct StartingPlace(
    ComponentContainer Holder, Vector2 Origin, Vector2 Position, DepthPlace Depth, Rect Body, Vector2 Finger)
{
    const float Sunk = 0.02f;
    const float Nearby = 0.3f;
    const float Unmoved = 0.15f; // What a child moves farther makes way for its neighbours, and may change places with them.
    const float OutOfReach = 3f; // A chair lift's way in a second.

    /// <summary>Null for a thing in the air, and for one that a press does not move.</summary>
    public static StartingPlace? Of(PlaysetObject thing, Vector2 finger)
    {
        if (thing.IsInTheAir || thing.IsPushedAlong) return null;
        if (thing.WorldCollisionDetector.GroundCollisionBox is not { WorldRect: var body }) return null;

        var holder = thing.Holder ?? FloorAt(FootOf(body));
        return holder is null
            ? null
            : new(holder, OriginOf(holder), thing.Node.Position2D, new(thing.DepthSorting), body, finger);
    }

    /// <summary>Whether the thing is seen where it was, and no table or stove lies closer under it than its old place.</summary>
    public bool IsBack(PlaysetObject thing)
    {
        var distance = WayOf(thing).Length();
        return distance < Nearby && !(Holder is Hand && HangsCloseOverTop(thing, distance));
    }

    /// <summary>
    /// Sends the thing back, unless its holder is gone, shut away or full, or something else is meant: to its very spot if it has
    /// hardly moved or would be hidden, else only to the same holder.
    /// </summary>
    /// <param name="isPressed">The finger has kept still, though a chair lift may have carried the thing on.</param>
    public bool TakeBack(PlaysetObject thing, Vector2 finger, bool isPressed)
    {
        if (!Holder.Exists() || !Holder.IsLive || SceneBlocker.Hides(FootOf(Body) + Drift, Holder.Node.Z)) return false;

        // The finger is back, or else the thing, which has glided to the finger meanwhile.
        var way = finger - Finger - Drift;
        if (IsBack(thing) && WayOf(thing).Length() < way.Length()) way = WayOf(thing);
        if (isPressed ? way.Length() >= OutOfReach : way.Length() >= Nearby || IsNearerToRival(thing)) return false;

        var shown = thing.Node.Position2D;
        var isUnmoved = isPressed || way.Length() < Unmoved || StepsBehind(thing, way);
        // Whether the old place wants a thing is measured from there.
        if (isUnmoved) (thing.Node.Position2D, way) = (Position + Drift, Vector2.Zero);
        var isTaken = Offer(thing, FootOf(Body) + Drift + way, isUnmoved ? FallPurpose.PutBack : default);
        if (isTaken) thing.Fall.RestartFrom(shown);
        else thing.Node.Position2D = shown;
        if (isTaken && isUnmoved) Depth.Restore(thing.DepthSorting);
        return isTaken;
    }

    // A chair lift runs on, and a table may be carried off. So all is measured from the holder.
    Vector2 Drift => OriginOf(Holder) - Origin;

    static Vector2 FootOf(Rect body) => body.Center with { Y = body.Min.Y };

    // A hand moves when it is empty, and a seat of a seesaw when somebody is lifted.
    static Vector2 OriginOf(ComponentContainer holder) => (holder.GetBaseObject() ?? holder).Node.Position2D;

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

    static bool HangsCloseOverTop(PlaysetObject thing, float distance)
    {
        var body = thing.WorldCollisionDetector.GroundCollisionBox!.WorldRect;
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var top = surface.Collider.Bounds;
            if (surface.Reach > 0f && body.Center.X > top.Min.X && body.Center.X < top.Max.X
                && body.Min.Y - top.Max.Y is >= 0f and var height && height < distance
                && !surface.Node.IsWithin(thing.Node)) return true;
        }
        return false;
    }

    // Sleepers take nothing new, but keep what they went to bed with.
    static bool TakesBack(IAttachTarget target, AttachableComponent held) => target switch
    {
        Hand { Sleeping: true } or WearSpot { IsOwnerAsleep: true } => true,
        Hand hand => HandSearch.Accepts(hand, held),
        Hook hook => hook.HasPlaceFor(held), // A long towel hangs beyond the reach of its hook.
        _ => target.Wants(held),
    };

    // Measured at the middle, since what lay in a sleeper's arm stands up under the finger.
    Vector2 WayOf(PlaysetObject thing) =>
        thing.WorldCollisionDetector.GroundCollisionBox!.WorldRect.Center - Body.Center - Drift;

    /// <summary>Whether a mouth or a bin, say, would take the thing, and is nearer to the finger than the old place is.</summary>
    bool IsNearerToRival(PlaysetObject thing) =>
        thing.Attachment is { GripPoint: { } finger } held && AttachTargets.Choose(held) is { } rival && rival != Holder
        && Vector2.Distance(finger, rival.Middle ?? rival.Node.Position2D) < WayOf(thing).Length();

    /// <summary>Whether so small a step on a floor hides the thing, as behind the counter before which it stood.</summary>
    bool StepsBehind(PlaysetObject thing, Vector2 way)
    {
        if (Holder is not WorldSurface { DepthSorting.SortingType: DepthSort.SortType.None, SurfaceCollider.Collider: var floor })
            return false;

        var (places, old) = (new HidingPlaces(thing.WorldCollisionDetector, default), FootOf(Body) + Drift);
        if (!places.Contain(new(floor, old + way))) return false;

        using var trial = new Trial(thing.Node);
        thing.Node.Position2D = Position + Drift;
        return !places.Contain(new(floor, old));
    }

    bool Offer(PlaysetObject thing, Vector2 foot, FallPurpose purpose)
    {
        switch (Holder)
        {
            // A seesaw tips as soon as somebody is lifted, and takes nobody else until it rests.
            case WorldSurface surface when surface.IsAllowedToAttach(thing)
                || surface is { SurfaceCollider.IsSeat: true, IsSeatTaken: false }:
                thing.DepthSorting.ForceToFront = false;
                thing.MoveToCollider(foot, surface.SurfaceCollider, purpose);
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
