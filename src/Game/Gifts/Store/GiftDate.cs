namespace Quarn.Gifts;

/// <summary>The day on which a gift fell due, or the month of a shelf. Earlier dates sort first.</summary>
public readonly record struct GiftDate(int Year, int Month, int Day) : IComparable<GiftDate>
{
    public static GiftDate FromDateTime(DateTime date) => new(date.Year, date.Month, date.Day);

    public static GiftDate Load(BinaryReader reader) => new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());

    public bool IsSameMonth(GiftDate other) => Year == other.Year && Month == other.Month;

    public int CompareTo(GiftDate other) => (Year, Month, Day).CompareTo((other.Year, other.Month, other.Day));

    public void Write(BinaryWriter writer)
    {
        writer.Write(Year);
        writer.Write(Month);
        writer.Write(Day);
    }

    public GiftDate Exchange(SaveData file) => new(file.Int(Year), file.Int(Month), file.Int(Day));

    public override string ToString() => $"{Year}-{Month}-{Day}";
}
