/*
 * Tests how things slide on a rink: how they slow down, what an edge takes from their speed, and
 * that they keep to the ice and out of an obstacle. Three tests set the motion directly with
 * Ice.SetMovement, from a direction and a speed, and then step the game. The last one throws with
 * fingers, so it also covers how a release becomes a slide.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Objects;

public sealed class IceTests
{
    /// <summary>
    /// The blank last line leaves a line break at the end, so that another entry can be appended.
    /// </summary>
    const string Rink = """
        Rink: { is: Rink, left: 1, right: 20.5 }
        Cup: { is: "Red cup", at: [3, -4.4] }

        """;

    [Fact]
    public void A_cup_halves_its_speed_in_1_4_seconds_and_a_child_without_skates_soon_stops()
    {
        using var home = new Household(Person("Otto", 12f, -4.4f), Rink);
        var (cup, otto) = (Thing("Cup"), home["Otto"]);
        cup.Ice.SetMovement(Vector2.UnitX, 10f);
        otto.Ice.SetMovement(Vector2.UnitX, 10f);

        home.Play.Step(60);
        Assert.True(otto.Ice.MoveVelocity <= 0.05f);
        Assert.InRange(otto.Node.X, 12.5f, 14f);
        // With the 60 steps above these make 84, or 1.4 seconds at 60 steps a second, in which the
        // speed falls from 10 to 5.
        home.Play.Step(24);
        Assert.Equal(5f, cup.Ice.MoveVelocity, 0.1f);
    }

    [Theory]
    [InlineData("Cup", 0.8f, false)]
    [InlineData("Skater", 0.1f, true)]
    public void An_edge_turns_a_thing_round_and_takes_a_share_of_its_speed(string name, float kept, bool throwsChips)
    {
        using var home = new Household(Person("Skater", 5f, -4.4f), Rink);
        var thing = Things.Find(name).Need<PlaysetObject>();
        thing.Ice.SetMovement(-Vector2.UnitX, 15f);

        var before = 0f;
        // The speed ahead of the turning step is kept, so the ratio below is the share left by the
        // edge. A thing that slowed down without turning would leave the loop at speed 1, and its
        // ratio near 1 would fail the test.
        while (thing.Ice is { Direction.X: < 0f, MoveVelocity: > 1f })
        {
            before = thing.Ice.MoveVelocity;
            home.Play.Step();
        }
        Assert.Equal(kept, thing.Ice.MoveVelocity / before, 0.01f);
        Assert.Equal(throwsChips, thing.Node.Children.Any(child => child.Name.StartsWith("Ice chips")));
    }

    [Fact]
    public void Hard_throws_stay_on_the_rink_and_out_of_its_obstacle()
    {
        using var home = new Household("", """
            Rink: { is: Rink, left: 4, right: 14, obstacles: ["/Snowman"] }
            Snowman: { is: Snowman, at: [9, -4.4] }
            Cup: { is: "Red cup", at: [6, -4.4] }
            """);
        var (cup, chance) = (Thing("Cup"), new Chance(1));
        var (ice, island) = (home.Play.Get<Collider>("Rink"), home.Play.Get<Collider>("Snowman"));
        for (var i = 0; i < 50; i++)
        {
            cup.Node.Position2D = new(i % 2 == 0 ? 6f : 12f, chance.Range(-5.3f, -3.5f));
            // Measured from the place the cup was just given, so it must come after the move. The
            // first 24 throws go round the corners, the others in random directions that the seed
            // 1 repeats in each run.
            var corner = ice.Corners[i % ice.Corners.Length] - cup.Node.Position2D;
            cup.Ice.SetMovement(i < 24 ? corner.Normalized : chance.InsideUnitCircle.Normalized, 40f);
            for (var step = 0; step < 60; step++)
            {
                home.Play.Step();
                var foot = cup.Footprint;
                Assert.True(cup.Ice.IceSurface!.Patch.HoldsFootOf(foot, lift: 0.05f), $"Throw {i} left the rink at {foot}.");
                Assert.False(island.Contains(foot.Min + Vector2.UnitY * 0.05f), $"Throw {i} ran into the snowman.");
            }
        }
    }

    [Fact]
    public void A_throw_keeps_its_speed_also_from_above_and_a_cone_stays_put()
    {
        using var home = new Household("", Rink + """Cone: { is: "Ice cone", at: [2, -5] }""");
        home.Do("down 1 'Cup'; move 1 0.15 0.6 0.2; move 1 0.4 0.6 0.3; up 1");
        home.Do("down 2 'Cone'; move 2 0.3 0.9 0.2; up 2; wait 3");

        // By now a fast cup is either past x 12 or on its way back from the far edge, so both
        // count.
        Assert.True(Thing("Cup").Node.X > 12f || Thing("Cup").Ice.Direction.X < 0f);
        Assert.InRange(Thing("Cone").Node.X, 6f, 7f);
    }
}
