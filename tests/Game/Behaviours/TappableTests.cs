/*
 * Exercises the three kinds of tappable, those that toggle, react once or go through steps,
 * together with what surrounds them: remote relays, delays, animations, touch locks, onlookers and
 * saving. Some tests call the tappable directly to pin state changes and event order. Others send
 * touches through the robot or Fingers, where telling taps, holds and drags apart matters. Times
 * are counted in steps, 60 to the second.
 */
namespace Quarn.Tests;

public sealed class TappableTests
{
    const string Lamp = """Lamp: { is: "Ceiling lamp" }""";

    [Fact]
    public void Listeners_come_between_the_steps_of_switching_on()
    {
        using var game = PropScene.With("""
            Box: { is: "Toy box", at: [0, -5], Item: { Tappable: { RemoteActivate: "/Lamp" } } }
            Lamp: { is: "Ceiling lamp" }
            """);
        var (box, lamp, inside) =
            (game.Get<Item>("Box").Tappable, game.Get<EffectObject>("Lamp").Tappable, game.Get<Container>("Inside"));
        // Values are stored at the moment of each event, because reading them after the switch
        // would show just the final state.
        List<(string, bool BoxIsOn, bool TakesThings)> seen = [];
        box.PreTurnedOn += (_, _) => seen.Add(("before", box.IsOn, inside.IsEnabled));
        box.OnTurnedOn += (_, _) => seen.Add(("on", box.IsOn, inside.IsEnabled));
        lamp.PreTurnedOn += (_, _) => seen.Add(("relay", box.IsOn, inside.IsEnabled));

        box.SwitchState();

        // The order is a contract: the first listener sees the box still off, the second sees it
        // on but its container still closed, and the remote lamp is reached only once the
        // container takes things.
        Assert.Equal([("before", false, false), ("on", true, false), ("relay", true, true)], seen);
    }

    [Fact]
    public void One_that_is_for_remote_use_follows_only_remote_calls()
    {
        using var game = PropScene.With("""Lamp: { is: "Ceiling lamp", TagBehaviour: { Tags: [ObeysOnlyWires] } }""");
        var lamp = game.Get<EffectObject>("Lamp").Tappable;

        // Without the remote flag the call is ignored, without an error.
        lamp.TurnOn();
        Assert.False(lamp.IsOn);
        lamp.TurnOn(remotely: true);
        Assert.True(lamp.IsOn);
    }

    [Fact]
    public void Delayed_calls_share_one_wait_and_work_again_after_it_was_cut_off()
    {
        using var game = PropScene.With(Lamp);
        var lamp = game.Get<EffectObject>("Lamp").Tappable;

        lamp.SetStateWithDelay(TappableObject.StateEnum.Off, 2f);
        game.Step(60);
        // The second call changes the target to On but neither restarts nor lengthens the wait:
        // the 2 s of the first call end at step 120, which is 60 + 59 + 1.
        lamp.SetStateWithDelay(TappableObject.StateEnum.On, 5f);
        game.Step(59);
        Assert.False(lamp.IsOn);
        game.Step();
        Assert.True(lamp.IsOn);

        lamp.SetStateWithDelay(TappableObject.StateEnum.On, 1f);
        // Deactivating the node cuts off the pending 1 s wait. The next call must then start its
        // own 0.1 s wait instead of joining one that will never end.
        lamp.Node.Active = false;
        lamp.Node.Active = true;
        lamp.SetStateWithDelay(TappableObject.StateEnum.Off, 0.1f);
        game.WaitUntil("it is off", () => !lamp.IsOn, seconds: 0.5f);
    }

    [Fact]
    public void Turning_back_halfway_drops_the_loop_and_a_taken_animator_refuses_taps()
    {
        using var game = PropScene.With("""
            Lid: {
              is: "Switching prop", frames: "Playset/toy-box-lid", fps: 8
              EffectObject: { Tappable: { LoopingOnAnimation: "Playset/duck" } }
            }
            """);
        var (lid, animator) = (game.Get<EffectObject>("Lid").Tappable, game.Get<MeshAnimator>("Lid/Body"));

        lid.SwitchState();
        game.WaitUntil("it is half open", () => animator.CurrentFrame == 2);
        lid.SwitchState();
        // Turning back runs the same animation in reverse from the current frame, rather than from
        // its end.
        Assert.Equal((2, true), (animator.CurrentFrame, animator.Reversed));
        game.Step(60);
        // After a second the lid is closed and still on its toggle animation, so the loop that was
        // due after opening has been dropped.
        Assert.Equal((lid.ToggleAnimation, 0), (animator.Animation, animator.CurrentFrame));

        // With a foreign animation in the animator the switch is refused, until
        // BecomeActiveAnimation claims it back.
        animator.Animation = new();
        lid.SwitchState();
        Assert.False(lid.IsOn);

        lid.BecomeActiveAnimation();
        lid.SwitchState();
        game.WaitUntil("it loops", () => animator.Animation == lid.LoopingOnAnimation && animator.IsPlaying);
    }

    [Fact]
    public void A_switch_that_is_heard_surprises_all_but_the_one_who_loves_that()
    {
        using var game = PropScene.With("""Jack: { is: "Jack-in-the-box", at: [0, -5] }""");
        var (jack, mina, mossel) = (game.Get<Item>("Jack").Tappable, FaceOf("Mina", -4f), FaceOf("Mossel", 4f));
        game.Step(2);

        jack.TurnOn(silently: true);
        Assert.NotEqual(FaceExpressionEnum.Surprised, mina.Expression);
        // The jack is already on from the silent call, yet turning it on again audibly must still
        // reach the onlookers.
        jack.TurnOn();
        Assert.Equal((FaceExpressionEnum.Surprised, FaceExpressionEnum.Happy), (mina.Expression, mossel.Expression));

        static FaceAnimator FaceOf(string name, float x) =>
            Game.Content.Template(name).SpawnUnique(new(x, -5f)).Need<Character>().FaceAnimator;
    }

    [Theory]
    [InlineData(0.55f, true)]
    [InlineData(0.65f, false)]
    public void A_prop_tells_a_tap_from_a_hold(float seconds, bool switches)
    {
        using var game = PropScene.With(Lamp);
        // The limit between tap and hold lies between the two rows, 0.55 s and 0.65 s. Invariant
        // formatting keeps the decimal point in the script under any culture.
        game.Robot.Play(FormattableString.Invariant($"down 1 \"Lamp\"\nwait {seconds}\nup 1\nwait 0.1"));
        Assert.Equal(switches, game.Get<EffectObject>("Lamp").Tappable.IsOn);
    }

    [Theory]
    [InlineData("Duck")]
    [InlineData("Maraca")]
    public void A_toy_sounds_though_the_click_slips(string toy)
    {
        using var game = PropScene.With($"Toy: {{ is: {toy}, at: [0, -5] }}");
        var (item, fingers) = (game.Get<Item>("Toy"), new Fingers(game.Session));

        fingers.Down(1, Game.MainCamera!.WorldToScreen(item.Footprint.Center));
        // A slip of one screen unit between down and up must still count as a tap.
        fingers.Move(1, () => fingers.PlaceOf(1) + Vector2.UnitX, seconds: 0.05f);
        fingers.Up(1);

        Assert.True(item.StatelessTappable.TapSounds.IsPlaying);
    }

    [Fact]
    public void A_drag_that_begins_on_a_prop_scrolls_the_place()
    {
        // PropScene's place is only 22 wide, so this test makes one of 80 to leave the camera room
        // to scroll.
        using var game = TestGame.In("""Place: { is: "Play scene", left: -40, right: 40 }, """ + Lamp);
        game.Robot.Play("wait 0.5\ndown 1 \"Lamp\"\nmove 1 0.2 0.4 0.5\nup 1");
        // The same press must move the camera and leave the lamp off, so a drag is not also taken
        // as a tap.
        Assert.Equal((true, false), (Game.MainCamera!.Node.X > 3f, game.Get<EffectObject>("Lamp").Tappable.IsOn));
    }

    [Fact]
    public void A_seat_switches_its_machine_and_taps_do_not()
    {
        using var game = PropScene.With("""
            Chair: { is: "Red chair", at: [-4, -5], movable: false }
            Sign: {
              is: Prop, drawing: "Kit/window-cottage", EffectObject: null
              SceneObject: {
                DepthSorting: { SortingType: Base }, Tappable: { Enabled: true }
                RemoteControl: { Enabled: true, Surface: "/Chair/Body/Seat" }
              }
            }
            """);
        // Renamed so that the script can address the character as Sitter.
        Game.Content.Template("Mina").SpawnUnique(new(4, -5)).Name = "Sitter";

        // The expect lines are the assertions here. The tap must leave the sign off, while sitting
        // down turns it on and leaving the seat turns it off.
        game.Robot.Play("""
            tap "Sign"
            wait 0.3
            expect "Sign" state IsOn false
            drag "Sitter" "Chair"
            expect "Sign" state IsOn true
            wait 1
            drag "Sitter" world 4 -5
            expect "Sign" state IsOn false
            """);
    }

    [Fact]
    public void A_reaction_that_is_cut_off_frees_what_it_locked()
    {
        using var game = PropScene.With("""Clock: { is: "Cuckoo clock" }""");
        var clock = game.Get<EffectObject>("Clock");
        clock.StatelessTappable.OnTap();
        game.Step(20);
        Assert.True(clock.TouchParser!.TouchBusy);

        clock.Node.Active = false;

        // Deactivation in mid-reaction must free the touch parser and rewind the animation;
        // otherwise the clock would come back busy and refuse touches.
        Assert.Equal((false, 0), (clock.TouchParser.TouchBusy, clock.StatelessTappable.Animator!.CurrentFrame));
    }

    [Theory]
    [InlineData(4, 1, 0)]
    [InlineData(0, -1, 4)]
    [InlineData(4, 2, 1)]
    public void Steps_go_round_both_ways(int from, int by, int to)
    {
        using var game = PropScene.With(
            $$"""Cake: { is: Cake, at: [0, -5], Item: { StepTappable: { CurrentFrame: {{from}} } } }""");
        var cake = game.Get<Item>("Cake").StepTappable;
        // The cake has five steps, so 4 + 2 wraps to 1 and 0 - 1 wraps to 4. In C# a plain
        // remainder of -1 would stay negative.
        cake.OnTap(by);
        Assert.Equal((to, to), (cake.CurrentFrame, cake.Animator!.CurrentFrame));
    }

    [Fact]
    public void A_click_ends_on_its_frame_though_the_animation_rushes_past_it()
    {
        // At 130 frames a second, one step of 1/60 s advances more than two frames, about 2.2 and
        // then 4.3, so frame 3 is passed over between steps. The click must still end exactly
        // there and release the lock.
        using var game = PropScene.With("""
            Mill: {
              is: "Animated prop", frames: "Playset/cake"
              EffectObject: {
                StepTappable: {
                  Enabled: true, Animator: Body, Animation: { Of: "Playset/cake", FPS: 130 }, FramesPerClick: 3
                  TouchParserToLock: "."
                }
              }
            }
            """);
        var mill = game.Get<EffectObject>("Mill");

        mill.StepTappable.OnTap();
        Assert.True(mill.TouchParser!.TouchBusy);
        game.WaitUntil("it is free", () => !mill.TouchParser.TouchBusy, seconds: 0.2f);

        Assert.Equal((3, 0), (mill.StepTappable.Animator!.CurrentIndex, mill.StepTappable.CurrentFrame));
    }

    [Fact]
    public void Nothing_bangs_or_flashes_when_a_place_is_entered()
    {
        using var game = new TestGame();
        string[] tapped =
            ["Fridge/Body/Door", "Drawers/Body/Upper drawer", "Toy box", "Cabinet", "Switch", "Jack", "Window", "Cake", "Radio"];
        // Leaves the yard with its things switched and a radio tapped twice, then waits 2 s so
        // that their animations have ended before the picture is taken.
        game.Robot.Play($"goto \"Yard\"\n{string.Join('\n', tapped.Select(name => $"tap \"{name}\""))}\ntap \"Radio\"\nwait 2");
        var left = Picture();

        game.Session.Restart();
        SceneExit.EnterAsFromMap("Yard");
        game.WaitUntil("the yard is there", () => Game.Scenes.Active.Title == "Yard");
        // Compared before each step for 2 s, so an animation that replays on entry would show as a
        // differing picture. Looping sounds may play, but one-shot sounds from the yard may not.
        for (var step = 0; step < 2 * Clock.StepsPerSecond; step++)
        {
            Assert.Equal(left, Picture());
            Assert.DoesNotContain(AudioManager.AllActiveParams,
                sound => sound is { Parameters.Loop: false, IsPlaying: true } && sound.Emitter?.Scene?.Title == "Yard");
            game.Step();
        }

        // Describes the drawn things right of x 43, without contact shadows, by path, drawing and
        // position. Sorting makes the order of the scene's roots irrelevant, and two decimals hide
        // tiny differences in position.
        static string[] Picture() =>
        [
            .. Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<SvgMeshInterface>())
                .Where(drawn => drawn.Node.X > 43f && drawn.Node.Get<ContactShadow>() is null)
                .Select(drawn => $"{drawn.Node.Path} {drawn.Drawing} {drawn.Node.X:0.00} {drawn.Node.Y:0.00}").Order(),
        ];
    }
}
