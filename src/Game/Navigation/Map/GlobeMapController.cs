namespace Quarn.Navigation;

/// <summary>The root of the map: opens it where the child last was, runs it, and leads from it into a location.</summary>
public sealed class GlobeMapController : Component, IUpdate
{
    public const string LastVisitedKey = "VornOvraLastVisitedDistrict";

    [Authored] public GlobeMapDistrictManager DistrictManager = null!;
    [Authored] public GlobeMapScroller Scroller = null!;
    [Authored] public GlobeMapCamera Camera = null!;
    [Authored] public MapMusic Music = null!;
    [Authored] public HomeButton HomeButton = null!;
    [Authored] public SceneUI Buttons = null!;

    const int DistrictsThatFlyPast = 5;

    /// <summary>The district nearest the middle of the view.</summary>
    public District CurrentDistrict => DistrictManager.Closest.Data;

    /// <summary>Builds the map anew from the hub.</summary>
    public void UpdateUnlockedDistricts()
    {
        var hub = DistrictHub.Instance;
        var lastVisited = hub.GetDistrictWithName(Game.Preferences.GetText(LastVisitedKey));
        DistrictManager.ReloadMap(hub.Districts);
        DistrictManager.ScrollToDistrict(lastVisited ?? hub.Districts[0], animated: false);
    }

    public void UpdateLastVisitedDistrict()
    {
        Game.Preferences.Set(LastVisitedKey, CurrentDistrict.Name);
        Game.Preferences.Flush();
    }

    /// <summary>Enters a location. The camera first flies into its house, if that is on the strip.</summary>
    public void EnterScene(string sceneTitle)
    {
        LoadingManager.PrepareEnterLocation();
        UpdateLastVisitedDistrict();
        Scroller.Freeze();
        Buttons.HideButtons();
        Run(Enter(sceneTitle));
    }

    protected override void Created()
    {
        Music.AddListener(DistrictManager);
        HomeButton.Leaving += UpdateLastVisitedDistrict;
        LoadingManager.Instance.InitiallyLoadedScene += Open;
        UpdateUnlockedDistricts();
        if (DistrictManager.Districts.Count == 1) Scroller.Hint.Enable();
    }

    public void Update(float dt)
    {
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
    }

    // Spins the globe on entry, to show that it turns. Touches are ignored meanwhile, or an eager second tap on the play button
    // would stop it far from any house.
    IEnumerator<Wait> SpinIn()
    {
        var target = DistrictManager.LoopedIndex;
        DistrictManager.ScrollToLoopedIndex(target - DistrictsThatFlyPast, animated: false);
        DistrictManager.ScrollToLoopedIndex(target, animated: true);
        Scroller.TouchParser.SetTouchBusy(this, true);
        yield return Wait.Until(() => Scroller.IsIdle);
        Scroller.TouchParser.SetTouchBusy(this, false);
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
