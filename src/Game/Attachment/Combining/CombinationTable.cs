namespace Quarn.Attachment;

/// <summary>One recipe: a food of the first one's kind and a food of the second's, in either order, become the result.</summary>
public sealed class CombineMap : IChecksContent
{
    [Authored] public Template? ComboObject1TemplateReference;
    [Authored] public Template? ComboObject2TemplateReference;
    [Authored] public Template? ResultTemplateReference;

    CombineIDEnum First => KindOf(ComboObject1TemplateReference);

    CombineIDEnum Second => KindOf(ComboObject2TemplateReference);

    public bool Needs(CombineIDEnum food) => food != CombineIDEnum.None && (food == First || food == Second);

    public bool IsMadeOf(IReadOnlySet<CombineIDEnum> foods) => foods.Contains(First) && foods.Contains(Second);

    public bool Matches(CombineIDEnum one, CombineIDEnum other) =>
        (First == one && Second == other) || (First == other && Second == one);

    public void CheckContent(Action<string> complain)
    {
        foreach (var food in new[] { ComboObject1TemplateReference, ComboObject2TemplateReference })
            if (KindOf(food) == CombineIDEnum.None)
                complain($"Both foods of a recipe need a kind of their own. Give \"{food?.Name}\" one as its \"food\".");
        if (ResultTemplateReference?.Root.Get<Item>() is null) complain("The result of a recipe must be an item.");
    }

    /// <summary>None for a dish too: all dishes share one kind, so a recipe can't ask for a certain one.</summary>
    static CombineIDEnum KindOf(Template? food) =>
        food?.Root.Get<Item>()?.Combine.CombineID is { } kind and not CombineIDEnum.Dish ? kind : CombineIDEnum.None;
}

/// <summary>Recipes. All tables of the settings together hold for the whole town, so a place may bring one of its own.</summary>
public sealed class CombinationTable : Asset
{
    [Authored] public CombineMap[] Combinations = [];

    public static IEnumerable<CombineMap> AllCombinations =>
        Game.Content.AllSettings<CombinationTable>().SelectMany(table => table.Combinations);

    public static Template? GetResult(Item item1, Item item2) =>
        AllCombinations.FirstOrDefault(recipe => recipe.Matches(item1.Combine.CombineID, item2.Combine.CombineID))
            ?.ResultTemplateReference;
}
