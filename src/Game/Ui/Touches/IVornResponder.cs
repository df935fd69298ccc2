namespace Quarn.Ui;

[Flags]
public enum TouchType
{
    None = 0,
    Tap = 1,
    HorizontalPan = 2,
    VerticalPan = 4,
    Pan = HorizontalPan | VerticalPan,
    All = Tap | Pan,
}

/// <summary>A view that takes touches. See <see cref="ResponderChain"/> for how responders inside each other share one.</summary>
public interface IVornResponder
{
    TouchType GetRespondsToTouchTypesMask();

    /// <summary>Whether a new touch at this point of the screen may come to it.</summary>
    bool WantsTouch(Vector2 touchPosition) => true;

    /// <summary>Buttons inside it wait a moment before they look pressed, for the touch may become a pan.</summary>
    bool ShouldDelayTouchesInSubviews() => false;

    void TouchBegan(VornInternalTouch touch);

    /// <summary>In every step, also while the finger rests.</summary>
    void TouchUpdated(VornInternalTouch touch);

    void TouchEnded(VornInternalTouch touch);

    void TouchCancelled(VornInternalTouch touch);
}
