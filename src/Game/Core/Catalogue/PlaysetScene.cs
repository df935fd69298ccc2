namespace Quarn.Core;

/// <summary>One scene of the catalogue. A game has one of these for each title.</summary>
public sealed class PlaysetScene(string path, PlaysetSceneMetadata? metadata = null)
{
    public string Title { get; } = PathToTitle(path);

    public bool IsLocation { get; } = path.Contains("Locations/");

    public bool IsCreatorTool => !IsLocation && path.Contains("CreatorTools/");

    public bool IsSideWalkScene => Title == PlaysetPlugin.SideWalkTitle;

    public bool IsCacheScene => Title == PlaysetPlugin.CacheSceneTitle;

    public string? ElevatorSceneName => metadata?.ElevatorScenes.FirstOrDefault();

    public static string PathToTitle(string path) => path[(path.LastIndexOf('/') + 1)..];

    public static bool IsElevatorScene(string title) => title.Contains("ElevatorScene");

    public static bool IsSecretScene(string title) => title.Contains("SecretScene");

    /// <summary>Whether the scene can be entered from the map.</summary>
    public static bool IsLocationLoadable(string title) => !IsElevatorScene(title) && !IsSecretScene(title);

    public override string ToString() => Title;
}
