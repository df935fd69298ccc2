using System.Text.RegularExpressions;

namespace Quarn.Core;

/// <summary>Which promotion service is asked: none, one that a preference names, or the game's server.</summary>
public enum PromoAPIMode { Unknown = 0, Local = 1, Debug = 2, Release = 3 }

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
    [Authored] public List<WeekdayKey> Weekdays = [];

    [Authored] public bool TrackingEnabled = true;
    [Authored] public AnalyticsMode MixpanelMode = AnalyticsMode.Debug;

    [Authored] public bool ParentsEnabled = true;
    [Authored] public bool PromoEnabled = true;
    [Authored] public PromoAPIMode CrossPromoAPI;
    [Authored] public bool SettingsEnabled = true;
    [Authored] public List<VornSetting> Settings = [];

    /// <summary>The parents' page and the news. An address that begins with a slash is one on the game's server.</summary>
    [Authored] public string ParentsUrl = "", OvraMixUrl = "";

    /// <summary>Where a newer version is to be had. While it is empty, there is no update button.</summary>
    [Authored] public string StoreUrl = "";

    public void CheckContent(Action<string> complain)
    {
        foreach (var twice in ScenePaths.CountBy(PlaysetScene.PathToTitle).Where(title => title.Value > 1))
            complain($"The scene \"{twice.Key}\" is listed more than once.");
        foreach (var key in Seasons.Select(season => season.Key).Except(RemoteConfigs.Select(entry => entry.Key)))
            complain($"The season \"{key}\" is not among the RemoteConfigs.");
        foreach (var key in Weekdays.Select(weekday => weekday.Key).Except(RemoteConfigs.Select(entry => entry.Key)))
            complain($"The weekday's key \"{key}\" is not among the RemoteConfigs.");
        if (!Regex.IsMatch(VersionName, @"^(0|[1-9][0-9]*)(\.(0|[1-9][0-9]*))+"))
            complain("A VersionName begins with numbers that are joined by dots, such as \"1.0\".");
    }

    static IEnumerable<string> EntriesUnder(string prefix) => Game.Content.AllSettings<PlaysetSceneMetadata>()
        .Select(entry => entry.Name).Where(name => name.StartsWith(prefix, StringComparison.Ordinal));
}
