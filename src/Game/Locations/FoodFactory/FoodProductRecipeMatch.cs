namespace Quarn.Locations;

/// <summary>Which of a recipe's ingredients were found, and in what.</summary>
public sealed class FoodProductRecipeMatch(FoodProductRecipe recipe)
{
    public FoodProductRecipe Recipe => recipe;

    /// <summary>For each ingredient, the item that is of its kind.</summary>
    public Item?[] IngredientMatches { get; } = new Item?[FoodProductRecipe.MostIngredients];

    /// <summary>What a run takes away. An item that serves for both ingredients is listed twice.</summary>
    public List<Item> ItemsToSuck { get; } = [];

    public int MatchCount => IngredientMatches.Count(static item => item.Exists());

    public bool IsFullMatch => MatchCount == recipe.Ingredients.Length;
}
