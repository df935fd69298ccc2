namespace Quarn.Tests;

public sealed class ChangedContentTests
{
    const string Counter =
        "is: Table, drawing: \"PetShop/counter\", height: 1.84, width: 5, movable: false, shadow: false, at: [12, -4.5]";

    [Fact]
    public void A_fixed_thing_follows_its_author_with_its_load_but_not_a_loose_one_or_one_that_only_the_game_moved()
    {
        using var world = new SavedWorld();
        world.Put("Stool", null, 20, 0);
        world.Author(SavedWorld.Kitchen.Replace("at: [-3, 0]", "at: [-8, 1]").Replace("at: [1, -3]", "at: [2, -3]"));
        world.Start();
        Assert.Equal((new(-8, 1), new(-7.5f, 3)), (world["Cupboard"].Node.Position2D, world["Mug"].Node.Position2D));
        Assert.Equal((1, 20), (world["Cup"].Node.X, world["Stool"].Node.X));
    }

    [Fact]
    public void A_part_that_slides_keeps_its_limits_around_its_place_in_a_thing_that_has_moved()
    {
        const string Niche = """Niche: { is: "Niche behind a picture", at: [5, 0] }""";
        using var world = new SavedWorld(Niche);
        world.Author(Niche.Replace("5", "9"));
        world.Start();
        var picture = Things.Find("Niche/Picture");
        Assert.Equal(picture.Position2D, picture.Need<SceneObject>().Drag.OriginalPosition);
    }

    [Theory]
    [InlineData("right: 26")]
    [InlineData("right: 40, front: -5.9, back: -5.5")]
    [InlineData("right: 40, front: -4, back: -3")]
    public void What_lies_beyond_a_new_edge_or_off_a_changed_floor_is_brought_in_and_lands(string newPlace)
    {
        const string Contents = """
            Apple: { is: "Red apple", at: [35, -4.5] }, Chair: { is: "Red chair", at: [30, -4.5] }
            Mina: { is: Mina, at: [38, -4.5] }
            """;
        using var world = new SavedWorld($$"""Place: { is: "Play scene", right: 40 }, {{Contents}}""", basics: "");
        world.Author($$"""Place: { is: "Play scene", {{newPlace}} }, {{Contents}}""");
        world.Start();
        world.Step(3 * Clock.StepsPerSecond);

        var floor = Things.Find("Floor");
        Assert.All(["Apple", "Chair", "Mina"], name =>
            Assert.True(Whereabouts.IsSupported(world[name].Node) && world[name].Node.X < floor.Need<Collider>().Bounds.Max.X,
                $"{name}: {Whereabouts.Describe(world[name].Node)}"));
    }

    [Theory]
    [InlineData("Vase", "under: \"/Table/Body/Top\"")]
    [InlineData("Teddy", "at: [12, -5]")]
    public void What_is_new_in_a_saved_place_leaves_what_has_its_spot_in_sight(string template, string spot)
    {
        var room = $$"""
            Place: { is: "Play scene", right: 40 }, Table: { is: "Kitchen table", at: [5, -4.4] }
            Old: { is: "{{template}}", {{spot}} }
            """;
        using var world = new SavedWorld(room, basics: "");
        var place = world["Old"].Node.Position2D;
        world.Author($$"""{{room}}, New: { is: "{{template}}", {{spot}} }""");
        for (var visit = 0; visit < 2; visit++)
        {
            world.Start();
            world.Step(Clock.StepsPerSecond);
            Assert.Equal(place, world["Old"].Node.Position2D);
            Assert.All(["Old", "New"], name => Assert.InRange(Drawn.ShareInView(world[name].Node), 0.7f, 1f));
        }
    }

    [Theory]
    [InlineData("is: \"Pedal bin\", movable: false, at: [12, -4.5]")]
    [InlineData(Counter)]
    public void New_furniture_stands_in_its_place_and_what_would_be_lost_behind_it_comes_out(string furniture)
    {
        const string Room = """
            Place: { is: "Play scene", right: 40 }, Mina: { is: Mina, at: [10.6, -4.4] }, Teddy: { is: Teddy, at: [13.6, -4.4] }
            Otto: { is: Otto, at: [12, -5] }
            """;
        using var world = new SavedWorld(Room, basics: "");
        world.Author($$"""{{Room}}, New: { {{furniture}} }""");
        world.Start();
        world.Step(Clock.StepsPerSecond);

        Assert.Equal(new(12, -4.5f), world["New"].Node.Position2D);
        Assert.All(["Mina", "Teddy", "Otto"], name => Assert.InRange(Drawn.ShareInView(world[name].Node), 0.3f, 1f));
    }

    [Fact]
    public void What_was_saved_where_no_finger_reaches_it_comes_out()
    {
        using var world = new SavedWorld($$"""
            Place: { is: "Play scene", right: 40 }, Counter: { {{Counter}} }
            Teddy: { is: Teddy, at: [5, -5] }, Pear: { is: Pear, at: [7, -5] }
            """, basics: "");
        string[] lost = ["Teddy", "Pear"];
        world.Step(Clock.StepsPerSecond);
        foreach (var name in lost) world.Put(name, null, 12, -4.4f);
        Assert.All(lost, name => Assert.Equal(0f, Drawn.ShareInView(world[name].Node)));

        world.Start();
        world.Step(Clock.StepsPerSecond);
        Assert.All(lost, name => Assert.InRange(Drawn.ShareInView(world[name].Node), 0.7f, 1f));
    }
}
