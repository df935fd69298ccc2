namespace Quarn.Presentation;

/// <summary>What a sound on a thing reacts to.</summary>
public enum SoundEvents { Pickup = 0, DropDown = 1, Tap = 2, ToggleOn = 3, ToggleOff = 4, ToggleOnOff = 5, Custom = 6 }

/// <summary>
/// One sound for the <see cref="AudioManager"/> to play, and the handle by which it is stopped or faded. It is either
/// authored on its emitter, or made for one play by <c>Create</c>; those sit on no node and need no clearing away.
/// </summary>
public sealed class AudioParams : Component
{
    const int RunningLoopPriority = 20;

    [Authored] public AudioParameters Parameters { get; init; } = new();

    [Authored] public SoundEvents SoundEvent = SoundEvents.Custom;

    public SoundClip? Clip => Parameters.Clip ??= SoundByPath.Load(Parameters.AudioClipPath, Parameters.Importance);

    /// <summary>The node that the sound is heard from. Without one it plays on a flat source.</summary>
    public Node? Emitter { get; set; }

    /// <summary>The pooled source that plays the sound; null before and after.</summary>
    public SoundSource? Source { get; internal set; }

    public bool IsPlaying => Source is { IsPlaying: true };

    /// <summary>For a sound that differs in other ways, pass its <see cref="AudioParameters"/>.</summary>
    /// <param name="emitter">Null means where the listener is.</param>
    public static AudioParams Create(
        SoundClip? clip, Node? emitter = null, float volume = 1f, bool force2D = true, bool loop = false, float delay = 0f,
        float pitch = 1f, Vector2 pitchVariation = default, float maxDistance = AudioParameters.UsualMaxDistance,
        float minDistance = 3f)
    {
        emitter ??= AudioManager.Instance?.Node;
        if (clip is null) Log.Warning($"{emitter?.Name} created an AudioParams with a null AudioClip!");

        return Create(emitter, new()
        {
            Clip = clip,
            Volume = volume,
            Force2D = force2D,
            Loop = loop,
            Delay = delay,
            Pitch = pitch,
            PitchVariation = pitchVariation,
            MaxDistance = maxDistance,
            MinDistance = minDistance,
        });
    }

    /// <param name="emitter">Null means where the listener is.</param>
    public static AudioParams Create(Node? emitter, AudioParameters parameters) => new()
    {
        Parameters = parameters with { Clip = parameters.AudioClipPath == "" ? parameters.Clip : null },
        Emitter = emitter ?? AudioManager.Instance?.Node,
    };

    /// <summary>The copy has the usual priority and belongs to no event.</summary>
    public static AudioParams CreateCopy(AudioParams from) => new()
    {
        Parameters = from.Parameters with { Clip = from.Clip, Priority = AudioParameters.UsualPriority },
        Emitter = from.Emitter,
    };

    Vector2 PitchVariation => Parameters.Loop || Parameters.PitchVariation != default
        ? Parameters.PitchVariation
        : new Vector2(-1f, 1f) * (Clip?.PitchSpread ?? 0f);

    protected override void Created() => Emitter = Node;

    internal void PlayOn(SoundSource source)
    {
        source.Clip = Clip;
        source.Follows = Emitter;
        source.Loop = Parameters.Loop;
        source.Volume = Parameters.Volume;
        source.Pan = Parameters.Pan;
        source.Pitch = Parameters.Pitch + Game.Random.Range(PitchVariation.X, PitchVariation.Y);
        source.Priority = Parameters.Priority;
        source.MinDistance = Parameters.MinDistance;
        source.MaxDistance = Parameters.MaxDistance;
        source.SpatialBlend = Parameters.Force2D ? 0f : Parameters.SpatialBlend;
        source.Play(Parameters.Delay);
        Source = source;

        // A loop that is cut off is missed more than a short sound, so it gets a higher priority for its next play.
        if (Parameters is { Loop: true, Priority: AudioParameters.UsualPriority }) Parameters.Priority = RunningLoopPriority;
    }
}
