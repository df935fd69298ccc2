namespace Quarn.Characters;

/// <summary>What a set of clothes puts on its wearer. Any piece may be missing; the default is to wear nothing.</summary>
public readonly record struct ClothingAnimations(
    MeshAnimationAsset? ShirtFrontAnimation,
    MeshAnimationAsset? ShirtBackAnimation,
    LimbCover LeftSleeveAnimation,
    LimbCover RightSleeveAnimation,
    LimbCover LeftPantAnimation,
    LimbCover RightPantAnimation,
    bool HidesLegs);

/// <summary>A sleeve, or a trouser leg with its shoe.</summary>
public readonly record struct LimbCover(MeshAnimationAsset? Whole, MeshAnimationAsset? RolledUp)
{
    public MeshAnimationAsset? Over(CharacterFeatureAsset? limb) => limb is { RollsUpClothes: true } ? RolledUp : Whole;
}
