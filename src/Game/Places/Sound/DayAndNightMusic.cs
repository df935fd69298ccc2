namespace Quarn.Places;

/// <summary>
/// Two tunes that run in step and blend as the sky turns, and fall silent for a radio. The next scene's tunes go on from there.
/// </summary>
public sealed class DayAndNightMusic : MapMusic, ILateUpdate
{
    [Authored] public SoundSource DaySource = null!;
    [Authored] public SoundSource NightSource = null!;

    const float HeardFromVolume = 0.1f;
    const float SecondsToGiveWay = 0.5f, SecondsToReturn = 2f;

    float fadeIn;
    float share = 1f; // What other music leaves of this one.

    static ref float MusicTime => ref Game.State<Position>().Seconds;

    protected override void Start()
    {
        DaySource.Clip?.Preload();
        NightSource.Clip?.Preload();
        Source = DaySource;
        base.Start();
        fadeIn = Maths.Nearly(MusicTime, 0f) ? 1f : 0f;
        SetVolumes();
    }

    public void LateUpdate(float dt)
    {
        fadeIn = Maths.Clamp01(fadeIn + dt);
        share = Maths.Clamp01(share + (IsOtherMusicHeard() ? -dt / SecondsToGiveWay : dt / SecondsToReturn));
        SetVolumes();
        if (Source is { IsPlaying: true, Volume: > HeardFromVolume }) MusicTime = Source.Time;
    }

    protected override void KeepPlaying()
    {
        var other = Source == DaySource ? NightSource : DaySource;
        if (!AudioManager.AllowedToPlayMusic() || TempDisabled) other.Stop();
        if (!AudioManager.AllowedToPlayMusic()) Source.Stop();
        else if (!TempDisabled)
        {
            if (!Source.IsPlaying) PlayFrom(Source, MusicTime);
            if (!other.IsPlaying) PlayFrom(other, Source.Time);
        }
    }

    static void PlayFrom(SoundSource source, float seconds)
    {
        if (source.Clip is not { } clip) return;

        source.Time = seconds % clip.Length;
        source.Play();
    }

    static bool IsOtherMusicHeard()
    {
        var sounds = AudioManager.AllActiveParams;
        for (var i = 0; i < sounds.Count; i++)
        {
            if (sounds[i] is not { Clip.Beats: > 0, Source: { IsPlaying: true } source }) continue;

            var (left, right) = source.VolumeInEars;
            if (left + right > HeardFromVolume) return true;
        }

        return false;
    }

    void SetVolumes()
    {
        Source = Sun.IsDay ? DaySource : NightSource;
        DaySource.Volume = MaxVolume * (1f - Sun.DayToNight) * fadeIn * share;
        NightSource.Volume = MaxVolume * Sun.DayToNight * fadeIn * share;
    }

    sealed class Position
    {
        public float Seconds;
    }
}
