namespace Quarn.Core;

/// <summary>For places with a field.</summary>
public sealed class ResourcePackageField : ResourcePackage<ResourcePackageField>
{
    [Authored] public SoundClip? Sfx_AttachTractor;

    [Authored] public Template? Pfx_RustyPoof;
}
