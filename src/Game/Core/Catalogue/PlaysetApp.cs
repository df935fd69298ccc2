namespace Quarn.Core;

/// <summary>The running product with its scenes, read from the settings "product".</summary>
public sealed class PlaysetApp
{
    public PlaysetApp()
    {
        var content = Game.Content;
        Product = content.FindSettings<ProductInfo>("product")
            ?? throw new ContentException("Found no product infos! The settings \"product\" are missing.");
        var metadata = content.AllSettings<PlaysetSceneMetadata>().ToLookup(entry => entry.Title);
        Scenes = [.. Product.ScenePaths
            .Select(path => new PlaysetScene(path, metadata[PlaysetScene.PathToTitle(path)].FirstOrDefault()))
            .Where(scene => content.SceneTitles.Contains(scene.Title))];
    }

    public ProductInfo Product { get; }

    /// <summary>The scenes that the product lists and the content has, in the order of the list.</summary>
    public IReadOnlyList<PlaysetScene> Scenes { get; }

    /// <summary>Never loaded as a scene: it keeps the characters and what they carry.</summary>
    public PlaysetScene SidewalkScene { get; } = new(PlaysetPlugin.SideWalkTitle);

    /// <summary>Never loaded as a scene: it keeps records that belong to no location.</summary>
    public PlaysetScene CacheScene { get; } = new(PlaysetPlugin.CacheSceneTitle);

    public PlaysetScene? FindScene(string title)
    {
        for (var i = 0; i < Scenes.Count; i++)
            if (Scenes[i].Title == title) return Scenes[i];
        return null;
    }
}
