namespace Quarn.Characters;

/// <summary>All swatches that the settings describe, in the order in which they were written.</summary>
public sealed class AvatarColorSwatchHub
{
    readonly List<AvatarColorSwatch> swatches;

    AvatarColorSwatchHub(ContentLibrary content) => swatches = [.. content.AllSettings<AvatarColorSwatch>()];

    public IReadOnlyList<AvatarColorSwatch> Items => swatches;

    public static AvatarColorSwatchHub GetSharedInstance() =>
        Game.Content.Shared(static content => new AvatarColorSwatchHub(content));

    public AvatarColorSwatch? FindByID(int id) => swatches.Find(swatch => swatch.ID == id);
}
