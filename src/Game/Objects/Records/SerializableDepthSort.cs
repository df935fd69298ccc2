namespace Quarn.Objects;

/// <summary>The depth part of a base object's record.</summary>
public sealed class SerializableDepthSort
{
    const int FirstVersionWithSortingType = 5;

    /// <summary>
    /// The index among the parent's children; for a free thing, its place in the depth order, which breaks ties in height.
    /// </summary>
    public int SiblingIndex { get; set; }

    /// <summary>What the thing carries, for use while its place is closed. A load rebuilds the live lists by attaching.</summary>
    public List<IDcomponent> AttachedBases { get; private set; } = [];

    public DepthSort.SortType SortingType { get; set; }

    public void Save(DepthSort sorter)
    {
        SiblingIndex = sorter.IsInBaseDepthHandlers() ? sorter.SiblingIndex : sorter.Node.SiblingIndex;
        SortingType = sorter.SortingType;
    }

    public void SaveAttachedBases(DepthSort sorter)
    {
        AttachedBases.Clear();
        var carried = Game.World.IsPlaying
            ? sorter.AttachedBases
            : sorter.Owner.GetSerializableChildCCs().FindAll(child => child.IsBaseObject);
        foreach (var thing in carried)
            if (thing.MySaveState.IsSaved) AttachedBases.Add(thing.Id);
    }

    public void Load(DepthSort sorter) => sorter.SiblingIndex = SiblingIndex;

    public void Exchange(SaveData file)
    {
        SiblingIndex = file.Int(SiblingIndex);
        AttachedBases = file.Ids(AttachedBases);
        if (!file.IsOlderThan(FirstVersionWithSortingType)) SortingType = file.Enum(SortingType);
    }
}
