namespace Quarn.Substances;

/// <summary>The shapes of all stains, and the splash that comes with one.</summary>
public sealed class StainSettings : Asset, IChecksContent
{
    /// <summary>Saves hold the index of a stain's sprite, so new ones go at the end.</summary>
    [Authored] public Sprite[] DefaultSprites = [];

    [Authored] public Template? Particles;

    public static StainSettings Instance => Game.Content.Settings<StainSettings>("Prefabs/System/Stains/StainSettings");

    public void CheckContent(Action<string> complain)
    {
        if (DefaultSprites.DistinctBy(sprite => sprite.Mesh.Submeshes[0].Material).Count() != 1)
            complain("Stains are drawn in one go, so they need sprites that all come from one sheet.");
    }
}
