namespace Quarn.Tests;

/// <summary>A new version of the content lacks something in or on which the child has left other things.</summary>
public sealed class LostHolderTests
{
    const string Place = """Place: { is: "Play scene", right: 26 }""";

    static void ExpectInSight(SavedWorld world, string name)
    {
        world.Step(3 * Clock.StepsPerSecond);
        var thing = world[name];
        Assert.True(
            thing.Node.ActiveInTree && Whereabouts.IsSupported(thing.Node), $"{name}: {Whereabouts.Describe(thing.Node)}");
        Assert.False(thing.Node.Need<TouchInputParser>().TouchBusy);
        Assert.Contains(thing.Node.GetAllInChildren<SvgMeshInterface>(), part => part.IsLive);
        Assert.False(thing is Item { ClothingComponent.IsWorn: true });
    }

    [Theory]
    [InlineData("Dotty present", """Teddy, under: "/Holder", active: false""")]
    [InlineData("Bench chest", """Teddy, under: "/Holder/Body/Inside" """)]
    [InlineData("Television", """ "Cat disc", under: "/Holder/Body/Player" """)]
    [InlineData("Otto", """Teddy, under: "/Holder/Body/ArmRight/RightHand" """)]
    [InlineData("Ada", """Pip, under: "/Holder/Body/ArmRight/RightHand" """)]
    [InlineData("Otto", """Crown, under: "/Holder/Body/Head/HatSpot" """)]
    [InlineData("Red chair", """Mina, under: "/Holder/Body/Seat" """)]
    public void What_it_held_or_hid_lies_in_sight(string holder, string held)
    {
        using var world = new SavedWorld(
            $$"""{{Place}}, Holder: { is: "{{holder}}", at: [8, -4.5] }, Held: { is: {{held}} }""", basics: "");
        world.Author($$"""{{Place}}, Held: { is: {{held.Split(',')[0]}}, at: [20, -5] }""");
        for (var visit = 0; visit < 2; visit++)
        {
            world.Start();
            ExpectInSight(world, "Held");
        }
    }

    [Fact]
    public void The_clothes_that_somebody_wore_lie_in_sight()
    {
        const string Coat = """Coat: { is: Raincoat, at: [4, -5] }""";
        using var world = new SavedWorld($$"""{{Place}}, {{Coat}}, Otto: { is: Otto, at: [8, -4.5] }""", basics: "");
        ((Character)world["Otto"]).MyClothingSpot.PutOn((Item)world["Coat"]);
        world.Step(60);
        world.Author($"{Place}, {Coat}");
        world.Start();
        ExpectInSight(world, "Coat");
    }

    [Fact]
    public void A_thing_that_comes_back_is_in_sight_when_the_box_that_hid_it_is_elsewhere()
    {
        using var world = new SavedWorld($$"""
            {{Place}}, Present: { is: "Dotty present", at: [8, -5] }, Bear: { is: Teddy, under: "/Present", active: false }
            """, basics: "");
        OvraDestroyer.Destroy(world["Bear"]);
        var present = (SerializableBaseCC)world["Present"].MySICC!;
        world.Enter("Garden");
        world.Records.Move(present, "Garden", Vector2.Zero);
        world.Enter("Kitchen");
        ExpectInSight(world, "Bear");
    }

    [Fact]
    public void What_somebody_took_onto_the_shelf_comes_home()
    {
        const string Teddy = """Bear: { is: Teddy, at: [4, -5] }""";
        using var world = new SavedWorld($$"""{{Place}}, {{Teddy}}, Guest: { is: Otto, at: [8, -4.5] }""", basics: "");
        world.Put("Bear", "Guest/Body/ArmRight/RightHand", 9, -3);
        CharacterPool.Instance.ReturnCharacter((Character)world["Guest"]);
        world.Step();
        world.Author($"{Place}, {Teddy}");
        world.Start();
        ExpectInSight(world, "Bear");
    }
}
