namespace Quarn.Presentation;

/// <summary>How a sound is to be played. Content may write just the sound's name.</summary>
public sealed record AudioParameters : IFromText<AudioParameters>
{
    public const int UsualPriority = 127;
    public const float UsualMinDistance = 4f;
    public const float UsualMaxDistance = 60f;

    [Authored] public SoundClip? Clip;

    /// <summary>The name of a sound that is looked up on first use, where no clip is given.</summary>
    [Authored] public string AudioClipPath = "";

    [Authored] public AudioImportance Importance;

    /// <summary>A label for those who look at the sound; nothing goes by it.</summary>
    [Authored] public string Category = "";

    /// <summary>Heard the same wherever the camera is.</summary>
    [Authored] public bool Force2D = true;

    [Authored] public bool Loop;
    [Authored] public float Volume = 1f;
    [Authored] public float Pitch = 1f;

    /// <summary>Each play adds a random amount between X and Y to the pitch. By default the clip says how much.</summary>
    [Authored] public Vector2 PitchVariation;

    [Authored] public float Delay;
    [Authored] public float MaxDistance = UsualMaxDistance;
    [Authored] public float MinDistance = UsualMinDistance;

    /// <summary>0 is the most important, 256 the least.</summary>
    [Authored] public int Priority = UsualPriority;

    [Authored] public float Pan;
    [Authored] public float SpatialBlend = 1f;

    public static AudioParameters FromText(string text, ContentLibrary content) =>
        new() { Clip = SoundClip.FromText(text, content) };
}
