namespace Quarn.Characters;

public enum CharacterClothesCategoryEnum { Cold, Comfy, Dresses, Fantasy, Professions, Sporty, Suits, Sweaters, Tshirts }

/// <summary>A set of clothes. It is cut for babies, or else once each for kids, adults and old people.</summary>
public sealed class CharacterFeatureClothesAsset : WornFeatureAsset
{
    [Authored] public CharacterClothesCategoryEnum ClothesCategory;
    [Authored] public Clothing.ClothesTagEnum ClothesTag;

    /// <summary>How the names of its drawings begin: "Playset/raincoat" for "Playset/raincoat-kid-shirt" and the rest.</summary>
    [Authored] public string Drawings = "";

    public CharacterFeatureClothesAsset() => (Category, ForBabies) = (CharacterFeatureCategoryEnum.Clothes, false);

    [Authored]
    public bool ForBabies
    {
        get => Metadata.IsAvailableForBabies;
        set => (Metadata.IsAvailableForBabies, Metadata.IsAvailableForAdults) = (value, !value);
    }

    public override string GetSubcategoryString() => ClothesCategory.ToString();

    public override void CheckContent(Action<string> complain)
    {
        foreach (var age in FittingAges)
            if (ClothesPool.Of(Game.Content).GetClothingAnimations(this, age) is null)
                complain($"Clothes {Name} is missing pool version of itself! There is no \"{Drawings}-{Word(age)}-shirt\".");
        base.CheckContent(complain);
    }
}
