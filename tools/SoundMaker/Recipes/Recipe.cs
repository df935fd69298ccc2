namespace Quarn.SoundMaker;

/// <summary>What a clip is for. All clips of one kind are made equally loud.</summary>
public enum SoundKind { Touch, Effect, Voice, Note, Machine, Ambience, Music, Joke }

/// <summary>A sound as it was written down: its layers, and how they are put together.</summary>
public sealed record Recipe(string Name, SourceLine Where)
{
    /// <summary>Half the mixer's rate holds all that a tune has, in half the memory.</summary>
    public const int MusicSampleRate = Mixer.SampleRate / 2;

    public SoundKind Kind { get; init; } = SoundKind.Effect;
    public IReadOnlyList<Layer> Layers { get; init; } = [];

    /// <summary>After this many seconds the clip begins again; 0 for a sound that ends.</summary>
    public double Loop { get; init; }

    /// <inheritdoc cref="SoundClip.Beats"/>
    public int Beats { get; init; }

    /// <summary>How much of a small, soft room is heard around it, 0 to 1.</summary>
    public float Room { get; init; } = 0.06f;

    public int SampleRate => Kind is SoundKind.Music or SoundKind.Joke ? MusicSampleRate : Mixer.SampleRate;

    /// <inheritdoc cref="SoundClip.PitchSpread"/>
    public float PitchSpread => Kind switch
    {
        SoundKind.Voice => 0.08f,
        SoundKind.Touch => 0.04f,
        _ => 0f,
    };

    /// <summary>The recipe's whole text. The same text gives the same clip.</summary>
    public string Text { get; init; } = "";
}
