namespace Quarn.Online;

public enum SwipeDirection { Right = 1, Left = 2, Up = 4, Down = 8 }

/// <summary>Tells when two fingers have moved the same way. Both buttons of a mouse are two fingers.</summary>
sealed class TwoFingerSwipes
{
    const float Length = 90f; // In screen units, of which the screen is 1080 high.

    (Touch First, Touch Second)? start;

    /// <summary>Call it once a step. After a swipe it measures anew, so that one gesture can make several.</summary>
    public SwipeDirection? Follow(ListView<Touch> touches)
    {
        if (touches.Count != 2)
        {
            start = null;
            return null;
        }

        if (start is not var (first, second) || first.Finger != touches[0].Finger || second.Finger != touches[1].Finger)
        {
            start = (touches[0], touches[1]);
            return null;
        }

        var direction = DirectionOf(touches[0].Position - first.Position);
        if (direction is null || direction != DirectionOf(touches[1].Position - second.Position)) return null;

        start = (touches[0], touches[1]);
        return direction;
    }

    static SwipeDirection? DirectionOf(Vector2 way)
    {
        if (way.Length() < Length) return null;
        if (MathF.Abs(way.X) > MathF.Abs(way.Y)) return way.X > 0f ? SwipeDirection.Right : SwipeDirection.Left;

        return way.Y > 0f ? SwipeDirection.Up : SwipeDirection.Down;
    }
}
