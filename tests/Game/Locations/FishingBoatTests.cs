/*
 * Runs a fishing boat for 900 steps, 15 seconds, and checks its height at each one, while the
 * foam, though a child of the boat, must not move with it.
 */
namespace Quarn.Tests.Locations;

public class FishingBoatTests
{
    const string Sea = """
        Sea: { is: "Play scene", right: 26 }
        Boat: { is: "Fishing boat", at: [2, -3], from: 6, to: 14 }
        """;

    [Fact]
    public void It_bobs_within_its_limits_over_foam_that_keeps_still()
    {
        using var game = TestGame.In(Sea);
        var (boat, foam) = (game.Find("Boat"), game.Find("Boat/Foam"));
        game.Step();
        var foamHeight = foam.Y;
        List<float> heights = [];
        for (var step = 0; step < 900; step++)
        {
            game.Step();
            heights.Add(boat.Y);
            Assert.Equal(foamHeight, foam.Y, 0.001f);
        }

        // Placed at x 2, the boat is brought to its lower limit, 6.
        Assert.Equal(6f, boat.X);
        Assert.All(heights, y => Assert.InRange(y, -3.8001f, -3.3999f));
        Assert.True(heights.Max() - heights.Min() > 0.15f);
    }
}
