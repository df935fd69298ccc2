namespace Quarn.Engine;

public enum ButtonState
{
    Normal,

    /// <summary>Held by a finger that has slid off it: coming back still clicks.</summary>
    Highlighted,
    Pressed,
    Off,
}

/// <summary>A pointer target that shows its state by tinting its face.</summary>
public class Button : PointerTarget, ILateUpdate
{
    const float TintSpeed = 25f; // Quick, but no flicker.

    /// <summary>The renderer whose colour the button sets; null if something else shows the state.</summary>
    [Authored] public Renderer? Face { get; set; }

    [Authored] public Color NormalColor { get; set; } = Color.White;

    [Authored] public Color HighlightedColor { get; set; } = new(0.96f, 0.92f, 0.95f);

    [Authored] public Color PressedColor { get; set; } = new(0.87f, 0.75f, 0.84f);

    [Authored] public Color OffColor { get; set; } = new(1f, 1f, 1f, 0.5f);

    public ButtonState State => (IsInteractable, IsHeld, IsPointedAt) switch
    {
        (false, _, _) => ButtonState.Off,
        (_, true, true) => ButtonState.Pressed,
        (_, true, false) => ButtonState.Highlighted,
        _ => ButtonState.Normal,
    };

    Color Tint => State switch
    {
        ButtonState.Highlighted => HighlightedColor,
        ButtonState.Pressed => PressedColor,
        ButtonState.Off => OffColor,
        _ => NormalColor,
    };

    protected internal override void Start() => Face?.Color = Tint;

    // Tints by the step, not by game time, so that buttons work while game time stands still.
    public void LateUpdate(float dt)
    {
        if (!Face.Exists()) return;

        var hasArrived = Vector4.Distance(Face.Color.Channels, Tint.Channels) < 1f / byte.MaxValue;
        Face.Color = hasArrived ? Tint : Color.Lerp(Face.Color, Tint, TintSpeed * Clock.StepSeconds);
    }
}
