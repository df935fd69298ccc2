namespace Quarn.Core;

/// <summary>Finds and caches the component of which a scene has at most one.</summary>
public sealed class OnePerScene<T> where T : Component
{
    T? found;
    int searchedAt = -1;

    /// <summary>The scene's component, or null. Works even before that component's Created has run.</summary>
    public static T? Find() => Game.State<OnePerScene<T>>().Search();

    T? Search()
    {
        if (!found.Exists() && searchedAt != Game.World.TreeVersion)
        {
            found = Game.Scenes.Find<T>();
            searchedAt = Game.World.TreeVersion;
        }
        return found.OrNull();
    }
}
