namespace Quarn.Ui;

/// <summary>Lets the cushion of the button beside it sink onto its rim under a finger, and sounds when it is tapped.</summary>
public sealed class ButtonFeel : Component, IUpdate, IVornButtonListener
{
    const float SinkingRate = 25f;

    [Authored] public Node? Cushion;
    [Authored] public float Depth = 0.075f;
    [Authored] public SoundClip? Sound;

    VornButton button = null!;

    // A quick tap in a list is never seen pressed, so every tap leaves the cushion down, to rise again.
    public void ButtonTapped(VornButton tapped)
    {
        Cushion?.LocalY = -Depth;
        AudioManager.Play(Sound);
    }

    public void Update(float dt) =>
        Cushion?.LocalY = Maths.Lerp(Cushion.LocalY, button.IsPressed ? -Depth : 0f, SinkingRate * Clock.StepSeconds);

    protected override void Created()
    {
        button = Node.Need<VornButton>();
        button.AddListener(this);
    }
}
