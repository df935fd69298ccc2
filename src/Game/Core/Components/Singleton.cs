namespace Quarn.Core;

/// <summary>A component of which a game has one: found in the scene, else made, and then it outlasts scene changes.</summary>
[MadeByCode]
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    /// <summary>Once it was destroyed it is not made again, so never destroy one before quitting.</summary>
    public static T Instance => Game.State<Slot>().Value ?? FindOrMake();

    /// <summary>Makes none: for those who only tidy up.</summary>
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
