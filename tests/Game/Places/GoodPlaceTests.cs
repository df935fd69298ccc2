/*
 * Visits each place title of the shipped content in a new game and checks its furnishing, its
 * state after random play, and whether its doors and lids can be touched. The robot brings the
 * game to the place; GoodPlace and Reach then judge the scene that is open.
 */
namespace Quarn.Tests;

/// <summary>What every place of the town must offer and stand up to.</summary>
public sealed class GoodPlaceTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void It_has_things_props_people_and_a_bin(string place)
    {
        using var game = new TestGame();
        // A place that isn't open to children passes unchecked.
        if (!GoodPlace.IsOpenToChildren(place)) return;

        game.Robot.Play($"goto \"{place}\"");
        Assert.True(!GoodPlace.Lacks().Any(), $"{place} isn't ready for children.\n{string.Join('\n', GoodPlace.Lacks())}");
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Wild_play_leaves_nothing_in_the_air_or_sorted_by_where_it_does_not_stand(string place)
    {
        using var game = new TestGame();
        // The place is opened again after the restart, so the checks see what was saved and
        // loaded, with two seconds for things to settle.
        game.Robot.Play($"""
            goto "{place}"
            monkey 60
            restart
            goto "{place}"
            wait 2
            expect everything rests
            """);
        Assert.Empty(GoodPlace.SortedElsewhere());
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Doors_and_lids_answer_where_they_are_seen_open_and_shut(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        var props = Game.Scenes.FindAll<EffectObject>().Where(IsTappedWhereverItIsSeen).ToList();
        // The first round tests the props as they are found and the second in their other state.
        // The two seconds after each switch let the movement end before touches are tested.
        for (var state = 0; state < 2; state++)
        {
            Assert.Empty(props.Where(prop => Reach.ThiefOfTouches(prop.Node) is not null).Select(prop => prop.Node.Path));
            props.ForEach(prop => prop.Tappable.SwitchState());
            game.Step(2 * Clock.StepsPerSecond);
        }
    }

    // Lamps are tapped at their shades, and what slides aside at its handle or button.
    static bool IsTappedWhereverItIsSeen(EffectObject prop) =>
        prop is { Tappable.IsEnabled: true, Mover.Enabled: false, TouchParser.IsLive: true } and not SceneLamp
        && !prop.HasTag(Tag.ObeysOnlyWires) && prop.Node.Get<SpinningAlarm>() is null;
}
