/*
 * Draws scenes in a real window and checks the pixels. The shader's features are compared with
 * approved pictures: the drawn ones go to out/pictures, and AssertApproved reads them from there
 * and saves a picture of the differences beside them. The wide picture and the photo are checked
 * at chosen pixels instead, in small scenes of plain red and blue walls that InWindow loads. A
 * window is made before its game and so is disposed after it, since the game draws through it.
 */
using Quarn.Desktop;
using SkiaSharp;

namespace Quarn.Tests.Desktop;

/// <summary>Needs a display; "./test" brings a virtual one.</summary>
public class WindowTests
{
    /// <summary>
    /// How far a channel may lie outside the range of the colours around it; exactly 12 still
    /// passes.
    /// </summary>
    const int ToleratedDifference = 12; // Of 255, for one channel.
    const int ToleratedPixels = 30;

    static readonly string Here = Path.Join(TestGame.Project.Root, "tests", "Desktop");

    [WindowFact]
    public void Every_feature_of_the_shader_looks_as_approved_and_one_window_serves_two_games()
    {
        // Wider than the game's screen, which takes the window's shape only when a scene is loaded: so there are bars.
        using var window = new GameWindow("Test", new(1000, 540));
        // A new game each round, but the same window: what the first game left on the graphics
        // card must not spoil the second.
        foreach (var time in (string[])["day", "night"])
        {
            using var game = TestGame.In(File.ReadAllText(Path.Join(Here, "features.quarn")));
            SetWhatContentCannot(game);
            Sun.SetIsDay(time == "day");
            game.Step(200);
            window.Draw(game.World, waitForScreen: false);

            window.SavePicture(game.World, Result($"features-{time}"));
        }

        // Both pictures are saved before either is compared, so a failure by day still leaves the
        // one of the night to look at.
        AssertApproved("features-day");
        AssertApproved("features-night");
    }

    [WindowFact]
    public void The_wide_picture_shows_both_ends_of_a_place_without_a_seam_and_leaves_nothing_behind()
    {
        using var window = new GameWindow("Test", new(320, 240));
        using var game = InWindow(window, """
            Hall: { is: "Play scene", right: 40 }
            Red: { is: Room, left: 0, right: 35, top: 6, wall: ["Kit/wall-plain", "#FF0000"], floor: "Kit/floor-boards" }
            Blue: { is: Room, left: 35, right: 40, top: 6, wall: ["Kit/wall-plain", "#0000FF"], floor: "Kit/floor-boards" }
            """);
        // No events are pumped here, so the world has to be told the window's size by hand.
        game.World.Screen.WindowSize = window.Size;
        var roots = Game.Scenes.Active.Roots.Count;

        var picture = PlacePicture.Paint(Marks.Surfaces | Marks.Names);

        Assert.Equal((800, 240), (picture.Width, picture.Height));
        // 800 pixels for a hall 40 wide make 20 to a unit, so red must turn to blue exactly at 35
        // * 20 = 700. The picture is wider than the window, and a seam or gap would show as
        // another colour in this row.
        for (var x = 0; x < picture.Width; x++) Assert.Equal(x < 700 ? new(255, 0, 0) : new(0, 0, 255), picture[x, 150]);
        // Nodes made for painting must be gone again.
        Assert.Equal(roots, Game.Scenes.Active.Roots.Count);
    }

    [WindowFact]
    public void A_photo_shows_the_scene_upright_and_lit_but_not_the_flash_even_far_from_the_view()
    {
        using var window = new GameWindow("Test", new(320, 240));
        using var game = InWindow(window, """
            Hall: { is: "Play scene", right: 60 }
            Red: { is: Room, left: 0, right: 50, top: 6, wall: ["Kit/wall-plain", "#FF0000"], floor: "Kit/floor-boards" }
            Blue: { is: Room, left: 50, right: 60, top: 6, wall: ["Kit/wall-plain", "#0000FF"], floor: "Kit/floor-boards" }
            Lens: { is: "Souvenir camera", width: 6, height: 4, at: [50, -2.5] }
            Stand: { is: "Souvenir stand", camera: "/Lens", at: [5, -4] }
            """);

        // The lens is 6 by 4 units and the photo 324 by 216 pixels, 54 to a unit. Its middle,
        // pixel 162, lies on the border at 50, so column 100 is red and column 220 blue.
        var byDay = Shoot();
        Sun.SetIsDay(false);
        game.Step(200);
        var atNight = Shoot();

        Assert.Equal((324, 216), (byDay.Width, byDay.Height));
        Assert.Equal(new(255, 0, 0), byDay[100, 150]);
        Assert.True(byDay[220, 150] is { R: 0, G: 0, B: > 250 });
        // Rows count from the bottom, so row 10 is floor if the photo is upright; the red wall
        // would have no green.
        Assert.NotEqual(0, byDay[100, 10].G); // The floor.
        // Darker than by day, yet not black.
        Assert.InRange(atNight[100, 150].R, 50, 200);

        Texture Shoot()
        {
            game.Get<CameraTrigger>("Stand").TakePhoto();
            game.Step(60);
            var photo = Photo.ShownOn(game.Get<DrawSurfacePrintout>("Stand/Body/Screen"));
            // The pixels are copied, because the day's photo is examined only after the night's
            // has been taken.
            var texture = new Texture(photo.Width, photo.Height);
            photo.Pixels.CopyTo(texture.Bytes);
            return texture;
        }
    }

    /// <summary>
    /// Puts the window's PictureTaker in place of the test platform's, so that pictures are really
    /// drawn, and gives the game a scene "Test" with these roots. The step is needed because a
    /// scene is changed only within one.
    /// </summary>
    static TestGame InWindow(GameWindow window, string roots)
    {
        var game = new TestGame(
            (platform, _) => platform with { PictureTaker = window.PictureTaker }, ("scenes/Test.quarn", roots));
        Game.Scenes.Load("Test");
        game.Step();
        return game;
    }

    static void SetWhatContentCannot(TestGame game)
    {
        game.Get<SvgMeshInterface>("Whitened").SetFadeToWhiteProgress(0.6f);
        game.Get<SvgMeshInterface>("Bathing").SetWater(4.4f);
        game.Get<SvgMeshInterface>("Deep").Brightness = 0.6f;

        var checks = new Texture(8, 8) { Repeats = true };
        checks.Fill(new(255, 241, 216));
        // Marks two edges and the diagonal of one quarter, so a texture drawn upside down or
        // mirrored looks different.
        for (var i = 0; i < 4; i++) checks[i, 0] = checks[0, i] = checks[i, i] = new(122, 91, 160);
        var (sprite, square) = (game.Get<SpriteRenderer>("Sprite"), Rect.Around(default, new(1.6f)));
        sprite.Sprite = new(checks, square);
        // Scale and offset make the texture go beyond its edge, which tests Repeats too.
        sprite.TextureScale = new(2f);
        sprite.TextureOffset = new(0.25f, 0f);
        game.Get<SpriteRenderer>("Halo").Sprite = new(null, square, blend: Blend.Additive);
    }

    /// <summary>
    /// Compares the saved picture of this name with the approved one, so SavePicture must have run
    /// before.
    /// </summary>
    static void AssertApproved(string name)
    {
        var approvedFile = Path.Join(Here, "Approved", $"{name}.png");
        using SKBitmap approved = SKBitmap.Decode(approvedFile), drawn = SKBitmap.Decode(Result(name));
        Assert.Equal(approved.Info.Size, drawn.Info.Size);

        var difference = new Texture(drawn.Width, drawn.Height);
        // The outermost pixels are left out, because IsOff reads all eight neighbours. It is asked
        // both ways: if a thin line is missing in the drawn picture, the background there still
        // matches its approved neighbours, and only the second question finds the line. The row is
        // turned over for the Texture, which counts from the bottom.
        for (var y = 1; y < drawn.Height - 1; y++)
            for (var x = 1; x < drawn.Width - 1; x++)
                if (IsOff(drawn, approved, x, y) || IsOff(approved, drawn, x, y))
                    difference[x, drawn.Height - 1 - y] = new(255, 0, 0);
        // Saved before the assertion, so it is there when the test fails.
        Png.Save(difference, Result($"{name}-difference"));

        var wrong = difference.Pixels.Count(pixel => pixel.A > 0);
        Assert.True(wrong <= ToleratedPixels, $"{wrong} pixels differ from {approvedFile}. See {Result(name)} and the difference "
            + "beside it; if the new picture is right, copy it over the approved one.");
    }

    // Graphics cards smooth edges differently, so any colour between those of the neighbours will do.
    static bool IsOff(SKBitmap picture, SKBitmap other, int x, int y)
    {
        // Starts with the range inside out, so the first neighbour sets both ends.
        var (least, most) = (new Vector3(255f), Vector3.Zero);
        for (var i = 0; i < 9; i++)
        {
            // The nine values of i run through the offsets -1 to 1 in x and y; i = 4 is the pixel
            // itself.
            var neighbour = ColorAt(other, x + i % 3 - 1, y + i / 3 - 1);
            (least, most) = (Vector3.Min(least, neighbour), Vector3.Max(most, neighbour));
        }

        var color = ColorAt(picture, x, y);
        // If the neighbours' red runs from 100 to 140, red from 88 to 152 passes. One channel
        // outside is enough to fail.
        return Vector3.GreaterThanAny(Vector3.Max(least - color, color - most), new(ToleratedDifference));
    }

    /// <summary>
    /// Counts on four bytes a pixel and rows without gaps, and leaves out the fourth byte. The
    /// order of the colours does not matter so long as both pictures share it.
    /// </summary>
    static Vector3 ColorAt(SKBitmap picture, int x, int y)
    {
        var bytes = picture.GetPixelSpan()[((y * picture.Width + x) * 4)..];
        return new(bytes[0], bytes[1], bytes[2]);
    }

    static string Result(string name) => Path.Join(TestGame.Project.Root, "out", "pictures", $"{name}.png");
}
