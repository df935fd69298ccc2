/*
 * Walks the robot through a place, taps around each screen, and cuts off whatever that started by
 * leaving the place or by restarting the session. Interrupt does the work for both tests; its
 * quits flag picks the way out. One game serves all screens of a place, so the world carries over
 * from one round to the next, and Belongings is listed before the taps, after them and after the
 * return.
 */
namespace Quarn.Tests;

/// <summary>A child sets everything going and walks away. Nothing may stay locked, get lost or come twice.</summary>
public sealed class InterruptionTests
{
    const float MidShow = 0.6f;
    const float LongestShow = 30f;

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    /// <summary>
    /// A missing ScrollingBackground counts as not free, because the pattern fails on null.
    /// </summary>
    static bool IsFree => LoadingManager.PlaceTakesTouches && !TouchParserManager.Instance.BlockAllInputs
        && ScrollingBackground.GetInstance() is { HasLockedScrolling: false };

    [Theory]
    [MemberData(nameof(Places))]
    public void Leaving_in_mid_action_harms_nothing(string place) => Interrupt(place, quits: false);

    [Theory]
    [MemberData(nameof(Places))]
    public void Quitting_in_mid_action_harms_nothing(string place) => Interrupt(place, quits: true);

    static void Interrupt(string place, bool quits)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        foreach (var x in Rummager.Screens())
        {
            var before = Belongings();
            new Rummager(game.Session).TapAround(x);
            game.Session.Wait(MidShow);
            // Only what outlived the taps is owed after the return. If a tap led to another place,
            // the list is empty and only the checks for doubles and locks remain.
            var left = Game.Scenes.Active.Title == place ? Belongings().Intersect(before).ToList() : [];

            if (quits) game.Session.Restart();
            else game.WaitUntil("no other place is being loaded", () => LoadingManager.PlaceTakesTouches);
            game.Robot.Play($"goto \"{place}\"");

            game.WaitUntil($"input and scrolling are free around x {x}", () => IsFree, LongestShow);
            var found = Belongings();
            Assert.Distinct(found);
            // Things may be added by the taps, so only losses count here.
            Assert.Empty(left.Except(found));
            game.Robot.Play("expect everything rests");
        }
    }

    // Those in an elevator may have ridden to another floor.
    static List<string> Belongings() =>
    [
        .. Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<PlaysetObject>(includeInactive: true))
            .Where(thing => thing.MySaveState.IsSaved && thing.Node.GetInParents<Elevator>() is null)
            .Select(thing => $"{thing.Node.AuthoredName} {thing.Id}"),
    ];
}
