/*
 * Drives the developers' tool through a running game and checks what it does to items, people and
 * lamps. Each test makes its own TestGame, sends it robot scripts or button presses, and then
 * reads the scene directly through static lookups such as Item.AllItemsInScene. Where something
 * must be saved, the test takes a reading, plays "restart" with a "goto" back to the same place,
 * and compares a second reading. The local functions take those readings afresh at each call, so a
 * reading needed later has to be kept in a variable first.
 */
namespace Quarn.Tests;

public sealed class ToolThingsTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void Tapping_everything_logs_no_error(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        // ToList fixes the set of enabled toggles before anything is tapped, so both readings of
        // IsOn cover the same toggles in the same order.
        var toggles = Game.Scenes.FindAll<SceneLamp>().Select(lamp => lamp.Tappable).Where(toggle => toggle.IsEnabled).ToList();
        var before = toggles.ConvertAll(toggle => toggle.IsOn);

        PropSwitcher.TriggerTappables();
        // Two empty lists are equal and would fail NotEqual, so a place without an enabled lamp
        // toggle is only run through.
        if (toggles is not []) Assert.NotEqual(before, toggles.ConvertAll(toggle => toggle.IsOn));
        game.Session.Wait(2f);
        PropSwitcher.TriggerTappables();
        game.Session.Wait(2f);
    }

    [Fact]
    public void Spawned_copies_have_ids_of_their_own_and_outlast_a_restart()
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Items");
        game.Fill("Find by name", "odd cog");
        game.Press("Spawn 3");
        game.Robot.Play("wait 1\nexpect everything rests");
        var spawned = Cogs();
        Assert.Equal(3, spawned.Select(cog => cog.Id).Distinct().Count());
        // Cogs come sorted by X, so their distances from the camera must round to 0, 1 and 2.
        // Rounding absorbs small shifts while they come to rest.
        Assert.Equal([0f, 1f, 2f], spawned.Select(cog => MathF.Round(cog.X - Game.MainCamera!.Node.X)));

        game.Robot.Play("restart\ngoto \"Yard\"");
        // Here nothing is rounded: ids and exact X values must both survive the restart.
        Assert.Equal(spawned, Cogs());

        static List<(IDcomponent Id, float X)> Cogs() =>
            [.. ToolVisit.ItemsOf("Odd cog").OrderBy(cog => cog.Node.X).Select(cog => (cog.Id, cog.Node.X))];
    }

    [Fact]
    public void What_is_gathered_falls_though_it_floated()
    {
        using var game = new TestGame();
        game.OpenTool("Home", "Items");
        Assert.True(game.Find("Duck").Need<Item>().IsInWater);
        game.Press("Gather all items");
        game.Robot.Play("wait 5\nexpect everything rests");
    }

    [Fact]
    public void A_search_that_nothing_matches_ends_where_it_began()
    {
        using var game = new TestGame();
        var catalogue = new ItemCatalogue();
        var first = catalogue.Move(1, ItemType.Hats);
        Assert.Null(catalogue.Move(-1, _ => false));
        // The filter refuses every entry, so Move finds nothing and must leave the earlier hat
        // selected.
        Assert.Equal(first, catalogue.Current);
    }

    [Fact]
    public void The_cycle_of_haircuts_shows_each_once()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Playroom\"");
        var all = CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().OfType<CharacterFeatureHairAsset>()
            .Where(hair => hair.HairCategory != CharacterHairCategoryEnum.Beard).ToList();
        var (dresser, hair) = (new Dresser(), game.Get<Character>("Ada").FrontHairSpot);

        // One step more than there are haircuts. With 4 styles, 5 steps must show all 4 and end on
        // the first again, which leaves no room for a repeat in between.
        var shown = Enumerable.Range(0, all.Count + 1).Select(_ =>
        {
            dresser.ChangeHairOnAllCharacters();
            return hair.Hairdo.Hair;
        }).ToList();
        Assert.Empty(all.Except(shown));
        Assert.Equal(shown[0], shown[^1]);
    }

    [Fact]
    public void Dressing_leaves_nothing_behind_and_is_remembered()
    {
        using var game = new TestGame();
        game.OpenTool("Playroom", "People");
        // Hats and masks go on before the first reading, because Looks reads CurrentHat and
        // CurrentMask as never null and the count has to include them.
        game.Press("Spawn", "Change Hats on everyone", "Change Masks on everyone", "Randomise everyone");
        var (count, looks) = (CountItems(), Looks());
        game.Press("Change Hats on everyone", "Change Masks on everyone", "Change Clothes on everyone", "Keep randomising");
        game.Robot.Play("key LeftShift+F12\nwait 2.2");
        Assert.Equal(count, CountItems());
        Assert.NotEqual(looks, Looks());

        looks = Looks();
        game.Robot.Play("restart\ngoto \"Playroom\"");
        Assert.Equal(looks, Looks());
        Assert.Equal(count, CountItems());

        // Inactive items count too, so old clothing that was merely hidden would raise the number.
        static int CountItems() => Game.Scenes.FindAll<Item>(includeInactive: true).Count;

        // One text per character, sorted so that the order of AllInScene does not matter. Missing
        // clothing gives an empty last field.
        static List<string> Looks() => [.. Character.AllInScene.Select(one => string.Join(
            ", ", one.Id, one.FrontHairSpot.Haircut, one.FrontHairSpot.CurrentColor,
            one.HatSpot.CurrentHat!.GetTemplate(), one.MaskSpot.CurrentMask!.GetTemplate(),
            one.MyClothingSpot.CurrentClothingObject?.GetTemplate())).Order()];
    }

    [Fact]
    public void A_heap_in_one_hand_is_saved_whole()
    {
        using var game = new TestGame();
        game.OpenTool("Playroom", "Items");
        game.Press("Stack items", "Next combination", "Next combination", "Spawn Pluf puzzle items");
        game.Press("Fill scene with random items");
        game.Session.Wait(2f);
        game.Press("Stop scene being filled");
        game.Session.Wait(1f);
        game.Press("Put all items into hand");
        var held = Held();
        // Without a lower bound, an empty hand would pass the comparison below as 0 against 0.
        Assert.True(held > 10, $"Only {held} are held.");

        game.Robot.Play("restart\ngoto \"Playroom\"");
        Assert.Equal(held, Held());

        static int Held() => Item.AllItemsInScene.Count(item => item.Node.GetInParents<Hand>() is not null);
    }
}
