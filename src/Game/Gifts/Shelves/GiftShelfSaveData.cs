namespace Quarn.Gifts;

/// <summary>One shelf of the list, whether or not it is shown: its month, and what stands on it.</summary>
public sealed class GiftShelfSaveData
{
    public readonly record struct ShelfItemInfo(IDcomponent? UniqueID, Vector2 LocalPosition, float LocalEulerAngleZ);

    /// <summary>A shelf without a month, which only fills the list up. Its year is negative, so that it sorts last.</summary>
    public bool IsNeutral { get; init; }

    public GiftDate Date { get; init; }

    /// <summary>Which dozen of its month's gifts belong on it: 0 for the oldest.</summary>
    public int ShelfMonthIndex { get; private set; }

    /// <summary>How many of its month's gifts belong on it.</summary>
    public int ReservedGiftSlots { get; set; }

    /// <summary>How many gifts were ever made on it.</summary>
    public int CurrentGiftSlot { get; set; }

    public List<ShelfItemInfo> Items { get; } = [];

    public static GiftShelfSaveData ForMonth(GiftDate date, int shelfMonthIndex) =>
        new() { Date = date, ShelfMonthIndex = shelfMonthIndex };

    public static GiftShelfSaveData Read(SaveDataReader reader)
    {
        var shelf = new GiftShelfSaveData
        {
            IsNeutral = reader.ReadBool(),
            Date = GiftDate.Load(reader),
            ReservedGiftSlots = reader.ReadInt(),
            CurrentGiftSlot = reader.ReadInt(),
        };
        for (var left = reader.ReadCount(); left > 0; left--)
        {
            var id = reader.ReadIDComponentOrLegacyHash();
            shelf.Items.Add(new(id, new(reader.ReadFloat(), reader.ReadFloat()), reader.ReadFloat()));
        }
        shelf.ShelfMonthIndex = reader.ReadInt();
        return shelf;
    }

    public void Write(SaveDataWriter writer)
    {
        writer.WriteBool(IsNeutral);
        Date.Write(writer);
        writer.WriteInt(ReservedGiftSlots);
        writer.WriteInt(CurrentGiftSlot);
        writer.WriteInt(Items.Count);
        foreach (var (id, place, angle) in Items)
        {
            writer.WriteId(id);
            writer.WriteFloat(place.X);
            writer.WriteFloat(place.Y);
            writer.WriteFloat(angle);
        }
        writer.WriteInt(ShelfMonthIndex);
    }
}
