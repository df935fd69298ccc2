namespace Quarn.Core;

/// <summary>Carries out every change of place: input off, overlay in, the caller's routine, overlay out, input on.</summary>
public sealed class LoadingManager : Singleton<LoadingManager>, IUpdate
{
    readonly SceneChanger changer = new();
    readonly LoadingFade fade = new();
    bool isGuiLocked;
    bool isScreenFading;
    bool hasCompletelyLoaded;
    Scene? sceneBefore;

    public event Action<LoadArgs>? BeginSceneLoad;

    /// <summary>Raised when the new place has run its first step, still behind the overlay.</summary>
    public event Action<LoadArgs>? InitiallyLoadedScene;

    /// <summary>Raised when the overlay is gone.</summary>
    public event Action<LoadArgs>? CompletelyLoadedScene;

    /// <summary>True during the whole of a transition. Buttons ignore taps meanwhile.</summary>
    public static bool LockGuiInteractions => Existing is { isGuiLocked: true };

    /// <summary>True from the start of a transition until the overlay has half lifted and touches count again.</summary>
    public static bool ScreenIsFading => Existing is { isScreenFading: true };

    /// <summary>The part of <see cref="ScreenIsFading"/> in which the old scene is gone.</summary>
    public static bool HidesNewScene => Existing is { isScreenFading: true } loader && Game.Scenes.Active != loader.sceneBefore;

    public static bool HasCompletelyLoadedScene => Existing is { hasCompletelyLoaded: true };

    /// <summary>A place was entered, and nothing keeps fingers or buttons from it.</summary>
    public static bool PlaceTakesTouches =>
        HasCompletelyLoadedScene && !LockGuiInteractions && !IsLoadingScene && !TouchParserManager.Instance.BlockAllInputs;

    public static bool IsLoadingScreenVisible => Existing is { fade.Alpha: > 0f };

    public static bool IsLoadingScreenClosed => Existing is { fade.Alpha: >= 1f };

    /// <summary>True from the call of <see cref="Load"/> until the new scene's nodes exist.</summary>
    public static bool IsLoadingScene => IsLoadingSceneWithName is not null;

    public static string? IsLoadingSceneWithName => Existing?.changer.Target;

    /// <summary>The scene that was active when the last load began; empty before the first.</summary>
    public static string PreviousSceneName
    {
        get => Existing?.changer.Previous ?? "";
        internal set => Instance.changer.Previous = value;
    }

    public static bool IsPreviousSceneTitleScreen => PreviousSceneName.EndsWith("Start", StringComparison.Ordinal);

    /// <summary>Seconds since the last load began, or since the last pause.</summary>
    public static float TimeSpentInScene => Existing?.changer.TimeSpentInScene ?? 0f;

    /// <summary>Whether the latest transition was the first of this run.</summary>
    public bool IsFirstLoad { get; private set; }

    internal LowMemoryManager Memory { get; } = new();

    /// <summary>
    /// Runs a routine behind the overlay, usually one that ends with <see cref="Load"/>. A new transition replaces a running one.
    /// </summary>
    /// <param name="skipFadeout">Leaves the overlay closed, for a transition that another follows at once.</param>
    public static void Transition(IEnumerator<Wait> routine, LoadArgs? args = null, bool skipFadeout = false) =>
        Instance.Begin(routine, args ?? new(), skipFadeout);

    /// <summary>Changes scene without saving. To leave a play scene, use <see cref="SceneExit"/>.</summary>
    public static void TransitionToScene(PlaysetScene scene, LoadArgs? args = null) => Transition(OnlyLoad(scene.Title), args);

    /// <summary>Replaces the scene before the next step, with no overlay of its own. The newest target wins.</summary>
    public static void Load(string title)
    {
        Instance.changer.Load(title);
        Guarded.Raise(Instance.BeginSceneLoad, new LoadArgs { SceneName = title }, $"beginning to load {title}");
    }

    /// <summary>A routine for <see cref="Transition"/> that loads a scene, and logs how long that took.</summary>
    public static IEnumerator<Wait> LoadSceneTimed(string title)
    {
        LoadTimer.Start();
        Load(title);
        yield return Wait.While(() => IsLoadingScene);
        Game.World.CreateNode(nameof(StopLoadTimer)).Add<StopLoadTimer>();
    }

    /// <summary>Spares the next transition its fade, where there is nothing on the screen to cover.</summary>
    public static void CloseOverlayAtOnce() => Instance.fade.InAtOnce();

    /// <summary>Locks buttons and touches while the map's camera flies to a location, before the transition begins.</summary>
    public static void PrepareEnterLocation()
    {
        Instance.isGuiLocked = true;
        TouchParserManager.Instance.Block.Lock(Instance);
        Game.Preferences.Set(StartUpSteps.ShowResetButtonKey, 1);
    }

    public void Update(float dt)
    {
        Memory.Watch();
        if (!IsLoadingScreenClosed) SVGMeshResource.Instance.ProcessRequest();
    }

    protected override void TurnedOn()
    {
        changer.Listen();
        World.Scenes.Freed += Memory.CollectBetweenScenes;
    }

    protected override void TurnedOff()
    {
        changer.StopListening();
        World.Scenes.Freed -= Memory.CollectBetweenScenes;
    }

    protected override void Paused(bool paused)
    {
        if (paused) changer.TrackSceneExit();
        else LocaleService.Instance.UpdatePreferredLanguage(Game.Platform.Host.PreferredLanguages);
    }

    static IEnumerator<Wait> OnlyLoad(string title)
    {
        Load(title);
        yield break;
    }

    void Begin(IEnumerator<Wait> routine, LoadArgs args, bool skipFadeout)
    {
        StopRoutines();
        TouchParserManager.CleanUp();
        TouchParserManager.Instance.Block.Lock(this);
        isGuiLocked = true;
        isScreenFading = true;
        hasCompletelyLoaded = false;
        sceneBefore = Game.Scenes.Active;
        IsFirstLoad = changer.Previous == "";
        Run(ChangePlace(routine, args, skipFadeout));
    }

    IEnumerator<Wait> ChangePlace(IEnumerator<Wait> routine, LoadArgs args, bool skipFadeout)
    {
        if (!IsLoadingScreenClosed) yield return Run(fade.In());

        // The routine is polled, not awaited, so that the overlay lifts however it ends.
        var work = Run(routine);
        yield return Wait.While(() => work.IsRunning || IsLoadingScene);
        yield return Wait.NextStep;
        if (changer.HasNowhereToGo) yield break; // With no scene to show, the overlay stays.

        Tell(InitiallyLoadedScene, args);
        LowMemoryManager.SettleNewScene();
        if (skipFadeout) GiveTouchesBack();
        else yield return Run(fade.Out(halfway: GiveTouchesBack));
        isGuiLocked = false;
        yield return Wait.NextStep;
        hasCompletelyLoaded = true;
        Tell(CompletelyLoadedScene, args);
    }

    void GiveTouchesBack()
    {
        isScreenFading = false;
        sceneBefore = null;
        TouchParserManager.Instance.Block.Unlock(this);
    }

    static void Tell(Action<LoadArgs>? listeners, LoadArgs args)
    {
        args.SceneName = PlaysetPlugin.CurrentSceneName;
        Guarded.Raise(listeners, args, $"entering {args.SceneName}");
    }
}
