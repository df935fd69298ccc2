namespace Quarn.Navigation;

/// <summary>The bar of districts, which the street sign opens. The map follows the bar as it scrolls.</summary>
public sealed class MapQuickNavigation : Component, IUpdate, ILateUpdate
{
    [Authored] public GlobeMapController MapController = null!;
    [Authored] public MapStreetSign Sign = null!;

    /// <summary>Scaled down on its canvas so that its own units are those of the map.</summary>
    [Authored] public VornScrollView Bar = null!;

    /// <summary>Lies behind the bar, and slides with it.</summary>
    [Authored] public VornView Board = null!;

    /// <summary>Has a <see cref="MapNavigationButton"/>.</summary>
    [Authored] public Template NavigationButtonTemplate = null!;

    const float ButtonWidth = 3.5f;
    const float ButtonMargin = 1f;
    const float PageWidth = ButtonWidth + ButtonMargin;
    const float SlideRate = 5f;
    const float ShadowHeight = 0.2f;

    readonly List<MapNavigationButton> buttons = [];
    float laidOutForWidth;
    float shareShown;
    bool wasBarMoving;

    public bool IsShowing { get; private set; }

    // Before the drawings are bent to where the bar has moved the map.
    protected override int UpdateOrder => StepOrders.Things;

    GlobeMapDistrictManager Districts => MapController.DistrictManager;

    VornButton SignButton => field ??= Sign.Node.Need<VornButton>();

    Canvas Canvas => field ??= Node.GetInParents<Canvas>()!;

    float VisibleWidth => Canvas.Size.X / Bar.Node.LocalScaleX;

    public void SetShowing(bool showing)
    {
        if (IsShowing == showing) return;

        IsShowing = showing;
        Sign.SetOpen(showing);
        if (showing)
        {
            Districts.StopScrolling();
            Bar.ScrollToPage(Districts.ClosestIndex, animated: false);
            return;
        }

        // A bar that is closed while it coasts would leave the map between two districts.
        if (!Bar.IsIdle) Districts.StopScrolling();
        Bar.ResetScroll();
        wasBarMoving = false;
        Sign.ShowDistrictInView(Districts);
    }

    public void ToggleShow() => SetShowing(!IsShowing);

    public void ScrollToIndex(int index) => Bar.ScrollToPage(index, animated: true);

    protected override void Start()
    {
        foreach (var (index, district) in DistrictHub.Instance.Districts.Index())
        {
            buttons.Add(NavigationButtonTemplate.Instantiate(Bar.GetContentView().Node).Need<MapNavigationButton>());
            buttons[index].Init(this, index, district);
        }

        Bar.PageSize = PageWidth;
        SignButton.Tapped += SignTapped;
        MapController.Scroller.Grabbed += CloseIfMoving;
        MapController.Scroller.LetGo += () => SetShowing(false); // Not before, or the house under the finger would slide away.
        MapController.EnteringLocation += () => SetShowing(false);
        Sign.ShowDistrictInView(Districts);
    }

    protected override void TurnedOn()
    {
        if (HasStarted) Sign.ShowDistrictInView(Districts);
    }

    public void Update(float dt)
    {
        if (laidOutForWidth != VisibleWidth) LayOutButtons();

        shareShown = Maths.Lerp(shareShown, IsShowing ? 1f : 0f, dt * SlideRate);
        Bar.SetUIPositionY((Bar.ScaledSize.Y + ShadowHeight) * (shareShown - 1f));
        Board.SetUIPosition(Bar.GetUIPosition());
        SignButton.SetUIPositionY(Bar.ScaledSize.Y * shareShown);
        if (LoadingManager.LockGuiInteractions) return;

        MapController.Camera.CoveredShare = Bar.ScaledSize.Y / Canvas.Size.Y * shareShown;
        if (!Game.State<Memory>().HasOpened && MapController.Scroller.IsIdle) Sign.Wiggle.Update(dt);
    }

    public void LateUpdate(float dt)
    {
        if (IsShowing && (wasBarMoving || !Bar.IsIdle))
        {
            var page = Bar.IsIdle ? Bar.CurrentPage : Bar.GetPagePosition();
            Districts.ScrollToInterpolatedDistrictIndex(page, LoopSelection.Closest, animated: false);
        }

        wasBarMoving = !Bar.IsIdle;
        Sign.Follow(Districts, dt);
    }

    void SignTapped()
    {
        if (MapController.IsSpinningIn) return;

        ToggleShow();
        Sign.Press();
        Game.State<Memory>().HasOpened = true;
    }

    // A bar that coasts would pull the map from under the finger.
    void CloseIfMoving()
    {
        if (!Bar.IsIdle) SetShowing(false);
    }

    // The padding lets the first and the last button reach the middle.
    void LayOutButtons()
    {
        laidOutForWidth = VisibleWidth;
        var padding = (laidOutForWidth - ButtonWidth) / 2f;
        var content = Bar.GetContentView();
        Bar.Size = Bar.Size with { X = laidOutForWidth };
        content.Size = content.Size with { X = buttons.Count * PageWidth - ButtonMargin + 2f * padding };
        for (var i = 0; i < buttons.Count; i++) buttons[i].Button.SetUIPositionX(padding + i * PageWidth);
    }

    sealed class Memory
    {
        public bool HasOpened;
    }
}
