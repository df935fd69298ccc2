namespace Quarn.Core;

/// <summary>What this product is called, its version, and the scenes that it has.</summary>
public sealed class ProductInfo : Asset, IChecksContent
{
    [Authored] public string DisplayName = "";
    [Authored] public string ConfigurationId = "";

    /// <summary>The first start with a new version resets all locations to their default state.</summary>
    [Authored] public int Version;

    /// <summary>
    /// Titles, after "Locations/" for a location and "CreatorTools/" for a creator tool. "Locations/*" stands for every
    /// <see cref="PlaysetSceneMetadata"/> whose name begins so.
    /// </summary>
    [Authored] public string[] Scenes = [];

    /// <summary><see cref="Scenes"/> with each "*" expanded.</summary>
    public IEnumerable<string> ScenePaths => Scenes.SelectMany(path => path.EndsWith('*') ? EntriesUnder(path[..^1]) : [path]);

    [Authored] public List<VornRemoteConfig> RemoteConfigs = [];

    public void CheckContent(Action<string> complain)
    {
        foreach (var twice in ScenePaths.CountBy(PlaysetScene.PathToTitle).Where(title => title.Value > 1))
            complain($"The scene \"{twice.Key}\" is listed more than once.");
    }

    static IEnumerable<string> EntriesUnder(string prefix) => Game.Content.AllSettings<PlaysetSceneMetadata>()
        .Select(entry => entry.Name).Where(name => name.StartsWith(prefix, StringComparison.Ordinal));
}
