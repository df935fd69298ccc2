namespace Quarn.Ui;

public interface IVornButtonListener
{
    void ButtonTapped(VornButton button);
}

/// <summary>Grows under a finger, and tells its listeners when the finger is lifted inside it.</summary>
public class VornButton : VornView, IVornResponder
{
    const float ScalingRate = 10f;

    [Authored] public Vector2 PressedScaleModifier = new(1.2f);

    /// <summary>What grows; null for its own node. A child with a <see cref="ViewFace"/> grows around the middle.</summary>
    [Authored] public Node? ScaleTransform;

    [Authored] public bool WantsTouches = true;

    [Authored] readonly List<IVornButtonListener> listeners = [];

    Vector2? normalScale;

    /// <summary>Raised after the listeners have heard of it.</summary>
    public event Action? Tapped;

    /// <summary>A finger that came down on it is inside it.</summary>
    public bool IsPressed { get; private set; }

    internal override Vector2 LayoutScale => GetScaleTransform() == Node && normalScale is { } normal ? normal : base.LayoutScale;

    public Node GetScaleTransform() => ScaleTransform.OrNull() ?? Node;

    public void AddListener(IVornButtonListener? listener)
    {
        if (listener is not null) listeners.Add(listener);
    }

    public void RemoveListener(IVornButtonListener? listener) => listeners.Remove(listener!);

    public virtual TouchType GetRespondsToTouchTypesMask() => TouchType.Tap;

    public virtual bool WantsTouch(Vector2 touchPosition) => WantsTouches;

    public virtual void TouchBegan(VornInternalTouch touch) => normalScale ??= GetScaleTransform().LocalScaleXY;

    public virtual void TouchUpdated(VornInternalTouch touch) => IsPressed = HitTestScreenPosition(touch.Position);

    public virtual void TouchCancelled(VornInternalTouch touch) => EndTouch();

    public virtual void TouchEnded(VornInternalTouch touch)
    {
        EndTouch();
        if (!HitTestScreenPosition(touch.Position)) return;

        foreach (var listener in listeners.ToArray()) listener.ButtonTapped(this);
        Tapped?.Invoke();
    }

    // By the step, not by game time: buttons work while the game stands still.
    public override void Update(float dt)
    {
        base.Update(dt);
        if (normalScale is not { } normal) return;

        var (node, wanted) = (GetScaleTransform(), IsPressed ? normal * PressedScaleModifier : normal);
        node.LocalScaleXY = Maths.Lerp(node.LocalScaleXY, wanted, ScalingRate * Clock.StepSeconds);
    }

    protected virtual void EndTouch() => IsPressed = false;
}
