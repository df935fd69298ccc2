namespace Quarn.Characters;

/// <summary>The registry of clothes: which drawings each set puts on a wearer of each age.</summary>
public sealed class ClothesPool
{
    readonly Dictionary<(CharacterFeatureClothesAsset, AgeSetting), ClothingAnimations?> registry = [];
    readonly SVGMeshResource shelf;

    ClothesPool(ContentLibrary content) => shelf = SVGMeshResource.Of(content);

    public static ClothesPool Of(ContentLibrary content) => content.Shared(static content => new ClothesPool(content));

    /// <summary>Null when the clothes were not cut for this age.</summary>
    public ClothingAnimations? GetClothingAnimations(CharacterFeatureClothesAsset clothes, AgeSetting age) =>
        registry.TryGetValue((clothes, age), out var known) ? known : registry[(clothes, age)] = Gather(clothes, age);

    ClothingAnimations? Gather(CharacterFeatureClothesAsset clothes, AgeSetting age)
    {
        var cut = $"{clothes.Drawings}-{CharacterFeatureAsset.Word(age)}";
        if (!clothes.Fits(age) || Piece("shirt") is not { } shirt) return null;

        return new(shirt, Piece("back"), Sleeve("sleeve-left"), Sleeve("sleeve-right"), Pant("leg-left"), Pant("leg-right"),
            HidesLegs: clothes.ClothesTag == Clothing.ClothesTagEnum.HideLegs);

        // Over a special limb, a sleeve without a rolled drawing stays as it is, and such a leg piece is left out.
        LimbCover Sleeve(string name) => new(Piece(name), Piece($"{name}-rolled") ?? Piece(name));
        LimbCover Pant(string name) => new(Piece(name), Piece($"{name}-rolled"));

        MeshAnimationAsset? Piece(string name) =>
            shelf.FramesOf($"{cut}-{name}") is [_, ..] frames ? new() { Of = new(frames) } : null;
    }
}
