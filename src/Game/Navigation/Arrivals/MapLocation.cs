namespace Quarn.Navigation;

/// <summary>Marks the root of a house, which bounces to the music and can be built up on its plot.</summary>
public sealed class MapLocation : Component
{
    /// <summary>Null for the manager's.</summary>
    [Authored] public LocationAnimationSettings? AppearSettings;
}

/// <summary>How a house is built up inside its scaffold.</summary>
public sealed class LocationAnimationSettings : Asset
{
    [Authored] public MeshAnimationAsset FrontAnimation = null!;
    [Authored] public MeshAnimationAsset BackAnimation = null!;

    /// <summary>The frame of the front animation at which the back one begins.</summary>
    [Authored] public int BackAnimationFrameDelay;

    /// <summary>The frame of the front animation at which the house begins to grow.</summary>
    [Authored] public int BuildingScaleStartFrame;

    /// <summary>The house's scale over the seconds since it began to grow. Both curves end at 1.</summary>
    [Authored] public Curve BuildingScaleX = new();

    [Authored] public Curve BuildingScaleY = new();
    [Authored] public SoundClip? Audio;
}
