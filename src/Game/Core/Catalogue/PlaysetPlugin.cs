/*
 * Answers questions about scenes from the PlaysetApp held in the game's state, and stores nothing
 * itself. Lookups by title search that app's scene list, except for the two record-keeping scenes,
 * which are objects of their own beside the list. The intro and start scenes are instead found by
 * a word in their title.
 */
namespace Quarn.Core;

/// <summary>The scene catalogue: finds scenes by title, and names the special ones.</summary>
public static class PlaysetPlugin
{
    public const string SideWalkTitle = "SideWalk";
    public const string CacheSceneTitle = "CacheScene";
    public const string StorageTitle = "WorldStorage";
    public const string GlobalMapTitle = "GlobalMap";

    public static PlaysetApp CurrentApp => Game.State<PlaysetApp>();

    public static PlaysetScene SidewalkScene => CurrentApp.SidewalkScene;

    public static PlaysetScene CacheScene => CurrentApp.CacheScene;

    /// <summary>A key that differs for each version of the product.</summary>
    public static string WorldKey => $":v:{CurrentApp.Product.ConfigurationId}:{CurrentApp.Product.Version}";

    public static string CurrentSceneName => Game.Scenes.Active.Title;

    /// <summary>The active scene's entry; null if the catalogue does not list it.</summary>
    public static PlaysetScene? CurrentScene => GetPlaysetScene(CurrentSceneName);

    public static PlaysetScene? IntroScene => FirstWithMark("Intro");

    public static PlaysetScene? StartScene => FirstWithMark("Start");

    public static PlaysetScene? Map => CurrentApp.FindScene(GlobalMapTitle);

    public static bool IsStartSceneCurrentScene => CurrentSceneName == StartScene?.Title;

    public static bool IsMapCurrentScene => CurrentSceneName == GlobalMapTitle;

    public static IEnumerable<PlaysetScene> Locations => CurrentApp.Scenes.Where(scene => scene.IsLocation);

    /// <summary>
    /// FindScene searches only the product's list, so the two scenes kept beside it are matched
    /// first.
    /// </summary>
    public static PlaysetScene? GetPlaysetScene(string title) => title switch
    {
        SideWalkTitle => SidewalkScene,
        CacheSceneTitle => CacheScene,
        _ => CurrentApp.FindScene(title),
    };

    /// <summary>
    /// The list's order decides between several matches. Case counts, and folders do not, because a
    /// title is only what follows the path's last slash.
    /// </summary>
    static PlaysetScene? FirstWithMark(string mark)
    {
        var scenes = CurrentApp.Scenes;
        for (var i = 0; i < scenes.Count; i++)
            if (scenes[i].Title.Contains(mark)) return scenes[i];
        return null;
    }
}
