namespace Quarn.Server;

sealed record DatedGift(string GiftId, DateTime StartDate, DateTime EndDate, int RequiredVersion = 0);

/// <summary>When each gift falls due: three on an account's first day, and one more on every day after it.</summary>
static class GiftCalendar
{
    public const int GiftsAtOnce = 3;

    static readonly DateTime Never = new(9999, 12, 31);

    public static IEnumerable<DatedGift> For(IEnumerable<string> ids, DateTime firstDay) =>
        ids.Select((id, index) => new DatedGift(id, StartOf(index - (GiftsAtOnce - 1), firstDay), Never));

    // The first gifts are dated a month apart, so that a new player has shelves to scroll through.
    static DateTime StartOf(int offset, DateTime firstDay) => offset < 0 ? firstDay.AddMonths(offset) : firstDay.AddDays(offset);
}
