namespace Quarn.Ui;

/// <summary>Calls operations when the button beside it is tapped: <c>Calls: "../Lamp:Switch.Toggle"</c>.</summary>
public sealed class CallOnTap : Component, IVornButtonListener
{
    [Authored] public Binding[] Calls = [];

    /// <summary>Given to operations that take a number.</summary>
    [Authored] public float Number;

    public void ButtonTapped(VornButton button)
    {
        foreach (var call in Calls) call.Invoke(Number);
    }

    protected override void Created() => Node.Need<VornButton>().AddListener(this);
}
