using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Gifts;

/// <summary>Asks the server which gifts are waiting, and tells it of each claim until it has confirmed that.</summary>
public sealed class GiftServiceManager : Singleton<GiftServiceManager>, IUpdate
{
    public const string UnsyncedKey = "unsynced_gifts";

    const float SecondsAfterAsking = 300f;
    const float SecondsAfterGoodAnswer = 3600f;
    const int OldestCachedSeconds = 600;

    List<GiftInfo> unlockableGifts = [];
    float nextGiftRequestTime;
    bool hasNewClaim;

    public sealed record GiftInfo(string GiftId, DateTime StartDate, DateTime EndDate, int RequiredVersion);

    /// <summary>Gifts that were missing on this device are in the store again, but not yet in the world.</summary>
    public event Action? OnRestored;

    [Reported] public bool HasUnlockableGifts => unlockableGifts.Count > 0;

    static GiftSerializationManager Store => GiftSerializationManager.Instance;

    /// <summary>The claims that the server has not confirmed. They outlast the run.</summary>
    static string[] UnsyncedGifts
    {
        get => Game.Preferences.GetText(UnsyncedKey).Split(',', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            Game.Preferences.Set(UnsyncedKey, string.Join(',', value));
            Game.Preferences.Flush();
        }
    }

    public void ForceNewGiftRequest() => nextGiftRequestTime = 0f;

    public void ClearUnlockableGifts() => unlockableGifts.Clear();

    /// <summary>Takes the oldest waiting gift out of the queue.</summary>
    public GiftInfo? TakeUnlockable()
    {
        if (unlockableGifts is not [var first, ..]) return null;

        unlockableGifts.RemoveAt(0);
        return first;
    }

    /// <summary>Notes the claim at once. The server hears of it when the world that holds the gift has been written.</summary>
    public void UnlockGift(string giftID)
    {
        UnsyncedGifts = [.. UnsyncedGifts.Union([giftID])];
        hasNewClaim = true;
    }

    // The time is asked first, so that a place gets no online check while no request is due.
    public void Update(float dt)
    {
        if (nextGiftRequestTime >= Game.Time.Now && !hasNewClaim) return;
        if (OvraSerialization.Instance.IsWriting || !ContinuousOnlineCheck.Instance.IsOnline) return;

        hasNewClaim = false;
        nextGiftRequestTime = Game.Time.Now + SecondsAfterAsking; // Before the request: a cached answer comes at once.
        GetGifts();
    }

    /// <summary>Null if the list is missing or malformed.</summary>
    static GiftInfo[]? ReadList(JsonObject answer, string key)
    {
        try
        {
            var gifts = answer.RequiredValue<GiftInfo[]>(key);
            return gifts?.All(gift => gift?.GiftId is not null) == true ? gifts : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    // Gifts that the server knows as claimed and this device lacks, as after a new install, come back on their shelves. One whose
    // claim was still unconfirmed was lost in a crash before anybody could unwrap it, so it comes back wrapped.
    void Restore(GiftInfo[] claimed)
    {
        var missing = Array.FindAll(claimed, IsNew);
        var unsynced = UnsyncedGifts;
        foreach (var gift in missing)
        {
            var state = unsynced.Contains(gift.GiftId) ? GiftSaveState.GiftState.Unopened : GiftSaveState.GiftState.Opened;
            Store.SaveGift(gift.GiftId, state, gift.StartDate, isReset: true);
        }
        if (missing is []) return;

        GiftCensus.Take();
        Guarded.Raise(OnRestored, "restoring gifts");
    }

    static bool IsNew(GiftInfo gift) => GiftLibrary.Instance.Contains(gift.GiftId) && !Store.Holds(gift.GiftId);

    void GetGifts()
    {
        var client = GameManager.Instance.ServerAPI;
        string[] written = OvraSerialization.Instance.IsFailing ? [] : UnsyncedGifts;
        client.CreateAccountIfNeeded(_ =>
        {
            JsonArray claims = [.. written.Select(id => JsonValue.Create(id))];
            var request = new VornServerAPI.Request("/gifts", claims.Count > 0 ? new() { ["gifts"] = claims } : null);
            if (claims.Count > 0) VornServerAPI.ClearCacheResponse(request);
            client.SendRequest(request, GiftRequestCallback, OldestCachedSeconds);
        });
    }

    void GiftRequestCallback(VornServerAPI.Response response)
    {
        if (response.HasError) return;
        if (ReadList(response.Body, "unlockableGifts") is not { } offered) return;
        if (ReadList(response.Body, "unlockedGifts") is not { } claimed) return;

        Restore(claimed);

        // An answer may be older than the last claim, so the store decides what is still to be had.
        unlockableGifts = [.. offered.Where(IsNew).DistinctBy(gift => gift.GiftId).OrderBy(gift => gift.StartDate)];
        UnsyncedGifts = [.. Store.SaveData.Gifts.Keys.Except(claimed.Select(gift => gift.GiftId))];
        nextGiftRequestTime = Game.Time.Now + SecondsAfterGoodAnswer;
    }
}
