/*
 * Holds the templates, animations and sounds for water, each null until authored. Unlike the other
 * packages it hides the inherited Instance with one that goes straight to Find, so callers may use
 * a null result as a plain test for water. Only access through this class's name gets that; the
 * base's own Instance still logs an error.
 */
namespace Quarn.Core;

/// <summary>For places with water.</summary>
public sealed class ResourcePackageWater : ResourcePackage<ResourcePackageWater>
{
    [Authored] public Template? WaterLine;
    [Authored] public Template? SplashRipple;
    [Authored] public Template? DragRipples;
    [Authored] public Template? WaterLineDetach;
    [Authored] public Template? PfxDragSplashing;
    [Authored] public Template? PfxSplash;
    [Authored] public Template? PfxSinkingBubbles;
    [Authored] public Template? PfxTrailBubbles;
    [Authored] public Template? PfxWaterPoof;
    [Authored] public Template? PfxSinkingBubblesSort;

    [Authored] public MeshAnimationAsset? WaterLineDefault;
    [Authored] public MeshAnimationAsset? WaterLineDrag;

    [Authored] public SoundClip? DropInWaterHard;
    [Authored] public SoundClip? DropInWaterLight;
    [Authored] public SoundClip? PickUpFromWater;
    [Authored] public SoundClip? PickUpFromWaterBottom;
    [Authored] public SoundClip? JarFill;

    [Authored] public AudioParameters? DragSoundLoop;

    /// <summary>Null, without an error, in a place without water.</summary>
    public static new ResourcePackageWater? Instance => Find();
}
