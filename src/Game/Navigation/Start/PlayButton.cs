namespace Quarn.Navigation;

/// <summary>The way on from the start screen, to the map. Escape is the way out: it quits.</summary>
public sealed class PlayButton : StartScreenButton, IUpdate
{
    [Authored] public Binding[] OnReleased = [];

    public bool HasBeenPressed { get; private set; }

    public void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape) && !LoadingManager.LockGuiInteractions) World.App.WantsToQuit = true;
    }

    protected override void Press()
    {
        if (HasBeenPressed) return;

        HasBeenPressed = true;
        Squash.On = false; // The clip has the scale from here on.
        Node.Get<ClipAnimation>()?.Play();
        AudioManager.Play(ButtonSound, ignoreMute: true);
        SceneExit.LeaveFor(PlaysetPlugin.GlobalMapTitle);
        foreach (var binding in OnReleased) binding.Invoke();
    }
}
