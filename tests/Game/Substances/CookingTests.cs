/*
 * Cooks food in a pan and over a camp fire, and checks its states, its sound and what a restart
 * keeps. The tests send drags and taps to a Household and then read the Cookable or the
 * CookingArea. Exact timing is measured in game steps, counted from the moment that IsCooking
 * turns true. The Steak property looks the item up at each use, so it also finds the steak of a
 * scene loaded after a restart.
 */
using static Quarn.Substances.Cookable;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class CookingTests
{
    const string Kitchen = """
        Stove: { is: Stove, at: [3, -3.7] }
        Pan: { is: Pan, under: "/Stove/Body/Top" }
        Steak: { is: Steak, at: [8, -5.5] }
        Fire: { is: "Camp fire", at: [12, -4.5] }
        """;

    static Cookable Steak => Thing("Steak").CookableComponent;

    [Fact]
    public void Food_in_a_hot_pan_turns_every_two_seconds_and_loses_an_unfinished_state()
    {
        using var home = new Household("", Kitchen);
        home.Do("tap 'Stove/Knobs'; drag 'Steak' 'Pan'");
        home.Play.WaitUntil("the steak cooks", () => Steak.IsCooking);
        // The steps add up in list order: still raw after 118, and bloody at 180, about 60 steps
        // into the next state.
        Assert.Equal([CookStates.Raw, CookStates.Bloody], [After(118), After(62)]);

        home.Do("drag 'Steak' world 8 -5; wait 3; drag 'Steak' 'Pan'");
        home.Play.WaitUntil("the steak cooks again", () => Steak.IsCooking);
        // The count starts anew: still bloody at 118 and rare at 122. Had the earlier 60 steps
        // been kept, the turn would have come near step 60. Another 120 steps bring medium.
        Assert.Equal([CookStates.Bloody, CookStates.Rare, CookStates.Medium], [After(118), After(4), After(120)]);

        home.Do("drag 'Pan' world 6 -5; wait 3; restart; goto 'House'");
        Assert.Equal(Steak.ColorStages[(int)CookStates.Medium], Things.Find("Steak/Body").Need<SvgMeshInterface>().Color);

        // Advances the game before it reads, so the order of the calls matters.
        CookStates After(int steps)
        {
            home.Play.Step(steps);
            return Steak.CurCookState;
        }
    }

    [Fact]
    public void A_fire_cooks_what_is_held_over_it_and_falls_silent_when_that_is_eaten()
    {
        using var home = new Household("", Kitchen);
        var heat = home.Play.Get<CookingArea>("Heat");
        home.Do("down 1 'Steak'; move 1 world 12 -3.5 0.3; expect 'Steak' state CurCookState Bloody; move 1 world 9 -3.5 0.1");
        Assert.Equal((false, false), (Steak.IsCooking, heat.CookSound.IsPlaying));
        // The fire burns from the start, so this tap puts it out and the steak held over it must
        // not cook; the next tap lights it again.
        home.Do("expect 'Cooking steam' missing; move 1 world 12 -3.5 0.1; tap 'Fire'");
        Assert.False(Steak.IsCooking);

        home.Do("tap 'Fire'; move 1 world 12.3 -3.5 0.1; up 1");
        Assert.True(heat.CookSound.IsPlaying);
        OvraDestroyer.Destroy(Thing("Steak"));
        // The steak is destroyed while it cooks, so the area has to notice by itself that nothing
        // is left and stop its sound.
        home.Play.Step(2);
        Assert.False(heat.CookSound.IsPlaying);
    }

    [Fact]
    public void A_fire_cooks_whatever_lies_in_it_now()
    {
        using var home = new Household("", Kitchen + "\nTomato: { is: Tomato, at: [15, -5.5] }");
        // The first tap puts the fire out, so the steak lies in it before it is lit again.
        home.Do("tap 'Fire'; drag 'Steak' world 12.6 -4.4; wait 1; tap 'Fire'; expect 'Steak' state IsCooking true");
        home.Do("restart; goto 'House'; expect 'Steak' state IsCooking true");
        home.Do("drag 'Tomato' 'Steak'; expect 'Tomato slice' state IsCooking true; wait 1");
        home.Do("drag 'Stack of slices' world 8 -5.5; expect 'Fire/Heat' state CookSound.IsPlaying false");
    }

    [Fact]
    public void Nobody_stands_in_the_flames()
    {
        using var home = new Household(Person("Mina", 3f), Kitchen);
        home.Do("drag 'Mina' world 12 -2.5; expect everything rests");

        // Mina is dropped at the fire's own X of 12, so she must end at a smaller Z than the fire
        // and with Y below its -4.5.
        Assert.True(home["Mina"].Node.Z < Things.Find("Fire").Z);
        Assert.InRange(home["Mina"].Node.Y, -5.2f, -4.7f);
    }

    [Fact]
    public void A_fire_cooks_what_falls_into_it_from_above()
    {
        using var home = new Household("", Kitchen);
        home.Do("drag 'Steak' world 12 1; expect 'Steak' on 'Fire'; expect 'Steak' state IsCooking true");
    }
}
