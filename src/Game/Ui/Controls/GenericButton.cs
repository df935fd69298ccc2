namespace Quarn.Ui;

public enum ButtonState
{
    Normal,

    /// <summary>Held by a finger that has slid off it: coming back still taps.</summary>
    Highlighted,
    Pressed,
    Off,
}

/// <summary>A button that pops up to its full size at once, however short the press.</summary>
public class GenericButton : VornButton
{
    const float TimeToScale = 0.1f;

    ButtonState previousState;
    bool grows;
    float scaleTime = TimeToScale;

    public ButtonState State => (WantsTouches, IsHeld, IsPressed) switch
    {
        (false, _, _) => ButtonState.Off,
        (_, _, true) => ButtonState.Pressed,
        (_, true, _) => ButtonState.Highlighted,
        _ => ButtonState.Normal,
    };

    public override void Update(float dt)
    {
        if (State != previousState)
        {
            previousState = State;
            StateChanged();
        }
        base.Update(dt);
    }

    // Starts anew with each change, so that even a quick tap is seen.
    protected override Vector2 Grow(Vector2 normal, Vector2 pressed)
    {
        if (grows != IsPressed)
        {
            grows = IsPressed;
            scaleTime = 0f;
        }
        var (from, to) = grows ? (normal, pressed) : (pressed, normal);
        var scale = Vector2.Lerp(from, to, MathF.Min(1f, scaleTime / TimeToScale));
        scaleTime += Clock.StepSeconds;
        return scale;
    }

    protected virtual void StateChanged() { }
}
