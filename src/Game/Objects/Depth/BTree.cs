namespace Quarn.Objects;

/// <summary>An element's own link into a <see cref="BTree{T}"/>, so that joining and leaving make no garbage.</summary>
public sealed class BTreeNode<T>(T value)
{
    public T Value => value;

    /// <summary>The key as it was when the node was last added or sorted.</summary>
    public float Key { get; internal set; }

    public BTree<T>? CurrentBTree { get; internal set; }

    internal BTreeNode<T>? Left, Right, Parent;

    /// <summary>The node with the next higher key.</summary>
    public BTreeNode<T>? Next
    {
        get
        {
            if (Right is not null) return Right.Lowest;

            var node = this;
            while (node.Parent?.Right == node) node = node.Parent;
            return node.Parent;
        }
    }

    internal BTreeNode<T> Lowest
    {
        get
        {
            var node = this;
            while (node.Left is not null) node = node.Left;
            return node;
        }
    }
}

/// <summary>A plain binary tree, ordered by a key that is read only on request. Of equal keys the earlier comes first.</summary>
/// <param name="breakTie">Says whether the first of two with equal keys comes before the other, though it is later.</param>
public sealed class BTree<T>(Func<T, float> getSortValue, Func<T, T, bool>? breakTie = null)
{
    BTreeNode<T>? root;

    public int Count { get; private set; }

    /// <summary>The node with the lowest key; continue with <see cref="BTreeNode{T}.Next"/>.</summary>
    public BTreeNode<T>? First => root?.Lowest;

    public bool Contains(BTreeNode<T> node) => node.CurrentBTree == this;

    public void Add(BTreeNode<T> node)
    {
        if (node.CurrentBTree is null) Insert(node, getSortValue(node.Value));
        else if (!Contains(node)) Log.Error("Try to ADD BTreeNode thats ALREADY in an other List");
    }

    public void Remove(BTreeNode<T> node)
    {
        if (Contains(node)) Unlink(node);
        else if (node.CurrentBTree is not null) Log.Error("Try to REMOVE BTreeNode thats NOT in THIS List");
    }

    /// <summary>
    /// Reads the node's key again and moves it. With an unchanged key it stays, so that equal nodes never swap places.
    /// </summary>
    public bool Sort(BTreeNode<T> node)
    {
        if (!Contains(node)) return false;

        var key = getSortValue(node.Value);
        if (key == node.Key) return true;

        Unlink(node);
        Insert(node, key);
        return true;
    }

    public void Clear()
    {
        while (root is not null) Unlink(root);
    }

    void Insert(BTreeNode<T> node, float key)
    {
        node.Key = key;
        node.CurrentBTree = this;
        ref var slot = ref root;
        while (slot is { } parent)
        {
            node.Parent = parent;
            var comesBefore = key < parent.Key || (key == parent.Key && breakTie?.Invoke(node.Value, parent.Value) == true);
            slot = ref comesBefore ? ref parent.Left : ref parent.Right;
        }
        slot = node;
        Count++;
    }

    void Unlink(BTreeNode<T> node)
    {
        if (node is { Left: not null, Right: not null })
        {
            var successor = node.Right.Lowest;
            Replace(successor, successor.Right);
            (successor.Left, successor.Right) = (node.Left, node.Right);
            successor.Left.Parent = successor;
            successor.Right?.Parent = successor;
            Replace(node, successor);
        }
        else Replace(node, node.Left ?? node.Right);

        node.CurrentBTree = null;
        node.Left = null;
        node.Right = null;
        node.Parent = null;
        Count--;
    }

    void Replace(BTreeNode<T> node, BTreeNode<T>? replacement)
    {
        if (node.Parent is null) root = replacement;
        else if (node.Parent.Left == node) node.Parent.Left = replacement;
        else node.Parent.Right = replacement;
        replacement?.Parent = node.Parent;
    }
}
