namespace Quarn.Locations;

/// <summary>A button dresses a tree. Once that animation is over, the tree lights up and answers taps.</summary>
public sealed class XmasTreeButton : Component
{
    [Authored] public EffectObject ButtonObject = null!, TreeObject = null!;

    /// <summary>Played by the button's toggle.</summary>
    [Authored] public MeshAnimator TreeAnimator = null!;

    [Authored] public MeshAnimator DecorationsAnimator = null!, GlowAnimator = null!;
    [Authored] public Node[] LightsObjects = [];

    protected override void TurnedOn()
    {
        TreeAnimator.OnPlayComplete += Complete;
        ButtonObject.Tappable.OnTurnedOff += PutOut;
    }

    protected override void Start()
    {
        TreeObject.Tappable.MyEnabled = false; // Only the button switches the tree: a tap must not put it out.
        Complete();
    }

    protected override void TurnedOff()
    {
        TreeAnimator.OnPlayComplete -= Complete;
        ButtonObject.Tappable.OnTurnedOff -= PutOut;
    }

    void Complete()
    {
        var isOn = ButtonObject.Tappable.IsOn;
        Light(isOn);
        foreach (var animator in (ReadOnlySpan<MeshAnimator>)[DecorationsAnimator, GlowAnimator])
        {
            if (isOn) animator.Play(0, 1f);
            else animator.Stop();
        }
    }

    void PutOut(bool silently, bool remotely) => Light(false);

    void Light(bool on)
    {
        foreach (var light in LightsObjects) light.SetActiveAndRestack(on);
        TreeObject.Tappable.SetOn(on, silently: true);
        TreeObject.Node.Need<TouchInputParser>().SetTouchBusy(this, !on);
    }
}
