/*
 * Stage is a routine that hides the buttons and the cast, then brings them back step by step with
 * touches blocked. Losing focus or being turned off calls Abort, which stops the routine and jumps
 * to the finished scene. IsRunning tells whether there is anything to abort, and cast holds what
 * both of them switch on and off.
 */
namespace Quarn.Navigation;

/// <summary>With the hints on, stages a little scene: two people appear, each gets a controller, and the TV comes on.</summary>
public sealed class OpenPlayOnboardingBehaviour : Component
{
    [Authored] public VornButton HomeButton = null!;
    [Authored] public Node? SidewalkButton;
    [Authored] public DiscSpot TvSet = null!;
    [Authored] public ThingReference CharacterA = null!;
    [Authored] public ThingReference CharacterB = null!;
    [Authored] public ThingReference ControllerA = null!;
    [Authored] public ThingReference ControllerB = null!;
    [Authored] public Template? CharacterSpawnParticles;
    [Authored] public Template? ControllerSpawnParticles;

    const float ChestHeight = 1.5f;

    /// <summary>
    /// Empty until Stage has looked the things up, so an earlier abort touches only the buttons and
    /// the TV.
    /// </summary>
    ComponentContainer?[] cast = [];

    [Reported] public bool IsRunning { get; private set; }

    protected override void Start()
    {
        if (!Onboarding.ShouldPlayFTUE) return;

        IsRunning = true;
        Run(Stage());
    }

    protected override void Focused(bool focused)
    {
        if (!focused) Abort();
    }

    protected override void TurnedOff() => Abort();

    static void Show(ComponentContainer? thing, Template? particles, float height)
    {
        if (!thing.Exists()) return;

        thing.Node.Active = true;
        particles?.BurstAt(thing.Node.Position2D + new Vector2(0f, height));
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_Poof);
    }

    IEnumerator<Wait> Stage()
    {
        yield return Wait.Until(() => LoadingManager.HasCompletelyLoadedScene);
        // Released by Stage once the TV has been switched, or by Abort if the scene is cut short.
        TouchParserManager.Instance.Block.Lock(this);
        yield return Wait.Seconds(0.2f);

        var (first, second) = (CharacterA.FindInPlay(), CharacterB.FindInPlay());
        var (firstController, secondController) = (ControllerA.FindInPlay(), ControllerB.FindInPlay());
        cast = [first, second, firstController, secondController];
        SetAllActive(false);
        yield return Wait.Seconds(1.5f);

        Show(first, CharacterSpawnParticles, ChestHeight);
        yield return Wait.Seconds(0.5f);
        Show(second, CharacterSpawnParticles, ChestHeight);
        yield return Wait.Seconds(1f);

        HandOver(firstController, first);
        yield return Wait.Seconds(0.5f);
        HandOver(secondController, second);
        yield return Wait.Seconds(1f);

        // This toggles. SetAllActive(false) has turned a live TV off, so it comes on here.
        TvSet.TappableObject.SwitchState();
        TouchParserManager.Instance.Block.Unlock(this);
        yield return Wait.Seconds(2f);

        ButtonReveal.Play(HomeButton);
        SidewalkButton?.Active = true;
        // Cleared only after the buttons are back, so an abort in the last two seconds still
        // brings them in.
        IsRunning = false;
    }

    void HandOver(ComponentContainer? controller, ComponentContainer? holder)
    {
        controller?.Node.Active = true;
        // Attached before Show, so that the particles burst at the hand. If the holder is no
        // Character or the left hand is full, the controller appears where it already is.
        if (holder is Character { Arms.Left.Hand: { IsVacant: true } hand }) controller?.AttachTo(hand.Node);
        Show(controller, ControllerSpawnParticles, 0f);
    }

    void SetAllActive(bool active)
    {
        HomeButton.Node.Active = active;
        SidewalkButton?.Active = active;
        foreach (var thing in cast) thing.OrNull()?.Node.Active = active;
        if (TvSet.IsLive) TvSet.TappableObject.SetOn(active);
    }

    void Abort()
    {
        // After a finished scene, turning off must not switch the TV and the cast again.
        if (!IsRunning) return;

        IsRunning = false;
        // Must come before SetAllActive(true), or the routine would go on and could hide things
        // again or toggle the TV back off.
        StopRoutines();
        TouchParserManager.Existing?.Block.Unlock(this);
        SetAllActive(true);
    }
}
