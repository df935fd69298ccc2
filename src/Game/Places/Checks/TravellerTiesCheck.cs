namespace Quarn.Places;

/// <summary>What can travel is made apart from its place, so the place can neither point at it nor add parts to it.</summary>
sealed class TravellerTiesCheck : IPlaceCheck
{
    public void Check(CheckedPlace place)
    {
        // As authored: what components have found for themselves since they were created does not count.
        var tree = Game.Content.AuthoredTree(place.Title);
        foreach (var component in tree.GetAllInChildren<Component>(includeInactive: true))
        {
            foreach (var (field, target) in ContentCheck.ReferencesOf(component))
            {
                if (TravellerOf(target) is not { } traveller || traveller == TravellerOf(component.Node)) continue;

                place.Complain(component.Node, $"{component.GetType().Name}.{field} points at {traveller.Name}, "
                    + "which can travel, so it would be empty in play. "
                    + $"Use a field of the type {nameof(ThingReference)}, or fix the thing with movable: false.");
            }
        }

        foreach (var node in tree.Walk(includeInactive: true))
        {
            if (TravellerOf(node) is not { } traveller || traveller == node) continue;

            var isWrittenInThePlace = node.Source != traveller.Source;
            if (isWrittenInThePlace && Override.AllOf(node).Contains(new("", "under")))
                place.Complain(node, $"It would not travel with {traveller.Name}. Write it into that one's template.");
        }
    }

    // The nearest thing at or above the node that is made from a record of its own.
    static Node? TravellerOf(Node node)
    {
        var thing = ComponentContainer.GetBaseObjectForTransform(node);
        while (thing is { MySaveState.IsSaved: false }) thing = ComponentContainer.GetBaseObjectForTransform(thing.Node.Parent);
        return thing is not null && DefaultStates.IsLeftOut(thing.Node) ? thing.Node : null;
    }
}
