namespace Quarn.Locations;

/// <summary>A kind of food or drink that a recipe needs, and its picture on a small screen.</summary>
public readonly record struct FoodProductIngredient(
    [property: Authored] CombineIDEnum CombineID,
    [property: Authored] Drawing SVGReference);

/// <summary>What the <see cref="FoodProductMachine"/> makes of one or two ingredients.</summary>
public sealed class FoodProductRecipe
{
    public const int MostIngredients = 2;

    [Authored] public FoodProductIngredient[] Ingredients = [];
    [Authored] public Template EndProductTemplateReference = null!;
    [Authored] public Drawing EndProductSVGReference = null!;

    /// <summary>Finds each ingredient in the first item that has it. One item may serve for both.</summary>
    public FoodProductRecipeMatch Match(IReadOnlyList<Item> items)
    {
        var match = new FoodProductRecipeMatch(this);
        foreach (var (slot, ingredient) in Ingredients.Index())
        {
            foreach (var item in items)
                if (Search(item, ingredient.CombineID) is { } find)
                {
                    match.IngredientMatches[slot] = find.Food;
                    match.ItemsToSuck.Add(find.Taken);
                    break;
                }
        }
        return match;
    }

    // Contents come first, then the foods in a sandwich, then the item itself. A plate stays, and a sandwich is taken whole.
    // A bowl of milk is taken whole too, unless an animal sits in it.
    static (Item Food, Item Taken)? Search(Item item, CombineIDEnum kind)
    {
        foreach (var container in item.MyContainers)
        {
            foreach (var content in container.Contents)
                if (content.IsLive && Search(content, kind) is { } find) return find;
        }

        if (item.Combine.IsSliceCombo)
        {
            foreach (var hidden in item.Combine.GetAllDeactivatedChildItems())
                if (hidden != item && Search(hidden, kind) is { } find) return (find.Food, item);
        }

        var isOfKind = item.LiquidHolder.LiquidComponent.CombineID == kind
            || (item.Combine.Enabled && item.Combine.CombineID == kind);
        return isOfKind && item.Trashable.CanBeThrownAway ? (item, item) : null;
    }
}
