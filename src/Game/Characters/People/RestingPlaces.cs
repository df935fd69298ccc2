namespace Quarn.Characters;

/// <summary>Where a character's feet must be for it to sit or lie on a surface that may be tilted or mirrored.</summary>
static class RestingPlaces
{
    /// <summary>
    /// The position in the middle of a chair, or on a sofa where the character was let go, kept within its ends.
    /// </summary>
    public static Vector2 OnSeat(Character character, Collider seat, SurfaceType type)
    {
        var (left, right) = TopOf(seat);
        var x = type == SurfaceType.Chair ? (left.X + right.X) / 2f : character.StandingPlace(seat, left).X;
        var spot = Maths.Lerp(left, right, Maths.InverseLerp(left.X, right.X, x));
        return spot - UpFrom(left, right) * character.SitDetectionArea.LocalRect.Max.Y;
    }

    /// <summary>The position that puts the top of the head at the bed's head end, so that every chin meets the blanket.</summary>
    public static Vector2 InBed(Character character, Collider mattress, DirectionX headSide)
    {
        var (left, right) = TopOf(mattress);
        var (head, foot) = headSide.MirroredIf(mattress.Node.Scale.X < 0f) == DirectionX.Right ? (right, left) : (left, right);
        var height = character.WorldCollisionDetector.GroundCollisionBox!.GetHeight();
        return head + (foot - head).Normalized * height + UpFrom(left, right) * character.SitDetectionArea.GetWidth() / 2f;
    }

    static Vector2 UpFrom(Vector2 left, Vector2 right) => (right - left).Normalized.Turned(90f);

    static (Vector2 Left, Vector2 Right) TopOf(Collider surface)
    {
        if (surface is not BoxCollider box) return (surface.Bounds.Max with { X = surface.Bounds.Min.X }, surface.Bounds.Max);

        var a = box.Node.PointToWorld(box.Offset + box.Size * new Vector2(-0.5f, 0.5f));
        var b = box.Node.PointToWorld(box.Offset + box.Size / 2f);
        return a.X <= b.X ? (a, b) : (b, a);
    }
}
