namespace Quarn.Places;

/// <summary>What a puzzle hides is found nowhere else: not in the creator, and not lying about in the same place.</summary>
sealed class PrizeCheck : IPlaceCheck
{
    /// <summary>All things below a node with this tag are prizes.</summary>
    const string PrizesTag = "Prizes";

    public void Check(CheckedPlace place)
    {
        var things = place.All<Item>().ToLookup(item => IsPrize(item.Node));
        var offered = CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().OfType<WornFeatureAsset>()
            .Where(feature => feature.Metadata.IsAvailableInCharacterCreator).Select(feature => feature.Name).ToHashSet();
        foreach (var prize in things[true])
        {
            if (prize.Node.Template is not { } template) continue;

            if (offered.Contains(template.Name))
                place.Complain(
                    prize.Node, "This prize is free in the creator. Write IsAvailableInCharacterCreator: false in its look.");
            if (things[false].FirstOrDefault(item => item.Node.Template == template) is { } twin)
                place.Complain(prize.Node, $"This prize can also be had without the puzzle: {twin.Node.Path}.");
        }
    }

    static bool IsPrize(Node? node) => node is not null && (node.Tag == PrizesTag || IsPrize(node.Parent));
}
