/*
 * Checks which button, slider or list gets a finger, and what becomes of a touch that moves, is
 * cut short or is joined by a second one. Each test describes a ViewScene, reports fingers to it
 * at places counted from the middle of the screen with Y upwards, and then reads taps, scroll
 * positions or pressed states. Down, Move and Up each run one step of the game themselves, which
 * matters wherever steps are counted. CountTaps must come before the touches, since it counts only
 * from its call on.
 */
namespace Quarn.Tests.Ui;

public sealed class ViewTouchTests
{
    // The button lies around the middle of the screen, and the slider's knob 150 below it.
    const string Lists = """
        Outer: { is: Strip, width: 600, height: 400, gap: 0, padding: 0, children: { Content: { children: {
          Inner: { is: List, width: 600, height: 400, gap: 0, padding: 0, children: { Content: { children: {
            Space: { is: View, height: 100 }
            Button: { is: Cell, width: 200, height: 200 }
            Slider: { is: "Slider view", width: 400.6, height: 100, value: 0.5, VornSlider: { TrackPadding: 0 } }
            Rest: { is: View, height: 600 }
          } } } }
          Beside: { is: View, width: 600 }
        } } } }
        """;

    /// <summary>
    /// A button gives up its tap once the finger has gone 30, while the list may follow sooner: at
    /// 29 the inner list scrolls and the tap still counts. A sideways drag goes to the outer list.
    /// </summary>
    [Theory]
    [InlineData(0f, 29f, 1, true, false)]
    [InlineData(0f, 30f, 0, true, false)]
    [InlineData(-30f, 0f, 0, false, true)]
    public void A_touch_on_a_button_in_lists_taps_or_goes_to_the_list_that_runs_its_way(
        float x, float y, int expectedTaps, bool innerScrolls, bool outerScrolls)
    {
        using var scene = new ViewScene(Lists);
        var taps = scene.CountTaps("Button");

        scene.Down(0f, 0f);
        scene.Move(x, y);
        scene.Step();
        Assert.Equal(innerScrolls, scene.Get<VornScrollView>("Inner").IsUserScrolling);
        Assert.Equal(outerScrolls, scene.Get<VornScrollView>("Outer").IsUserScrolling);

        scene.Up(x, y);
        // Leaves time for a tap that is told late, so that the zeros mean something.
        scene.Step(5);
        Assert.Equal(expectedTaps, taps());
    }

    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 1)]
    public void A_button_looks_pressed_later_only_in_a_list_that_can_scroll(bool canScroll, int stepsAtMost)
    {
        using var scene = new ViewScene(Lists);
        // Without Rest the inner content is 100 + 200 + 100 high, just the 400 of its list, and
        // without Beside the outer content is as wide as its list. Both must go, as the button
        // lies in both lists.
        scene["Rest"].Node.Active = scene["Beside"].Node.Active = canScroll;
        scene.Step();
        var button = scene.Get<VornButton>("Button");

        scene.Down(0f, 0f);
        // Down has already run one step, so this makes 20 steps or 1 in all, after which the
        // button must still look unpressed. Two more must be enough.
        scene.Step(stepsAtMost - 1);
        Assert.False(button.IsPressed);
        scene.Step(2);
        Assert.True(button.IsPressed);
        Assert.True(button.GetScaleTransform().LocalScaleX > 1f);
    }

    [Fact]
    public void A_slider_follows_only_its_knob_and_never_scrolls_the_list()
    {
        using var scene = new ViewScene(Lists);
        var slider = scene.Get<VornSlider>("Slider");

        // On the track but left of the knob, which stands in the middle at 0.5. The slider must
        // not jump there.
        scene.Down(-150f, -150f);
        scene.Move(-100f, 0f);
        scene.Up(-100f, 0f);
        Assert.Equal(0.5f, slider.Value);

        scene.Down(0f, -150f);
        // The finger leaves the slider upwards and the knob still follows its X: 100 of about 400
        // is a quarter more.
        scene.Move(100f, 50f);
        Assert.Equal(0.75f, slider.Value, 0.001f);
        scene.Move(900f, 50f);
        // Far past the end, the value stops at 1 and the knob at half the width, 200.3, which
        // rounds to 200.
        Assert.Equal((1f, 200f), (slider.Value, MathF.Round(slider.Knob.Node.X)));
        // Both drags went far upwards too, and the list has not moved.
        Assert.Equal(Vector2.Zero, scene.Get<VornScrollView>("Inner").GetScrollPosition());
    }

    [Fact]
    public void A_swipe_that_comes_in_one_step_still_moves_the_list_around_a_view_that_gives_way_to_it()
    {
        using var scene = new ViewScene("""
            List: { is: List, width: 600, height: 400, gap: 0, padding: 0, children: { Content: { children: {
              Dial: { is: View, height: 900, GenericVornResponderView: { TouchType: HorizontalPan } }
            } } } }
            """);

        // The whole way comes in a single Move, and the list must make up all 100 of it, with
        // nothing lost to finding out whose touch it is. The position goes below zero as the
        // finger goes up.
        scene.Down(0f, 0f);
        scene.Move(0f, 100f);
        scene.Up(0f, 100f);

        Assert.Equal(-100f, scene.Get<VornScrollView>("List").GetScrollPosition().Y, 0.01f);
    }

    [Fact]
    public void A_second_finger_taps_without_disturbing_the_drag_of_the_first()
    {
        using var scene = new ViewScene(Lists);
        var (list, taps) = (scene.Get<VornScrollView>("Inner"), scene.CountTaps("Button"));

        // X 200 is inside the list but beside the button, which ends at 100.
        scene.Down(200f, 0f);
        scene.Move(200f, 40f);
        // The list has moved up by 40, so the button now reaches from -60 to 140 and is still
        // under the second finger. Its way of 20 is short enough for a tap and must not add to the
        // scrolling.
        scene.Down(0f, 0f, finger: 2);
        scene.Move(0f, 20f, finger: 2);
        scene.Up(0f, 20f, finger: 2);
        Assert.Equal((1, -40f), (taps(), MathF.Round(list.GetScrollPosition().Y)));

        // The first finger goes on from where it was: 70 from its start, not from the second
        // finger.
        scene.Move(200f, 70f);
        Assert.Equal(-70f, list.GetScrollPosition().Y, 0.01f);
    }

    [Fact]
    public void A_second_finger_that_pans_in_a_dragged_list_taps_nothing()
    {
        using var scene = new ViewScene("""
            List: { is: List, width: 600, height: 400, gap: 0, padding: 0, children: { Content: { children: {
              Button: { is: Cell, width: 200, height: 200 }
              Rest: { is: View, height: 900 }
            } } } }
            """);
        var taps = scene.CountTaps("Button");

        scene.Down(200f, 0f);
        scene.Move(200f, 40f);
        // The button spans 40 to 240 after the drag, so this finger does press it. Its way of 50
        // is then too long for a tap.
        scene.Down(0f, 100f, finger: 2);
        scene.Move(0f, 150f, finger: 2);
        scene.Up(0f, 150f, finger: 2);

        Assert.Equal(0, taps());
    }

    [Fact]
    public void A_list_that_wants_no_touches_is_not_dragged_by_its_buttons()
    {
        using var scene = new ViewScene(Lists);
        var list = scene.Get<VornScrollView>("Inner");
        list.WantsTouches = false;

        // The drag begins on the button, which would otherwise hand it on to the list.
        scene.Down(0f, 0f);
        scene.Move(0f, 80f);

        Assert.Equal(Vector2.Zero, list.GetScrollPosition());
    }

    [Theory]
    [InlineData("nothing", 1)]
    [InlineData("slides off", 0)]
    [InlineData("focus lost", 0)]
    [InlineData("all released", 0)]
    [InlineData("input blocked", 0)]
    [InlineData("hidden", 0)]
    [InlineData("destroyed", 0)]
    public void A_press_that_is_cut_short_is_no_tap(string what, int expectedTaps)
    {
        using var scene = new ViewScene("Button: { is: Cell, width: 200, height: 200 }");
        var (button, taps) = (scene.Get<VornButton>("Button"), scene.CountTaps("Button"));

        scene.Down(0f, 0f);
        scene.Step();
        if (what == "focus lost") scene.Game.World.App.SetFocused(false);
        if (what == "all released") TouchParserManager.Instance.ReleaseAll();
        if (what == "input blocked") TouchParserManager.Instance.Block.Set(this, true);
        if (what == "hidden") button.Node.Active = false;
        if (what == "destroyed") button.Node.DestroyAtOnce();
        // The finger is lifted in every case, since a press that was only forgotten on the surface
        // would turn into a tap here. 150 is off the button, which ends at 100.
        scene.Up(what == "slides off" ? 150f : 0f, 0f);

        Assert.Equal(expectedTaps, taps());
        // Exists comes first, so that a destroyed button is not asked for its state.
        Assert.False(button.Exists() && button.IsPressed);
    }

    /// <summary>
    /// The camera looks from Z -100, so a smaller Z is in front, and at equal Z the later one is. A
    /// child that lies outside its parent gets no touch unless it accepts hits there: X 9 moves the
    /// parent aside and -9 brings the child back to the middle. A canvas is above what has none,
    /// even at Z 50.
    /// </summary>
    [Theory]
    [InlineData("Other: { at: [0, 0, -5], CollisionArea: {}, TouchInputParser: { CBArea: \".\" } }", 0)]
    [InlineData("Other: { at: [0, 0, 5], CollisionArea: {}, TouchInputParser: { CBArea: \".\" } }", 1)]
    [InlineData("Other: { is: Cell }", 0)]
    [InlineData("Other: { is: Cell, at: [0, 0, 1] }", 1)]
    [InlineData("Other: { is: View, x: 9, children: { Outside: { is: Cell, x: -9 } } }", 1)]
    [InlineData("A: { is: View, x: 9, children: { B: { is: Cell, x: -9, VornView: { AcceptsHitsOutsideParent: true } } } }", 0)]
    [InlineData("Other: { Canvas: {}, children: { Veil: { is: Veil, at: [0, 0, 50] } } }", 0)]
    public void What_is_drawn_on_top_gets_the_finger(string other, int expectedTaps)
    {
        using var scene = new ViewScene("Button: { is: Cell }\n" + other);
        var taps = scene.CountTaps("Button");

        scene.Tap(0f, 0f);

        Assert.Equal(expectedTaps, taps());
    }

    [Fact]
    public void A_view_that_rejects_all_touches_lets_them_through_to_what_is_behind()
    {
        using var scene = new ViewScene("Button: { is: Cell }\nOther: { is: View, children: { Inside: { is: Cell } } }");
        var taps = scene.CountTaps("Button");
        // Holds for the children too: Inside comes later at the same depth and would otherwise
        // take the tap.
        scene["Other"].RejectsAllTouches = true;

        scene.Tap(0f, 0f);

        Assert.Equal(1, taps());
    }

    /// <summary>
    /// The order of the canvases decides, and Buttons keeps the default, which lies between the
    /// two.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 1)]
    public void A_veil_covers_the_buttons_of_lower_canvases(int order, int expectedTaps)
    {
        using var scene = new ViewScene($$"""
            Buttons: { Canvas: {}, children: { Back: { is: Cell } } }
            Popup: { Canvas: { Order: {{order}} }, children: { Veil: { is: Veil } } }
            """);
        var taps = scene.CountTaps("Back");

        scene.Tap(0f, 0f);

        Assert.Equal(expectedTaps, taps());
    }

    [Fact]
    public void A_slap_with_two_fingers_is_one_tap_and_a_resting_finger_hinders_no_other()
    {
        using var scene = new ViewScene("Button: { is: Cell, width: 200, height: 200 }");
        var taps = scene.CountTaps("Button");

        scene.Down(-50f, 0f, finger: 1);
        scene.Down(50f, 0f, finger: 2);
        scene.Up(-50f, 0f, finger: 1);
        scene.Up(50f, 0f, finger: 2);
        // Two fingers down together on one button count once, though both are lifted from it.
        Assert.Equal(1, taps());

        scene.Down(-50f, 0f, finger: 1);
        scene.Tap(50f, 0f, finger: 2);
        scene.Tap(50f, 0f, finger: 2);
        scene.Up(-50f, 0f, finger: 1);
        // One from the slap and two from the second finger. The resting finger adds none when it
        // is lifted.
        Assert.Equal(3, taps());
    }
}
