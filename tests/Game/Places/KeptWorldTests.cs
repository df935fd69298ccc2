using Quarn.SaveTrials;

namespace Quarn.Tests;

/// <summary>No change may break a child's world unseen. tools/SaveTrials/README.md says what to do when this fails.</summary>
public sealed class KeptWorldTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void A_world_saved_long_ago_shows_what_it_showed_then(string place)
    {
        using var game = new TestGame((platform, _) => platform with { Data = KeptWorld.Unpack(platform.Data) });
        if (!GoodPlace.IsOpenToChildren(place)) return;

        game.Session.Launch();
        game.Robot.Play($"goto \"{place}\"\nwait 4");

        var lost = KeptWorld.FactsOf(place).Except(Census.Take()).ToList();
        Assert.True(lost.Count == 0, $"""
            A child's saved {place} no longer shows this:
            {string.Join('\n', lost)}
            If that is meant, write down what it shows now: tools/SaveTrials/run census {place}
            """);
    }
}
