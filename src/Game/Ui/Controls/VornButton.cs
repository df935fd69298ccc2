namespace Quarn.Ui;

public interface IVornButtonListener
{
    void ButtonTapped(VornButton button);
}

/// <summary>Grows under a finger, and tells its listeners when the finger is lifted inside it.</summary>
public class VornButton : VornView, IVornResponder
{
    const float SquashedScale = 0.8f;

    [Authored] public Vector2 PressedScaleModifier = new(1.2f);

    /// <summary>How quickly it grows and shrinks.</summary>
    [Authored] public float ScalingRate = 10f;

    /// <summary>What grows; null for its own node. A child with a <see cref="ViewFace"/> grows around the middle.</summary>
    [Authored] public Node? ScaleTransform;

    /// <summary>Something that sticks out of the button and is pressed with it, such as a banner.</summary>
    [Authored] public CollisionArea? Appendage;

    [Authored] public bool WantsTouches = true;

    readonly List<IVornButtonListener> listeners = [];

    Vector2? normalScale;
    int? lastFinger;

    /// <summary>Raised after the listeners have heard of it.</summary>
    public event Action? Tapped;

    /// <summary>A finger that came down on it is inside it.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>A finger that came down on it is still on the screen.</summary>
    public bool IsHeld => lastFinger is not null;

    internal override Vector2 LayoutScale => GetScaleTransform() == Node && normalScale is { } normal ? normal : base.LayoutScale;

    public Node GetScaleTransform() => ScaleTransform.OrNull() ?? Node;

    public void AddListener(IVornButtonListener? listener)
    {
        if (listener is not null) listeners.Add(listener);
    }

    public void RemoveListener(IVornButtonListener? listener) => listeners.Remove(listener!);

    /// <summary>Makes it small at once, to spring back: the sign that a tap was obeyed.</summary>
    public void SpringBack() => GetScaleTransform().LocalScaleXY = (normalScale ?? Vector2.One) * SquashedScale;

    public override bool HitTestScreenPosition(Vector2 screenPosition) =>
        base.HitTestScreenPosition(screenPosition) || Appendage?.Contains(TransformTouchPosition(screenPosition)) == true;

    public virtual TouchType GetRespondsToTouchTypesMask() => TouchType.Tap;

    public virtual bool WantsTouch(Vector2 touchPosition) => WantsTouches;

    public virtual void TouchBegan(VornInternalTouch touch)
    {
        normalScale ??= GetScaleTransform().LocalScaleXY;
        lastFinger = touch.TouchID;
    }

    public virtual void TouchUpdated(VornInternalTouch touch) => IsPressed = HitTestScreenPosition(touch.Position);

    public virtual void TouchCancelled(VornInternalTouch touch) => LetGo(touch);

    public virtual void TouchEnded(VornInternalTouch touch)
    {
        // A slap with several fingers is one tap: that of the last to come down.
        var isTap = lastFinger == touch.TouchID && HitTestScreenPosition(touch.Position);
        LetGo(touch);
        if (!isTap) return;

        foreach (var listener in listeners.ToArray()) listener.ButtonTapped(this);
        Tapped?.Invoke();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (normalScale is { } normal) GetScaleTransform().LocalScaleXY = Grow(normal, normal * PressedScaleModifier);
    }

    // By the step, not by game time: buttons work while the game stands still.
    protected virtual Vector2 Grow(Vector2 normal, Vector2 pressed) =>
        Maths.Lerp(GetScaleTransform().LocalScaleXY, IsPressed ? pressed : normal, ScalingRate * Clock.StepSeconds);

    protected virtual void EndTouch() => IsPressed = false;

    void LetGo(VornInternalTouch touch)
    {
        if (lastFinger == touch.TouchID) lastFinger = null;
        EndTouch();
    }
}
