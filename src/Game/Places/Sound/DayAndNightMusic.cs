namespace Quarn.Places;

/// <summary>Two tunes that run in step and blend as the sky turns. The next scene's tunes go on from there.</summary>
public sealed class DayAndNightMusic : MapMusic, ILateUpdate
{
    [Authored] public SoundSource DaySource = null!;
    [Authored] public SoundSource NightSource = null!;

    const float HeardFromVolume = 0.1f;

    float fadeIn;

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

    void SetVolumes()
    {
        Source = Sun.IsDay ? DaySource : NightSource;
        DaySource.Volume = MaxVolume * (1f - Sun.DayToNight) * fadeIn;
        NightSource.Volume = MaxVolume * Sun.DayToNight * fadeIn;
    }

    sealed class Position
    {
        public float Seconds;
    }
}
