namespace Quarn.Tests;

/// <summary>A game with the shipped gifts, begun on the first of June.</summary>
sealed class GiftGame : IDisposable
{
    public OnlineGame Online { get; } = new();

    public static GiftSerializationManager Store => GiftSerializationManager.Instance;

    public static Folder Data => Game.Platform.Data;

    /// <summary>Plays robot lines, which are parted by "; " and quote with apostrophes.</summary>
    public void Do(string lines) => Online.Play(lines.Replace("; ", "\n").Replace('\'', '"'));

    public void EnterAndOpenTheLid()
    {
        Do("goto 'PostOffice'");
        Online.Test.WaitUntil("gifts are waiting", () => GiftServiceManager.Instance.HasUnlockableGifts);
        Do("tap 'Pelican/Lid'; wait 0.5");
    }

    /// <summary>Gives the store an opened gift that is nowhere in the world.</summary>
    public static void AddLost(int gift, DateTime date) =>
        Store.SaveGift(GiftLibrary.Instance.Gifts[gift].Name, GiftSaveState.GiftState.Opened, date, isReset: true);

    /// <summary>The ids of the gifts' main items in the open place, hidden ones too.</summary>
    public static string[] GiftsHere() =>
        [.. Game.Scenes.FindAll<GiftBehaviour>(includeInactive: true).Select(gift => gift.GiftID).Order()];

    public void Dispose() => Online.Dispose();
}
