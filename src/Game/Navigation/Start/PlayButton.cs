namespace Quarn.Navigation;

/// <summary>Leads from the start screen to the map, also from a page's link. Escape quits the game.</summary>
public sealed class PlayButton : StartScreenButton, IUpdate
{
    /// <summary>What a page's link says to press this button.</summary>
    const string LinkMessage = "play";

    [Authored] public Binding[] OnReleased = [];

    /// <summary>Shown only to a child who has come back to the start screen before.</summary>
    [Authored] public Node? GiftNotification;

    public bool HasBeenPressed { get; private set; }

    public void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape) && !LoadingManager.LockGuiInteractions && !StartScreenUIManager.IsCovered)
            World.App.WantsToQuit = true;
    }

    /// <summary>For another control that leaves the start screen.</summary>
    public void SetAsPressed() => HasBeenPressed = true;

    protected override void Start() => GiftNotification?.Active = LocalAppMetrics.HasReturnedToStartScreen;

    protected override void TurnedOn() => Facade.OnWebNavigation += FollowLink;

    protected override void TurnedOff() => Facade.OnWebNavigation -= FollowLink;

    protected override void Press()
    {
        if (HasBeenPressed) return;

        HasBeenPressed = true;
        Squash.On = false; // From here on the clip animates the scale.
        Node.Get<ClipAnimation>()?.Play();
        AudioManager.Play(ButtonSound, ignoreMute: true);
        MapCamera.ZoomOnNextStart = true;
        SceneExit.LeaveFor(PlaysetPlugin.GlobalMapTitle);
        foreach (var binding in OnReleased) binding.Invoke();
    }

    void FollowLink(string message)
    {
        if (message == LinkMessage) Run(PressOnceUncovered());
    }

    IEnumerator<Wait> PressOnceUncovered()
    {
        yield return Wait.Until(() => !StartScreenUIManager.IsCovered);
        TryPress();
    }
}
