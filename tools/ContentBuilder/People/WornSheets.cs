/*
 * Opens the built pack in a game and paints a sheet of headwear, one of clothes and one for each
 * accessory category. Write picks a small cast once; its local Save then narrows the things by the
 * word, dresses each wearer in each thing and hands the rows to FigureSheet. The pack must exist
 * by then, and the game stays open until the last sheet is saved.
 */
using Quarn.Characters;
using Quarn.Objects;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.ContentBuilder;

/// <summary>Contact sheets of everything that can be worn. A column shows one thing on all ages and on creatures.</summary>
static class WornSheets
{
    /// <param name="word">Only what has this in its name.</param>
    public static int Write(Project project, string word)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")));
        // Hats and masks come off first, so that only the thing on show is worn. The key is true
        // for those without clothing, who count as creatures here, and false for people.
        var cast = Game.Content.Templates.Where(template => template.Root.Get<Character>() is not null).Select(Model.Of)
            .Select(model => model.With(Category.Hat, null).With(Category.Mask, null))
            .ToLookup(model => model.Look.ClothingID == FeatureId.None);
        var people = cast[false].Where(HasHair).DistinctBy(model => model.Look.Age).ToList();
        List<Model> everybody = [.. people, .. cast[true].DistinctBy(model => (model.Look.EarsID, HasHair(model)))];

        // Headwear are items with templates of their own, worn by name, while the other sheets
        // show character features.
        Save("headwear", Framing.Bust, everybody, Game.Content.Templates.Where(IsHeadwear), thing => thing.Name,
            static (model, thing) => model with { Wears = thing.Name });
        var categories = Enum.GetValues<Category>();
        // Clothes go on people alone; accessories are tried on creatures too.
        foreach (var category in categories.Where(category => category is Category.Clothes || category.IsAccessory()))
            Save($"{category}", Framing.Whole, category is Category.Clothes ? people : everybody,
                CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().Where(feature => feature.Category == category),
                feature => feature.Name, (model, feature) => model.With(category, feature));
        return 0;

        void Save<T>(
            string name, Framing framing, List<Model> wearers,
            IEnumerable<T> things, Func<T, string> nameOf, Func<Model, T, Model> dress)
        {
            var named = things.Where(thing => nameOf(thing).Contains(word, StringComparison.OrdinalIgnoreCase)).ToList();
            // A word that matches nothing in a category leaves that sheet unwritten.
            if (named is []) return;

            // Only features are sorted out by age; a headwear template goes on every wearer.
            FigureSheet.Save(project, $"worn-{name}", framing,
                wearers.Select(model => named
                    .Where(thing => thing is not CharacterFeatureAsset feature || feature.Fits(model.Look.Age))
                    .Select(thing => dress(model, thing) with { Name = nameOf(thing) })));
        }
    }

    static bool HasHair(Model model) => model.Look.HairID != FeatureId.None;

    /// <summary>
    /// Pets are left out even if they can sit on a head.
    /// </summary>
    static bool IsHeadwear(Template template) =>
        template.Root.Get<Item>() is { IsPet: false, Attachable: { } thing } && (thing.AttachToHead || thing.AttachToFace);
}
