namespace Quarn.Objects;

/// <summary>A sorter's own links into the handler's queues, so that it waits in each at most once and without garbage.</summary>
sealed class DepthTickets(DepthSort sorter)
{
    public readonly QuickListNode<DepthSort> Thickness = new(sorter), Sort = new(sorter);
    public readonly QuickListNode<DepthSort> Attach = new(sorter), Detach = new(sorter), AttachLater = new(sorter);
}

/// <summary>Sorters that wait for one kind of work. The newest is served first.</summary>
sealed class DepthQueue(Action<DepthSort> work)
{
    readonly QuickList<DepthSort> waiting = new();

    public bool IsEmpty => waiting.FirstNode is null;

    public void Add(QuickListNode<DepthSort> ticket) => waiting.Add(ticket);

    /// <summary>Serves the sorters that wait now; one that joins meanwhile is served in the next step.</summary>
    public void Run()
    {
        for (var ticket = waiting.FirstNode; ticket is not null;)
        {
            var sorter = ticket.Value;
            var next = ticket.Next;
            waiting.Remove(ticket);
            try
            {
                if (sorter.Owner.Exists()) work(sorter);
            }
            catch (Exception error)
            {
                Log.Exception(error, sorter.Owner.ToString());
            }
            ticket = next?.CurrentList == waiting ? next : null;
        }
    }

    public void Clear() => waiting.Clear();
}
