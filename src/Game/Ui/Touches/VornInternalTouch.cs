namespace Quarn.Ui;

public enum VornTouchState { Began = 0, Updated = 1, Ended = 2, Cancelled = 3 }

/// <summary>The way of a finger: where it began, where it is, and where it was a step ago.</summary>
public readonly record struct VornPositionData(Vector2 StartPosition, Vector2 CurrentPosition, Vector2 PreviousPosition)
{
    public Vector2 TotalTranslation => CurrentPosition - StartPosition;

    public Vector2 Translation => CurrentPosition - PreviousPosition;

    public static VornPositionData StartingAt(Vector2 position) => new(position, position, position);

    public VornPositionData MovedTo(Vector2 position) => new(StartPosition, position, CurrentPosition);
}

/// <summary>One finger as responders see it: a tap until it has moved far enough, and from then on a pan.</summary>
public sealed class VornInternalTouch(int touchID, Vector2 position, float startTime)
{
    /// <summary>In screen units.</summary>
    public const float TapThreshold = 30f;

    public int TouchID => touchID;

    public float StartTime => startTime;

    public VornPositionData ScreenPositionData { get; private set; } = VornPositionData.StartingAt(position);

    /// <summary>On the screen.</summary>
    public Vector2 Position => ScreenPositionData.CurrentPosition;

    public VornTouchState State { get; private set; }

    public bool HasMovedOutsideTapThreshold { get; private set; }

    /// <summary>Where it was heading when it became a pan. Later turns change nothing.</summary>
    public Vector2 StartPanDirection { get; private set; }

    public TouchType Type =>
        !HasMovedOutsideTapThreshold ? TouchType.Tap
        : MathF.Abs(StartPanDirection.X) > MathF.Abs(StartPanDirection.Y) ? TouchType.HorizontalPan
        : TouchType.VerticalPan;

    internal void Update(Vector2 to, VornTouchState state)
    {
        State = state;
        ScreenPositionData = ScreenPositionData.MovedTo(to);
        if (HasMovedOutsideTapThreshold || ScreenPositionData.TotalTranslation.Length() < TapThreshold) return;

        HasMovedOutsideTapThreshold = true;
        StartPanDirection = ScreenPositionData.TotalTranslation.Normalized;
    }
}
