/*
 * Looks gifts up by name and picks each one's wrapping from its own unique one or from the list
 * for its rarity and kind. CheckContent reports the gaps in the content that would make those
 * lookups fail.
 */
namespace Quarn.Gifts;

/// <summary>All gifts of the game, and the wrappings that they come in.</summary>
public sealed class GiftLibrary : Asset, IChecksContent
{
    [Authored] public Template[] CommonWrappings = [], CommonWrappingsPet = [];
    [Authored] public Template[] LegendaryWrappings = [], LegendaryWrappingsPet = [];
    [Authored] public Template[] ChristmasWrappings = [], ChristmasWrappingsPet = [];
    [Authored] public List<Gift> Gifts = [];

    public static GiftLibrary Instance => Game.Content.Settings<GiftLibrary>(nameof(GiftLibrary));

    /// <summary>
    /// Built on first use and then kept, so later changes to Gifts are not seen. Two gifts of one
    /// name make it throw.
    /// </summary>
    Dictionary<string, Gift> ById => field ??= Gifts.ToDictionary(gift => gift.Name);

    public bool Contains(string giftId) => ById.ContainsKey(giftId);

    public Gift? GetGift(string giftID)
    {
        // An unknown id is logged and gives null, which callers must handle.
        if (!Contains(giftID)) Log.Warning($"Trying to claim gift with id {giftID} that doesn't exist");
        return ById.GetValueOrDefault(giftID);
    }

    /// <summary>The same wrapping in every run.</summary>
    public Template GetWrappingForID(string giftID, bool isPet)
    {
        // Throws for an unknown id, so GiftBehaviour asks Contains first.
        var gift = ById[giftID];
        if (gift.OptionalUniqueWrapping is { } unique) return unique;

        var choices = WrappingsFor(gift.Rarity, isPet);
        var isChosen = gift.Wrapping >= 0 && gift.Wrapping < choices.Length;
        // With three choices, Wrapping 1 takes the second, while 7 or -1 only seeds the pick.
        // Gifts with the same number and list therefore get the same wrapping.
        return isChosen ? choices[gift.Wrapping] : new Chance(seed: gift.Wrapping).Pick(choices);
    }

    public void CheckContent(Action<string> complain)
    {
        foreach (var rarity in Enum.GetValues<Gift.GiftRarity>())
            if (WrappingsFor(rarity, isPet: false) is [] || WrappingsFor(rarity, isPet: true) is [])
                complain($"{rarity} gifts need a wrapping, and one for pets.");
        if (Gifts.Distinct().Count() < Gifts.Count) complain("A gift is listed twice.");
    }

    /// <summary>
    /// A new rarity needs an arm here; until then CheckContent, which tries every value, throws.
    /// </summary>
    Template[] WrappingsFor(Gift.GiftRarity rarity, bool isPet) => rarity switch
    {
        Gift.GiftRarity.Common => isPet ? CommonWrappingsPet : CommonWrappings,
        Gift.GiftRarity.Legendary => isPet ? LegendaryWrappingsPet : LegendaryWrappings,
        Gift.GiftRarity.Christmas => isPet ? ChristmasWrappingsPet : ChristmasWrappings,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity)),
    };
}
