/*
 * Checks single widgets: buttons, stretched drawings, anchors, animations, the safe area and the
 * garbage of idle screens. Nearly all tests describe a small ViewScene, touch or change it, run a
 * number of steps and compare sizes, places or states. Times are counted in steps, 60 of which
 * make a second, so the numbers of steps follow from speeds and durations in the descriptions.
 */
namespace Quarn.Tests.Ui;

public sealed class WidgetTests
{
    [Fact]
    public void A_growing_button_starts_back_from_its_full_size_and_tells_of_its_states()
    {
        using var scene = new ViewScene("""
            Button: { is: View, StateChangeCallbackButton: {} }
            """);
        var button = scene.Get<StateChangeCallbackButton>("Button");
        var heard = "";
        button.OnPressed += () => heard += "pressed ";
        button.OnNormal += () => heard += "normal";

        scene.Down(0f, 0f);
        scene.Step();
        scene.Up(0f, 0f);
        // The press was only a few steps long, yet the way back starts from the full 1.2. The one
        // string checks the order of the events and that each came once.
        Assert.Equal(("pressed normal", 1.2f), (heard, button.Node.LocalScaleX));
        scene.Step(7);
        Assert.Equal(1f, button.Node.LocalScaleX);
    }

    /// <summary>
    /// Only a press that was held for a while leaves the squashing on after the finger is lifted.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(20, true)]
    public void A_quick_tap_ends_the_squashing(int steps, bool goesOn)
    {
        using var scene = new ViewScene(
            """Button: { CollisionArea: {}, TouchInputParser: { CBArea: "." }, Squash: {}, SquashButton: {} }""");

        scene.Down(0f, 0f);
        scene.Step(steps);
        scene.Up(0f, 0f);

        Assert.Equal(goesOn, scene.Get<Squash>("Button").On);
    }

    /// <summary>
    /// The drawing is a square of 1. FitToGUI stretches it to the view, while the other mode keeps
    /// the width of 4 and lets the height follow the square, which also changes the size of the
    /// view.
    /// </summary>
    [Theory]
    [InlineData("FitToGUI", 4f, 2f)]
    [InlineData("MaintainAspectKeepGUIWidth", 4f, 4f)]
    public void A_stretched_drawing_leaves_the_shared_mesh_alone(string mode, float width, float height)
    {
        using var scene = new ViewScene($$"""
            Icon: { is: View, width: 4, height: 2, UIMesh: { Drawing: "Test/square", Mode: {{mode}} } }
            """);
        var icon = scene.Get<UIMesh>("Icon");
        scene.Step();

        Assert.Equal(new Vector2(width, height), icon.Bounds.Size.XY.Rounded);
        Assert.Equal(new Vector2(width, height), scene["Icon"].Size);
        icon.Texture = new Texture(2, 2);
        Assert.All(icon.Mesh!.Submeshes, submesh => Assert.Same(icon.Texture, submesh.Material.Texture));
        icon.CleanupMesh();
        // The drawing's own mesh still measures 1, so the stretching was done on a copy.
        Assert.Equal(Vector2.One, Drawing.Named("Test/square").GetMesh().Bounds.Size.XY.Rounded);
    }

    [Fact]
    public void An_anchor_finds_its_corner_while_the_scene_is_still_being_made()
    {
        using var scene = new ViewScene(
            "Pin: { at: [0, 0, 3], ViewportAnchor: { XAnchor: Right, YAnchor: Top, Anchor: [-1, -1] } }");

        // The upper right corner is at (960, 540), and the anchor adds -1 to each. Z stays as
        // described, and no step has run yet.
        Assert.Equal(new Vector3(959f, 539f, 3f), scene.Game.Find("Pin").Position);
    }

    [Fact]
    public void Hiding_eases_in_and_takes_its_time()
    {
        using var scene = new ViewScene("Sign: { AnimateShowHidePulsating: { OutSpeed: 2, Duration: 0 } }");
        var sign = scene.Get<AnimateShowHide>("Sign");
        sign.Show();
        // Hiding has to start from the full size, not from the middle of showing.
        sign.SkipTransition();

        sign.Hide();
        // 15 steps are a quarter of a second, at speed 2 half of the way. Easing in makes that 1 -
        // 0.5² = 0.75. At 32 steps the way is over.
        scene.Step(15);
        Assert.Equal(0.75f, sign.Node.LocalScaleY, 0.001f);
        scene.Step(17);
        Assert.Equal(Vector2.Zero, sign.Node.LocalScaleXY);
    }

    [Fact]
    public void A_text_button_grows_with_its_text_but_not_under_a_finger_in_its_row()
    {
        using var scene = new ViewScene("""Row: { is: Row, children: { Button: { is: "Text button", width: 3 } } }""");
        var button = scene.Get<HorizontallyScalableButton>("Button");
        button.LeftGraphic.Node.LocalScaleXY = button.RightGraphic.Node.LocalScaleXY = new(0.8f, 1f);
        Assert.Equal(3f, scene["Row"].Size.X, 0.001f);

        button.SetText("A rather long text for a button");
        scene.Down(0f, 0f);
        scene.Step(30);

        // The pressed button is drawn larger, but its row goes by the unscaled width, the text
        // plus 1, so that its neighbours would not be pushed about.
        Assert.True(button.Node.LocalScaleX > 1.05f);
        Assert.Equal(button.TextView.TextMesh.LocalRect.Width + 1f, scene["Row"].Size.X, 0.001f);
        // The three graphics must meet without gaps and end with the touch area, even with the
        // ends scaled to 0.8.
        Assert.Equal(button.RightGraphic.Bounds.Min.X, button.CenterGraphic.Bounds.Max.X, 0.001f);
        Assert.Equal(button.Button.Rect.WorldRect.Max.X, button.RightGraphic.Bounds.Max.X, 0.001f);
    }

    [Fact]
    public void A_clip_is_repeated_after_each_rest()
    {
        using var scene = new ViewScene(
            "Sign: { ClipAnimation: { Clips: { Wiggle: { Tracks: [[Angle, [[0, 0], [0.5, 8]]]] } } } }");
        var clips = scene.Get<ClipAnimation>("Sign");
        var wiggle = new RepeatedAnimation { Animation = clips, AnimationName = "Wiggle", Delay = 1f };

        // Each round is 0.3 seconds for both clocks. The delay of 1 is passed in the fourth round,
        // the clip of 0.5 is over by the end of the fifth, and only then does the next rest begin,
        // which ends in the ninth. The query is lazy and plays as Concat reads it, so it must be
        // read just once.
        var playing = Enumerable.Range(0, 12).Select(_ =>
        {
            wiggle.Update(0.3f);
            scene.Step(18);
            return clips.IsPlaying ? '#' : '-';
        });

        Assert.Equal("---#----#---", string.Concat(playing));
    }

    [Fact]
    public void A_screen_keeps_to_the_safe_area()
    {
        using var scene = new ViewScene(
            """Screen: { Canvas: {}, children: { Safe: { is: "Screen view", ScaleRectTransformToSafeArea: {} } } }""");
        // 90 pixels are lost on the left and 180 at the top, so the middle moves by 45 and -90
        // pixels. A unit of this canvas is 90 pixels, which gives 0.5 and -1.
        Game.Screen.SafeAreaInsets = (new(90f, 0f), new(0f, 180f));
        scene.Step();

        var safe = scene["Safe"];
        Assert.Equal(new Vector2(0.5f, -1f), safe.Node.LocalXY.Rounded);
        Assert.Equal(new Vector2(1830f / 90f, 10f).Rounded, safe.Size.Rounded);
    }

    [Theory]
    [InlineData("TryViews")]
    [InlineData("TryTexts")]
    public void An_idle_screen_makes_no_garbage(string place)
    {
        using var game = new TestGame();
        // The wait lets the place finish setting itself up, which may allocate.
        game.Robot.Play($"goto \"{place}\"\nwait 3");

        // Counts this thread only, which is the one that runs the steps below.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var step = 0; step < 50; step++) game.World.Step();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
