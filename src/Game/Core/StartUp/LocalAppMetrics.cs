namespace Quarn.Core;

/// <summary>Counts starts, sessions and visits in the preferences, for hints to new players. Nothing resets them.</summary>
public sealed class LocalAppMetrics : Singleton<LocalAppMetrics>
{
    public const string LaunchesKey = "quarn_number_of_launches";

    const string AppStartsKey = "app_start_count";
    const string SessionsKey = "session_count";
    const string LocationLoadsKey = "location_load_count";
    const string HasReturnedKey = "has_returned_to_start_screen";
    const double PauseDurationForNewSession = 900d;

    DateTime? timePaused;

    public static int AppStartCount => Game.Preferences.GetInt(AppStartsKey);

    public static int SessionCount => Game.Preferences.GetInt(SessionsKey);

    public static int LocationLoadCount => Game.Preferences.GetInt(LocationLoadsKey);

    /// <summary>The player has been to the map, and has come back to the start screen.</summary>
    public static bool HasReturnedToStartScreen => Game.Preferences.GetInt(HasReturnedKey) == 1;

    /// <summary>Counts this start, and the session that begins with it.</summary>
    public static void Init()
    {
        _ = Instance;
        if (!Game.Preferences.Has(AppStartsKey))
        {
            var launches = Game.Preferences.GetInt(LaunchesKey);
            Game.Preferences.Set(AppStartsKey, launches);
            Game.Preferences.Set(SessionsKey, launches);
        }
        Increment(AppStartsKey);
        Increment(SessionsKey);
        Increment(LaunchesKey);
    }

    public static int GetSceneLoadCount(string title) => Game.Preferences.GetInt(SceneLoadsKey(title));

    public static void IncrementSceneLoadCount(string title)
    {
        Increment(SceneLoadsKey(title));
        if (PlaysetPlugin.GetPlaysetScene(title) is { IsLocation: true }) Increment(LocationLoadsKey);
        if (title == PlaysetPlugin.StartScene?.Title && GetSceneLoadCount(PlaysetPlugin.GlobalMapTitle) > 0)
            Game.Preferences.Set(HasReturnedKey, 1);
    }

    // A resume may come without a pause before it: the settings page gives one when it closes.
    protected override void Paused(bool paused)
    {
        var secondsAway = (Game.Time.Local - timePaused)?.TotalSeconds ?? 0d;
        if (!paused && Math.Round(secondsAway, 3) > PauseDurationForNewSession) Increment(SessionsKey);
        timePaused = paused ? Game.Time.Local : null;
    }

    static string SceneLoadsKey(string title) => $"scene_load_count_{title}";

    static void Increment(string key) => Game.Preferences.Set(key, Game.Preferences.GetInt(key) + 1);
}
