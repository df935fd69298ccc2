namespace Quarn.Navigation;

/// <summary>Times a district's arrival. All curves run over seconds.</summary>
public sealed class ScaleUpDistrictSettings : Asset
{
    /// <summary>Seconds into the spreading at which scenery and houses begin to appear.</summary>
    [Authored] public float SubAnimationsStartTime;

    [Authored] public float LocationBuildBeginTime = 0.6f;
    [Authored] public float TimeBetweenLocations = 0.2f;

    /// <summary>The camera's offset. Both curves end at 0.</summary>
    [Authored] public Curve CameraRumbleX = new();

    [Authored] public Curve CameraRumbleY = new();

    /// <summary>The share of the district's width.</summary>
    [Authored] public Curve ScaleX = new();

    [Authored] public Template RumbleSmoke = null!;
    [Authored] public SoundClip? RumbleSound;
}
