namespace Quarn.Core;

/// <summary>Sounds and effects that many things of a scene need, collected on one node so that none has to name them.</summary>
public abstract class ResourcePackage<T> : Component where T : ResourcePackage<T>
{
    /// <summary>The active scene's package. A missing one is logged as an error, once for each scene.</summary>
    public static T? Instance
    {
        get
        {
            if (Find() is { } package) return package;

            var complaint = Game.State<Complaint>();
            if (complaint.MadeIn != Game.Scenes.Active)
                Log.Error($"Something is trying to access {typeof(T).Name}, but it's not included in this scene!");
            complaint.MadeIn = Game.Scenes.Active;
            return null;
        }
    }

    /// <summary>The active scene's package, or null without an error.</summary>
    public static T? Find() => OnePerScene<T>.Find();

    sealed class Complaint
    {
        public Scene? MadeIn { get; set; }
    }
}
