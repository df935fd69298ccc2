namespace Quarn.Core;

/// <summary>Finds the component of which a scene has one or none, quickly enough for hundreds of things to ask.</summary>
public sealed class OnePerScene<T> where T : Component
{
    T? found;
    int searchedAt = -1;

    /// <summary>Also for those who stand before it in the scene, and ask before it is created.</summary>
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
