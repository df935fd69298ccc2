/*
 * Exercises the gift room's lift: how lost gifts are sorted onto shelves by month, what returns
 * after a discard, and what outlasts pauses, scrolling and restarts. The tests add gifts with
 * AddLost and then enter GiftRoom, because the shelves are checked as that visit builds them. Lift
 * and Shelves look the manager up again at every use, so they stay usable after a scene change or
 * restart, when a kept reference would be stale.
 */
using static Quarn.Tests.GiftGame;

namespace Quarn.Tests;

public sealed class GiftShelfTests : IDisposable
{
    readonly GiftGame game = new();

    static GiftShelfManager Lift => Game.Scenes.Find<GiftShelfManager>()!;

    static string[] Shelves =>
        [.. Lift.List.SaveDatas.Select(shelf => $"{shelf.Date.Year}/{shelf.Date.Month}#{shelf.ShelfMonthIndex}")];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Lost_gifts_share_their_shelf_evenly_and_a_thirteenth_gets_a_shelf_of_its_own()
    {
        // The dates run from 12 March down to 1 March, so all twelve fall in one month. With the
        // ends at 5.5 and -5.5, even spacing means eleven gaps of 1 unit.
        for (var gift = 0; gift < 12; gift++) AddLost(gift, new(2025, 3, 12 - gift));
        game.Do("goto 'GiftRoom'");
        // Neutral shelves show up with a negative year and month 0, listed after the real months.
        Assert.Equal(["2025/3#0", "-2/0#0", "-3/0#0", "-4/0#0", "-5/0#0"], Shelves);
        Assert.Equal(5.5f, Things.Find("Macaron box").LocalX, 0.001f);
        Assert.Equal(-5.5f, Things.Find("Winter stocking").LocalX, 0.001f);
        Assert.Equal("Step", Things.Find("Shelf's teddy").Parent!.Name);

        AddLost(12, new(2025, 3, 13));
        game.Do("goto 'GiftRoom'; discard 'Peacock mask'; expect 'Peacock mask' missing; goto 'GiftRoom'");
        // The overflow shelf #1 comes before #0, and its only gift stands in the middle at 0. The
        // mask was discarded and came back, so the total of 13 also rules out a second copy.
        Assert.Equal(["2025/3#1", "2025/3#0"], Shelves[..2]);
        Assert.Equal(0f, Things.Find("Peacock mask").LocalX, 0.001f);
        Assert.Equal(13, GiftsHere().Length);
    }

    [Fact]
    public void Only_lost_contents_return_also_to_the_box_in_the_box()
    {
        AddLost(4, new(2025, 6, 1));
        game.Do("goto 'GiftRoom'; tap 'Star chest'; wait 0.5");
        game.Do("drag 'Star sapphire' world 6 -5; drag 'Heart case' world 8 -5; wait 1");
        game.Do("tap 'Heart case'; expect 'Heart ring' in 'Heart case'");
        // The case now stands outside the chest, so the ring has to find its way back into a box
        // that has itself been moved, while the sapphire and the case, which were not lost, must
        // not be made twice.
        game.Do("discard 'Heart ring'; discard 'Star chest'; goto 'GiftRoom'");
        game.Do("expect 'Heart ring' in 'Heart case'; expect 'Star chest' on 'Lift'");
        Assert.All(["Star chest", "Star sapphire", "Heart case", "Heart ring"], name => Assert.Single(Things.Named(name)));
    }

    [Fact]
    public void A_thing_stays_on_its_shelf_through_pauses_scrolls_and_restarts()
    {
        for (var month = 1; month <= 7; month++) AddLost(month, new(2025, month, 1));
        game.Do("goto 'GiftRoom'; drag 'Fallen spool' world 5 0.2; wait 1");
        var (spool, place) = ("Fallen spool", Things.Find("Fallen spool").Position2D);

        PauseAndResume();
        // Scrolling this far switches the spool's shelf off, so the second pause happens while the
        // spool is inactive.
        game.Do("repeat 5; tap 'Up button'; wait 0.5; end; wait 1");
        PauseAndResume();
        Assert.False(Things.Find(spool).ActiveInTree);

        game.Do("restart; goto 'GiftRoom'; tap 'Up button'; wait 0.5; tap 'Up button'; restart; goto 'GiftRoom'");
        Assert.Equal(6, MonthOf(spool));
        Assert.Equal(0f, Vector2.Distance(place, Things.Find(spool).Position2D), 0.001f);
        Assert.Equal(7, GiftsHere().Length);
    }

    [Fact]
    public void What_was_put_before_a_present_is_seen_before_it_after_the_lift_has_moved()
    {
        for (var month = 1; month <= 7; month++) AddLost(month, new(2025, month, 1));
        game.Do("goto 'GiftRoom'; drag 'Flower card' world 10.2 2.3; wait 1");
        for (var visit = 0; visit < 2; visit++)
        {
            game.Do("repeat 4; tap 'Up button'; wait 1; end; repeat 4; tap 'Down button'; wait 1; end");
            // A smaller Z is nearer to the viewer. The second round runs after a restart, so the
            // order must also come back from the save.
            Assert.True(Things.Find("Flower card").Z < Things.Find("Dotty present").Z);
            game.Do("restart; goto 'GiftRoom'");
        }
    }

    [Fact]
    public void A_month_takes_the_place_of_a_neutral_shelf_with_what_stands_there()
    {
        game.Do("goto 'GiftRoom'; expect 'Lift/Sign' state Active true; tap 'Down button'; tap 'Down button'");
        Assert.Equal(4, Lift.ShelfIndex);

        for (var month = 1; month <= 5; month++) AddLost(month, new(2025, month, 1));
        game.Do("goto 'GiftRoom'; expect 'Lift/Sign' state Active false; expect everything rests");
        Assert.Equal(0, Lift.ShelfIndex);
        string[] contents = ["Sun card", "Heart card", "Shelf's train", "Hidden beans", "Hidden bunny"];
        // Shelf contents stay in their places while months 5 to 1, newest first, take over the
        // shelves.
        Assert.Equal([5, 4, 3, 2, 1], contents.Select(MonthOf));
    }

    static int MonthOf(string thing) => Things.Find(thing).GetInParents<GiftShelfBehaviour>()!.Month;

    void PauseAndResume()
    {
        Game.World.App.SetPaused(true);
        // One step after each change lets the game run in that state before the next change.
        game.Online.Test.Step();
        Game.World.App.SetPaused(false);
        game.Online.Test.Step();
    }
}
