/*
 * Checks when routines wake, how they end, and how tweens replace each other. Routines and
 * callbacks write into Diary, and Expect compares the entries, joined by commas, with the expected
 * text. The order of entries is therefore part of each test, and so is what is missing from them.
 */
namespace Quarn.Tests.Engine;

public sealed class RoutineTests : BareWorld
{
    /// <summary>
    /// A wait of zero seconds and a condition that is false from the start still cost one step each
    /// (1 to 2, 65 to 66). One second takes 60 steps, and the end of the frame comes within the
    /// same step, which is why 66 appears twice.
    /// </summary>
    [Fact]
    public void Each_wait_ends_in_its_step()
    {
        World.CreateNode("clock").Run(Waits());
        Step(100);
        Expect("0, 1, 2, 62, 65, 66, 66, 68");

        IEnumerator<Wait> Waits()
        {
            Wait[] waits =
                [Wait.NextStep, Wait.Seconds(0f), Wait.Seconds(1f), Wait.Steps(3), Wait.While(() => false), Wait.EndOfFrame];
            foreach (var wait in waits)
            {
                Diary.Add($"{World.Time.StepNumber}");
                yield return wait;
            }
            Diary.Add($"{World.Time.StepNumber}");
            yield return World.CreateNode("other").Run(Sleep(2));
            Diary.Add($"{World.Time.StepNumber}");
        }
    }

    /// <summary>
    /// A routine that fails still counts as over, so its waiter lands. If it is cut short, the
    /// waiter ends with it and only its finally block runs.
    /// </summary>
    [Theory]
    [InlineData("finishes", "landed, tidied")]
    [InlineData("fails", "error A routine of air: snap, landed, tidied")]
    [InlineData("is stopped", "tidied")]
    [InlineData("is put away", "tidied")]
    [InlineData("is destroyed", "tidied")]
    public void Who_waits_for_a_routine_shares_its_fate(string fate, string expected)
    {
        var (air, box) = (World.CreateNode("air"), World.CreateNode("box"));
        box.Active = false;
        var flight = air.Run(Sleep(5, fails: fate == "fails"));
        var waiter = World.CreateNode("ball").Run(Land());

        if (fate == "is stopped") flight.Stop();
        if (fate == "is put away") air.SetParent(box);
        if (fate == "is destroyed") air.Destroy();
        // Waking the box again shows that a routine ended by its node going inactive does not
        // resume.
        box.Active = true;
        Step(5);
        Expect(expected);
        Assert.False(waiter.IsRunning);

        IEnumerator<Wait> Land()
        {
            try
            {
                yield return flight;
                Diary.Add("landed");
            }
            finally
            {
                Diary.Add("tidied");
            }
        }
    }

    [Fact]
    public void A_routine_outlives_its_components_switch_and_may_stop_itself()
    {
        var probe = World.CreateNode("toy").Add(new Probe([]));
        probe.Run(Work());
        probe.On = false;
        Step(5);
        Expect("went on");

        IEnumerator<Wait> Work()
        {
            yield return Wait.NextStep;
            // Stopping from within does not break off the running code: it goes on to its next
            // yield and is not resumed after that.
            probe.StopRoutines();
            Diary.Add("went on");
            yield return Wait.NextStep;
            Diary.Add("never");
        }
    }

    /// <summary>
    /// The first tween would be over after 30 steps, so a ball at 1 shows that only the second one
    /// moves it. The angle takes the short way from 0 to 270, which is -90, and is at -45 or 315
    /// halfway.
    /// </summary>
    [Fact]
    public void A_tween_replaces_the_one_on_the_same_value_and_ends_silently_with_its_target()
    {
        var (ball, bubble) = (World.CreateNode("ball"), World.CreateNode("bubble"));
        ball.TweenLocalX(100f, 0.5f).Then(() => Diary.Add("replaced"));
        ball.TweenLocalX(2f, 1f).With(Ease.Linear).Then(() => Diary.Add("arrived"));
        ball.TweenAngle(270f, 1f).With(Ease.Linear);
        bubble.CallAfter(0.5f, () => Diary.Add("popped"));
        bubble.Destroy();

        Step(30);
        Assert.Equal((1f, 315f), (MathF.Round(ball.X, 3), MathF.Round(ball.Angle)));
        // Finishing jumps to the end value and still calls what was to follow.
        World.Tweens.FinishAll();
        Assert.Equal(2f, ball.X);
        Expect("arrived");
    }

    static IEnumerator<Wait> Sleep(int steps, bool fails = false)
    {
        yield return Wait.Steps(steps);
        if (fails) throw new InvalidOperationException("snap");
    }
}
