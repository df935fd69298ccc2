namespace Quarn.Presentation;

/// <summary>How a sound is to be played, as a field of a component. Content may write just the sound's name.</summary>
/// <remarks><see cref="AudioParams"/> explains the fields.</remarks>
public sealed class AudioParameters : IFromText<AudioParameters>
{
    [Authored] public SoundClip? Clip;
    [Authored] public string AudioClipPath = "";
    [Authored] public AudioImportance Importance;
    [Authored] public string Category = "";
    [Authored] public bool Force2D = true;
    [Authored] public bool Loop;
    [Authored] public float Volume = 1f;
    [Authored] public float Pitch = 1f;
    [Authored] public Vector2 PitchVariation;
    [Authored] public float Delay;
    [Authored] public float MaxDistance = AudioParams.UsualMaxDistance;
    [Authored] public float MinDistance = AudioParams.UsualMinDistance;
    [Authored] public int Priority = AudioParams.UsualPriority;
    [Authored] public float Pan;

    public static AudioParameters FromText(string text, ContentLibrary content) =>
        new() { Clip = SoundClip.FromText(text, content) };
}
