using Quarn.SaveTrials;

namespace Quarn.Tests;

/// <summary>No change may break a child's world unseen. tools/SaveTrials/README.md says what to do when this fails.</summary>
public sealed class KeptWorldTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    static TestGame LongAgo => new((platform, _) => platform with { Data = KeptWorld.Unpack(platform.Data) });

    [Theory]
    [MemberData(nameof(Places))]
    public void A_world_saved_long_ago_shows_what_it_showed_then(string place)
    {
        using var game = LongAgo;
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

    // Files hold the number of a drink's kind. No drink has a later kind than honey, so this one moves with any before it.
    [Fact]
    public void A_saved_drink_is_of_its_kind_still()
    {
        using var game = LongAgo;
        game.Session.Launch();
        game.Robot.Play("""
            goto "MallGround"
            expect "Milk" state CombineID Milk
            expect "Syrup" state CombineID Honey
            """);
    }
}
