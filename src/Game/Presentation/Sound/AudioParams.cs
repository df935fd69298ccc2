namespace Quarn.Presentation;

/// <summary>What a sound on a thing reacts to.</summary>
public enum SoundEvents { Pickup = 0, DropDown = 1, Tap = 2, ToggleOn = 3, ToggleOff = 4, ToggleOnOff = 5, Custom = 6 }

/// <summary>
/// One sound for the <see cref="AudioManager"/> to play, and the handle by which it is stopped or faded. It is either
/// authored on its emitter, or made for one play by <c>Create</c>; those sit on no node and need no clearing away.
/// </summary>
public sealed class AudioParams : Component
{
    public const int UsualPriority = 127;
    public const float UsualMinDistance = 4f;
    public const float UsualMaxDistance = 60f;

    const int RunningLoopPriority = 20;

    [Authored] SoundClip? clip;

    /// <summary>The name of a sound that is looked up on first use, where no clip is given.</summary>
    [Authored] public string AudioClipPath = "";

    [Authored] public AudioImportance Importance;

    /// <summary>A label for those who look at the sound; nothing goes by it.</summary>
    [Authored] public string Category = "";

    [Authored] public SoundEvents SoundEvent = SoundEvents.Custom;

    /// <summary>Heard the same wherever the camera is.</summary>
    [Authored] public bool Force2D = true;

    [Authored] public bool Loop;
    [Authored] public float Volume = 1f;
    [Authored] public float Pitch = 1f;

    /// <summary>Each play adds a random amount between X and Y to the pitch.</summary>
    [Authored] public Vector2 PitchVariation;

    [Authored] public float Delay;
    [Authored] public float MaxDistance = UsualMaxDistance;
    [Authored] public float MinDistance = UsualMinDistance;

    /// <summary>0 is the most important, 256 the least.</summary>
    [Authored] public int Priority = UsualPriority;

    [Authored] public float Pan;
    [Authored] public float SpatialBlend = 1f;

    public SoundClip? Clip
    {
        get => clip ??= SoundByPath.Load(AudioClipPath, Importance);
        set => clip = value;
    }

    /// <summary>The node that the sound is heard from. Without one it plays on a flat source.</summary>
    public Node? Emitter { get; set; }

    /// <summary>The pooled source that plays the sound; null before and after.</summary>
    public SoundSource? Source { get; internal set; }

    public bool IsPlaying => Source is { IsPlaying: true };

    /// <summary><param name="emitter">Null means where the listener is.</param></summary>
    public static AudioParams Create(
        SoundClip? clip, Node? emitter = null, float volume = 1f, bool force2D = true, bool loop = false, float delay = 0f,
        float pitch = 1f, Vector2 pitchVariation = default, float maxDistance = UsualMaxDistance, float minDistance = 3f,
        float pan = 0f, string category = "", string path = "", AudioImportance importance = AudioImportance.None)
    {
        emitter ??= AudioManager.Instance?.Node;
        if (clip is null && path == "") Log.Warning($"{emitter?.Name} created an AudioParams with a null AudioClip!");

        return new AudioParams
        {
            Clip = path == "" ? clip : null,
            AudioClipPath = path,
            Importance = importance,
            Category = category,
            Emitter = emitter,
            Volume = volume,
            Force2D = force2D,
            Loop = loop,
            Delay = delay,
            Pitch = pitch,
            PitchVariation = pitchVariation,
            MaxDistance = maxDistance,
            MinDistance = minDistance,
            Pan = pan,
        };
    }

    /// <summary><param name="emitter">Null means where the listener is.</param></summary>
    public static AudioParams Create(Node? emitter, AudioParameters from) => new()
    {
        Clip = from.AudioClipPath == "" ? from.Clip : null,
        AudioClipPath = from.AudioClipPath,
        Importance = from.Importance,
        Category = from.Category,
        Emitter = emitter ?? AudioManager.Instance?.Node,
        Volume = from.Volume,
        Force2D = from.Force2D,
        Loop = from.Loop,
        Delay = from.Delay,
        Pitch = from.Pitch,
        PitchVariation = from.PitchVariation,
        MaxDistance = from.MaxDistance,
        MinDistance = from.MinDistance,
        Pan = from.Pan,
        Priority = from.Priority,
    };

    /// <summary>The copy has the usual priority and belongs to no event.</summary>
    public static AudioParams CreateCopy(AudioParams from) => new()
    {
        Clip = from.Clip,
        Category = from.Category,
        Emitter = from.Emitter,
        Volume = from.Volume,
        Force2D = from.Force2D,
        Loop = from.Loop,
        Delay = from.Delay,
        Pitch = from.Pitch,
        PitchVariation = from.PitchVariation,
        MaxDistance = from.MaxDistance,
        MinDistance = from.MinDistance,
        Pan = from.Pan,
        SpatialBlend = from.SpatialBlend,
    };

    protected override void Created() => Emitter = Node;

    internal void PlayOn(SoundSource source)
    {
        source.Clip = Clip;
        source.Follows = Emitter;
        source.Loop = Loop;
        source.Volume = Volume;
        source.Pan = Pan;
        source.Pitch = Pitch + Game.Random.Range(PitchVariation.X, PitchVariation.Y);
        source.Priority = Priority;
        source.MinDistance = MinDistance;
        source.MaxDistance = MaxDistance;
        source.SpatialBlend = Force2D ? 0f : SpatialBlend;
        source.Play(Delay);
        Source = source;

        // A loop that is cut off is missed more than a short sound, so it gets a higher priority for its next play.
        if (Loop && Priority == UsualPriority) Priority = RunningLoopPriority;
    }
}
