/*
 * Measures the fairground's rides and games in fixed steps, 60 to a second, where a script could
 * not see exact speeds. The constructor enters the Fairground, and each test then sets a lever,
 * switch or button directly or through the robot, lets the game step and compares positions,
 * angles or states. The save tests use the robot's restart to write the world and load it again.
 */
namespace Quarn.Tests;

/// <summary>The speeds, timings and saved phases of the fairground's rides and games. The robot plays the rest.</summary>
public sealed class FairgroundTests : IDisposable
{
    readonly TestGame game = new();

    public FairgroundTests() => Play("goto \"Fairground\"");

    /// <summary>
    /// This and the properties below search anew at every use, so after a restart they give the
    /// newly loaded ride and not the old one.
    /// </summary>
    AmusementParkCarousel Carousel => game.Get<AmusementParkCarousel>("Carousel/Body/Track");

    FerrisWheel Wheel => game.Get<FerrisWheel>("Big wheel");

    AmusementParkRollercoaster Coaster => game.Get<AmusementParkRollercoaster>("Coaster/Body");

    AmusementParkClawMachine Claw => game.Get<AmusementParkClawMachine>("Claw machine");

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0f, 20f, 1f)]
    [InlineData(1f, 2f, 3f)]
    public void The_carousels_lever_sets_its_pace_and_its_bobbing(float lever, float secondsPerTurn, float highestSeat)
    {
        Carousel.SpeedController.SetSliderValue(lever);
        Carousel.PlayButton.Tappable.TurnOn();
        // Two seconds to reach full pace before the measuring starts.
        game.Step(120);
        Carousel.PlayButton.Tappable.ShowState(); // Showing "on" again must not stop it.

        var (car, drum) = (Carousel.Cars[0].Node, game.Find("Track/Drum"));
        var (turns, highest) = (0f, 0f);
        for (var step = 0; step < 240; step++)
        {
            var before = Carousel.Progress;
            game.Step();
            // Progress runs from 0 to 1 and wraps, so the turns are summed from wrapped
            // differences. 240 steps are 4 seconds: at 20 seconds a turn that makes 0.2 turns, at
            // 2 seconds a turn 2.
            turns += MathUtils.DeltaWrap01(before, Carousel.Progress);
            highest = MathF.Max(highest, Carousel.CarSeats[0].Node.LocalY);
            // In the first half of a turn the car passes behind the drum, which means a larger Z,
            // and in the second half in front of it.
            Assert.Equal(Carousel.Progress < 0.5f, car.Z > drum.Z);
        }
        Assert.Equal(4f / secondsPerTurn, turns, 0.001f);
        Assert.Equal(highestSeat, highest, 0.25f);
    }

    [Theory]
    [InlineData(0f, 3f)]
    [InlineData(0.5f, 13f)]
    [InlineData(0.8f, 51f)]
    [InlineData(1f, 123f)]
    public void The_wheel_has_three_gears_and_level_baskets(float lever, float degreesPerSecond)
    {
        Wheel.SpeedSlider.SetSliderValue(lever);
        Wheel.Buttons.PlayButton.Tappable.TurnOn();
        game.Step(90);
        var before = Wheel.WheelFrame.Angle;
        game.Step(60);
        // One second of turning reads directly as degrees per second, and at 123 degrees stays
        // below the 180 at which a shortest angle would flip. The wheel turns towards negative
        // angles. Lever and speed are not proportional: the first half adds 10, the last fifth 72.
        Assert.Equal(-degreesPerSecond, Maths.DeltaAngle(before, Wheel.WheelFrame.Angle), 0.05f);
        Assert.All(Wheel.Baskets, basket => Assert.Equal(0f, basket.Node.Angle));
    }

    [Fact]
    public void A_rider_cheers_while_the_basket_is_fast_and_keeps_the_pose_while_it_swings()
    {
        var jomo = game.Get<Character>("Jomo");
        Wheel.SpeedSlider.SetSliderValue(1f);
        Wheel.Buttons.PlayButton.Tappable.TurnOn();
        game.Step(120);
        Assert.True(jomo.Arms.Left!.FollowLimb.HandsUp);
        Assert.NotEqual(FaceExpressionEnum.Neutral, jomo.FaceAnimator.DefaultExpression);

        Wheel.Buttons.PauseButton.Tappable.TurnOn();
        // The hands are still up 40 steps after the pause and down by step 100, so the cheer ends
        // with the slowing wheel and not with the button.
        game.Step(40);
        Assert.True(jomo.Arms.Left.FollowLimb.HandsUp);
        game.Step(60);
        Assert.False(jomo.Arms.Left.FollowLimb.HandsUp);
        Assert.Equal(FaceExpressionEnum.Neutral, jomo.FaceAnimator.DefaultExpression);
    }

    [Fact]
    public void Stopped_rides_are_found_where_they_stood()
    {
        TappableObject[] switches = [Carousel.PlayButton.Tappable, Coaster.PlayButton.Tappable];
        foreach (var toggle in switches) toggle.TurnOn();
        Wheel.Buttons.PlayButton.Tappable.TurnOn();
        game.Step(200);
        foreach (var toggle in switches) toggle.TurnOff();
        Wheel.Buttons.PauseButton.Tappable.TurnOn();
        // Four seconds for the rides to come to rest, so that the places noted next are final.
        game.Step(240);

        var before = Places();
        Play("restart\ngoto \"Fairground\"");
        // Both lists come in the same order, cars, baskets, then coaster cars, so each pair is one
        // thing before and after the restart.
        Assert.All(before.Zip(Places()), pair => Assert.True(Vector2.Distance(pair.First, pair.Second) < 0.01f, $"{pair}"));

        Vector2[] Places() =>
            [.. Carousel.Cars.Concat<Component>(Wheel.Baskets).Concat(Coaster.Cars).Select(car => car.Node.Position2D)];
    }

    [Fact]
    public void Coaster_cars_never_jump_nor_hang_upside_down()
    {
        Coaster.SpeedController.SetSliderValue(1f);
        Coaster.PlayButton.Tappable.TurnOn();
        var car = Coaster.Cars[0].Node;
        for (var step = 0; step < 600; step++)
        {
            var before = car.Position2D;
            game.Step();
            // The lower bound demands movement in each of the 600 steps, the first included; the
            // upper one catches a jump, such as where the track changes rails.
            Assert.InRange(Vector2.Distance(before, car.Position2D), 0.001f, 0.7f);
            Assert.InRange(MathUtils.NormalizeAngle(car.Angle), -60f, 60f);
        }
    }

    [Theory]
    [InlineData(25f, false, 26.3f)]
    [InlineData(50f, true, 50f - 3.9f)]
    [InlineData(75f, true, 50f - 28.9f)]
    [InlineData(94.8f + 25f, false, 26.3f)]
    public void A_distance_on_the_circuit_is_a_place_on_one_rail(float distance, bool isOnBackRail, float x)
    {
        // The front rail runs from x 0 to 50 and the back rail returns from 50 to 0. The figures
        // fit a lap of 94.8, 47.4 on each rail, with 1.3 left out at each rail's ends. Distance 50
        // is thus 2.6 along the back rail, at x 50 - 1.3 - 2.6 = 46.1.
        var front = new SegmentedLine(t => new(50f * t, 0f, 0f), 100);
        var back = new SegmentedLine(t => new(50f - 50f * t, 1f, 0f), 100);
        var car = new CarPosition(front, back, distance);
        Assert.Equal(isOnBackRail, car.IsOn2ndPath);
        Assert.Equal(x, car.Position.X, 0.01f);
        Assert.Equal(distance % 94.8f, car.DistanceFromStart, 0.01f);
        // A whole lap further on is the same place.
        Assert.False(car.Move(94.8f));
        Assert.Equal(x, car.Position.X, 0.01f);
    }

    [Fact]
    public void The_claw_gains_speed_under_a_finger_and_stops_when_that_is_taken_away()
    {
        Play("down 1 \"Claw machine/Right button\"");
        game.WaitUntil("it moves", () => Claw.ClawSpeed > 0f);
        var speed = Claw.ClawSpeed;
        game.Step(6);
        // Six steps are 0.1 seconds, so the claw gains 5 units of speed per second.
        Assert.Equal(speed + 0.5f, Claw.ClawSpeed, 0.01f);

        Claw.ButtonMoveRight.ForceRelease();
        game.Step(7);
        Assert.Equal((AmusementParkClawMachine.EState.Idle, 0f), (Claw.State, Claw.ClawSpeed));
    }

    [Fact]
    public void An_empty_grab_sinks_all_the_way_and_does_not_swing_out()
    {
        Play("discard \"Green capsule\"\ntap \"Grab button\"");
        var (lowest, swing) = (float.MaxValue, 0f);
        // The condition also does the recording: each time it is checked, it notes the lowest arm
        // height and adds up the arm's angle, which must stay 0 throughout.
        game.WaitUntil("the grab is over", () =>
        {
            lowest = MathF.Min(lowest, Claw.ClawArm.LocalY);
            swing += Claw.ClawArm.LocalAngle;
            return Claw.State == AmusementParkClawMachine.EState.Idle;
        });
        Assert.True(lowest <= Claw.ClawLowestYPos);
        Assert.Equal((0f, 4), (swing, Claw.ItemsBasket.Contents.Count));
    }

    [Fact]
    public void A_prize_taken_out_of_the_claw_ends_the_carry_where_it_is()
    {
        var prize = game.Get<Item>("Green capsule");
        // The arm's starting place; the carry goes left from here, so the wait below ends as soon
        // as the arm is left of it.
        var middle = Claw.ClawArm.LocalX;
        Play("tap \"Grab button\"");
        game.WaitUntil("the carry has begun", () => Claw.ClawArm.LocalX < middle);
        Play("drag \"Green capsule\" world 8 -4.8 0.3");

        Assert.Equal((AmusementParkClawMachine.EState.Idle, 0f), (Claw.State, Claw.ClawArm.LocalAngle));
        // The arm has travelled less than half its span, so the carry stopped on the way and did
        // not run to its end.
        Assert.InRange(middle - Claw.ClawArm.LocalX, 0f, Claw.ClawHorizontalMovementSpan / 2f - 0.1f);
        Assert.False(prize.Node.GetInParents<AmusementParkClawMachine>().Exists());
    }

    [Fact]
    public void A_thin_thing_in_the_baskets_corner_can_be_won_back()
    {
        Game.Content.Template("Pink glow stick").SpawnUnique(new(8f, -4.8f));
        Play("""
            discard "Violet capsule"
            drag "Pink glow stick" world 6.3 -0.5
            expect "Pink glow stick" in "Claw machine"
            down 1 "Claw machine/Right button"
            wait 2
            up 1
            tap "Grab button"
            expect "Pink glow stick" on "Holder"
            """);
    }

    [Fact]
    public void The_balloon_pops_half_a_second_after_the_fifth_spray()
    {
        var shooter = game.Get<WaterShooter>("Water shooter");
        for (var tap = 0; tap < 5; tap++) shooter.Yellow.Button.StatelessTappable.OnTap();
        shooter.Blue.Button.StatelessTappable.OnTap();
        // 28 steps are 0.47 seconds and the 4 after them bring it to 0.53, either side of the half
        // second. Blue's tap comes after yellow's fifth and must score nothing.
        game.Step(28);
        Assert.Equal((0, true), (shooter.Blue.Points, shooter.Yellow.Balloon.Node.Active));
        game.Step(4);
        Assert.False(shooter.Yellow.Balloon.Node.Active);
    }

    [Fact]
    public void Impossible_points_in_a_save_do_no_harm()
    {
        var shooter = game.Get<WaterShooter>("Water shooter");
        (shooter.Blue.Points, shooter.Yellow.Points) = (-3, 400);
        Play("restart\ngoto \"Fairground\"\ntap \"New game\"\ntap \"Blue/Gun\"\nexpect \"Water shooter\" state Blue.Points 1");
    }

    [Theory]
    [InlineData(1, 0.5f)]
    [InlineData(30, 7f)]
    public void A_spin_dies_down_evenly_from_a_top_speed_and_wins_at_its_end(int taps, float seconds)
    {
        var wheel = game.Get<SpinWheelJointOnTap>("Wheel of fortune/Body/Disc");
        (wheel.TorquePerTap, wheel.Friction) = (50f, 0.5f);
        for (var tap = 0; tap < taps; tap++)
        {
            wheel.Node.Need<EffectObject>().StatelessTappable.OnTap();
            game.Step();
        }
        // Timing starts after the last tap. One tap lasts half a second, so thirty without a limit
        // would last nearly 15; the expected 7 shows that the torque is capped.
        var start = Game.Time.Now;
        Assert.False(wheel.Confetti!.IsPlaying);
        game.WaitUntil("it stops", () => wheel.Torque == 0f);
        Assert.Equal(seconds, Game.Time.Now - start, 0.04f);
        Assert.True(wheel.Confetti.IsPlaying);
    }

    void Play(string script) => game.Robot.Play(script);
}
