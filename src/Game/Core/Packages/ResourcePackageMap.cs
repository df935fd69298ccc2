/*
 * Holds sound references for the globe map, reached through the inherited Instance, which gives
 * null when the active scene lacks this package.
 */
namespace Quarn.Core;

/// <summary>For the globe map.</summary>
public sealed class ResourcePackageMap : ResourcePackage<ResourcePackageMap>
{
    [Authored] public RandomizedAudioClip? TapLocation;
    [Authored] public RandomizedAudioClip? ReleaseLocation;

    [Authored] public SoundClip? SelectLocation;
    [Authored] public SoundClip? GUIButtonBack;
    [Authored] public SoundClip? GUIButtonReset;
    [Authored] public SoundClip? EnterLocation;
}
