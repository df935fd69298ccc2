namespace Quarn.Tests;

/// <summary>All that stands, sits or lies anywhere in the town can be lifted, and put back on its own spot.</summary>
public sealed class PutBackTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void What_is_put_back_stays_there(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");

        var misses = game.Robot.TryPuttingBack();

        Assert.True(misses.Count == 0, string.Join('\n', misses));
    }
}
