namespace Quarn.Places;

/// <summary>The records of one scene as the child left it. Change it through <see cref="WorldRecords"/>.</summary>
public sealed class RecordStore(string title)
{
    readonly Dictionary<IDcomponent, SerializableInternalCC> records = [];

    public string Title => title;

    public IReadOnlyCollection<SerializableInternalCC> Records => records.Values;

    public uint HighestID { get; internal set; }

    internal PlaceLayout Layout { get; init; } = new();

    /// <summary>The version of the file that the store was read from, until its records are migrated.</summary>
    internal int FileVersion { get; set; } = SaveDataWriter.CurrentVersion;

    internal bool IsOld => FileVersion != SaveDataWriter.CurrentVersion;

    /// <summary>A record was added, removed or saved since the store was last written.</summary>
    internal bool IsChanged { get; set; }

    /// <summary>The store was not read from its newest file, so some of its things may be in other stores by now.</summary>
    internal bool IsStale { get; init; }

    /// <summary>The things that the store lacked have been added from the default state.</summary>
    internal bool IsComplete { get; set; }

    public SerializableInternalCC? Find(IDcomponent? id) => id is null ? null : records.GetValueOrDefault(id);

    /// <summary>
    /// The records of all that a thing carries, at any depth and holders first. What has come into play by itself is left out.
    /// </summary>
    public List<SerializableBaseCC> LoadOf(SerializableBaseCC thing)
    {
        List<SerializableBaseCC> found = [thing];
        for (var i = 0; i < found.Count; i++)
            foreach (var record in records.Values)
                if (record is SerializableBaseCC carried && IsOn(carried, found[i]) && !found.Contains(carried))
                    found.Add(carried);
        return found[1..];

        // The record of a thing that was taken away still names its old holder, until the next save.
        static bool IsOn(SerializableBaseCC carried, SerializableBaseCC holder) =>
            carried.ParentBaseID == holder.Id
            && (carried.MyCC is not { } live || (holder.MyCC is { } carrier && live.Node.IsWithin(carrier.Node)));
    }

    internal void Put(SerializableInternalCC record)
    {
        records[record.Id] = record;
        IsChanged = true;
    }

    internal void Remove(IDcomponent id) => IsChanged |= records.Remove(id);
}
