namespace Quarn.Core;

/// <summary>What this product is called, its version, and the scenes that it has.</summary>
public sealed class ProductInfo : Asset, IChecksContent
{
    [Authored] public string DisplayName = "";
    [Authored] public string ConfigurationId = "";

    /// <summary>The first start with a new number begins all locations from their shipped state.</summary>
    [Authored] public int Version;

    /// <summary>Titles, after "Locations/" for a location and "CreatorTools/" for a creator tool.</summary>
    [Authored] public string[] Scenes = [];

    public void CheckContent(Action<string> complain)
    {
        foreach (var twice in Scenes.CountBy(PlaysetScene.PathToTitle).Where(title => title.Value > 1))
            complain($"The scene \"{twice.Key}\" is listed more than once.");
    }
}
