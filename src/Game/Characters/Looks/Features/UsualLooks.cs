namespace Quarn.Characters;

/// <summary>The builds and features that code falls back on.</summary>
public sealed class UsualLooks : Asset
{
    /// <summary>A figure of each age. It lends its measures, and its clothes to whoever has none that fit.</summary>
    [Authored] public Template Baby = null!, Kid = null!, Adult = null!, Old = null!;

    [Authored] public CharacterFeatureHairAsset StubbleHairFeature = null!, BaldHairFeature = null!;

    public Template TemplateFor(AgeSetting age) =>
        age switch { AgeSetting.Baby => Baby, AgeSetting.Kid => Kid, AgeSetting.Old => Old, _ => Adult };

    public CharacterFeatureClothesAsset ClothesFor(AgeSetting age)
    {
        var clothes = TemplateFor(age).Root.Need<CharacterPartHelper>().FeatureSet.ClothingID;
        return (CharacterFeatureClothesAsset)CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(clothes)!;
    }
}
