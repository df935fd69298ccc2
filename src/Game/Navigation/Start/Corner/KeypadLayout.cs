namespace Quarn.Navigation;

/// <summary>One arrangement of the birth-year gate, on the panel that slides.</summary>
public sealed class KeypadLayout : Component
{
    /// <summary>One for each digit of the year.</summary>
    [Authored] public VornTextView[] Digits = [];

    public VornView Background => Node.Need<VornView>();
}

/// <summary>Makes the button beside it a key of the gate above it.</summary>
public sealed class KeypadKey : Component
{
    [Authored] public ParentalLockKeypad.ButtonId ButtonId;

    protected override void Created() =>
        Node.Need<VornButton>().Tapped += () => Node.GetInParents<ParentalLockKeypad>()?.OnButtonPressed(ButtonId);
}
