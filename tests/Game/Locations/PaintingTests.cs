/*
 * Tests painting on a drawing surface down to its pixels: strokes, brushes, sponge, drips, saving
 * and framed printouts. Studio starts a game with one sheet of paper, Stroke moves a finger over
 * it, and PixelAt and Painted read the texture back. Brush numbers, paper size and colours in the
 * tests rely on the Scene text, so they must be changed together. Where a test clears the paper
 * between strokes, it lets three steps pass before painting again.
 */
namespace Quarn.Tests;

public sealed class PaintingTests
{
    /// <summary>
    /// These are positions in the brushes list of Scene and must keep its order.
    /// </summary>
    const int Pen = 0, Square = 1, Wash = 2, Spray = 3, WetBrush = 4;

    static readonly Color32 White = new(255, 255, 255), Red = new(255, 0, 0);

    const string Templates = """
        "Test frame": {
          is: Thing, drawing: "Playset/teddy"
          children: { Body: { children: { Picture: { is: Printout, width: 1, height: 1 } } } }
        }
        """;

    // The paper reaches from -3 to 3 and from -2 to 2, at 50 pixels a unit.
    static string Scene(string more = "") => $$"""
        Place: { is: "Play scene", left: -11, right: 11 }
        Frames: { is: Giver, drawing: "Playset/teddy", gives: "Test frame", movable: false, at: [7, -5] }
        Sponge: { is: Teddy, at: [-7, -5], DrawSurfaceEraser: { MyBrush: { Type: Square, Area: "." } } }
        Brush: { is: "Green paintbrush", at: [-5, -5], DrawSurfaceEraser: { Paint: "#0000FF" } }
        Paper: {
          is: "Drawing surface", width: 6, height: 4, blank: "#FFFFFF", paint: "#FF0000"
          brushes: [
            { Diameter: 10 }, { Type: Square, Diameter: 10 }
            { Diameter: 10, ConstantDraw: true, UseAdditiveColors: true, Sizes: { Alpha: 0.5 } }
            { Type: Spray, Diameter: 60, Sizes: { SprayThickness: 0 } }, { Diameter: 10, Sizes: { CanDrip: true } }
          ]
          DrawSurface: {
            DepthSorting: { SortingType: Base }, ResolutionScaler: 50, FrameSpawner: "/Frames", DripChance: 1, DripLength: 60
            {{more}}
          }
        }
        """;

    /// <summary>
    /// Builds the scene, template and place settings from text and enters the place. The argument
    /// is put inside the paper's DrawSurface block, so it has to be written as properties of that
    /// block.
    /// </summary>
    static TestGame Studio(string more = "")
    {
        var game = new TestGame(
            ("scenes/Test.quarn", Scene(more)), ("templates/test.quarn", Templates),
            ("settings/places/test.quarn", """ "Locations/Test": { kind: PlaysetSceneMetadata } """));
        game.Robot.Play("goto \"Test\"");
        return game;
    }

    /// <summary>
    /// Looked up at every use, so it is still right after a restart. It fails if there is no
    /// surface or more than one.
    /// </summary>
    static DrawSurface Paper => Assert.Single(DrawSurface.AllDrawSurfaces);

    static Vector2 OnScreen(Vector2 point) => Game.MainCamera!.WorldToScreen(point);

    /// <summary>
    /// Turns a point in the world into a pixel by moving the corner at -3, -2 to zero and scaling
    /// by 50: the middle of the paper is pixel 150, 100. Points off the paper have no pixel.
    /// </summary>
    static Color32 PixelAt(Vector2 point) => Paper.CurrentTexture[(int)((point.X + 3f) * 50f), (int)((point.Y + 2f) * 50f)];

    /// <summary>
    /// Takes each pixel that is not pure white as painted, so it only makes sense on a blank paper.
    /// </summary>
    static int Painted => Paper.CurrentTexture.Pixels.Count(pixel => pixel != White);

    /// <summary>
    /// Gives each point just one step, so with two points the finger crosses the whole distance at
    /// once and the surface must fill the line between them.
    /// </summary>
    static void Stroke(TestGame game, int brush, params Vector2[] points)
    {
        Paper.CurrentBrushIndex = brush;
        game.World.Input.FingerDown(1, OnScreen(points[0]));
        game.Step();
        foreach (var point in points.Skip(1))
        {
            game.World.Input.FingerMoved(1, OnScreen(point));
            game.Step();
        }
        game.World.Input.FingerUp(1, OnScreen(points[^1]));
        game.Step();
    }

    [Theory]
    [InlineData(Pen)]
    [InlineData(Square)]
    public void A_stroke_of_one_step_has_no_gaps_in_any_direction(int brush)
    {
        using var game = Studio();
        for (var degrees = 0; degrees < 360; degrees += 15)
        {
            // The stroke runs from -end to end, 3.6 units or 180 pixels, in 24 directions.
            var end = new Vector2(1.8f, 0f).Turned(degrees);
            Paper.ClearImage();
            game.Step(3);

            Stroke(game, brush, -end, end);

            // Samples lie 0.004 * 1.8 * 50 = 0.36 pixels apart, so a gap of a single pixel is
            // found.
            for (var along = -1f; along <= 1f; along += 0.004f) Assert.Equal(Red, PixelAt(end * along));
            Assert.InRange(Painted, 1500, 3000);
        }
    }

    [Fact]
    public void A_brush_paints_where_its_tip_is_carried_and_a_sponge_wipes_it_off()
    {
        using var game = Studio();
        game.Robot.Play("down 1 \"Brush\"\nmove 1 world -2 -1 0.3\nmove 1 world 2 -1 0.5");
        // One unit behind the tip, on the path it has just taken to the right.
        var tip = game.Find("Brush/Tip").Position2D - Vector2.UnitX;
        Assert.Equal(new Color32(0, 0, 255), PixelAt(tip));

        game.Robot.Play("up 1\ndown 1 \"Sponge\"\nmove 1 world -2 -0.4 0.3\nmove 1 world 2 -0.4 0.5");
        Assert.Equal(White, PixelAt(tip));
    }

    [Fact]
    public void Thin_paint_shows_in_the_step_of_the_touch_and_blends_once_a_refresh()
    {
        using var game = Studio();
        Paper.CurrentBrushIndex = Wash;
        var version = Paper.CurrentTexture.Version;

        game.World.Input.FingerDown(1, OnScreen(Vector2.Zero));
        game.Step();
        Assert.NotEqual(version, Paper.CurrentTexture.Version);

        List<int> greens = [PixelAt(Vector2.Zero).G];
        for (var step = 0; step < 9; step++)
        {
            game.Step();
            greens.Add(PixelAt(Vector2.Zero).G);
        }
        // Half-transparent red halves the green at each blend: 255, 127, 63, 31, 15, rounded down.
        // Ten readings with only four values show that blending does not happen in every step.
        Assert.Equal([127, 63, 31, 15], greens.Distinct());
    }

    [Fact]
    public void A_spray_leaves_holes_and_a_wet_brush_drips_for_a_second()
    {
        using var game = Studio();
        // Paints a single dab straight into the texture, without a finger, at the middle pixel.
        Paper.DrawBrush(Paper.Brushes[Spray], Red, new(150f, 100f));
        Assert.InRange(Painted, 200, 1800); // The whole disc has 2,800.

        Paper.ClearImage();
        game.Step(3);
        Stroke(game, WetBrush, new(-2f, 1f), new(-1f, 1f), new(0f, 1f), new(1f, 1f));
        // Counted at the end of the stroke, so that what is added later comes from the drips.
        var wet = Painted;
        game.WaitUntil("the drips have run", () => !Paper.IsDripping, seconds: 1.1f);
        Assert.True(Painted > wet + 100);
    }

    [Fact]
    public void The_sponge_wipes_its_own_path_and_no_line_from_its_last()
    {
        using var game = Studio();
        // On an all red paper, white can only mean that the sponge has been there.
        Paper.CurrentTexture.Fill(Red);

        game.Robot.Play("""
            drag "Sponge" world -2.5 0
            wait 1.5
            """);
        Assert.Equal(White, PixelAt(new(-2.5f, 0.3f)));

        // Puts the sponge on the other side of the paper without dragging it. The middle, between
        // the old wipe and the new one, must stay red; a line drawn from the last position would
        // cross it.
        game.Find("Sponge").Position2D = new(7f, 0.2f);
        game.Robot.Play("""drag "Sponge" world 2.5 0""");
        Assert.Equal((White, Red), (PixelAt(new(2.5f, 0.3f)), PixelAt(new(0f, 0.4f))));
    }

    [Fact]
    public void Board_and_frame_keep_their_own_bytes_over_a_restart()
    {
        using var game = Studio("""StartTexture: "StainSprites/splat-1" """);
        Stroke(game, Pen, new(-2f, -1f), new(2f, 1f));
        var framed = Paper.CurrentTexture.Bytes.ToArray();
        // Takes the frame between the two strokes, so it must keep the first picture while the
        // paper goes on changing.
        game.Robot.Play("tap \"Frames\"\nwait 1");
        Stroke(game, Square, new(-2f, 1f), new(2f, -1f));
        var painted = Paper.CurrentTexture.Bytes.ToArray();

        game.Robot.Play("restart\ngoto \"Test\"");

        // Makes sure the two pictures differ, or the checks below could not tell the frame's bytes
        // from the paper's.
        Assert.NotEqual(framed, painted);
        Assert.Equal(painted, Paper.CurrentTexture.Bytes.ToArray());
        Assert.Equal(framed, game.Get<DrawSurfacePrintout>("Picture").GetPixels());
    }

    [Fact]
    public void A_seed_gives_its_own_scribble()
    {
        Assert.Equal(Scribble(3), Scribble(3));
        Assert.NotEqual(Scribble(3), Scribble(4));

        // Each call has its own game, and the fingerprint is taken before that game is disposed.
        static uint Scribble(int seed)
        {
            using var game = Studio($"DrawRandomStuffOnStart: true, RandomStuffSeed: {seed}, ColorForRandomStuff: \"#0000FF\"");
            return Paper.Fingerprint;
        }
    }

    /// <summary>
    /// Four bytes make a pixel, so 2 by 2 needs 16. The negative sizes also multiply to 16, and
    /// 65536 * 65536 * 4 wraps round to 0 in 32 bits, so both would pass a check that only compares
    /// the product with the count.
    /// </summary>
    [Theory]
    [InlineData(16, 2, 2, true)]
    [InlineData(15, 2, 2, false)]
    [InlineData(16, -2, -2, false)]
    [InlineData(0, 65536, 65536, false)]
    public void A_printout_shows_only_bytes_that_fit_their_size(int count, int width, int height, bool shows)
    {
        using var game = TestGame.In("""Frame: { is: "Test frame" }""", Templates);

        game.Get<DrawSurfacePrintout>("Picture").ApplyPixels(new byte[count], width, height);

        Assert.Equal(shows, game.Get<Renderer>("Picture").Mesh is not null);
    }
}
