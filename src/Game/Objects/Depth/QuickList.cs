namespace Quarn.Objects;

/// <summary>An element's own link into a <see cref="QuickList{T}"/>. It is in one list at most, and there only once.</summary>
public sealed class QuickListNode<T>(T value)
{
    public T Value => value;

    /// <summary>What <see cref="QuickList{T}.SortAdd"/> orders by.</summary>
    public double Size { get; set; }

    public QuickList<T>? CurrentList { get; internal set; }

    public QuickListNode<T>? Next { get; internal set; }
}

/// <summary>A singly linked list that makes no garbage, because its elements bring their own links.</summary>
public sealed class QuickList<T>
{
    public QuickListNode<T>? FirstNode { get; private set; }

    public QuickListNode<T>? LastNode { get; private set; }

    /// <summary>Adds the node at the front, unless it is in a list already.</summary>
    public void Add(QuickListNode<T> node) => InsertAfter(null, node);

    public void AddAtEnd(QuickListNode<T> node) => InsertAfter(LastNode, node);

    /// <summary>Keeps the list in falling order of size; the node goes before its equals.</summary>
    public void SortAdd(QuickListNode<T> node)
    {
        if (node.CurrentList is not null) Log.Error("Tried to add node to list although it already had a list");

        QuickListNode<T>? before = null;
        for (var next = FirstNode; next is not null && next.Size > node.Size; next = next.Next) before = next;
        InsertAfter(before, node);
    }

    public void Remove(QuickListNode<T> node)
    {
        if (node.CurrentList != this)
        {
            Log.Error("Tried to remove node from list it wasn't in");
            return;
        }

        QuickListNode<T>? before = null;
        for (var next = FirstNode; next != node; next = next!.Next) before = next;

        if (before is null) FirstNode = node.Next;
        else before.Next = node.Next;
        if (LastNode == node) LastNode = before;
        node.CurrentList = null;
        node.Next = null;
    }

    public void Clear()
    {
        while (FirstNode is not null) Remove(FirstNode);
    }

    void InsertAfter(QuickListNode<T>? before, QuickListNode<T> node)
    {
        if (node.CurrentList is not null) return;

        node.CurrentList = this;
        node.Next = before is null ? FirstNode : before.Next;
        if (before is null) FirstNode = node;
        else before.Next = node;
        if (node.Next is null) LastNode = node;
    }
}
