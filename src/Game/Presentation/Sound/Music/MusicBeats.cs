namespace Quarn.Presentation;

public interface IBeatListener
{
    /// <param name="beatCount">The beat's place in the loop, from 0.</param>
    void Beat(int beatCount);
}

/// <summary>Tells the beats of the music on its node. They come from the play position, so they never drift.</summary>
public class MusicBeats : Component, IUpdate
{
    /// <summary>Used only for clips that do not know their number of beats. Tunes know theirs.</summary>
    [Authored] public int LoopsInSong = 4;

    [Authored] public int BeatsInLoop = 8;

    readonly List<IBeatListener> listeners = [];
    int loopLength, beatLength, nextBeat;

    /// <summary>The play position within the loop, in samples.</summary>
    public int Time { get; private set; }

    /// <summary>Two beats, in samples.</summary>
    public float DoubleBeatLength => 2f * beatLength;

    /// <summary>The music is silent on purpose, paused or about to restart: do not start it again.</summary>
    protected bool TempDisabled { get; private set; }

    protected SoundSource Source { get => field ??= Node.Need<SoundSource>(); set; }

    public void AddListener(IBeatListener listener) => listeners.Add(listener);

    public void RemoveListener(IBeatListener listener) => listeners.Remove(listener);

    public void Pause(bool pause)
    {
        if (pause != Source.IsPlaying) return;

        TempDisabled = pause;
        if (pause) Source.Pause();
        else Source.Play();
    }

    /// <summary>Stops the music, and after the delay starts it again from its first beat.</summary>
    public void DoReset(float delay)
    {
        StopRoutines();
        Run(Reset(delay));
    }

    protected override void Start() => MeasureClip();

    public virtual void Update(float dt)
    {
        if (!AudioManager.AllowedToPlayMusic()) return;

        var previous = Time;
        Time = loopLength == 0 ? Source.TimeSamples : Source.TimeSamples % loopLength;
        if (Time >= beatLength * nextBeat || (previous > Time && nextBeat == BeatsInLoop)) Announce();
        OnUpdate();
    }

    /// <summary>Called once a step while music is allowed, after the beat if there was one.</summary>
    protected virtual void OnUpdate() { }

    protected virtual void Beat(int beat) { }

    /// <summary>Counts the beats of a source that has just begun to play.</summary>
    protected void Follow(SoundSource source)
    {
        Source = source;
        nextBeat = 0;
        MeasureClip();
    }

    protected IEnumerator<Wait> Reset(float delay)
    {
        Source.Stop();
        TempDisabled = true;
        yield return Wait.Seconds(delay);

        nextBeat = 0;
        Source.TimeSamples = 0;
        Source.Play();
        TempDisabled = false;
    }

    void MeasureClip()
    {
        if (Source.Clip is not { } clip || BeatsInLoop == 0) return;

        if (clip.Beats > 0) loopLength = clip.SampleCount / clip.Beats * BeatsInLoop;
        else loopLength = LoopsInSong == 0 ? 0 : clip.SampleCount / LoopsInSong;
        beatLength = loopLength / BeatsInLoop;
    }

    void Announce()
    {
        var beat = BeatsInLoop == 0 ? nextBeat : nextBeat % BeatsInLoop;
        Beat(beat);
        for (var i = 0; i < listeners.Count; i++) listeners[i].Beat(beat);
        nextBeat = beat + 1;
    }
}
