namespace Quarn.Behaviours;

/// <summary>A switch, and the state in which a <see cref="CombinationLock"/> wants it.</summary>
/// <param name="RightLight">Shines while the switch is in its right state.</param>
public readonly record struct PuzzleSwitch(
    [property: Authored] ISwitchable SwitchObject, [property: Authored] TappableObject.StateEnum CorrectState,
    [property: Authored] StepLight? RightLight = null)
{
    internal bool Check()
    {
        var isRight = SwitchObject.Toggle.State == CorrectState;
        RightLight?.Show(isRight);
        return isRight;
    }
}
