namespace Quarn.Ui;

/// <summary>Switches a node off when the button beside it is tapped: a popup's close button.</summary>
public sealed class DeactivateOnTap : Component, IVornButtonListener
{
    [Authored] public Node? ObjectToDeactivate;

    public void ButtonTapped(VornButton button) => ObjectToDeactivate?.Active = false;

    protected override void Start() => Node.Need<VornButton>().AddListener(this);
}
