namespace Quarn.Core;

/// <summary>Sounds and effects that many things of a scene need, collected on one node so that none has to name them.</summary>
public abstract class ResourcePackage<T> : Component where T : ResourcePackage<T>
{
    /// <summary>The active scene's package. A missing one is an error, said once for each scene.</summary>
    public static T? Instance
    {
        get
        {
            if (Find() is { } package) return package;

            var slot = Game.State<Slot>();
            if (slot.MissedIn != Game.Scenes.Active)
                Log.Error($"Something is trying to access {typeof(T).Name}, but it's not included in this scene!");
            slot.MissedIn = Game.Scenes.Active;
            return null;
        }
    }

    /// <summary>For those who can do without it.</summary>
    public static T? Find()
    {
        // Searched for, so that things which stand before it in the scene have it too; but a vain search is not repeated.
        var slot = Game.State<Slot>();
        if (!slot.Package.Exists() && slot.SearchedAt != Game.World.TreeVersion)
            (slot.Package, slot.SearchedAt) = (Game.Scenes.Find<T>(), Game.World.TreeVersion);
        return slot.Package.OrNull();
    }

    protected override void Created() => Game.State<Slot>().Package = (T)this;

    protected override void Removed()
    {
        var slot = Game.State<Slot>();
        if (slot.Package == this) slot.Package = null;
    }

    sealed class Slot
    {
        public T? Package { get; set; }

        public int SearchedAt { get; set; } = -1;

        public Scene? MissedIn { get; set; }
    }
}
