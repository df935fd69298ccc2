namespace Quarn.Gifts;

/// <summary>The drawing of each month's shelf, the same in every year.</summary>
public sealed class ShelfLibrary : Asset
{
    [Authored] public Drawing NeutralShelf = null!;

    /// <summary>From January on.</summary>
    [Authored] public Drawing[] Shelves = [];

    public Drawing GetGraphicsForMonth(GiftDate date) => Shelves.ElementAtOrDefault(date.Month - 1) ?? NeutralShelf;
}
