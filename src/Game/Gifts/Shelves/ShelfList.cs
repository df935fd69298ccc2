namespace Quarn.Gifts;

/// <summary>All shelves as a ring, the newest month first, and how far that ring has been turned.</summary>
public sealed class ShelfList
{
    public const int GiftsPerShelf = 12;

    public List<GiftShelfSaveData> SaveDatas { get; set; } = [];

    /// <summary>The shelf that is shown second from the top.</summary>
    public int ShelfIndex { get; set; }

    public int MonthShelfCount => SaveDatas.Count(shelf => !shelf.IsNeutral);

    /// <param name="row">0 for the top one of the shown shelves.</param>
    public GiftShelfSaveData InRow(int row) => SaveDatas[WrapIndex(ShelfIndex + row - 1)];

    public void Turn(int rows) => ShelfIndex = WrapIndex(ShelfIndex + rows);

    /// <summary>Gives each month the shelves that its gifts need, and keeps the neutral ones that fill the rows up.</summary>
    public void RefreshShelfOrderByGiftSaveData(IEnumerable<GiftSaveState> gifts, int rows)
    {
        // The newest first, so that all things keep their boards when several months come at once.
        foreach (var month in gifts.Select(gift => gift.Date).Order().GroupBy(date => (date.Year, date.Month)).Reverse())
            foreach (var (index, dozen) in month.Chunk(GiftsPerShelf).Index())
                FindOrAdd(dozen[0], index).ReservedGiftSlots = dozen.Length;

        while (SaveDatas.Count < rows) SaveDatas.Add(new() { IsNeutral = true, Date = new(-(SaveDatas.Count + 1), 0, 0) });
        while (SaveDatas.Count > rows && SaveDatas.Find(shelf => shelf.IsNeutral) is { } spare) SaveDatas.Remove(spare);

        SaveDatas = [.. SaveDatas.OrderByDescending(shelf => shelf.Date)];
        ShelfIndex = WrapIndex(ShelfIndex);
    }

    // A new shelf takes the place of the first neutral one, with all that stands there.
    GiftShelfSaveData FindOrAdd(GiftDate date, int shelfMonthIndex)
    {
        if (SaveDatas.Find(shelf => shelf.Date.IsSameMonth(date) && shelf.ShelfMonthIndex == shelfMonthIndex) is { } found)
            return found;

        ShelfIndex = 0; // A new shelf turns the ring back to the newest.
        var neutral = SaveDatas.Find(shelf => shelf.IsNeutral);
        if (neutral is not null) SaveDatas.Remove(neutral);
        SaveDatas.Add(GiftShelfSaveData.ForMonth(date, shelfMonthIndex, neutral?.Items ?? []));
        return SaveDatas[^1];
    }

    int WrapIndex(int index) => (index % SaveDatas.Count + SaveDatas.Count) % SaveDatas.Count;
}
