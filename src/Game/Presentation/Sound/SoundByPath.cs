namespace Quarn.Presentation;

/// <summary>A device with little memory loads a sound that is given by its path only when this is high.</summary>
public enum AudioImportance { None = 0, Low = 1, High = 1000 }

/// <summary>Sounds that are named by a text and looked up when they are first played.</summary>
static class SoundByPath
{
    /// <summary>Null without a path, and for a sound that this device does without.</summary>
    /// <exception cref="ContentException">There is no such sound.</exception>
    public static SoundClip? Load(string path, AudioImportance importance) =>
        path == "" || (GameManager.IsLowEndDevice && importance != AudioImportance.High)
            ? null
            : SoundClip.FromText(path, Game.Content);
}
