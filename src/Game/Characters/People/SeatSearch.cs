namespace Quarn.Characters;

/// <summary>Finds the seat or the bed that would take a character where it is.</summary>
static class SeatSearch
{
    /// <summary>The frontmost seat in reach; of two at the same z, the later in the list.</summary>
    public static SurfaceCollider? FindSeat(Character character)
    {
        SurfaceCollider? front = null;
        foreach (var seat in WorldSurface.ChairColliders)
        {
            if (!Invites(seat, character) || !IsWithinReach(seat, character)) continue;
            if (front is null || seat.Node.Z <= front.Node.Z) front = seat;
        }
        return front;
    }

    public static SurfaceCollider? FindBed(Character character)
    {
        foreach (var bed in WorldSurface.BedColliders)
            if (Invites(bed, character)) return bed;
        return null;
    }

    static bool Invites(SurfaceCollider surface, Character character) =>
        character.SitDetectionArea.Touches(surface.OverlapDetectionArea)
        && character.WorldCollisionDetector.IsAllowedToAttach(surface.Owner);

    static bool IsWithinReach(SurfaceCollider seat, Character character) =>
        seat.Owner.GetBaseObject() is not PlaysetObject { IsBeingTouched: true }
        && !SceneBlocker.DoesOverlapWithSceneBlockers(
            character.WorldCollisionDetector.GroundCollisionBox!, seat.Node.Z, character.Node);
}
