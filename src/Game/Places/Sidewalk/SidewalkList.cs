namespace Quarn.Places;

/// <summary>
/// The records of everybody in one category who is not in the open place, in the order of the row, and the chunk of them that is
/// shown.
/// </summary>
public sealed class SidewalkList
{
    readonly List<SerializableCharacter> records = [];

    /// <summary>
    /// How many a new chunk shows. More may be dropped into it. It stays until a category is loaded, or resizing the window would
    /// break the row.
    /// </summary>
    public int ChunkSize { get; private set; }

    /// <summary>The index of the first record that is shown.</summary>
    public int ChunkIndex { get; private set; }

    /// <summary>The index after the last record that is shown.</summary>
    public int ChunkEnd { get; private set; }

    public int ShownCount => ChunkEnd - ChunkIndex;

    public int Count => records.Count;

    public SerializableCharacter this[int index] => records[index];

    static RecordStore Store => OvraSerialization.Instance.Records.Sidewalk;

    public static int GetChunkSize() => Game.Screen.Aspect switch { > 1.55f => 7, > 1.49f => 6, _ => 5 };

    /// <summary>Everybody of the category who is not here, the one played with last first.</summary>
    public static IEnumerable<SerializableCharacter> Candidates(CategoryID category) => Store.Records
        .OfType<SerializableCharacter>()
        .Where(record => BelongsTo(category, record) && IsAway(record))
        .OrderByDescending(record => record.InteractedWithTimeStamp);

    public int IndexOf(SerializableInternalCC? record) => record is SerializableCharacter person ? records.IndexOf(person) : -1;

    public bool IsShown(int index) => index >= ChunkIndex && index < ChunkEnd;

    /// <summary>How many wait beyond this end of the chunk.</summary>
    public int CountBeyond(DirectionX side) => side == DirectionX.Left ? ChunkIndex : Count - ChunkEnd;

    /// <summary>Lists a category anew, with those played with last in the middle, and shows that middle.</summary>
    public void LoadSideWalkCharacters(CategoryID category)
    {
        Clear();
        ChunkSize = GetChunkSize();
        foreach (var record in Candidates(category)) records.Insert(Count % 2 == 0 ? 0 : Count, record);
        ChunkIndex = Count > ChunkSize ? Count / 2 - ChunkSize / 2 : 0;
        ChunkEnd = Math.Min(ChunkIndex + ChunkSize, Count);
    }

    public void Clear()
    {
        records.Clear();
        ChunkIndex = ChunkEnd = 0;
    }

    /// <summary>Drops whoever is no longer away, and appends whoever has left the place by another way than the row.</summary>
    public void CatchUp(CategoryID category)
    {
        foreach (var gone in records.FindAll(record => !IsAway(record))) RemoveCharacterFromChunk(gone);

        // An adult may have been dropped among the babies. The baby in her arms must not be listed beside her.
        var listed = records.Select(record => record.Id).ToHashSet<IDcomponent?>();
        var others = Candidates(category).Where(each => !listed.Contains(each.Id) && !listed.Contains(each.HoldingCharacter));
        records.AddRange(others);
    }

    /// <summary>Shows the next chunk on this side, which is short at the list's end.</summary>
    public void BringNewChunk(DirectionX side)
    {
        var size = Math.Min(ChunkSize, CountBeyond(side));
        ChunkIndex = side == DirectionX.Left ? ChunkIndex - size : ChunkEnd;
        ChunkEnd = ChunkIndex + size;
    }

    /// <param name="slot">Its place among those shown.</param>
    public void InsertCharacterIntoChunk(SerializableCharacter record, int slot)
    {
        RemoveCharacterFromChunk(record);
        records.Insert(ChunkIndex + Math.Min(slot, ShownCount), record);
        ChunkEnd++;
    }

    public void RemoveCharacterFromChunk(SerializableInternalCC? record)
    {
        var index = IndexOf(record);
        if (index < 0) return;

        records.RemoveAt(index);
        if (index < ChunkIndex) ChunkIndex--;
        if (index < ChunkEnd) ChunkEnd--;
    }

    // A carried baby comes with its holder. Among the babies, where no holder is listed, it stands by itself.
    static bool BelongsTo(CategoryID category, SerializableCharacter record) =>
        (category == CategoryID.Favourite || category == record.Category)
        && (record.HoldingCharacter is null || category == CategoryID.Babies);

    static bool IsAway(SerializableCharacter record) =>
        record.MyCC is null or Character { IsOnSideWalk: true }
        && !OvraSerialization.IsInOpenScene(record.Header.CurrentScene)
        && Store.Find(record.Id) == record && record.CanAppear;
}
