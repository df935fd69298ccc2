/*
 * Builds a small scene around one town hall device per case, works it and checks what comes out or
 * lights up. Every test owns its game and disposes of it, so nothing carries over between cases.
 * The copier and printer tests collect the sheets by listening to the outlet while a robot script
 * runs; the others look at the props themselves.
 */
using Quarn.Locations;

namespace Quarn.Tests;

public sealed class TownHallTests
{
    /// <summary>
    /// Moves the thing to the surface before attaching it. No step is taken here, so the caller has
    /// to let the game run before the device can react.
    /// </summary>
    static void Put(TestGame game, string thing, string surface)
    {
        var (what, where) = (game.Get<PlaysetObject>(thing), game.Find(surface));
        what.Node.Position2D = where.Position2D;
        what.AttachTo(where);
    }

    /// <summary>
    /// Listens before the script starts, so that no early sheet is missed, and waits 2 afterwards
    /// for late ones. Each call fills its own list: a second call on the same game reports just the
    /// sheets spawned from then on.
    /// </summary>
    static List<string> SheetsOutOf(TestGame game, string outlet, string robotLines)
    {
        List<string> sheets = [];
        game.Get<Item>(outlet).SpawnerComponent.OnSpawnedItem += sheet => sheets.Add(sheet.GetTemplate()!.Name);
        game.Robot.Play($"{robotLines}\nwait 2");
        return sheets;
    }

    [Theory]
    [InlineData("", "^Blank sheet$")]
    [InlineData("Apple", "^Copy of (a hand|shapes)$")]
    [InlineData("Plane", "^Copy of (a hand|shapes)$")]
    [InlineData("Rainbow Cottage Apple", "^Cottage print$")]
    [InlineData("Rainbow Cat", "^Copy of a pet$")]
    [InlineData("Cat Otto Rainbow", "^Copy of a face$")]
    public void The_copier_chooses_its_sheet_by_what_is_on_the_glass(string originals, string copy)
    {
        // The cases set a rank: a person beats a pet, a pet beats a print, and a print beats other
        // things. Of two prints the one put down later wins. The Rosette print, whose Tappable is
        // On, counts as an ordinary thing.
        using var game = PropScene.With("""
            Copier: { is: Copier, at: [0, -4] }
            Apple: { is: "Red apple", at: [-9, -5] }
            Plane: { is: "Rosette print", at: [-8, -5], Item: { Tappable: { State: On } } }
            Rainbow: { is: "Rainbow print", at: [-7, -5] }
            Cottage: { is: "Cottage print", at: [-6, -5] }
            Cat: { is: Cat, at: [-4, -5] }
            Otto: { is: Otto, at: [7, -5] }
            """);
        // Without RemoveEmptyEntries the empty case would yield one empty name to look up.
        foreach (var thing in originals.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Put(game, thing, "Glass");

        Assert.Matches(copy, Assert.Single(SheetsOutOf(game, "Chute", "tap 0.5 0.73")));
    }

    [Fact]
    public void A_tap_during_a_copy_does_not_change_the_sheet()
    {
        using var game = PropScene.With("Copier: { is: Copier, at: [0, -4] }\nCat: { is: Cat, under: \"/Copier/Body/Glass\" }");
        var script = "tap 0.5 0.73\ndrag \"Cat\" world -5 -5 0.2\ntap 0.5 0.73";

        // The sheet is settled at the first tap. The second tap, with the cat gone, adds neither
        // another sheet nor a blank one.
        Assert.Equal(["Copy of a pet"], SheetsOutOf(game, "Chute", script));
    }

    [Fact]
    public void A_copy_can_be_copied_but_a_shut_copier_sleeps()
    {
        using var game = PropScene.With("Copier: { is: Copier, at: [0, -4] }\nCat: { is: Cat, under: \"/Copier/Body/Glass\" }");
        // The cat has to leave the glass, or it would be there beside its own copy. This first
        // sheet is not counted, as nobody listens yet.
        game.Robot.Play("tap 0.5 0.73\nwait 2\ndrag \"Cat\" world -5 -5\ndrag \"Copy of a pet\" \"Glass\"");

        Assert.Equal(["Copy of a pet"], SheetsOutOf(game, "Chute", "tap 0.5 0.73"));

        game.Get<WorldSurface>("Glass").AttachedThings[0].Detach();
        game.Step(2);
        game.Get<EffectObject>("Lid").Tappable.SwitchState();
        // An open copier with an empty glass gives a blank sheet, so the empty list here is owed
        // to the lid.
        Assert.Empty(SheetsOutOf(game, "Chute", "tap 0.5 0.73\ntap \"Chute\""));
        Assert.False(game.Find("Display/Shown").Active);
    }

    [Fact]
    public void The_first_page_prints_nothing()
    {
        using var game = PropScene.With("Desk: { is: \"Clerk's desk\", at: [0, -4] }");
        // A fresh desk does print without a tap on the computer, as the next test shows; three
        // taps bring it to a page that does not.
        game.Robot.Play("repeat 3\ntap \"Computer\"\nend");

        Assert.Empty(SheetsOutOf(game, "Printer", "tap \"Print button\""));
    }

    [Fact]
    public void The_printer_finishes_the_page_that_was_asked_for()
    {
        using var game = PropScene.With("Desk: { is: \"Clerk's desk\", at: [0, -4] }");
        var script = "tap \"Print button\"\ntap \"Computer\"\ntap \"Print button\"";

        // The page that showed at the first press comes out, although it was turned meanwhile, and
        // the second press adds no sheet.
        Assert.Equal(["Rainbow print"], SheetsOutOf(game, "Printer", script));
    }

    [Theory]
    [InlineData("Carrot", "Food")]
    [InlineData("Blank sheet", "Paper")]
    [InlineData("Teddy", "Oddments")]
    public void The_shredder_throws_shreds_of_what_falls_in(string template, string shreds)
    {
        using var game = PropScene.With($$"""
            Shredder: { is: Shredder, at: [0, -4] }
            Meal: { is: "{{template}}", at: [-4, -5] }
            """);
        // Fetched before the drag, because afterwards the item is gone and can't be found by name.
        var meal = game.Get<Item>("Meal").Trashable;

        game.Robot.Play("drag \"Meal\" world 0 -1.9\nexpect \"Meal\" missing");

        var playing = Assert.Single(game.Find("Opening").GetAllInChildren<ParticleSystem>(), system => system.IsPlaying);
        Assert.Equal(shreds, playing.Node.Name);
        if (meal.Edible) Assert.Equal([meal.FoodPrimary, meal.FoodSecondary], playing.Birth.Colors);
    }

    [Theory]
    [InlineData("Duck Frog Frog Bell", true)]
    [InlineData("Bell Duck Frog Frog Bell", true)]
    [InlineData("Duck Frog Frog Frog Bell", false)]
    [InlineData("Duck Duck Frog Frog Bell", false)]
    [InlineData("Duck Frog Frog Bell Duck", false)]
    public void The_desk_opens_to_one_order_only(string presses, bool opens)
    {
        using var game = PropScene.With("Desk: { is: \"Mayor's desk\", at: [0, -4] }");
        // The taps run back to back with no step between them. A stray Bell at the start does no
        // harm, but an extra Duck or Frog before the closing Bell spoils the order, and one more
        // press after the right order leaves the drawers shut again.
        foreach (var button in presses.Split(' ')) game.Get<EffectObject>($"{button} button").StatelessTappable.OnTap();

        Assert.All(game.Get<DeskPuzzle>("Desk").Movers, drawer => Assert.Equal(opens, drawer.Tappable.IsOn));
    }

    [Fact]
    public void The_bag_check_blinks_each_half_second_until_the_bag_is_taken()
    {
        using var game = PropScene.With("Check: { is: \"Bag check\", at: [0, -4] }\nBag: { is: \"Red suitcase\", at: [-8, -5] }");
        var light = game.Find("Alarm/Shown");
        Put(game, "Bag", "Check/Body/Top");
        game.WaitUntil("the light is on", () => light.Active);

        game.Step(28);
        // With a change every 30 steps the light is on at 28, off at 32 and on again at 64, a
        // little clear of each change.
        Assert.True(light.Active);
        game.Step(4);
        Assert.False(light.Active);
        game.Step(32);
        Assert.True(light.Active);

        // The light has just come on, so going dark within two steps can't be the ordinary blink.
        game.Get<Item>("Bag").Detach();
        game.Step(2);
        Assert.False(light.Active);
    }
}
