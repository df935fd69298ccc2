namespace Quarn.Ui;

/// <summary>A growing button that tells of each change of its state.</summary>
public sealed class StateChangeCallbackButton : GenericButton
{
    public event Action? OnNormal;

    public event Action? OnHighlighted;

    public event Action? OnPressed;

    public event Action? OnDisabled;

    protected override void StateChanged() => (State switch
    {
        ButtonState.Highlighted => OnHighlighted,
        ButtonState.Pressed => OnPressed,
        ButtonState.Off => OnDisabled,
        _ => OnNormal,
    })?.Invoke();
}
