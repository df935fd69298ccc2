namespace Quarn.Characters;

/// <summary>One thing that a look can choose: a nose, an arm, a haircut.</summary>
public class CharacterFeatureAsset : Asset, IChecksContent
{
    [Authored] public CharacterFeatureCategoryEnum Category;
    [Authored] public MeshAnimationAsset? FrontAnimation;

    /// <summary>A second layer further back: hair behind the head, a beard behind the mouth, a tail.</summary>
    [Authored] public MeshAnimationAsset? BackAnimation;

    [Authored] public FeatureMetadata Metadata = new();

    /// <summary>
    /// By default the CRC-32 of the name. Give a renamed feature its old ID, so that saved looks still find it.
    /// </summary>
    [Authored]
    public int ID
    {
        get => field != 0 ? field : field = (int)Crc32.Of(Name);
        set;
    }

    public virtual string GetSubcategoryString() => "";

    public virtual void CheckContent(Action<string> complain)
    {
        if (new FeatureId(ID) == FeatureId.Clear) complain("The ID -1 means \"take the feature away\". Give it another.");
        if (CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(new(ID)) is { } first && first != this)
            complain($"Two assets with the same ID {ID}: {Name} and {first.Name}");
    }
}

/// <summary>Who may choose a feature.</summary>
public sealed class FeatureMetadata
{
    [Authored] public bool IsAvailableInCharacterCreator = true;
    [Authored] public bool IsAvailableForBabies = true;
    [Authored] public bool IsAvailableForAdults = true;
}
