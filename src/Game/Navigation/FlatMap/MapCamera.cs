/*
 * Start collects regions and buttons, centres on the first region and lets the buttons take
 * touches. StartWorldSetup then runs a routine that picks a region, either jumps or flies to it,
 * and finally hands the camera to the scrolling map. That hand-over comes last because dragging
 * and the flight both move the same camera node.
 */
namespace Quarn.Navigation;

/// <summary>Frames the first region of the flat map. <see cref="StartWorldSetup"/> opens the whole map to dragging.</summary>
public sealed class MapCamera : Component
{
    [Authored] public Node Regions = null!;
    [Authored] public ScrollingMap? ScrollingMap;

    /// <summary>Half the width that is shown of a region.</summary>
    [Authored] public float BaseZoomLevel = 12f;

    [Authored] public float ZoomInDuration;
    [Authored] public float WaitBeforeZoomInDuration;

    const float FlattestView = 0.5625f;

    Camera camera = null!;
    List<MapApp> apps = [];
    List<MapButton> buttons = [];

    public event Action? OnZoomedIn;

    /// <summary>The next world set-up begins with the whole map in view, and flies in.</summary>
    public static bool ZoomOnNextStart
    {
        get => Game.State<Memory>().ZoomOnNextStart;
        set => Game.State<Memory>().ZoomOnNextStart = value;
    }

    [Reported] public bool IsDoneSettingUp { get; private set; }

    /// <summary>
    /// Turns half a width into the camera's size, which is half a height. With 12 units, an aspect
    /// of 4:3 gives 9 and 16:9 gives 6.75; a wider screen stays at 6.75 and shows more at the
    /// sides.
    /// </summary>
    public float GetTargetZoomForApp(MapApp app) =>
        (app.OverrideCameraZoom ?? BaseZoomLevel) * MathF.Max(1f / camera.Aspect, FlattestView);

    public void UpdateActiveButtons() => buttons.ForEach(button => button.UpdateActive());

    public void StartWorldSetup()
    {
        // A set-up still under way is dropped first, so that two routines never steer the camera
        // together.
        StopRoutines();
        if (apps.Count > 0) Run(WorldSetup());
    }

    protected override void Start()
    {
        camera = Node.Need<Camera>();
        apps = Regions.GetAllInChildren<MapApp>();
        // Inactive buttons are collected too, or UpdateActiveButtons could not bring back one that
        // it had hidden.
        buttons = Regions.GetAllInChildren<MapButton>(includeInactive: true);
        UpdateActiveButtons();
        if (apps.Count > 0) CenterOn(apps[0]);
        SetUpButtons(true);
    }

    IEnumerator<Wait> WorldSetup()
    {
        UpdateActiveButtons();
        // Prefers a region that has a button to tap, so the buttons must be updated first. The
        // fallback is safe from an empty list, as StartWorldSetup checks the count.
        var app = apps.Find(region => region.Node.GetInChildren<MapButton>() is not null) ?? apps[0];
        if (ZoomOnNextStart) yield return Run(ZoomInFromWholeMap(app));
        else CenterOn(app);

        // Cleared only after the flight, so a set-up stopped midway flies again next time.
        ZoomOnNextStart = false;
        ScrollingMap?.SetupStuff(camera, [.. apps.Select(region => region.CenterPoint)]);
    }

    IEnumerator<Wait> ZoomInFromWholeMap(MapApp app)
    {
        var whole = apps.Select(region => region.Bounds).Aggregate((all, bounds) => all.Including(bounds));
        SetUpButtons(false);
        Node.Position2D = whole.Center;
        // Fits both directions: bounds 40 wide and 20 high at an aspect of 1.6 need a height of
        // 25, hence a size of 12.5.
        camera.Size = MathF.Max(whole.Height, whole.Width / camera.Aspect) / 2f;
        yield return Wait.Seconds(WaitBeforeZoomInDuration);

        camera.Tween("size", () => camera.Size, size => camera.Size = size, GetTargetZoomForApp(app), ZoomInDuration)
            .With(Ease.CubicOut);
        yield return Node.TweenPosition(app.CenterPoint, ZoomInDuration).With(Ease.CubicInOut);

        SetUpButtons(true);
        OnZoomedIn?.Invoke();
    }

    void CenterOn(MapApp app)
    {
        Node.Position2D = app.CenterPoint;
        camera.Size = GetTargetZoomForApp(app);
    }

    void SetUpButtons(bool isSetUp)
    {
        foreach (var button in buttons) button.IsSetUp = isSetUp;
        IsDoneSettingUp = isSetUp;
    }

    sealed class Memory
    {
        public bool ZoomOnNextStart;
    }
}
