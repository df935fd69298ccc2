namespace Quarn.Locations;

public enum SuckingZonePlatformState { Off = 0, Success = 1, Error = 2 }

/// <summary>The light under the ingredients: green for what the machine can use, and red for what it cannot.</summary>
public sealed class SuckingZonePlatform : Component
{
    const float SecondsOfRed = 2f;

    [Authored] public Renderer SuckingZonePlatform_Success = null!, SuckingZonePlatform_Error = null!;
    [Authored] public PlayRandomClip AudioClip_SuckingZoneAccept = new(), AudioClip_SuckingZoneDenied = new();

    Tween? suckingPlatformDelayedState;

    [Reported] public SuckingZonePlatformState Light { get; private set; }

    public void SetSuckingZonePlatformState(SuckingZonePlatformState state, bool withSound = false)
    {
        suckingPlatformDelayedState?.Stop();
        Light = state;
        SuckingZonePlatform_Success.On = state == SuckingZonePlatformState.Success;
        SuckingZonePlatform_Error.On = state == SuckingZonePlatformState.Error;
        if (withSound && state == SuckingZonePlatformState.Success) AudioClip_SuckingZoneAccept.PlayAt(Node);
        if (withSound && state == SuckingZonePlatformState.Error) AudioClip_SuckingZoneDenied.PlayAt(Node);
    }

    /// <summary>Silently, and only if nothing else is shown first.</summary>
    public void TurnGreenSoon() => suckingPlatformDelayedState =
        this.CallAfter(SecondsOfRed, () => SetSuckingZonePlatformState(SuckingZonePlatformState.Success));
}
