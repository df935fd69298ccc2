namespace Quarn.Places;

/// <summary>One background sound by day and another at night. The scene's <see cref="Sun"/> cross-fades them.</summary>
/// <remarks>The <see cref="AudioParams"/> on its node says how loud they are, and how far they carry.</remarks>
public sealed class AmbienceDayAndNight : Component
{
    [Authored] public SoundClip? DayAmbienceClip;
    [Authored] public SoundClip? NightAmbienceClip;

    const int Priority = 30;

    /// <summary>The sound for the current time of day.</summary>
    public AudioParams? Current { get; private set; }

    public void Init(bool isDay)
    {
        if (GameManager.IsLowEndDevice) DayAmbienceClip = NightAmbienceClip = null;
        DayAmbienceClip?.Preload();
        NightAmbienceClip?.Preload();
        Current = GetAudioParams(isDay);
        AudioManager.Play(Current);
    }

    public void CrossFade(bool isDay, float rotationTime)
    {
        AudioManager.FadeClipToVolume(Current, 0f, rotationTime, stop: true);
        Current = GetAudioParams(isDay);
        var volume = Current.Parameters.Volume;
        Current.Parameters.Volume = 0f;
        AudioManager.Play(Current, allowDuplicates: true);
        AudioManager.FadeClipToVolume(Current, volume, rotationTime);
    }

    public AudioParams GetAudioParams(bool isDay)
    {
        var sound = AudioParams.CreateCopy(Node.Need<AudioParams>());
        sound.Parameters.Clip = isDay ? DayAmbienceClip : NightAmbienceClip;
        sound.Parameters.Priority = Priority;
        return sound;
    }
}
