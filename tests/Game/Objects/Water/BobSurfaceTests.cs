/*
 * Tests surfaces that move what lies on them: the water of a tank, in which a hard thing sinks,
 * and a trampoline, whose waves lift people and change their faces. Each test builds a Household
 * from text and brings things onto the surface with scripts given to Do. It then steps the game
 * itself where positions are compared, so that it knows how many steps lie between two readings.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Objects;

public sealed class BobSurfaceTests
{
    [Fact]
    public void A_hard_thing_sinks_step_by_step_exactly_to_the_bottom_but_not_under_a_finger()
    {
        using var home = new Household("", """
            Tank: {
              is: "Fish tank", at: [10, -5]
              children: { Body: { children: { Water: { BobStuffOnSurface: { SinkSpeed: 0.5 } } } } }
            }
            Car: { is: "Red car", at: [5, -5] }
            """);
        var car = Thing("Car");
        home.Do("drag 'Car' world 10 -2");
        home.Play.WaitUntil("it sinks", () => car.Node.LocalY < -0.05f);

        var before = car.Node.LocalY;
        home.Play.Step(10);
        // At a SinkSpeed of 0.5 each step lowers the car by 0.01, so ten steps make 0.1.
        Assert.Equal(before - 0.1f, car.Node.LocalY, 0.0001f);

        home.Do("down 1 'Car'");
        // Read again after the press, so that only the five steps under the finger count.
        before = car.Node.LocalY;
        home.Play.Step(5);
        Assert.Equal(before, car.Node.LocalY);

        home.Do("up 1; wait 3");
        // At 0.01 a step the whole way of 1.15 takes 115 steps, which the wait covers. The narrow
        // tolerance rules out sinking past the bottom.
        Assert.Equal(-1.15f, car.Node.LocalY, 0.0001f);
    }

    [Fact]
    public void A_machine_changes_the_waves_and_the_faces_and_pauses_them()
    {
        using var home = new Household(Person("Ada", 3f), """
            Trampoline: {
              is: Trampoline, at: [10, -4.3]
              children: { Body: { children: { Mat: {
                BobStuffOnSurface: null, BobStuffOnSurfaceModifiable: { ClampMode: ClampToTop, BobHeight: 0.1, BobSpeed: 1 }
              } } } }
            }
            """);
        var (ada, waves) = (home["Ada"], home.Play.Get<BobStuffOnSurfaceModifiable>("Mat"));
        home.Do("drag 'Ada' world 10 -1; expect 'Ada' on 'Trampoline'; wait 1");
        waves.SetValues(newHeight: 0.5f, newSpeed: 6f);
        waves.ChangeFacialExpressionSettings(forceExpression: true, FaceExpressionEnum.Surprised);
        home.Do("wait 3");
        Assert.Equal(0.5f, waves.BobHeight, 0.001f);
        Assert.Equal((FaceExpressionEnum.Surprised, false), (ada.FaceAnimator.Expression, ada.BlinkBehaviour.Active));

        waves.ChangeFacialExpressionSettings(forceExpression: false, FaceExpressionEnum.Neutral);
        // No step lies between the call and this check, so face and blinking must be given back
        // within the call itself.
        Assert.Equal((FaceExpressionEnum.Neutral, true), (ada.FaceAnimator.Expression, ada.BlinkBehaviour.Active));

        var y = ada.Node.Y;
        // Ten paused steps must leave her exactly in place. Ten more after the pause must move
        // her, which shows that the waves had not simply died down.
        waves.SetIsPaused(true);
        home.Play.Step(10);
        Assert.Equal(y, ada.Node.Y);
        waves.SetIsPaused(false);
        home.Play.Step(10);
        Assert.NotEqual(y, ada.Node.Y);
    }

    [Fact]
    public void A_jumper_and_the_baby_in_her_arms_beam_until_they_leave()
    {
        using var home = new Household(Person("Ada", 3f) + Person("Pip", 18f), "Trampoline: { is: Trampoline, at: [10, -4.3] }");
        var (ada, pip) = (home["Ada"], home["Pip"]);
        home.Do("drag 'Pip' 'Ada'; expect 'Pip' held by 'Ada'; drag 'Ada' world 10 -1; expect 'Ada' on 'Trampoline'; wait 4");
        Assert.All([ada, pip], one => Assert.Equal((FaceExpressionEnum.Happy, false), LookOf(one)));

        // ToList runs the steps once; without it Min and Max would each step the game 70 times.
        // Those steps must span a whole jump, from 0 up to 1.1.
        var heights = Enumerable.Range(0, 70).Select(_ =>
        {
            home.Play.Step();
            return ada.Node.LocalY;
        }).ToList();
        Assert.Equal(0f, heights.Min(), 0.01f);
        Assert.Equal(1.1f, heights.Max(), 0.01f);

        home.Do("drag 'Ada' world 3 -5; wait 4");
        Assert.All([ada, pip], one => Assert.Equal((FaceExpressionEnum.Neutral, true), LookOf(one)));

        static (FaceExpressionEnum, bool) LookOf(Character one) =>
            (one.FaceAnimator.DefaultExpression, one.BlinkBehaviour.Active);
    }
}
