namespace Quarn.Core;

/// <summary>Copies of one node that are lent out and taken back. They wait, inactive, in the active scene.</summary>
public sealed class ObjectPool<T> where T : Component
{
    readonly T template;
    readonly Node container;
    readonly Stack<T> waiting;

    public ObjectPool(T template, int capacity)
    {
        this.template = template;
        container = Game.World.CreateNode($"{template.Node.Name}Pool");
        container.Active = false;
        waiting = new(capacity);
        for (var i = 0; i < capacity; i++) waiting.Push(MakeCopy());
    }

    public T AcquireObject(Node? parent)
    {
        if (!waiting.TryPop(out var copy))
        {
            Log.Warning($"No more objects in {container.Name}! Spawning a new one");
            copy = MakeCopy();
        }
        copy.Node.SetParent(parent, keepWorldPlace: false);
        return copy;
    }

    public void RecycleObject(T? copy)
    {
        // Recycling a copy twice must not put it in the pool twice.
        if (!copy.Exists() || copy.Node.Parent == container) return;

        var (node, original) = (copy.Node, template.Node);
        node.SetParent(container, keepWorldPlace: false);
        node.LocalPosition = original.LocalPosition;
        node.LocalAngles = original.LocalAngles;
        node.LocalScale = original.LocalScale;
        waiting.Push(copy);
    }

    T MakeCopy() => Game.World.Instantiate(template.Node, container).Need<T>();
}
