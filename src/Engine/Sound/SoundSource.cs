namespace Quarn.Engine;

/// <summary>Plays one clip at a time, flat or from a place in the world. Its settings count also while it plays.</summary>
public sealed class SoundSource : Component, ILateUpdate
{
    const float FastestPitch = 5f;
    const float WidestPan = 0.6f; // A sound in one ear only is tiring under headphones.
    const float WidestPanAtDistance = 15f;

    Voice? voice;
    int startSample;

    /// <summary>Changing the clip stops the source.</summary>
    [Authored]
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field != value) Stop();
            field = value;
        }
    }

    [Authored] public float Volume { get; set { field = Maths.Clamp01(value); Tune(); } } = 1f;

    /// <summary>The speed of play; below 0 it runs backwards.</summary>
    [Authored] public float Pitch { get; set { field = Math.Clamp(value, -FastestPitch, FastestPitch); Tune(); } } = 1f;

    [Authored] public bool Loop { get; set { field = value; Tune(); } }

    /// <summary>From -1, left, to 1, right.</summary>
    [Authored] public float Pan { get; set; }

    /// <summary>From 0, heard the same everywhere, to 1, heard from its place.</summary>
    [Authored] public float SpatialBlend { get; set; }

    /// <summary>Fully heard up to here, then less and less until <see cref="MaxDistance"/>.</summary>
    [Authored] public float MinDistance { get; set; } = 4f;

    [Authored] public float MaxDistance { get; set; } = 60f;

    /// <summary>Used by pools that share sources out: 0 is the most important, 256 the least.</summary>
    [Authored] public int Priority { get; set; } = 127;

    [Authored] public bool PlaysWhenTurnedOn { get; set; }

    /// <summary>The node that the sound is heard from; by default the source's own.</summary>
    public Node? Follows { get; set; }

    /// <summary>What its distance and pan leave of its volume.</summary>
    public (float Left, float Right) VolumeInEars
    {
        get
        {
            var (gain, pan) = (Volume, Pan);
            if (SpatialBlend > 0f)
            {
                var offset = (Follows ?? Node).Position2D - World.Listener.Position;
                var distance = offset.Length();
                var lost = distance >= MaxDistance ? 1f : Maths.InverseLerp(MinDistance, MaxDistance, distance);
                gain *= Maths.Lerp(1f, 1f - lost, SpatialBlend);
                pan += SpatialBlend * WidestPan * Math.Clamp(offset.X / WidestPanAtDistance, -1f, 1f);
            }

            return (gain * Maths.Clamp01(1f - pan), gain * Maths.Clamp01(1f + pan));
        }
    }

    /// <summary>True during a start delay too.</summary>
    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>The play position in the clip's samples. Set in silence, it says where the next play begins.</summary>
    public int TimeSamples
    {
        get => voice is { IsPlaying: true } ? voice.Position : startSample;
        set
        {
            var sample = Math.Clamp(value, 0, Math.Max(0, (Clip?.SampleCount ?? 0) - 1));
            if (voice is { IsPlaying: true }) Begin(sample, voice.DelayLeft);
            else startSample = sample;
        }
    }

    /// <summary>The play position in seconds.</summary>
    public float Time
    {
        get => (float)TimeSamples / SampleRate;
        set => TimeSamples = (int)MathF.Round(value * SampleRate);
    }

    /// <summary>Seconds until a play that was delayed is heard.</summary>
    public float DelayLeft => voice is { IsPlaying: true } ? voice.DelayLeft : 0f;

    int SampleRate => Clip?.SampleRate ?? Mixer.SampleRate;

    protected internal override void TurnedOn()
    {
        if (PlaysWhenTurnedOn) Play();
    }

    protected internal override void TurnedOff() => Stop();

    public void LateUpdate(float dt) => Tune();

    /// <summary>Goes on after a pause; otherwise it starts afresh. Nothing plays while the source is off.</summary>
    public void Play(float delay = 0f)
    {
        if (Clip is null || !IsLive) return;

        Begin(startSample == 0 && Pitch < 0f ? Clip.SampleCount - 1 : startSample, delay);
    }

    public void Pause()
    {
        startSample = TimeSamples;
        voice?.Stop();
        voice = null;
    }

    public void Stop()
    {
        Pause();
        startSample = 0;
    }

    // A jump is a new voice: the old one fades out as it fades in, so nothing clicks.
    void Begin(int sample, float delay)
    {
        Stop();
        voice = new Voice(Clip!, sample, delay);
        Tune();
        World.Listener.Mixer.Add(voice);
    }

    void Tune()
    {
        if (voice is not { IsPlaying: true }) return;

        var (left, right) = VolumeInEars;
        voice.Set(left, right, Pitch, Loop);
    }
}
