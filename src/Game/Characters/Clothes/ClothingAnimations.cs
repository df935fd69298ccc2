namespace Quarn.Characters;

/// <summary>What a set of clothes puts on its wearer. Any piece may be missing; the default is to wear nothing.</summary>
public readonly record struct ClothingAnimations(
    MeshAnimationAsset? ShirtFrontAnimation,
    MeshAnimationAsset? ShirtBackAnimation,
    MeshAnimationAsset? LeftSleeveAnimation,
    MeshAnimationAsset? RightSleeveAnimation,
    MeshAnimationAsset? LeftPantAnimation,
    MeshAnimationAsset? RightPantAnimation,
    bool HidesLegs);
