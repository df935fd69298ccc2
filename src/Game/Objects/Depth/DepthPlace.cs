namespace Quarn.Objects;

/// <summary>Before and behind which others a thing stands, so that it can be put back among them.</summary>
readonly struct DepthPlace
{
    readonly int group; // Of a thing that is free.
    readonly Node[] row; // All that its holder had.

    public DepthPlace(DepthSort sorter)
    {
        SceneDepthHandler.Instance.NumberGroups();
        group = sorter.SiblingIndex;
        row = sorter.Node.Parent is { } holder ? [.. holder.Children] : [];
    }

    /// <summary>Sorts the thing in there again, unless something new has come to its holder, which might hide it now.</summary>
    public void Restore(DepthSort sorter)
    {
        if (sorter.Node.Parent?.Children is not { } now) sorter.SiblingIndex = group;
        else if (now.All(row.Contains))
            sorter.Node.SiblingIndex = row.TakeWhile(other => other != sorter.Node).Count(now.Contains);
    }
}
