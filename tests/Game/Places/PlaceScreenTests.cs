/*
 * Checks what lies over or beside the view of a place: the screen flash, the buttons and the
 * mirror's camera. Most tests build a tiny scene of their own, act on one component and step the
 * game until its animation is over; the one about notches plays in the real Yard.
 */
namespace Quarn.Tests;

public sealed class PlaceScreenTests
{
    [Theory]
    [InlineData("[[0, 0], [0.2, 1], [0.8, 0]]")]
    [InlineData("[[0, 0], [0.3, 0.5]]")]
    [InlineData("[]")]
    public void A_flash_tells_once_that_it_hides_the_place_and_then_that_it_is_over(string curve)
    {
        using var game = TestGame.In($$"""
            Screen: {
              Canvas: {}, PlaySceneUI: { FlashImage: Flash, FlashAlphaCurve: {{curve}} }
              children: { Flash: { active: false, SpriteRenderer: {} } }
            }
            """);
        List<string> told = [];
        // The second flash replaces this one before any step passes, so neither of these callbacks
        // may be heard. The empty curve goes without it, but must still tell both words in order.
        if (curve != "[]") PlaySceneUI.Instance!.FlashScreen(() => told.Add("replaced"), () => told.Add("replaced"));
        PlaySceneUI.Instance!.FlashScreen(() => told.Add("opaque"), () => told.Add("over"));
        game.Step(60);
        Assert.Equal(["opaque", "over"], told);
        Assert.False(game.Find("Flash").Active);
    }

    [Fact]
    public void Buttons_slide_out_of_the_picture_and_back()
    {
        using var game = TestGame.In("""Buttons: { Canvas: {}, SceneUI: {}, children: { Back: { is: "Back button" } } }""");
        var (buttons, back) = (game.Get<SceneUI>("Buttons"), game.Get<VornButton>("Back"));
        game.Step(2);
        var place = back.Node.Position2D;

        buttons.HideButtons();
        game.Step(30);
        Assert.False(game.Get<Camera>("Buttons").WorldRect.Overlaps(back.Rect.WorldRect));
        // No step follows, so skipping the animation has to put the button back within the call.
        buttons.ShowButtons(skipAnimations: true);
        Assert.Equal(place, back.Node.Position2D);
    }

    [Fact]
    public void The_buttons_of_a_place_keep_clear_of_notches()
    {
        using var game = new TestGame();
        Game.Screen.SafeAreaInsets = (new(90f, 0f), new(0f, 180f));
        game.Robot.Play("goto \"Yard\"");

        var back = game.Get<VornButton>("Back button");
        var onScreen = back.GetViewportCamera()!.WorldToScreen(back.Rect.GetWorldCenter());
        // The button's centre keeps 91.8 from both insets: x is 90 + 91.8 = 181.8, and y, counted
        // from the bottom, is 1080 - 180 - 91.8 = 808.2.
        Assert.Equal(0f, Vector2.Distance(new(90f + 91.8f, 1080f - 180f - 91.8f), onScreen), 0.1f);
    }

    [Fact]
    public void A_mirror_shows_the_place_reversed_and_moves_against_the_main_camera()
    {
        using var game = TestGame.In("""
            Main: { Camera: {} }, Glass: { SvgMeshInterface: { Drawing: "Test/square" } }
            Mirror: { at: [4, 1], Camera: {}, MirrorCamera: { Glass: "/Glass" } }
            """);
        var mirror = game.Get<Camera>("Mirror");
        Game.MainCamera!.Node.Position2D = new(3, 2);
        game.Step();
        // The main camera moved by (3, 2). The mirror goes against it in x, 4 - 3 = 1, and with it
        // in y, 1 + 2 = 3.
        Assert.Equal(new(1, 3), mirror.Node.Position2D);
        Assert.True(mirror.WorldToView(new(5, 0)).X < mirror.WorldToView(new(0, 0)).X);
    }
}
