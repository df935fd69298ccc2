namespace Quarn.Characters;

/// <summary>One thing that a look can choose: a nose, an arm, a haircut.</summary>
public class CharacterFeatureAsset : Asset, IChecksContent
{
    static readonly AgeSetting[] Ages = [AgeSetting.Baby, AgeSetting.Kid, AgeSetting.Adult, AgeSetting.Old];

    [Authored] public CharacterFeatureCategoryEnum Category;
    [Authored] public MeshAnimationAsset? FrontAnimation;

    /// <summary>A second layer further back: hair behind the head, a beard behind the mouth, a tail.</summary>
    [Authored] public MeshAnimationAsset? BackAnimation;

    /// <summary>
    /// In place of a front animation, for a part that is drawn once for each age and, if a limb, for each side:
    /// "Playset/arm" stands for "Playset/kid-arm-left" and the rest.
    /// </summary>
    [Authored] public string? DrawnByAge;

    /// <summary>A limb that wants to be seen: the sleeve or trouser leg over it is rolled up, and the shoe left off.</summary>
    [Authored] public bool RollsUpClothes;

    /// <summary>Of ears: the frame in which earrings hang on their lobes.</summary>
    [Authored] public int EarringFrame;

    [Authored] public FeatureMetadata Metadata = new();

    readonly Dictionary<(AgeSetting, DirectionX), MeshAnimationAsset> fronts = [];

    /// <summary>It follows from the name. A renamed feature writes its old id here, for the sake of saved looks.</summary>
    [Authored]
    public int ID
    {
        get => field != 0 ? field : field = (int)Crc32.Of(Name);
        set;
    }

    public FeatureId FeatureId => new(ID);

    protected IEnumerable<AgeSetting> FittingAges => Ages.Where(Fits);

    public bool Fits(AgeSetting age) =>
        age == AgeSetting.Baby ? Metadata.IsAvailableForBabies : age != AgeSetting.None && Metadata.IsAvailableForAdults;

    /// <param name="side">Of a limb; None for any other part.</param>
    public MeshAnimationAsset? FrontFor(AgeSetting age, DirectionX side)
    {
        if (DrawnByAge is null) return FrontAnimation;
        if (fronts.TryGetValue((age, side), out var known)) return known;

        var name = DrawnByAge.Replace("/", $"/{Word(age)}-") + (side == DirectionX.None ? "" : $"-{Word(side)}");
        return fronts[(age, side)] = MeshAnimationAsset.FromText(name, Game.Content);
    }

    public virtual string GetSubcategoryString() => "";

    public virtual void CheckContent(Action<string> complain)
    {
        if (FeatureId == FeatureId.Clear) complain("The ID -1 means \"take the feature away\". Give it another.");
        if (CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(FeatureId) is { } first && first != this)
            complain($"Two assets with the same ID {ID}: {Name} and {first.Name}");

        // Asking for a drawing that is missing is a content mistake.
        DirectionX[] sides = Category.Side() == DirectionX.None ? [DirectionX.None] : [DirectionX.Left, DirectionX.Right];
        foreach (var age in FittingAges)
            foreach (var side in sides) FrontFor(age, side);
    }

    /// <summary>An age or a side as the names of drawings spell it.</summary>
    internal static string Word(Enum value) => value.ToString().ToLowerInvariant();
}

/// <summary>Who may have a feature. Kids and old people count as adults.</summary>
public sealed class FeatureMetadata
{
    [Authored] public bool IsAvailableInCharacterCreator = true;
    [Authored] public bool IsAvailableForBabies = true;
    [Authored] public bool IsAvailableForAdults = true;
}
