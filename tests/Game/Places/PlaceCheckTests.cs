namespace Quarn.Tests;

public sealed class PlaceCheckTests
{
    const string Place = """Park: { is: "Play scene", right: 26 }""";
    const string Room = """B: { is: Room, left: 5, right: 20, wall: "Kit/wall-plain", floor: null }""";
    const string Furnished = """
        Wall: { is: Backdrop, drawing: "Test/backdrop", at: [13, 0, 260] }
        Table: { is: "Kitchen table", at: [5, -4.6] }, Cup: { is: "Red cup", under: "/Table/Body/Top" }
        """;

    [Theory]
    [InlineData("""A: { is: Backdrop, drawing: "Test/backdrop", at: [13, 0] }""", "has no z")]
    [InlineData("""A: { is: Backdrop, drawing: "Test/backdrop", at: [13, 0, 100] }""", "among the things")]
    [InlineData("""A: { is: Backdrop, drawing: "Test/backdrop", at: [13, 0, 2600] }""", "too far")]
    [InlineData("""A: { is: Backdrop, drawing: "Test/backdrop", at: [13, 0, -5] }""", null)]
    [InlineData(
        $$"""A: { is: Backdrop, drawing: "Playset/picture-cat", at: [13, 1, 270] }, {{Room}}""",
        "the wall before it has z 268")]
    [InlineData($$"""A: { is: Backdrop, drawing: "Playset/picture-cat", at: [13, 1, 260] }, {{Room}}""", null)]
    [InlineData("""A: { is: Teddy, at: [9, 0] }""", "mid-air")]
    [InlineData("""A: { is: "Kitchen table", at: [9, 0], tag: FreeLayout }""", null)]
    [InlineData("""A: { is: "Short shelf", at: [9, 0] }""", null)]
    [InlineData("""A: { is: Teddy, at: [27, -5] }""", "outside the place")]
    [InlineData("""A: { is: "Short shelf", at: [450, 90] }""", "90 units of an SVG file")]
    [InlineData("""A: { is: Teddy, under: "/Table/Body/Top", at: [5, 0] }""", "it is not there")]
    [InlineData("""A: { is: Teddy, under: "/Table/Body/Top", at: [0, 1.6] }""", "it is not there")]
    [InlineData("""A: { is: Teddy, under: "/Box/Body/Inside", at: [5, -3] }, Box: { is: "Picnic basket", at: [9, -5] }""",
        "it is not there")]
    [InlineData("""A: { is: Table, drawing: "Playset/kitchen-table", height: 144, width: 234, at: [9, -5] }""", "SVG file")]
    [InlineData("""A: { is: Perch, width: 200, at: [9, 0] }""", "SVG file")]
    [InlineData("""A: { is: Table, drawing: "Playset/kitchen-table", height: 1, width: wide, at: [9, -5] }""", "wide")]
    [InlineData("""A: { Referrer: { Nodes: ["/Table", "/Cup/Body"] } }""", "Referrer.Nodes points at Cup, which can travel")]
    [InlineData("""A: { Referrer: { Nodes: ["/Table"], Thing: "Park/Cup" } }""", null)]
    [InlineData("""A: { Referrer: { Thing: "Park/Cap" } }""", "Did you mean \"Cup\"?")]
    [InlineData("""A: { Referrer: { Thing: "Pork/Cup" } }""", "Did you mean \"Park\"?")]
    [InlineData("""A: { is: Layer, drawing: "Playset/teddy", under: "/Cup/Body" }""", "would not travel with Cup")]
    [InlineData(
        """A: { is: "Short shelf", at: [9, 0], TagBehaviour: { Tags: [HeartBatery] } }""", "Did you mean \"HeartBattery\"?")]
    [InlineData("""
        A: {
          is: "Short shelf", at: [9, 0], TagBehaviour: { Tags: [Moonlit] }
          UnAcceptableTagsBehaviour: { UnAcceptableTags: [Moonlit] }
        }
        """, null)]
    public void A_mistake_in_the_layout_is_told_with_the_author_s_own_line(string line, string? message)
    {
        var problems = ProblemsOf($"{line}\n{Place}\n{Furnished}");

        Assert.Equal(message is not null, problems.Count > 0);
        Assert.All(problems, problem => Assert.StartsWith("content/scenes/Park.quarn, line 1: ", problem));
        Assert.All(problems, problem => Assert.Contains(message!, problem));
    }

    [Theory]
    [InlineData(20, "Park", "the widest window shows 26")]
    [InlineData(40, "Park", "its scenery only from 0 to 26")]
    [InlineData(2340, "Park", "SVG file")]
    [InlineData(26, "Unlisted", "The catalogue lacks this place")]
    public void A_place_fills_the_window_has_scenery_to_its_ends_and_is_listed(int right, string title, string message)
    {
        var problem = Assert.Single(ProblemsOf($"{Place.Replace("26", $"{right}")}\n{Furnished}", title));

        Assert.StartsWith($"content/scenes/{title}.quarn, line 1: ", problem);
        Assert.Contains(message, problem);
    }

    [Fact]
    public void A_place_with_a_house_on_the_map_needs_a_sun()
    {
        Assert.Contains("no sun to tap", Assert.Single(ProblemsOf($"{Place}\n{Furnished}", hasHouse: true)));
        Assert.Empty(ProblemsOf($"{Place}\n{Furnished}\nSun: {{ is: \"Sun and moon\", at: [9, 4] }}", hasHouse: true));
    }

    [Fact]
    public void What_can_travel_is_drawn_in_the_bundle_that_every_place_has()
    {
        using var game = new TestGame(("templates/test.quarn", """Mat: { is: Thing, drawing: "Test/backdrop" }"""));
        var complaints = new List<string>();
        Game.Content.Template("Mat").Root.Need<Item>().CheckContent(complaints.Add);

        Assert.Contains("belongs into the bundle Playset", Assert.Single(complaints));
    }

    static IReadOnlyList<string> ProblemsOf(string scene, string title = "Park", bool hasHouse = false)
    {
        var content = TestGame.With(TestArt.AddTo(TestGame.Shipped),
            ($"scenes/{title}.quarn", scene), ("settings/park.quarn", "\"Locations/Park\": { kind: PlaysetSceneMetadata }"));
        if (hasHouse)
            content = TestGame.With(content,
                ("templates/park.quarn", """ParkHouse: { is: "Home house", location: Park }"""),
                ("settings/house.quarn",
                    """Park: { kind: MapHouse, Template: ParkHouse, District: Suburb, Plot: "Front middle" }"""));
        return PlaceProblems.Of(content, title);
    }
}
