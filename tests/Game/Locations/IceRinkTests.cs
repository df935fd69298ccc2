/*
 * Tests the ice rink's goal, pucks and resurfacer for what happens when play is disturbed. The
 * first two tests share the Rink scene, in which goal, button and fans refer to each other by
 * path; the last leaves the rink out on purpose.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Locations;

public sealed class IceRinkTests
{
    /// <summary>
    /// The empty last line leaves a line break at the end, so that a test can append another entry
    /// to the scene.
    /// </summary>
    const string Rink = """
        Rink: { is: Rink, left: 2, right: 19 }
        Goal: { is: "Hockey goal", team: red, end: Left, button: "/Button", fans: "/Fans", at: [5, -3.65] }
        Button: { is: "Goal button", team: red, goal: "/Goal", at: [8, -2.5] }
        Fans: { is: "Penguin fans", team: blue, at: [12, -2.1] }
        Puck: { is: Puck, at: [10, -4.5] }
        Stone: { is: "Red curling stone", at: [4, -5] }

        """;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hard_shot_stays_in_the_net_unless_the_goal_is_down(bool isUp)
    {
        using var home = new Household("", Rink);
        if (!isUp) home.Do("tap 'Button'; wait 1.2");
        var puck = Thing("Puck");

        // Shoots left from x 10 towards the goal at 5, past the button at 8.
        puck.Ice.SetMovement(-Vector2.UnitX, 12f);
        home.Play.Step(120);

        Assert.Equal(isUp, home.Play.Get<HockeyGoalController>("Goal").ContainsObject(puck));
    }

    [Theory]
    [InlineData("tap 'Button'")]
    [InlineData("discard 'Stone'")]
    public void A_shove_that_is_disturbed_leaves_nothing_locked(string disturbance)
    {
        using var home = new Household("", Rink + "Star: { is: \"Star puck\", at: [4.5, -4.2] }");

        // The star puck must be in the air when the disturbance comes, so this is checked within
        // the same script.
        home.Do($"tap 'Button'; wait 0.4; expect 'Star' state Falling true; {disturbance}; wait 1.2");

        home.Do("expect everything rests; down 1 'Star'; expect 'Star' state IsBeingTouched true");
        // It began at 4.5, so the interrupted shove must still have carried it out past the goal.
        Assert.True(Thing("Star").Node.X > 5.5f);
    }

    [Fact]
    public void The_resurfacer_can_be_driven_where_there_is_no_rink()
    {
        using var home = new Household("", "Walrus: { is: Resurfacer, at: [8, -4.5] }");

        home.Do("drag 'Walrus' world 14 -4.5; expect 'Walrus' not at 8 -4.5; expect 'Walrus' state IsPolishing false");
    }
}
