namespace Quarn.Places;

/// <summary>
/// Two tunes that run in step and blend as the sky turns, and fall silent for a radio. The next scene's tunes go on from there.
/// In every third lap the day's tune has its joke.
/// </summary>
public sealed class DayAndNightMusic : MapMusic, ILateUpdate
{
    [Authored] public SoundSource DaySource = null!;
    [Authored] public SoundSource NightSource = null!;
    [Authored] public SoundSource JokeSource = null!;

    const float HeardFromVolume = 0.1f;
    // Of its own volume: a radio in view plays alone, but one in the next screen leaves no silence.
    const float GivesWayFromShare = 0.4f;
    const int LapsToAJoke = 3;
    const float LatestJoke = 0.1f; // Seconds after its beat. Rather none than one that limps.
    const float SecondsToGiveWay = 0.5f, SecondsToReturn = 2f;

    float fadeIn;
    float share = 1f; // What other music leaves of this one.

    static Position Reached => Game.State<Position>();

    protected override void Start()
    {
        DaySource.Clip?.Preload();
        NightSource.Clip?.Preload();
        JokeSource.Clip?.Preload();
        Source = DaySource;
        base.Start();
        fadeIn = Maths.Nearly(Reached.Seconds, 0f) ? 1f : 0f;
        SetVolumes();
    }

    public void LateUpdate(float dt)
    {
        fadeIn = Maths.Clamp01(fadeIn + dt);
        share = Maths.Clamp01(share + (IsOtherMusicHeard() ? -dt / SecondsToGiveWay : dt / SecondsToReturn));
        SetVolumes();
        if (Source is not { IsPlaying: true, Volume: > HeardFromVolume }) return;

        if (Source.Time < Reached.Seconds) Reached.Lap++;
        Reached.Seconds = Source.Time;
        if (Reached.Lap % LapsToAJoke == 0) TellJoke();
    }

    protected override void KeepPlaying()
    {
        var other = Source == DaySource ? NightSource : DaySource;
        if (!AudioManager.AllowedToPlayMusic() || TempDisabled)
        {
            other.Stop();
            JokeSource.Stop();
        }

        if (!AudioManager.AllowedToPlayMusic()) Source.Stop();
        else if (!TempDisabled)
        {
            if (!Source.IsPlaying) PlayFrom(Source, Reached.Seconds);
            if (!other.IsPlaying) PlayFrom(other, Source.Time);
        }
    }

    void TellJoke()
    {
        if (JokeSource is not { IsPlaying: false, Clip: { } joke } || DaySource.Clip is not { } tune) return;

        var late = DaySource.Time - tune.Length * (1f - (float)joke.Beats / tune.Beats);
        if (late is >= 0f and < LatestJoke) PlayFrom(JokeSource, late);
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
            if ((left + right) / 2f > source.Volume * GivesWayFromShare) return true;
        }

        return false;
    }

    void SetVolumes()
    {
        Source = Sun.IsDay ? DaySource : NightSource;
        DaySource.Volume = JokeSource.Volume = MaxVolume * (1f - Sun.DayToNight) * fadeIn * share;
        NightSource.Volume = MaxVolume * Sun.DayToNight * fadeIn * share;
    }

    sealed class Position
    {
        public float Seconds;
        public int Lap = 1;
    }
}
