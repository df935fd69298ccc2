namespace Quarn.Characters;

/// <summary>Finds the seat or the bed that would take a character where it is.</summary>
static class SeatSearch
{
    const float NextSeat = 2.5f; // From the middle of one seat to the middle of its neighbour, at most.

    /// <summary>The nearest free seat that the character touches; over a taken one, the free seat beside it.</summary>
    public static SurfaceCollider? FindSeat(Character character)
    {
        SurfaceCollider? best = null, taken = null;
        foreach (var seat in WorldSurface.ChairColliders)
        {
            if (!character.SitDetectionArea.Touches(seat.OverlapDetectionArea)) continue;

            if (seat.WorldSurface is { IsSeatTaken: true }) taken = Nearer(seat, taken, character);
            else if (Allows(seat, character) && IsWithinReach(seat, character)) best = Nearer(seat, best, character);
        }
        return best ?? (taken is null ? null : FindSeatBeside(taken, character));
    }

    /// <summary>Over a taken seat: the nearest x beside those who sit there. A second person would vanish behind them.</summary>
    public static float? FindRoomBeside(Character character)
    {
        SurfaceCollider? taken = null;
        foreach (var seat in WorldSurface.ChairColliders)
            if (seat.WorldSurface is { IsSeatTaken: true } && character.SitDetectionArea.Touches(seat.OverlapDetectionArea))
                taken = Nearer(seat, taken, character);
        if (taken?.Owner.GetBaseObject() is not { } furniture) return null;

        var own = character.Footprint;
        var sitters = new List<Rect>();
        foreach (var carried in furniture.DepthSorting.AttachedBases)
            if (carried is Character { HeldBy: null, Footprint: var sitter }
                && sitter.Min.Y < own.Max.Y && own.Min.Y < sitter.Max.Y)
                sitters.Add(sitter);
        if (!sitters.Exists(own.Overlaps)) return null;

        var (left, right) = (StepAside(own, sitters, -1f), StepAside(own, sitters, 1f));
        return own.Center.X - left < right - own.Center.X ? left : right;
    }

    /// <param name="finger">
    /// The bed under it comes first: an adult held by the head hangs far below it, perhaps down to the lower bunk.
    /// </param>
    public static SurfaceCollider? FindBed(Character character, Vector2? finger)
    {
        SurfaceCollider? touched = null, pointedAt = null;
        foreach (var bed in WorldSurface.BedColliders)
        {
            if (!Allows(bed, character) || bed.IsShutAway) continue;

            if (finger is { } point && bed.OverlapDetectionArea?.Contains(point) == true) pointedAt = bed;
            if (character.SitDetectionArea.Touches(bed.OverlapDetectionArea)) touched = Nearer(bed, touched, character);
        }
        return pointedAt ?? touched;
    }

    static float StepAside(Rect own, List<Rect> sitters, float way)
    {
        const float Elbowroom = 0.5f, Slack = 0.01f; // Heads are wider than feet.
        var x = own.Center.X;
        while (sitters.FindIndex(IsInTheWay) is >= 0 and var i) x = sitters[i].Center.X + way * RoomFor(sitters[i]);
        return x;

        float RoomFor(Rect sitter) => (sitter.Width + own.Width) / 2f + Elbowroom;
        bool IsInTheWay(Rect sitter) => MathF.Abs(sitter.Center.X - x) < RoomFor(sitter) - Slack;
    }

    static SurfaceCollider? FindSeatBeside(SurfaceCollider taken, Character character)
    {
        SurfaceCollider? best = null;
        foreach (var seat in WorldSurface.ChairColliders)
        {
            var isBeside = seat.Owner.GetBaseObject() == taken.Owner.GetBaseObject()
                && Vector2.Distance(seat.Collider.Bounds.Center, taken.Collider.Bounds.Center) <= NextSeat;
            if (isBeside && Allows(seat, character) && IsWithinReach(seat, character)) best = Nearer(seat, best, character);
        }
        return best;
    }

    static bool Allows(SurfaceCollider surface, Character character) =>
        !character.IsInWater && !Immersion.IsOnTheBottom(surface.Node)
        && character.WorldCollisionDetector.IsAllowedToAttach(surface.Owner);

    static bool IsWithinReach(SurfaceCollider seat, Character character) =>
        seat.Owner.GetBaseObject() is not PlaysetObject { IsBeingTouched: true }
        && !SceneBlocker.DoesOverlapWithSceneBlockers(
            character.WorldCollisionDetector.GroundCollisionBox!, seat.Node.Z, character.Node);

    /// <summary>Of two that are about as near, the one in front.</summary>
    static SurfaceCollider Nearer(SurfaceCollider one, SurfaceCollider? other, Character character)
    {
        const float AboutAsNear = 0.15f;
        if (other is null) return one;

        var lead = Distance(other) - Distance(one);
        return (MathF.Abs(lead) < AboutAsNear ? one.Node.Z <= other.Node.Z : lead > 0f) ? one : other;

        float Distance(SurfaceCollider surface) =>
            Vector2.Distance(surface.Collider.Bounds.Center, character.SitDetectionArea.GetWorldCenter());
    }
}
