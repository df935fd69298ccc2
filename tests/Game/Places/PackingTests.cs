/*
 * Visits each place of the shipped game and asks whether its containers would still accept their
 * own contents, by size and by tags. Refusals are gathered over all places, so one failure names
 * them all.
 */
namespace Quarn.Tests;

/// <summary>Bags and boxes take what a child packs into them.</summary>
public sealed class PackingTests
{
    [Fact]
    public void Every_container_of_the_town_takes_back_what_it_held()
    {
        using var game = new TestGame();
        List<string> refusals = [];
        foreach (var place in Titles.OfPlaces(TestGame.Shipped))
        {
            game.Robot.Play($"goto \"{place}\"");
            // Inactive nodes are walked too; OfType drops the nulls of nodes without a Container.
            var containers = Game.Scenes.Active.Roots.SelectMany(root => root.Walk(includeInactive: true))
                .Select(node => node.Get<Container>()).OfType<Container>().ToList();
            refusals.AddRange(
                from container in containers
                from item in container.Contents
                where !ContainerSearch.IsBigEnough(container, item) || !item.Attachable.HasAllowingTagSet(container)
                select $"{place}: {container.Node.Path} no longer takes {item.Node.AuthoredName}");
        }
        Assert.Empty(refusals);
    }
}
