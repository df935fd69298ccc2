namespace Quarn.Ui;

/// <summary>Passes its touches on as events. Without a touch type it only keeps fingers from what lies behind it.</summary>
public class GenericVornResponderView : VornView, IVornResponder
{
    [Authored] public TouchType TouchType;

    public event Action<VornInternalTouch>? OnTouchBegan;

    public event Action<VornInternalTouch>? OnTouchUpdated;

    public event Action<VornInternalTouch>? OnTouchEnded;

    public event Action<VornInternalTouch>? OnTouchCancelled;

    public TouchType GetRespondsToTouchTypesMask() => TouchType;

    public void TouchBegan(VornInternalTouch touch) => OnTouchBegan?.Invoke(touch);

    public void TouchUpdated(VornInternalTouch touch) => OnTouchUpdated?.Invoke(touch);

    public void TouchEnded(VornInternalTouch touch) => OnTouchEnded?.Invoke(touch);

    public void TouchCancelled(VornInternalTouch touch) => OnTouchCancelled?.Invoke(touch);
}
