namespace Quarn.Core;

/// <summary>Asks the engine for a scene and, when that cannot be loaded, for the map or the start screen in its place.</summary>
sealed class SceneChanger
{
    readonly HashSet<string> failed = [];
    float enteredAt;

    /// <summary>The title of the scene being loaded; null when no load is under way.</summary>
    public string? Target { get; private set; }

    public string Previous { get; set; } = "";

    public float TimeSpentInScene => Game.Time.Now - enteredAt;

    /// <summary>Neither the target, nor the map, nor the start screen could be loaded.</summary>
    public bool HasNowhereToGo => Target is null && failed.Count > 0;

    public void Listen()
    {
        Game.Scenes.Loaded += Arrive;
        Game.Scenes.Failed += FallBack;
    }

    public void StopListening()
    {
        Game.Scenes.Loaded -= Arrive;
        Game.Scenes.Failed -= FallBack;
    }

    public void Load(string title)
    {
        if (Target is not null) Log.Error($"TRYING TO LOAD: {title} while {PlaysetPlugin.CurrentSceneName} is unloading!");

        Target = title;
        Previous = PlaysetPlugin.CurrentSceneName;
        failed.Clear();
        TrackSceneExit();
        LocalAppMetrics.IncrementSceneLoadCount(title);
        Game.Scenes.Load(title);
    }

    public void TrackSceneExit()
    {
        var seconds = (int)TimeSpentInScene;
        Facade.TrackEvent("Location Exit", ("Location Name", PlaysetPlugin.CurrentSceneName), ("Duration", seconds));
        enteredAt = Game.Time.Now;
    }

    void Arrive(Scene scene)
    {
        if (Target is not null && !scene.Roots.Any(root => root.GetInChildren<Camera>() is not null))
        {
            Log.Error($"The place \"{scene.Title}\" has no camera, so nothing of it can be seen.", withStackTrace: false);
            FallBack(scene.Title);
            return;
        }

        // A scene may ask for the next one while it is being created.
        Target = Game.Scenes.Pending;
        failed.Clear();
        if (PlaysetPlugin.GetPlaysetScene(scene.Title) is { } listed)
            SceneDepthHandler.Instance.ShouldAdjustFarPlane = listed.IsLocation || listed.IsCreatorTool;
    }

    void FallBack(string title)
    {
        failed.Add(title);
        string?[] refuges = [PlaysetPlugin.Map?.Title, PlaysetPlugin.StartScene?.Title];
        Target = refuges.FirstOrDefault(refuge => refuge is not null && !failed.Contains(refuge));
        if (Target is not null) Game.Scenes.Load(Target);
    }
}
