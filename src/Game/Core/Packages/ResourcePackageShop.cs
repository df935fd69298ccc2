namespace Quarn.Core;

/// <summary>For places with shopping carts.</summary>
public sealed class ResourcePackageShop : ResourcePackage<ResourcePackageShop>
{
    [Authored] public SoundClip? Sfx_CartDudeCrash;
    [Authored] public SoundClip? Sfx_CartDudeLoading;
}
