namespace Quarn.Navigation;

/// <summary>The root of the map: opens it where the child last was, runs it, and leads from it into a location.</summary>
public sealed class GlobeMapController : Component, IUpdate
{
    public const string LastVisitedKey = "VornOvraLastVisitedDistrict";

    [Authored] public MapAnimationManager AnimationManager = null!;
    [Authored] public GlobeMapDistrictManager DistrictManager = null!;
    [Authored] public GlobeMapScroller Scroller = null!;
    [Authored] public GlobeMapCamera Camera = null!;
    [Authored] public MapMusic Music = null!;
    [Authored] public HomeButton HomeButton = null!;
    [Authored] public SceneUI Buttons = null!;

    const int DistrictsThatFlyPast = 5;

    District? spinningTo;

    public event Action? EnteringLocation;

    /// <summary>The district nearest the middle of the view, or the one that the opening spin will end on.</summary>
    public District CurrentDistrict => spinningTo ?? DistrictManager.Closest.Data;

    public bool IsSpinningIn => spinningTo is not null;

    /// <summary>Null unless the map is open.</summary>
    public static GlobeMapController? GetInstance() => OnePerScene<GlobeMapController>.Find();

    /// <summary>Builds the map anew from the hub.</summary>
    public void UpdateUnlockedDistricts()
    {
        var hub = DistrictHub.Instance;
        var lastVisited = hub.GetDistrictWithName(Game.Preferences.GetText(LastVisitedKey));
        DistrictManager.ReloadMap(hub.Districts);
        DistrictManager.ScrollToDistrict(lastVisited ?? hub.Districts[0], animated: false);
        Scroller.ResetMovement();
    }

    /// <summary>For developers: builds the map anew without a district, which then grows in between its neighbours.</summary>
    /// <param name="immediately">The district grows where it is, without the map scrolling there first.</param>
    public void PlayArrival(District district, bool immediately = false)
    {
        if (AnimationManager.IsRunningAnimation) return;

        UpdateLastVisitedDistrict();
        UpdateUnlockedDistricts();
        var index = DistrictHub.Instance.Districts.IndexOf(district);
        if (immediately) AnimationManager.ScheduleImmediateMapInsertion(index);
        else
        {
            var newcomer = DistrictManager.At(index);
            DistrictManager.TakeOut(newcomer);
            AnimationManager.InsertDistrict(newcomer, index);
        }
    }

    public void UpdateLastVisitedDistrict()
    {
        Game.Preferences.Set(LastVisitedKey, CurrentDistrict.Name);
        Game.Preferences.Flush();
    }

    /// <summary>Enters a location. The camera first flies into its house, if that is on the strip.</summary>
    public void EnterScene(string sceneTitle)
    {
        // A house that stands only for a developer's eyes leads nowhere.
        if (DistrictHub.ShowsEveryHouse && PlaysetPlugin.CurrentApp.FindScene(sceneTitle) is null) return;

        LoadingManager.PrepareEnterLocation();
        UpdateLastVisitedDistrict();
        EnteringLocation?.Invoke();
        Scroller.Freeze();
        Buttons.HideButtons();
        Run(Enter(sceneTitle));
    }

    public void EnableScrollHint()
    {
        if (DistrictManager.Districts.Count == 1) Scroller.Hint.Enable();
    }

    protected override void Created()
    {
        Music.AddListener(DistrictManager);
        HomeButton.Leaving += UpdateLastVisitedDistrict;
        LoadingManager.Instance.InitiallyLoadedScene += Open;
        UpdateUnlockedDistricts();
        EnableScrollHint();
    }

    public void Update(float dt)
    {
        if (AnimationManager.IsRunningAnimationStep) return;

        Scroller.UpdateScroll(dt);
        DistrictManager.UpdateDistricts();
    }

    protected override void Paused(bool paused)
    {
        if (paused) UpdateLastVisitedDistrict();
    }

    protected override void Removed() => LoadingManager.Existing?.InitiallyLoadedScene -= Open;

    void Open(LoadArgs args)
    {
        if (args is OnMapLoadedArgs { Destination: { } destination })
            DistrictManager.ScrollToDistrict(destination, animated: false);
        else if (LoadingManager.IsPreviousSceneTitleScreen) Run(SpinIn());
        Scroller.ResetMovement();
    }

    // Spins the globe on entry, to show that it turns. Touches are ignored meanwhile, or an eager second tap on the play button
    // would stop it far from any house.
    IEnumerator<Wait> SpinIn()
    {
        var target = DistrictManager.LoopedIndex;
        spinningTo = CurrentDistrict;
        DistrictManager.ScrollToLoopedIndex(target - DistrictsThatFlyPast, animated: false);
        DistrictManager.ScrollToLoopedIndex(target, animated: true);
        Scroller.TouchParser.SetTouchBusy(this, true);
        yield return Wait.Until(() => Scroller.IsIdle);
        Scroller.TouchParser.SetTouchBusy(this, false);
        spinningTo = null;
    }

    IEnumerator<Wait> Enter(string sceneTitle)
    {
        var house = Node.GetAllInChildren<MapLocationButton>().FindLast(button => button.SceneTitle == sceneTitle);
        if (house?.ZoomTransform is { } door) yield return Camera.ZoomTo(door);
        SceneExit.LeaveFor(sceneTitle);
    }
}

/// <summary>Loads the map so that it opens at a district.</summary>
public sealed class OnMapLoadedArgs : LoadArgs
{
    public District? Destination { get; init; }
}
