namespace Quarn.Locations;

/// <summary>For places with a forest.</summary>
public sealed class ResourcePackageForest : ResourcePackage<ResourcePackageForest>
{
    [Authored] public SoundClip? Sfx_MysterySparkle;

    [Authored] public Template? Pfx_MysteryPoofOnceBig;
}
