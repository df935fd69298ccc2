/*
 * Plays the claiming of gifts at the post office against a test server, through restarts, lost
 * files and refused writes. Three records must agree in the end: the things in the world, the
 * store's own save data, and the preference that lists claims the server has not yet heard of.
 * Most tests enter and open the lid, claim by robot lines, and then compare GiftsHere, Store and
 * the requests that were sent. The test framework builds a new instance of the class for each
 * test, so no game is shared between them.
 */
using static Quarn.Tests.GiftGame;

namespace Quarn.Tests;

public sealed class GiftClaimTests : IDisposable
{
    /// <summary>
    /// Sorted by name to match GiftsHere, not by age. The oldest gift, given first, is the
    /// macaron-box and the second the gingerbread-house, so FirstThree[1..] stands for the first
    /// two claims.
    /// </summary>
    static readonly string[] FirstThree = ["baby-dragon", "gingerbread-house", "macaron-box"];

    readonly GiftGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Three_taps_give_the_oldest_first_and_shut_the_lid_for_two_seconds()
    {
        game.EnterAndOpenTheLid();
        game.Do("tap 'Claim button'; tap 'Claim button'; expect 'Pelican' state State Open; tap 'Claim button'");
        // A tap on the lid one second after the third claim must not open it. Once it does open
        // later, a fourth tap on the button shuts it and adds no gift.
        game.Do("wait 1; tap 'Pelican/Lid'; wait 0.5; expect 'Pelican' state State Closed");
        game.Do("wait 0.4; tap 'Pelican/Lid'; expect 'Pelican' state State Open; wait 0.5; tap 'Claim button'");
        game.Do("expect 'Pelican' state State Closed; wait 6");

        Assert.Equal(["2025-4-1", "2025-5-1", "2025-6-1"], Store.SaveData.Gifts.Values.Select(gift => $"{gift.Date}"));
        Assert.Equal(FirstThree, GiftsHere());
        Assert.All(Game.Scenes.FindAll<GiftBehaviour>(includeInactive: true), gift => Assert.False(gift.Node.Active));
    }

    [Fact]
    public void More_gifts_than_the_mat_has_room_for_do_not_hide_one_another()
    {
        // Moving the date on by three days and restarting makes six gifts wait instead of three.
        game.Do("goto 'PostOffice'; wait 1; date 2025-06-04; restart");
        game.EnterAndOpenTheLid();
        game.Do("repeat 6; tap 'Claim button'; wait 3; end");

        Assert.Equal(6, GiftsHere().Length);
        AssertGiftsLieSideBySide();
    }

    [Fact]
    public void Gifts_are_seen_beside_people_who_wait_on_the_mat()
    {
        game.EnterAndOpenTheLid();
        game.Do("drag 'Posy' world 13.1 -4.95; drag 'Farida' world 11.8 -4.6; drag 'Tendai' world 10.7 -4.6");
        game.Do("repeat 3; tap 'Claim button'; wait 4; end");

        // The gift itself is hidden inside its wrapping, so the search includes inactive nodes and
        // the view is measured on the holder, which is the present one sees.
        var presents = Game.Scenes.FindAll<GiftBehaviour>(includeInactive: true)
            .ConvertAll(gift => gift.Node.Need<Item>().Holder!.Node);
        Assert.Equal(3, presents.Count);
        Assert.All(presents, present => Assert.InRange(Drawn.ShareInView(present), 0.5f, 1f));
    }

    [Fact]
    public void Two_dozen_lost_gifts_share_the_mat_evenly()
    {
        foreach (var gift in GiftLibrary.Instance.Gifts.Take(24))
            Store.SaveGift(gift.Name, GiftSaveState.GiftState.Unopened, new(2025, 5, 1), isReset: true);
        game.Do("goto 'PostOffice'; wait 1");

        // Gifts at the same place, to a tenth of a unit, count as one pile. With at most four in a
        // pile, the 24 need six places or more.
        var piles = Game.Scenes.FindAll<GiftBehaviour>(includeInactive: true)
            .CountBy(gift => MathF.Round(gift.Node.X, 1)).ToList();
        Assert.Equal(24, piles.Sum(pile => pile.Value));
        Assert.All(piles, pile => Assert.InRange(pile.Value, 1, 4));
    }

    [Fact]
    public void Claims_that_the_server_never_heard_outlast_a_kill_and_are_not_offered_again()
    {
        game.EnterAndOpenTheLid();
        game.Do("server fail '/api/gifts'; tap 'Claim button'; wait 3; tap 'Claim button'");
        RestartAsAfterAKill();
        Assert.Equal("macaron-box,gingerbread-house", Game.Preferences.GetText(GiftServiceManager.UnsyncedKey));

        game.Do("server mend");
        // Cleared so that the first gift request found below belongs to the new session: the old
        // claims must be posted before the server is asked what it offers.
        game.Online.Requests.Clear();
        game.EnterAndOpenTheLid();
        Assert.Equal("POST /api/gifts", game.Online.Requests.First(request => request.EndsWith("/gifts")));
        Assert.Equal("", Game.Preferences.GetText(GiftServiceManager.UnsyncedKey));
        Assert.Equal(FirstThree[1..], GiftsHere());

        // Just one gift was left to claim, so a single tap is enough to shut the lid.
        game.Do("tap 'Claim button'; expect 'Pelican' state State Closed; wait 3");
        Assert.Equal(FirstThree, GiftsHere());
    }

    [Fact]
    public void A_gift_whose_claim_was_noted_before_a_kill_but_not_the_world_comes_back_wrapped()
    {
        game.EnterAndOpenTheLid();
        OvraSerialization.Instance.WaitUntilWritten();
        // Taken once the writing is done and before any claim. Put back later, it gives a world
        // that knows nothing of claims which the preferences have noted.
        var before = Data.List().Where(IsOfWorld).ToDictionary(file => file, Data.Read);
        game.Do("server fail '/api/gifts'; tap 'Claim button'; tap 'Claim button'");
        RestartAsAfterAKill(before);
        Assert.Empty(Store.SaveData.Gifts);

        game.Do("server mend; goto 'PostOffice'; wait 1");
        Assert.Equal(FirstThree[1..], GiftsHere());
        Assert.All(FirstThree[1..], id => Assert.True(Store.IsWrapped(id)));
        AssertGiftsLieSideBySide();
    }

    [Fact]
    public void The_server_hears_of_no_claim_that_the_disk_has_refused()
    {
        game.EnterAndOpenTheLid();
        OvraSerialization.Instance.WaitUntilWritten();
        using var block = TemporaryFolder.Block(Data, StateIO.CommitFile);
        game.Online.Requests.Clear();
        // The claim must stay on the unsynced list and not be posted, since the world that holds
        // the gift could not be written.
        game.Do("tap 'Claim button'; wait 1");
        Assert.DoesNotContain("POST /api/gifts", game.Online.Requests);
        Assert.Equal("macaron-box", Game.Preferences.GetText(GiftServiceManager.UnsyncedKey));
        OvraSerialization.Instance.WaitUntilWritten();
        Assert.NotEmpty(game.Online.Test.TakeErrors());
    }

    [Fact]
    public void The_server_is_asked_only_online_and_again_after_five_minutes_if_it_failed()
    {
        game.Do("goto 'FlatMap'; server fail '/api/gifts'; network off");
        var service = GiftServiceManager.Instance;
        Assert.Equal(0, PollsWithin(5));
        game.Do("network on");
        // The failed request is not repeated within 295 seconds. Ten more make 305, past the five
        // minutes, and bring the second one; after a success, 310 seconds bring none.
        Assert.Equal(1, PollsWithin(295));
        game.Do("server mend");
        Assert.Equal(1, PollsWithin(10));
        Assert.True(service.HasUnlockableGifts);
        game.Do("server mend");
        Assert.Equal(0, PollsWithin(310));

        int PollsWithin(float seconds)
        {
            game.Online.Requests.Clear();
            game.Online.Test.Session.Wait(seconds);
            return game.Online.Requests.Count(request => request.EndsWith("/gifts"));
        }
    }

    [Theory]
    [InlineData("delete the gift file")]
    [InlineData("damage the gift file")]
    [InlineData("delete the post office's file")]
    [InlineData("reset the world")]
    public void Each_gift_and_content_exists_once_after_a_mishap(string mishap)
    {
        game.EnterAndOpenTheLid();
        game.Do("tap 'Claim button'; tap 'Claim button'; tap 'Claim button'; wait 9; tap 'Hatbox present'; goto 'FlatMap'");
        OvraSerialization.Instance.WaitUntilWritten();
        // Cutting the file to 30 bytes leaves it present but unreadable, which must be reported as
        // one error. The other mishaps must pass without any.
        if (mishap == "reset the world") OvraSerialization.Instance.DestroyWorldData();
        else if (mishap.StartsWith("damage")) Data.Write(Store.FilePath, Data.Read(Store.FilePath)[..30]);
        else
        {
            var name = mishap.Contains("gift") ? "gift_save" : "PostOffice";
            Data.List().Where(file => file.Contains(name)).ToList().ForEach(Data.Delete);
        }

        game.Do("restart; goto 'PostOffice'; wait 2; goto 'GiftRoom'; goto 'PostOffice'; goto 'FlatMap'");
        var made = OvraSerialization.Instance.Records.AllInTheWorld().OfType<SerializableItem>()
            .Select(record => record.Header.Template?.Root.Get<RootGiftBehaviour>()?.GiftID).OfType<string>();
        // Six records in all: the three gifts, and three more that carry the id of the
        // macaron-box.
        Assert.Equal([.. FirstThree, "macaron-box", "macaron-box", "macaron-box"], made.Order());
        Assert.Equal(mishap.StartsWith("damage") ? 1 : 0, game.Online.Test.TakeErrors().Length);
    }

    [Fact]
    public void The_file_has_its_form_and_may_end_in_anything()
    {
        Store.SaveGift("kite", GiftSaveState.GiftState.Opened, new(2019, 5, 1), isReset: true);
        Store.MarkSubGiftAsActive("kite", 7);
        var bytes = Store.SaveData.ToBytes();

        const string Id = "04000000" + "6B697465";
        const string Entries = $"1500000001000000{Id}{Id}02000000E30700000500000001000000010100000007000000";
        Assert.StartsWith(Entries, Convert.ToHexString(bytes));
        Assert.Equal(bytes, GiftsSaveData.Load([.. bytes, 0, 0, 255]).ToBytes());
        // Hex has two digits a byte, so the entries take 49 bytes. Each cut from 1 to 48 bytes
        // must throw and not load half a gift, while extra bytes at the end do no harm.
        for (var length = 1; length < Entries.Length / 2; length++)
            Assert.ThrowsAny<Exception>(() => GiftsSaveData.Load(bytes[..length]));
    }

    [Fact]
    public void The_server_offers_the_whole_library_and_each_gift_fits_on_a_shelf()
    {
        var library = GiftLibrary.Instance.Gifts;
        var offered = System.Text.Json.JsonSerializer.Deserialize<string[]>(Game.Content.Pack.Read("server/gifts.json"));
        Assert.Equal(library.Select(gift => gift.Name), offered);

        var headroom = Game.Content.AuthoredTree("GiftRoom").GetInChildren<GiftShelfBehaviour>()!.SurfaceCollider.Headroom;
        Assert.All(library, gift => Assert.InRange(gift.Template.Root.Need<CollisionArea>().GetHeight(), 0.3f, headroom));
    }

    static bool IsOfWorld(string file) => file.StartsWith("active_state") || file.StartsWith(Store.FilePath);

    // Quitting saves, so the files are put back as they were before it.
    void RestartAsAfterAKill(Dictionary<string, byte[]>? world = null)
    {
        // Waits before reading and again after the restart, so that no write in the background
        // changes the files while they are copied or replaced.
        OvraSerialization.Instance.WaitUntilWritten();
        var files = Data.List().ToDictionary(name => name, Data.Read);
        game.Online.Test.Session.Restart();
        OvraSerialization.Instance.WaitUntilWritten();
        Data.List().ToList().ForEach(Data.Delete);
        // The older world files take the place of the newer ones, and the rest stay as they were
        // at the kill. The newer ones must go first, because ToDictionary throws on a repeated
        // name.
        if (world is not null) files = files.Where(file => !IsOfWorld(file.Key)).Concat(world).ToDictionary();
        foreach (var (name, bytes) in files) Data.Write(name, bytes);
        game.Online.Test.Session.Restart();
    }

    static void AssertGiftsLieSideBySide()
    {
        // Sorted by X, so comparing neighbours covers all pairs. Depth does not count, and fewer
        // than two gifts pass.
        var places = Game.Scenes.FindAll<GiftBehaviour>(includeInactive: true).Select(gift => gift.Node.X).Order().ToList();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 0.3f, $"{pair}"));
    }
}
