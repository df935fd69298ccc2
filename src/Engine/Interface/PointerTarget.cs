namespace Quarn.Engine;

/// <summary>
/// Takes the fingers that come down in its node's <see cref="AnchoredRect"/>: nothing behind it gets them, nor does the world.
/// Several fingers on it count as one, from the first to come to the last to go.
/// </summary>
public class PointerTarget : Component, IChecksContent
{
    int fingersDown;
    int fingersInside;

    public event Action? Entered;

    public event Action? Pressed;

    /// <summary>Raised wherever the finger is lifted. Over the target a click follows, then <see cref="Left"/>.</summary>
    public event Action? Released;

    public event Action? Clicked;

    public event Action? Left;

    /// <summary>If false, the target still takes fingers, but raises no events for new ones.</summary>
    [Authored] public bool IsInteractable { get; set; } = true;

    /// <summary>A finger came down on the target and is still on the screen.</summary>
    public bool IsHeld => fingersDown > 0;

    /// <summary>A finger that came down on the target is over it now.</summary>
    public bool IsPointedAt => fingersInside > 0;

    internal Canvas? Canvas => Node.GetInParents<Canvas>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<AnchoredRect>() is null) complain($"A {GetType().Name} needs an AnchoredRect on the same node.");
    }

    protected internal override void TurnedOn() => World.Pointers.Add(this);

    protected internal override void TurnedOff()
    {
        World.Pointers.Remove(this);
        fingersDown = 0;
        fingersInside = 0;
    }

    internal bool IsAt(Vector2 screenPoint) =>
        Canvas is { IsLive: true } canvas && Node.Get<AnchoredRect>()?.Contains(canvas.Camera.ScreenToWorld(screenPoint)) == true;

    internal void Enter()
    {
        if (IsLive && ++fingersInside == 1) Guarded.Raise(Entered, "pointer entered");
    }

    internal void Press()
    {
        if (IsLive && ++fingersDown == 1) Guarded.Raise(Pressed, "pointer down");
    }

    internal void Release(bool isOverIt)
    {
        if (!IsHeld || --fingersDown > 0) return;

        Guarded.Raise(Released, "pointer up");
        if (isOverIt && IsInteractable && IsLive) Guarded.Raise(Clicked, "click");
    }

    internal void Leave()
    {
        if (IsPointedAt && --fingersInside == 0) Guarded.Raise(Left, "pointer left");
    }
}
