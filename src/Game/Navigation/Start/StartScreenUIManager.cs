namespace Quarn.Navigation;

/// <summary>Joins the start screen's reset popup, its globe and the host's tiles, and knows what covers the screen.</summary>
public sealed class StartScreenUIManager : Component
{
    [Authored] public ResetPopupView ResetPopup = null!;
    [Authored] public StartScreenGlobeView? GlobeView;
    [Authored] public BramkitVisibilityController Tiles = null!;
    [Authored] public ParentalLockKeypad Keypad = null!;

    /// <summary>
    /// A gate, a page or the reset popup is open, which has Escape to itself. Its veil keeps new fingers away;
    /// buttons ask this for a finger that was on them before the veil came.
    /// </summary>
    public static bool IsCovered => ParentalLock.Visible || Facade.IsModalOpen
        || Current is { Keypad.CurrentState: not ParentalLockKeypad.State.Hidden } or { ResetPopup.Node.Active: true };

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
