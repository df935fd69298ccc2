namespace Quarn.Characters;

public enum CharacterClothesCategoryEnum { Cold, Comfy, Dresses, Fantasy, Professions, Sporty, Suits, Sweaters, Tshirts }

/// <summary>A set of clothes. It is cut for babies, or else once each for kids, adults and old people.</summary>
public sealed class CharacterFeatureClothesAsset : CharacterFeatureAsset
{
    [Authored] public CharacterClothesCategoryEnum ClothesCategory;

    /// <summary>How the names of its drawings begin: "Playset/raincoat" for "Playset/raincoat-kid-shirt" and the rest.</summary>
    [Authored] public string Drawings = "";

    [Authored] public bool ForBabies;

    /// <summary>The clothes' own legs are drawn in place of the wearer's.</summary>
    [Authored] public bool HidesLegs;

    public CharacterFeatureClothesAsset() => Category = CharacterFeatureCategoryEnum.Clothes;

    public bool Fits(AgeSetting age) => age != AgeSetting.None && ForBabies == (age == AgeSetting.Baby);

    public override string GetSubcategoryString() => ClothesCategory.ToString();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);

        // GetClothingAnimations throws for an age that has no drawings.
        foreach (var age in Enum.GetValues<AgeSetting>().Where(Fits))
            ClothesPool.Of(Game.Content).GetClothingAnimations(this, age);
    }
}
