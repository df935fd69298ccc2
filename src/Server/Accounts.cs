using System.Text.Json;

namespace Quarn.Server;

sealed record Account(string AccountId, string ProfileId, string DeviceId, DateTime FirstDay, List<string> Claimed)
{
    public DateTime FirstDay { get; set; } = FirstDay;

    /// <summary>The latest day on which it asked for gifts, so that a clock which is set back withdraws none.</summary>
    public DateTime LatestDay { get; set; } = FirstDay;
}

/// <summary>One account for each device, with the gifts that it has claimed.</summary>
sealed class Accounts(ServerFiles files)
{
    const string FileName = "accounts.json";

    static readonly JsonSerializerOptions Strict =
        new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    List<Account> All => field ??= Read();

    public Account? Find(string? accountId) => All.Find(account => account.AccountId == accountId);

    public Account OfDevice(string deviceId, DateTime now)
    {
        if (All.Find(account => account.DeviceId == deviceId) is { } known) return known;

        All.Add(new($"{Guid.NewGuid():n}", $"{Guid.NewGuid():n}", deviceId, DayOf(now), []));
        Write();
        return All[^1];
    }

    public void NoteVisit(Account account, DateTime now, IEnumerable<string> claims)
    {
        List<string> fresh = [.. claims.Except(account.Claimed)];
        var today = DayOf(now);
        var isNewDay = today > account.LatestDay || today < account.FirstDay;
        account.Claimed.AddRange(fresh);

        // When the clock was ahead at the first start, the calendar goes on from today, or no gift would fall due for years.
        if (today < account.FirstDay) account.FirstDay -= account.LatestDay - today;
        if (isNewDay) account.LatestDay = today;

        // An account that was lost begins anew, but its gifts are known by their claims. The next one is due tomorrow.
        var latestStart = account.LatestDay.AddDays(GiftCalendar.GiftsAtOnce - account.Claimed.Count);
        if (account.FirstDay > latestStart) account.FirstDay = latestStart;
        if (isNewDay || fresh.Count > 0) Write();
    }

    // Without a time zone, so that no reader moves a gift into another month.
    static DateTime DayOf(DateTime time) => DateTime.SpecifyKind(time.Date, DateTimeKind.Unspecified);

    void Write() => files.Write(FileName, JsonSerializer.SerializeToUtf8Bytes(All));

    List<Account> Read()
    {
        try
        {
            var stored = files.TryRead(FileName) is { } bytes ? JsonSerializer.Deserialize<Account?[]>(bytes, Strict) : null;
            return [.. stored?.OfType<Account>() ?? []];
        }
        catch (JsonException error)
        {
            // The game still knows which gifts it has, and claims them again.
            Log.Warning($"The stand-in server's accounts are damaged and begin anew: {error.Message}");
            return [];
        }
    }
}
