/*
 * Keeps one entry for each received gift, read from file at the first use of SaveData. A claim
 * enters as unopened and reset; whoever makes the item calls MarkGiftAsActive, and unwrapping
 * moves the entry from what GetAllResetAndUnopened finds to what GetShelfGifts finds. GiftCensus
 * clears the marks with ResetAll and sets them again from what is in the world. The world's save
 * collects the bytes through TakeChanges.
 */
using static Quarn.Gifts.GiftSaveState;

namespace Quarn.Gifts;

/// <summary>The store of the gifts that the child has received. Its file is saved with the world, and outlasts a reset.</summary>
public sealed class GiftSerializationManager : ISavedWithWorld
{
    GiftsSaveData? saveData;
    byte[] lastWritten = [];

    public event Action? OnReceiveGift;

    public static GiftSerializationManager Instance => Game.State<GiftSerializationManager>();

    public string FilePath => GiftsSaveData.FilePath;

    public GiftsSaveData SaveData => saveData ??= Read();

    public bool Holds(string giftID) => SaveData.Gifts.ContainsKey(giftID);

    /// <summary>Claims the oldest gift that is waiting. It counts as reset until its item has been made.</summary>
    public Gift? ReceiveNextGift()
    {
        if (GiftServiceManager.Instance.TakeUnlockable() is not { } offer)
        {
            Log.Info("Trying to get pending gift when there are none.");
            return null;
        }

        SaveGift(offer.GiftId, GiftState.Unopened, offer.StartDate, isReset: true);
        GameManager.Instance.WorldSave.SaveWorld(isPause: true); // The whole world, so that the file never runs ahead of it.
        // Comes after the save, which already includes the new entry.
        GiftServiceManager.Instance.UnlockGift(offer.GiftId);
        Guarded.Raise(OnReceiveGift, "receiving a gift");
        return GiftLibrary.Instance.GetGift(offer.GiftId);
    }

    /// <summary>Adds the gift, or changes its entry. Its contents stay as they are.</summary>
    public void SaveGift(string giftID, GiftState state, DateTime startDate, bool isReset)
    {
        if (!SaveData.Gifts.TryGetValue(giftID, out var gift)) SaveData.Gifts[giftID] = gift = new(giftID);
        gift.State = state;
        gift.Date = GiftDate.FromDateTime(startDate);
        gift.IsReset = isReset;
    }

    /// <summary>
    /// An unknown id logs the complaint and counts as not wrapped, since null differs from
    /// Unopened.
    /// </summary>
    public bool IsWrapped(string giftID) =>
        Find(giftID, $"Gift id {giftID} is missing from GiftSaveData!")?.State == GiftState.Unopened;

    public void UnwrapGift(string giftID) => Find(giftID)?.State = GiftState.Opened;

    public void MarkGiftAsReset(string giftID) => Find(giftID)?.IsReset = true;

    public void MarkGiftAsActive(string giftID) => Find(giftID)?.IsReset = false;

    public bool IsSubGiftActive(string giftID, int index) => Find(giftID)?.ActiveSubContentIndices.Contains(index) ?? false;

    public void MarkSubGiftAsActive(string giftID, int index)
    {
        // Each index is held once, because MarkSubGiftAsReset removes a single match; a second
        // copy would keep a lost content active.
        if (Find(giftID)?.ActiveSubContentIndices is { } active && !active.Contains(index)) active.Add(index);
    }

    public void MarkSubGiftAsReset(string giftID, int index) => Find(giftID)?.ActiveSubContentIndices.Remove(index);

    /// <summary>The opened gifts of a month, oldest first.</summary>
    public List<GiftSaveState> GetShelfGifts(GiftDate month) =>
    [
        .. SaveData.Gifts.Values.Where(gift => gift.State == GiftState.Opened && gift.Date.IsSameMonth(month))
            .OrderBy(gift => gift.Date),
    ];

    public List<GiftSaveState> GetAllResetAndUnopened() =>
        [.. SaveData.Gifts.Values.Where(gift => gift is { IsReset: true, State: GiftState.Unopened })];

    /// <summary>
    /// Clears only the marks of presence; state and date stay, so opened gifts still belong to
    /// their shelves.
    /// </summary>
    public void ResetAll()
    {
        foreach (var gift in SaveData.Gifts.Values) gift.MarkAllAsReset();
    }

    void IResetsWithWorld.ResetWithWorld() => ResetAll();

    byte[]? ISavedWithWorld.TakeChanges()
    {
        // Tests the field, not the property, so that saving an unused store does not read its
        // file.
        if (saveData is null or { Gifts.Count: 0 }) return null;

        var bytes = saveData.ToBytes();
        // After a read lastWritten is empty, so the first save hands over the bytes even if
        // nothing changed.
        if (bytes.SequenceEqual(lastWritten)) return null;

        lastWritten = bytes;
        return bytes;
    }

    void ISavedWithWorld.Forget()
    {
        // An empty store, not null, which would make the next use read the file again, as
        // ReadAgain wants.
        saveData = new();
        lastWritten = [];
    }

    void ISavedWithWorld.ReadAgain()
    {
        saveData = null;
        lastWritten = [];
    }

    GiftsSaveData Read()
    {
        const string Failure = "Error while reading gift data ";
        var data = OvraSerialization.Instance.ReadFile(FilePath, GiftsSaveData.Load, Failure) ?? new();
        // Entries already read win: with A opened in the file, and A unopened and B in a missed
        // one, A stays opened and B is added.
        foreach (var missed in OvraSerialization.Instance.TakeBack(FilePath, GiftsSaveData.Load, Failure))
            foreach (var (id, gift) in missed.Gifts) data.Gifts.TryAdd(id, gift);
        return data;
    }

    /// <summary>
    /// Logs an error and returns null for an unknown id, so the callers' changes then do nothing.
    /// </summary>
    GiftSaveState? Find(string giftID, string? complaint = null)
    {
        if (!SaveData.Gifts.TryGetValue(giftID, out var gift)) Log.Error(complaint ?? $"Invalid gift id: {giftID}");
        return gift;
    }
}
