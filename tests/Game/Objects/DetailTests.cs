/*
 * Checks components that lock touches, press buttons, show numbers and choose random frames, each
 * in a small scene written as text. Taps and drops go through the robot or the room as a child
 * would make them, while the number and the restart are called directly. CountingButton, at the
 * end, lets the button test see how often the button has acted.
 */
namespace Quarn.Tests;

/// <summary>The small components that props are built from.</summary>
public sealed class DetailTests
{
    const string Lamp = """
        Lamp: { is: "Switching prop", frames: "Playset/book-red", on: rustle, off: rustle, at: [5, 0]
          DisableTouchWhileAnimating: { TouchInputParser: ".", EffectObject: ".", Animator: Body } }

        """;

    [Fact]
    public void A_prop_ignores_touches_until_its_animation_ends_or_is_cut_off()
    {
        using var room = new Room(Lamp);
        var parser = room.Play.Get<TouchInputParser>("Lamp");

        room.Play.Robot.Play("tap \"Lamp\"");
        Assert.True(parser.TouchBusy);
        room.Play.WaitUntil("it has played", () => !parser.TouchBusy);

        room.Play.Robot.Play("tap \"Lamp\"");
        // Switching the prop off in the middle of its animation must free it as well; if only the
        // end of the animation did so, the lamp would stay deaf when it came back.
        parser.Node.Active = false;
        parser.Node.Active = true;
        Assert.False(parser.TouchBusy);
    }

    [Fact]
    public void A_prop_ignores_touches_while_something_lies_on_it()
    {
        using var room = new Room(Lamp + """
            Brick: { is: Brick, at: [-20, -5] }
            Table: { is: Ledge, LockTouchparserWhenAnyHasChildren: { TouchParser: "/Lamp", Transforms: "." } }
            """);
        var parser = room.Play.Get<TouchInputParser>("Lamp");

        // The lock watches the table but acts on the lamp. A brick let go at x = 0 lands on the
        // ledge, and one at x = -9 misses it.
        room.Drop("Brick", 0f, 2f);
        Assert.True(parser.TouchBusy);

        room.Drop("Brick", -9f, 2f);
        Assert.False(parser.TouchBusy);
    }

    [Fact]
    public void A_button_grows_while_pressed_and_acts_when_let_go()
    {
        using var room = new Room("""
            Screen: { Canvas: {}, children: { Button: {
              is: "Screen button", drawing: "Playset/back-button"
              CountingButton: { DepthSorting: { SortingType: None }, OverrideTapAudio: rustle }
            } } }
            """);
        var (button, face) = (room.Play.Get<CountingButton>("Button"), room.Play.Find("Button/Face"));

        room.Play.Robot.Play("down 1 \"Button\"");
        room.Play.WaitUntil("it has grown", () => face.LocalScaleX > 1.19f);
        // The button has visibly grown but has not acted yet, which shows that the action waits
        // for the finger to be lifted.
        Assert.Equal(0, button.Count);
        room.Play.Robot.Play("up 1");
        room.Play.WaitUntil("it has shrunk", () => face.LocalScaleX < 1.01f);

        Assert.Equal(1, button.Count);
    }

    [Fact]
    public void A_number_is_shown_from_its_ones_upward()
    {
        using var room = new Room("""
            Number: { NumberAnimationController: { DigitAnimators: [Ones, Tens, Hundreds] }, children: {
              Ones: { MeshAnimator: { Animation: "Playset/cake" } }
              Tens: { MeshAnimator: { Animation: "Playset/cake" } }
              Hundreds: { MeshAnimator: { Animation: "Playset/cake" } }
            } }
            """);
        var number = room.Play.Get<NumberAnimationController>("Number");

        // The digits are dealt out from the ones: 3, 0 and 4. The thousand is dropped since there
        // is no fourth animator, and the zero is shown as frame 0.
        number.Animate(1403);

        Assert.Equal([3, 0, 4], number.DigitAnimators.Select(digit => digit.CurrentFrame));
    }

    [Fact]
    public void Random_frames_differ_and_are_the_same_after_a_restart()
    {
        var cakes = string.Concat(Enumerable.Range(1, 8).Select(i => $"Cake{i}: {{ is: Surprise, at: [{2 * i}, -5] }}\n"));
        using var game = TestGame.In(cakes + """Place: { is: "Play scene", right: 22 }""", """
            Surprise: {
              is: "Animated thing", frames: "Playset/cake", Item: { RandomizeFrameComponent: { Enabled: true, Animator: Body } }
            }
            """);
        var before = Frames();

        game.Session.Restart();
        Game.Random.Range(0, 9); // Or chance alone would choose the same again.
        Game.Scenes.Load("Test");
        game.Step();

        // If all eight cakes showed one frame, the comparison below could succeed without anything
        // having been randomized or remembered.
        Assert.True(before.Distinct().Count() > 1);
        Assert.Equal(before, Frames());

        // The cakes are looked up anew at each call, because loading the scene replaces those that
        // were read before.
        int[] Frames() => [.. Enumerable.Range(1, 8).Select(i => game.Get<MeshAnimator>($"Cake{i}/Body").CurrentFrame)];
    }
}

sealed class CountingButton : BaseButton
{
    public int Count { get; private set; }

    /// <summary>
    /// BaseButton calls this when the button acts, so Count tells actions and not touches.
    /// </summary>
    protected override void Action() => Count++;
}
