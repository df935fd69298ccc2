namespace Quarn.Core;

/// <summary>A scene's own entry in the catalogue. Its name is the scene's path, such as "Locations/Home".</summary>
public sealed class PlaysetSceneMetadata : Asset, IChecksContent
{
    /// <summary>Titles. The first names the store of the location's elevator riders, and needs no scene file.</summary>
    [Authored] public string[] ElevatorScenes = [];

    public string Title => PlaysetScene.PathToTitle(Name);

    public void CheckContent(Action<string> complain)
    {
        var titles = Game.Content.SceneTitles;
        foreach (var title in ElevatorScenes.Where(name => !PlaysetScene.IsElevatorScene(name)).Prepend(Title).Except(titles))
            complain($"There is no scene \"{title}\".{Spelling.Suggest(title, titles)}");
    }
}
