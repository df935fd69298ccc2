using Quarn.Characters;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.ContentBuilder;

/// <summary>Contact sheets of the cast and of all that a look can choose, put together by the game's own rig.</summary>
static class PeopleSheets
{
    static readonly Category[] NeededByEveryFace =
        [Category.Eyes, Category.Eyebrows, Category.Mouth, Category.Nose, Category.Blush];

    static readonly Category[] FaceFeatures =
        [.. NeededByEveryFace, Category.Freckles, Category.Wrinkles, Category.NoseAccessory, Category.Beard];

    public static int Write(Project project)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")));
        var cast = Game.Content.Templates
            .Where(template => template.Root.Get<CharacterPartHelper>() is not null).Select(Model.Of).ToList();
        var people = cast.Where(model => model.Look.ClothingID != FeatureId.None).ToList();

        Save("cast", Framing.Whole, InAllPoses(cast));
        Save("cast-faces", Framing.Face, WithAllExpressions(cast));
        Save("faces", Framing.Face, WithAllExpressions(EveryFaceFeature(people)));
        Save("hair", Framing.Bust, people.DistinctBy(model => model.Look.SkinColor).Select(model => Every(Category.Hair, model)));
        foreach (var model in people.DistinctBy(model => model.Look.Age))
            Save($"clothes-{model.Look.Age}".ToLowerInvariant(), Framing.Whole, InAllPoses(EveryOutfit(model)));
        return 0;

        void Save(string name, Framing framing, IEnumerable<IEnumerable<Model>> rows)
        {
            var file = $"out/sheets/people-{name}.png";
            new Folder(project.Root).Write(file, FigureSheet.Of([.. rows.Select(row => row.ToArray())], framing));
            Console.WriteLine(file);
        }
    }

    static IEnumerable<IEnumerable<Model>> InAllPoses(IEnumerable<Model> row) =>
        Pose.All.Select(pose => row.Select(model => model with { Pose = pose }));

    static IEnumerable<IEnumerable<Model>> WithAllExpressions(IEnumerable<Model> row) =>
        Enum.GetValues<FaceExpressionEnum>().Select(face => row.Select(model => model with { Expression = face }));

    static CharacterFeatureAsset[] All(Category category) =>
        [.. CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().Where(feature => feature.Category == category)];

    static IEnumerable<Model> Every(Category category, Model model) =>
        All(category).Select(feature => model.With(category, feature));

    static IEnumerable<Model> EveryOutfit(Model model) => All(Category.Clothes)
        .Where(clothes => ((CharacterFeatureClothesAsset)clothes).Fits(model.Look.Age))
        .Append(null)
        .Select(clothes => model.With(Category.Clothes, clothes));

    /// <summary>The first of each kind of feature on one face, the second of each on the next, and so on.</summary>
    static IEnumerable<Model> EveryFaceFeature(List<Model> people) =>
        Enumerable.Range(0, FaceFeatures.Max(category => All(category).Length)).Select(i =>
        {
            var person = people[^(1 + i % people.Count)];
            var face = FaceFeatures.Aggregate(person, (model, category) => model.With(category, NthOf(category, i)));
            return face with { Name = NthOf(Category.Eyes, i)!.Name };
        });

    // What every face needs is used again when it runs out.
    static CharacterFeatureAsset? NthOf(Category category, int index) =>
        All(category).ElementAtOrDefault(NeededByEveryFace.Contains(category) ? index % All(category).Length : index);
}
