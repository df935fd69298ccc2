using System.Text.RegularExpressions;

namespace Quarn.Core;

/// <summary>What this product is called, its version, and the scenes that it has.</summary>
public sealed class ProductInfo : Asset, IChecksContent
{
    [Authored] public string DisplayName = "";
    [Authored] public string ConfigurationId = "";

    /// <summary>The first start with a new version resets all locations to their default state.</summary>
    [Authored] public int Version;

    /// <summary>The version as people and servers are told it.</summary>
    [Authored] public string VersionName = "1.0";

    /// <summary>
    /// Titles, after "Locations/" for a location and "CreatorTools/" for a creator tool. "Locations/*" stands for every
    /// <see cref="PlaysetSceneMetadata"/> whose name begins so.
    /// </summary>
    [Authored] public string[] Scenes = [];

    /// <summary><see cref="Scenes"/> with each "*" expanded.</summary>
    public IEnumerable<string> ScenePaths => Scenes.SelectMany(path => path.EndsWith('*') ? EntriesUnder(path[..^1]) : [path]);

    [Authored] public List<VornRemoteConfig> RemoteConfigs = [];
    [Authored] public List<SeasonStart> Seasons = [];

    [Authored] public bool TrackingEnabled = true;
    [Authored] public AnalyticsMode MixpanelMode = AnalyticsMode.Debug;

    public void CheckContent(Action<string> complain)
    {
        foreach (var twice in ScenePaths.CountBy(PlaysetScene.PathToTitle).Where(title => title.Value > 1))
            complain($"The scene \"{twice.Key}\" is listed more than once.");
        foreach (var key in Seasons.Select(season => season.Key).Except(RemoteConfigs.Select(entry => entry.Key)))
            complain($"The season \"{key}\" is not among the RemoteConfigs.");
        if (!Regex.IsMatch(VersionName, @"^(0|[1-9][0-9]*)(\.(0|[1-9][0-9]*))+"))
            complain("A VersionName begins with numbers that are joined by dots, such as \"1.0\".");
    }

    static IEnumerable<string> EntriesUnder(string prefix) => Game.Content.AllSettings<PlaysetSceneMetadata>()
        .Select(entry => entry.Name).Where(name => name.StartsWith(prefix, StringComparison.Ordinal));
}
