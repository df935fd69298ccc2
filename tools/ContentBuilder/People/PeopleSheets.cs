/*
 * Takes the characters from the built pack, varies their looks, poses and expressions, and hands
 * the rows to FigureSheet. The rows are lazy queries that only describe models: a figure appears
 * when FigureSheet paints its cell, and the rows of a sheet that the words leave out are never
 * gone through. Write keeps the game open until the last sheet is saved, because the models pose
 * in it.
 */
using Quarn.Characters;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.ContentBuilder;

/// <summary>Contact sheets of the cast and of all that a look can choose, put together by the game's own rig.</summary>
static class PeopleSheets
{
    static readonly Pose[] WithThings =
    [
        new(Right: "Teddy"), new(Left: "Red book"), new(Right: "Lulu"), new(Left: "Lulu", Right: "Red cup"),
        new(Right: "Cat"),
        new(On: "Big sofa", Right: "Red ball"), new(On: "Toilet"), new(On: "Rocking horse"), new(On: "Potty"),
        new(On: "Pink bed", Left: "Teddy"), new(On: "Pink bed", Right: "Bunny"),
        new(On: "Big sofa", Left: "Lulu", Right: "Red cup"), new(On: "Big sofa", Left: "Red cup", Right: "Lulu"),
        new(On: "Pony", Left: "Teddy"), new(On: "Pony", Right: "Teddy"),
        new(On: "Pony", Left: "Cat"), new(On: "Pony", Right: "Cat"),
    ];

    static readonly Category[] NeededByEveryFace =
        [Category.Eyes, Category.Eyebrows, Category.Mouth, Category.Nose, Category.Blush];

    static readonly Category[] FaceFeatures =
        [.. NeededByEveryFace, Category.Freckles, Category.Wrinkles, Category.Beard];

    /// <param name="words">Only sheets whose name has one of these; none means all.</param>
    public static int Write(Project project, string[] words)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")));
        var cast = Game.Content.Templates.Where(template => template.Root.Get<Character>() is not null).Select(Model.Of)
            .Where(model => model.Look.HairID != FeatureId.None).ToList(); // The bare builds have no hair.
        var people = cast.Where(model => model.Look.ClothingID != FeatureId.None).ToList();
        // With renames the model after the feature, here to "none", so the person's own name is
        // put back.
        var ages = people.DistinctBy(model => model.Look.Age)
            .Select(model => model.With(Category.Mask, null).With(Category.Hat, null) with { Name = model.Name }).ToList();

        Save("cast", Framing.Whole, InAllPoses(cast));
        Save("cast-faces", Framing.Face, WithAllExpressions(cast));
        Save("faces", Framing.Face, WithAllExpressions(EveryFaceFeature(people)));
        // The cast must hold a character with hair but without clothes, or First throws.
        var creature = cast.First(model => model.Look.ClothingID == FeatureId.None);
        var laden = ages.Append(creature).Select(model => WithThings.Select(pose => model with { Pose = pose }));
        // Each row is one model in all 17 poses, which at 9 cells a page makes two pages.
        Save("things", Framing.Whole, laden);
        Save("limbs", Framing.Whole, InAllPoses(ages.SelectMany(EverySpecialLimb)));
        Save("finery", Framing.Whole, InAllPoses(ages.SelectMany(EveryFinery)));
        Save("hair", Framing.Bust, people.DistinctBy(model => model.Look.SkinColor).Select(model => Every(Category.Hair, model)));
        // One row for each hair and one column for each hat or mask, on the second age found, so
        // the people must cover at least two ages. The label names the hat or mask, as that is set
        // last.
        foreach (var worn in (Category[])[Category.Hat, Category.Mask])
            Save($"{worn}s", Framing.Bust, Every(Category.Hair, ages[1]).Select(model => Every(worn, model)));
        foreach (var model in ages) Save($"clothes-{model.Look.Age}", Framing.Whole, InAllPoses(EveryOutfit(model)));
        return 0;

        void Save(string name, Framing framing, IEnumerable<IEnumerable<Model>> rows)
        {
            // The words are compared with the name before it gets its prefix: "faces" saves both
            // faces and cast-faces, and "hat" saves Hats.
            if (words.Length > 0 && !words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase))) return;

            FigureSheet.Save(project, $"people-{name}", framing, rows);
        }
    }

    /// <summary>
    /// One row for each pose, so that the poses of one person stand below each other in a column.
    /// </summary>
    static IEnumerable<IEnumerable<Model>> InAllPoses(IEnumerable<Model> row) =>
        Pose.All.Select(pose => row.Select(model => model with { Pose = pose }));

    static IEnumerable<IEnumerable<Model>> WithAllExpressions(IEnumerable<Model> row) =>
        Enum.GetValues<FaceExpressionEnum>().Select(face => row.Select(model => model with { Expression = face }));

    static CharacterFeatureAsset[] All(Category category) =>
        [.. CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().Where(feature => feature.Category == category)];

    static IEnumerable<Model> Every(Category category, Model model) =>
        All(category).Select(feature => model.With(category, feature));

    static IEnumerable<Model> EveryOutfit(Model model) => All(Category.Clothes)
        .Where(clothes => clothes.Fits(model.Look.Age)).Select(clothes => model.With(Category.Clothes, clothes));

    /// <summary>A special arm and a special leg at a time, on alternate sides.</summary>
    static IEnumerable<Model> EverySpecialLimb(Model model) => All(Category.ArmLeft).Where(arm => arm.RollsUpClothes)
        .Zip(All(Category.LegLeft).Where(leg => leg.RollsUpClothes))
        .Select((limbs, i) => model
            .With(i % 2 == 0 ? Category.ArmLeft : Category.ArmRight, limbs.First)
            .With(i % 2 == 0 ? Category.LegRight : Category.LegLeft, limbs.Second));

    /// <summary>The first of each kind of accessory together, then the second of each, and so on.</summary>
    static IEnumerable<Model> EveryFinery(Model model)
    {
        // The longest kind decides how many models there are; a shorter one is set to none after
        // its last feature.
        var kinds = Enum.GetValues<Category>().Where(category => category.IsAccessory()).ToList();
        return Enumerable.Range(0, kinds.Max(kind => All(kind).Length)).Select(i => kinds.Aggregate(model, (dressed, kind) =>
        {
            // A kind without features of its own borrows those of the other side.
            var features = All(kind) is [_, ..] own ? own : All(kind.TryGetOtherSideOfCharacterFeature());
            return dressed.With(kind, features.ElementAtOrDefault(i));
        }));
    }

    /// <summary>The first of each kind of feature on one face, the second of each on the next, and so on.</summary>
    static IEnumerable<Model> EveryFaceFeature(List<Model> people) =>
        Enumerable.Range(0, FaceFeatures.Max(category => All(category).Length)).Select(i =>
        {
            // People take turns from the last to the first: of three, faces 0, 1 and 2 get the
            // third, second and first, and face 3 the third again.
            var person = people[^(1 + i % people.Count)];
            var face = FaceFeatures.Aggregate(person, (model, category) => model.With(category, NthOf(category, i)));
            // Eyes start again from the first when they run out, so there is a name for every i,
            // provided that the game has at least one pair.
            return face with { Name = NthOf(Category.Eyes, i)!.Name };
        });

    // Features that every face needs start again from the first when they run out; the others are then left off.
    static CharacterFeatureAsset? NthOf(Category category, int index) =>
        All(category).ElementAtOrDefault(NeededByEveryFace.Contains(category) ? index % All(category).Length : index);
}
