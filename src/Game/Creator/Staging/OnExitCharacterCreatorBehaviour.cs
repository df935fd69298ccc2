namespace Quarn.Creator;

/// <summary>Greets the child who has made somebody: the machines come on, and the shelf opens on her characters.</summary>
public sealed class OnExitCharacterCreatorBehaviour : Component
{
    const string CreatorTitle = "CharacterCreator";
    const float SecondsBeforeTheShelf = 1.4f;

    [Authored] public float Delay;
    [Authored] public float CameraPosX;
    [Authored] public List<EffectObject> TappablesToTurnOn = [];
    [Authored] public SoundClip? Fanfare;
    [Authored] public Template? Confetti;

    static bool ShouldDoStuff =>
        AvatarInterfaceManager.HasMadeChangesToCharacters && LoadingManager.PreviousSceneName == CreatorTitle;

    protected override void Start()
    {
        if (!ShouldDoStuff) return;

        PrepareDoStuff();
        Run(DoStuff());
    }

    void PrepareDoStuff()
    {
        ScrollingBackground.GetInstance()?.SetCameraPosClampedToScene(CameraPosX, Game.MainCamera!.Node.Y);
        foreach (var machine in TappablesToTurnOn) machine.Tappable.TurnOff(silently: true);
    }

    IEnumerator<Wait> DoStuff()
    {
        yield return Wait.Seconds(Delay);

        foreach (var machine in TappablesToTurnOn) machine.Tappable.TurnOn();
        Confetti?.BurstAt(Node.Position2D);
        AudioManager.Play(Fanfare);
        yield return Wait.Seconds(SecondsBeforeTheShelf);

        // The shelf moves the camera, so it leaves alone a child who is playing already.
        if (World.Input.Touches.Count > 0 || SideWalkToggleController.Instance is not { IsOpen: false } shelf) yield break;

        SidewalkCategory.Instance.Current = CategoryID.UserCreated;
        shelf.List.Clear();
        shelf.ToggleSideWalk();
    }
}
