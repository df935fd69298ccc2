/*
 * Runs the parades of the start screen for long stretches of game time and checks that they keep
 * moving, keep their shape and leave the saved world alone. A parade is chosen by the game's date
 * or forced by a remote setting given before the start screen opens. Most tests note a counter or
 * a state, let time pass, and compare, because departures and changes come at their own pace.
 */
namespace Quarn.Tests;

public sealed class ParadeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, "PARADE_WALKERS")]
    [InlineData(2, "PARADE_HORSES")]
    [InlineData(3, "PARADE_SWIMMERS")]
    [InlineData(4, "PARADE_SKATERS")]
    [InlineData(5, "PARADE_MOTORBIKES")]
    [InlineData(6, "PARADE_GURNEY")]
    [InlineData(7, "PARADE_TRACTOR")]
    public void Each_weekday_has_a_parade_that_keeps_going_below_the_button_and_saves_nothing(int dayOfJune, string key)
    {
        // Seven days in a row cover each weekday once. The date has to be set before the start
        // screen opens, since the parade is chosen there.
        game.Robot.Play($"date 2025-06-0{dayOfJune}\ngoto \"Start\"");
        var world = OvraSerialization.Instance;
        // Noted before the parade has run. If its characters took ids from the saved world, this
        // counter would have grown by the end.
        var idsUsed = world.Records.MetaData.InstantiatedUniqueIDcounter;
        Assert.Equal(key, game.Get<ParadeChooser>("Parade").ChosenKey);

        // By now everybody has been round once.
        game.Robot.Play("wait 45");
        var members = Game.Scenes.FindAll<ParadeMember>().ToList();
        // On the horse parade the walking characters are exempt from the check that each member
        // departs again.
        if (key == "PARADE_HORSES") members.RemoveAll(member => member is StartScreenCharacters);
        var departures = members.ConvertAll(member => member.Departures);
        // Looks once a second for 25 seconds, so that a figure out of place is caught on its way.
        // Each member must also set out at least once more within this time.
        for (var second = 0; second < 25; second++)
        {
            game.Robot.Play("wait 1");
            foreach (var character in Character.AllInScene)
            {
                Assert.InRange(character.Head.Y, -4.9f, -1f);
                Assert.Equal(0.67f, character.Node.Scale.Y, 0.01f);
                // The pattern only gives the node a name, as it matches whatever it gets. A shadow
                // that is switched off is not drawn, so its place and size do not matter.
                if (character.Node.GetInChildren<ContactShadow>()!.Node is var shadow && !shadow.Need<Renderer>().On) continue;

                Assert.InRange(shadow.X - character.Node.X, -0.5f, 0.5f);
                Assert.InRange(shadow.Scale.X, 0f, 2f);
            }
        }

        Assert.All(members.Zip(departures), pair => Assert.True(pair.First.Departures > pair.Second, pair.First.Node.Name));
        Assert.Equal(idsUsed, world.Records.MetaData.InstantiatedUniqueIDcounter);
        Assert.Empty(world.ComponentContainersInPlay);
    }

    [Fact]
    public void The_tractor_passes_an_unripe_plant_and_unloads_the_others_which_grow_again()
    {
        game.Robot.Play("remote \"PARADE_TRACTOR\" true\ngoto \"Start\"\nwait 2");
        var tractor = Game.Scenes.Find<StartScreenTractor>()!;
        var (tomatoes, corn) = (tractor.TractorStops[0].Grower!, tractor.TractorStops[1].Grower!);
        var crate = tractor.TractorStops[^1];
        var (tomato, placeOnPlant) = (tomatoes.Fruits[0].Node, tomatoes.Fruits[0].Node.Position2D);
        // Picks the corn before the tractor gets there, which makes it the unripe plant to be
        // passed. The two plants loaded are then the tomatoes and the one at the third stop.
        corn.Harvest(crate.Heap!, layer: 0);

        game.WaitUntil("two plants are picked", () => tractor.PlantsLoaded == 2, 30f);
        Assert.False(tractor.TractorStops[2].Grower!.IsFullyGrown);
        Assert.NotNull(tomato.GetInParents<TractorTool>());
        game.WaitUntil("the tomato is in the crate", () => tomato.Parent == crate.Heap);
        Assert.Equal(0, tractor.PlantsLoaded);
        game.WaitUntil("the tomatoes are ripe again", () => tomatoes.IsFullyGrown);
        // The same tomato node is used again: it goes from plant to tractor to crate and, once
        // ripe, must be back at its old place and size.
        Assert.Equal(0f, Vector2.Distance(placeOnPlant, tomato.Position2D), 0.001f);
        Assert.Equal(0.67f, tomato.Scale.Y, 0.01f);
    }

    [Fact]
    public void Motorbikes_have_their_lamps_on_and_the_poofs_fade_with_the_music_after_play()
    {
        game.Robot.Play("remote \"PARADE_MOTORBIKES\" true\ngoto \"Start\"\nwait 2");
        game.Robot.Play("expect \"Headlamp\" state IsOn true");
        var people = Game.Scenes.Find<StartScreenCharacters>()!;
        Assert.Equal(0.3f, people.PoofVolume);
        game.Robot.Play("tap \"Play button\"");
        game.Step(10);
        Assert.Equal(0f, people.PoofVolume);
    }

    [Fact]
    public void The_people_of_Home_keep_their_places_and_looks()
    {
        // Visits Home before and after a parade and a restart. Had the parade dressed or moved the
        // people of the saved world, the second list would differ.
        var before = Visit();
        game.Robot.Play("goto \"Start\"\nwait 40\ntap \"Play button\"\nexpect place \"GlobalMap\"\nrestart");
        Assert.Equal(before, Visit());

        List<string> Visit()
        {
            game.Robot.Play("goto \"Home\"\nwait 1");
            // One line for each person with place, hair and outfit. The lines are sorted, so the
            // order in which characters are found has no influence.
            return [.. Character.AllInScene.Select(one => $"{one.Node.X:0.0} {one.FrontHairSpot.Haircut} "
                + $"{one.FrontHairSpot.CurrentColor} "
                + $"{one.MyClothingSpot.CurrentClothingObject?.ClothingComponent.Outfit?.Name}").Order()];
        }
    }

    [Fact]
    public void Walkers_set_out_evenly_and_get_clothes_and_hair_in_turn_until_play_is_pressed()
    {
        game.Robot.Play("goto \"Start\"");
        var people = Game.Scenes.Find<StartScreenCharacters>()!;
        // Waits for a first departure, so that the first interval measured runs from one departure
        // to the next.
        WaitForWalker();
        for (var turn = 0; turn < 16; turn++)
        {
            // Taken before the next walker leaves, because the departure itself changes whom the
            // stylist did last and what is due next.
            var (time, last, clothesWereDue) = (Game.Time.Now, people.Stylist.LastCharacter, people.Stylist.ChangesClothesNext);
            var outfits = people.Characters.ToDictionary(one => one, OutfitOf);
            WaitForWalker();

            var changed = people.Stylist.LastCharacter!;
            Assert.InRange(Game.Time.Now - time, 2.49f, 3.03f);
            Assert.NotSame(last, changed);
            Assert.NotEqual(clothesWereDue, people.Stylist.ChangesClothesNext);
            // Works both ways: on a turn for clothes the outfit must differ, and on a turn for
            // hair it must stay. Outfits are compared by reference.
            Assert.Equal(clothesWereDue, outfits[changed] != OutfitOf(changed));
        }

        var departures = people.Departures;
        game.Get<PlayButton>("Play button").SetAsPressed();
        // Seven seconds is more than twice the longest interval allowed above, so a parade still
        // running would have sent somebody.
        game.Robot.Play("wait 7");
        Assert.Equal(departures, people.Departures);

        void WaitForWalker()
        {
            var sent = people.Departures;
            game.WaitUntil("a walker sets out", () => people.Departures > sent);
        }

        static object? OutfitOf(Character one) => one.MyClothingSpot.CurrentClothingObject?.ClothingComponent.Outfit;
    }
}
