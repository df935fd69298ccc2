namespace Quarn.Tests;

/// <summary>What every place of the town must offer and stand up to.</summary>
public sealed class GoodPlaceTests
{
    const int FewestThings = 50, FewestProps = 10;

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void It_has_things_props_people_and_a_bin(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        var nodes = Game.Scenes.Active.Roots.SelectMany(root => root.Walk(includeInactive: true)).ToList();

        Assert.InRange(nodes.Count(node => Things.CanBeDragged(node) && node.Get<Character>() is null), FewestThings, int.MaxValue);
        Assert.InRange(Rummager.Props.Count(), FewestProps, int.MaxValue);
        Assert.Contains(nodes, node => node.Get<Trash>() is not null);
        Assert.InRange(Character.AllInScene.Count, 1, place switch { "Home" => 6, "ToyHouse" => 4, _ => 3 });
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Wild_play_leaves_nothing_in_the_air(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"""
            goto "{place}"
            monkey 60
            restart
            goto "{place}"
            wait 2
            expect everything rests
            """);
    }
}
