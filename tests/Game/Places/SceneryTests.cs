namespace Quarn.Tests.Places;

public sealed class SceneryTests
{
    [Theory]
    [InlineData("Repeat: AcrossAndUp, Area: [[-3.3, 0.2], [7.1, 5.2]]", 52f)]
    [InlineData("Repeat: AcrossAndUp, Area: [[-3.3, 0.2], [7.1, 5.2]], Zoom: 0.4, Shift: [-9.7, 3]", 52f)]
    [InlineData("Repeat: AcrossAndUp, Area: [[0, -2], [10, 0]], Spread: 1.6", 20f)]
    [InlineData("Repeat: AcrossAndUp, Area: [[0, 0], [10, 2]], Hip: 1", 18f)]
    public void The_copies_of_a_tile_cover_their_area_once_and_nothing_beside_it(string tiling, float area)
    {
        using var game = TestGame.In($$"""Wall: { Scenery: { Finish: "Kit/wall-dots", Tiling: { {{tiling}} } } }""");
        var wall = game.Get<Scenery>("Wall");

        Assert.Equal(area, AreaOf(wall.Mesh!, UserType.Paint), 0.01f);
        Assert.Equal(wall.Tiling!.Area.Min.X, wall.Bounds.Min.X, 0.001f);
        Assert.Equal(wall.Tiling.Area.Max.Y, wall.Bounds.Max.Y, 0.001f);
    }

    [Fact]
    public void A_view_fills_a_round_pane_and_no_more()
    {
        using var game = TestGame.In("""Window: { is: "Round window", clouds: "Kit/wall-plain" }""");
        var clouds = game.Get<Scenery>("Clouds");
        clouds.Tiling!.Repeat = Repeat.AcrossAndUp;
        clouds.Mesh = null;

        var pane = Drawing.Named("Kit/window-round-pane").GetMesh();
        Assert.Equal(AreaOf(pane, UserType.Default), AreaOf(clouds.Mesh!, UserType.Paint), 0.02f);
    }

    [Fact]
    public void The_main_colour_becomes_the_chosen_one_and_a_colour_left_out_stays_as_drawn()
    {
        using var game = TestGame.In("""Rail: { Scenery: { Finish: ["Kit/wainscot-plain", null, "#80C0E0"] } }""");
        var palette = game.Get<Scenery>("Rail").Palette!;

        // The rail is drawn in cream, over a thinner rim of shade.
        Assert.Equal((Color32)Color.Parse("#80C0E0"), (Color32)(Color.Parse("#FFF1D8") * palette[(int)UserType.Accent]!.Value));
        Assert.Null(palette[(int)UserType.Paint]);
    }

    [Theory]
    [InlineData("left: 9, right: 2", "Its right must lie")]
    [InlineData("left: 0, right: 900", "repeated too often")]
    public void A_room_that_cannot_be_built_says_why(string ends, string complaint)
    {
        using var game = new TestGame(
            ("templates/test.quarn", $$"""Hall: { is: Room, {{ends}}, wall: "Kit/wall-daisies", floor: "Kit/floor-boards" }"""));
        var complaints = new List<string>();

        Game.Content.Template("Hall").Root.Find("Wall")!.Need<Scenery>().CheckContent(complaints.Add);

        Assert.Contains(complaint, Assert.Single(complaints));
    }

    static float AreaOf(Mesh mesh, UserType type) => mesh.Indices.Chunk(3)
        .Where(corners => mesh.Roles![corners[0]].Slot == (int)type)
        .Select(corners => Array.ConvertAll(corners, corner => mesh.Vertices[corner]))
        .Sum(corners => Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).Length() / 2f);
}
