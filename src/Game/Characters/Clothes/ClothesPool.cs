namespace Quarn.Characters;

/// <summary>The registry of clothes: which drawings each set puts on a wearer of each age.</summary>
public sealed class ClothesPool
{
    readonly Dictionary<(CharacterFeatureClothesAsset, AgeSetting), ClothingAnimations> registry = [];
    readonly SVGMeshResource shelf;

    ClothesPool(ContentLibrary content) => shelf = SVGMeshResource.Of(content);

    public static ClothesPool Of(ContentLibrary content) => content.Shared(static content => new ClothesPool(content));

    /// <summary><exception cref="ContentException">The clothes have no drawings for this age.</exception></summary>
    public ClothingAnimations GetClothingAnimations(CharacterFeatureClothesAsset clothes, AgeSetting age) =>
        registry.TryGetValue((clothes, age), out var known) ? known : registry[(clothes, age)] = Gather(clothes, age);

    ClothingAnimations Gather(CharacterFeatureClothesAsset clothes, AgeSetting age)
    {
        var cut = $"{clothes.Drawings}-{age.ToString().ToLowerInvariant()}";
        var shirt = Piece("shirt") ?? throw new ContentException(
            $"Clothes {clothes.Name} is missing pool version of itself! There is no \"{cut}-shirt\".");
        return new(shirt, Piece("back"), Piece("sleeve-left"), Piece("sleeve-right"), Piece("leg-left"), Piece("leg-right"),
            clothes.HidesLegs);

        MeshAnimationAsset? Piece(string name) =>
            shelf.FramesOf($"{cut}-{name}") is [_, ..] frames ? new() { Of = new(frames) } : null;
    }
}
