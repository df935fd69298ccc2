namespace Quarn.Objects;

/// <summary>Scrolls the place while a thing is held near the edge of the screen. Only one thing at a time does.</summary>
public sealed class AutoScrolling
{
    const float Band = 3f;
    const float FastBand = 6.5f;
    const float SpeedAtTheEdge = 20f;
    const float SmallestMove = 0.01f;

    ScrollingBackground? scrolled;
    float lastStep;
    bool isAtTheEnd; // Of the place. A thing that is held there does not pull back a view that others move away.

    public bool ShouldUseFastScrolling { get; set; }

    public float GetAutoScrollOffset() => ShouldUseFastScrolling ? FastBand : Band;

    /// <param name="heading">The only direction in which the place may scroll; null for both.</param>
    /// <returns>Where the thing must go to stay under the finger.</returns>
    public Vector2 AutoScroll(Vector2 target, Draggable.HorizontalDirection? heading)
    {
        if (ScrollingBackground.GetInstance() is not { HasLockedScrolling: false, HasTouch: false } background) return target;
        if (background.AutoScrollController is { } controller && controller != this) return target;

        var push = Push(target.X, background.View, heading);
        var step = isAtTheEnd ? 0f : push * SpeedAtTheEdge * (GetAutoScrollOffset() / Band) * Game.Time.Delta;
        var moved = -background.MoveIt(-step);
        if (MathF.Abs(moved) <= SmallestMove)
        {
            StopAutoScrolling();
            isAtTheEnd = push != 0f && moved == 0f;
            return target;
        }

        if (scrolled is null) background.BeginAutoScrolling(this);
        scrolled = background;
        lastStep = step; // The view moved farther if the place became narrower or the window wider.
        return target + new Vector2(moved, background.HeightToMakeUp);
    }

    public void StopAutoScrolling()
    {
        scrolled.OrNull()?.EndAutoScrolling(-lastStep);
        scrolled = null;
        isAtTheEnd = false;
    }

    /// <summary>How hard to scroll: -1 at the left edge of the view, 0 between the two bands, 1 at the right edge.</summary>
    float Push(float x, Rect view, Draggable.HorizontalDirection? heading)
    {
        var (left, right) = (view.Min.X + GetAutoScrollOffset(), view.Max.X - GetAutoScrollOffset());
        if (x < left && heading is null or Draggable.HorizontalDirection.Left) return -Maths.InverseLerp(left, view.Min.X, x);
        if (x > right && heading is null or Draggable.HorizontalDirection.Right) return Maths.InverseLerp(right, view.Max.X, x);
        return 0f;
    }
}
