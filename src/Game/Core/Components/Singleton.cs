namespace Quarn.Core;

/// <summary>
/// A component of which a game has one. It is taken from the scene, or else made, and then survives scene changes.
/// </summary>
[MadeByCode]
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    /// <summary>The instance, found or made on first use. A destroyed one is not replaced, so never destroy it.</summary>
    public static T Instance => Game.State<Slot>().Value ?? FindOrMake();

    /// <summary>The instance if there is one, without making it: for code that only cleans up.</summary>
    public static T? Existing => Game.State<Slot>().Value.OrNull();

    protected override void Created()
    {
        var slot = Game.State<Slot>();
        slot.Value ??= (T)this;
        if (slot.Value == this) return;

        Log.Error($"There must be only one {typeof(T).Name}, but {Node.Path} has another.");
        On = false;
        Remove();
    }

    static T FindOrMake()
    {
        var found = Game.Scenes.Find<T>();
        var instance = Game.State<Slot>().Value = found ?? new T();
        if (found is not null) return instance;

        var node = Game.World.CreateNode(typeof(T).Name);
        node.SurviveSceneChanges();
        return node.Add(instance);
    }

    sealed class Slot
    {
        public T? Value { get; set; }
    }
}
