/*
 * Keeps a short text history of the run for reports. Init hooks object picks and scene loads, and
 * each event goes through Push into one of two arrays in the game's LogTrail state.
 * GenerateMessage joins them with times, launch count, installation id and migration info. Events
 * before Init are not recorded.
 */
using static System.FormattableString;

namespace Quarn.Online;

/// <summary>A short history of the run, as texts that go with every report.</summary>
public sealed class LogTrail
{
    const string InstallationKey = "installation_id";

    // The oldest first.
    readonly string?[] fiveLastScenesLoaded = new string?[5];
    readonly string?[] fiveLastPlaysetObjectsTouched = new string?[5];

    static LogTrail Instance => Game.State<LogTrail>();

    /// <summary>Random, so that reports of one installation can be told apart and say nothing about its device.</summary>
    public static string InstallationId
    {
        get
        {
            // Made at the first read and stored, so later reads return the same 32 hex digits.
            if (!Game.Preferences.Has(InstallationKey)) Game.Preferences.Set(InstallationKey, Guid.NewGuid().ToString("n"));
            return Game.Preferences.GetText(InstallationKey);
        }
    }

    public static void Init()
    {
        TouchInputParser.OnObjectPickStatic += AddLastObjectPicked;
        Game.Scenes.Loaded += scene =>
        {
            // The empty scene is skipped, or it would take one of the five places.
            if (scene.Title != SceneLoader.EmptyTitle) AddLastSceneLoaded(scene.Title);
        };
    }

    /// <summary>
    /// Invariant writes numbers alike whatever the culture, such as 12.5 and not 12,5.
    /// </summary>
    public static string GetTimeSpent() =>
        Invariant($"Time spend in last scene: {LoadingManager.TimeSpentInScene} sec\n")
        + Invariant($"Time spend since launch: {Game.Time.Now} sec\n")
        + Invariant($"Quarn launched {Game.Preferences.GetInt(LocalAppMetrics.LaunchesKey)} times\n")
        + $"Device ID: {InstallationId}\n";

    public static string GetLastScenesLoaded() =>
        $"Last fives scenes loaded: \n{string.Join(", ", Instance.fiveLastScenesLoaded)}\n"
        + $"Is currently loading scene: {LoadingManager.IsLoadingSceneWithName ?? "NO"}\n";

    public static string GetLastObjectsTouched() =>
        $"Last fives objects touched \n{string.Join('\n', Instance.fiveLastPlaysetObjectsTouched)}\n";

    public static string GetMigrationInfo() =>
        $"Did migration this play session: {OvraSaveMigration.DidMigrationThisPlaySession}\n"
        + $"Has made the following migrations: {OvraSaveMigration.GetMigrationInfo()}\n";

    public static string GenerateMessage() =>
        GetTimeSpent() + GetLastScenesLoaded() + GetLastObjectsTouched() + GetMigrationInfo();

    static void AddLastSceneLoaded(string scene) => Push(Instance.fiveLastScenesLoaded, scene);

    /// <summary>
    /// The text is built at the pick, so it keeps the scene name and path of that moment.
    /// </summary>
    static void AddLastObjectPicked(Node touched) =>
        Push(Instance.fiveLastPlaysetObjectsTouched, $"{PlaysetPlugin.CurrentSceneName} -> {touched.Path}");

    /// <summary>
    /// Drops the oldest entry: [a, b, c, d, e] with f becomes [b, c, d, e, f]. Until five have come
    /// the front holds nulls, which string.Join writes as empty texts.
    /// </summary>
    static void Push(string?[] entries, string newest)
    {
        Array.Copy(entries, 1, entries, 0, entries.Length - 1);
        entries[^1] = newest;
    }
}
