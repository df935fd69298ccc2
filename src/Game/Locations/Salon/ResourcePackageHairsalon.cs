namespace Quarn.Locations;

/// <summary>For places with a hair machine.</summary>
public sealed class ResourcePackageHairsalon : ResourcePackage<ResourcePackageHairsalon>
{
    [Authored] public SoundClip? HairmachineScroll;
}
