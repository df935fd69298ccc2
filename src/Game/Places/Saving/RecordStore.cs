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

    internal void Put(SerializableInternalCC record)
    {
        records[record.Id] = record;
        IsChanged = true;
    }

    internal void Remove(IDcomponent id) => IsChanged |= records.Remove(id);
}
