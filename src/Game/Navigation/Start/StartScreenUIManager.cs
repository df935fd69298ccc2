namespace Quarn.Navigation;

/// <summary>Joins the start screen's reset popup, its globe and the host's tiles, and knows what covers the screen.</summary>
public sealed class StartScreenUIManager : Component
{
    [Authored] public ResetPopupView ResetPopup = null!;
    [Authored] public StartScreenGlobeView? GlobeView;
    [Authored] public BramkitVisibilityController Tiles = null!;
    [Authored] public ParentalLockKeypad Keypad = null!;

    /// <summary>A gate or a page is open, which has Escape to itself.</summary>
    public static bool IsGateOrPageOpen => ParentalLock.Visible || Facade.IsModalOpen
        || Current is { Keypad.CurrentState: not ParentalLockKeypad.State.Hidden };

    /// <summary>Veils keep new fingers away. Buttons ask this for a finger that was on them before the veil came.</summary>
    public static bool IsCovered => IsGateOrPageOpen || Current is { ResetPopup.Node.Active: true };

    static StartScreenUIManager? Current => OnePerScene<StartScreenUIManager>.Find();

    protected override void Start()
    {
        var state = new StartScreenState();
        var controller = new ResetController(state);
        ResetPopup.Initialize(controller);
        GlobeView?.Initialize(controller);
        Tiles.Initialize(state);
    }
}
