namespace Quarn.Gifts;

/// <summary>One shelf of the list, whether or not it is shown: its month, and what stands on it.</summary>
public sealed class GiftShelfSaveData
{
    public readonly record struct ShelfItemInfo(IDcomponent? UniqueID, Vector2 LocalPosition, float LocalEulerAngleZ)
    {
        public ShelfItemInfo Exchange(SaveData file) =>
            new(file.IdOrLegacyHash(UniqueID), file.Vector2(LocalPosition), file.Float(LocalEulerAngleZ));
    }

    /// <summary>A shelf without a month, which only fills the list up. Its year is negative, so that it sorts last.</summary>
    public bool IsNeutral { get; set; }

    public GiftDate Date { get; set; }

    /// <summary>Which dozen of its month's gifts belong on it: 0 for the oldest.</summary>
    public int ShelfMonthIndex { get; private set; }

    /// <summary>How many of its month's gifts belong on it.</summary>
    public int ReservedGiftSlots { get; set; }

    /// <summary>How many gifts were ever made on it.</summary>
    public int CurrentGiftSlot { get; set; }

    public List<ShelfItemInfo> Items { get; private set; } = [];

    public static GiftShelfSaveData ForMonth(GiftDate date, int shelfMonthIndex, List<ShelfItemInfo> items) =>
        new() { Date = date, ShelfMonthIndex = shelfMonthIndex, Items = items };

    public GiftShelfSaveData Exchange(SaveData file)
    {
        IsNeutral = file.Bool(IsNeutral);
        Date = Date.Exchange(file);
        ReservedGiftSlots = file.Int(ReservedGiftSlots);
        CurrentGiftSlot = file.Int(CurrentGiftSlot);
        Items = file.List(Items, static (file, item) => item.Exchange(file));
        ShelfMonthIndex = file.Int(ShelfMonthIndex);
        return this;
    }
}
