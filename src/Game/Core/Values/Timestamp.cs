namespace Quarn.Core;

/// <summary>Dates as saves hold them: seconds since the beginning of the year 1, in UTC.</summary>
public static class Timestamp
{
    public static double Now => FromDate(Game.Time.Utc);

    public static double FromDate(DateTime date) => (double)date.ToUniversalTime().Ticks / TimeSpan.TicksPerSecond;

    public static DateTime ToDate(long seconds) => new(seconds * TimeSpan.TicksPerSecond);
}
