using Quarn.Presentation;

namespace Quarn.ContentBuilder;

/// <summary>Notes how loud each sound of a place gets while somebody plays there.</summary>
sealed class Eavesdropper(string place) : Component, ILateUpdate
{
    readonly Dictionary<SoundClip, float> volumes = [];

    /// <summary>The sounds so far, with the highest volume of each in either ear.</summary>
    public IReadOnlyDictionary<SoundClip, float> Volumes => volumes;

    public void LateUpdate(float dt)
    {
        if (Game.Scenes.Active.Title != place) return;

        foreach (var sound in AudioManager.AllActiveParams)
        {
            if (sound is not { Clip: { } clip, Source.VolumeInEars: var (left, right) }) continue;
            volumes[clip] = MathF.Max(volumes.GetValueOrDefault(clip), MathF.Max(left, right));
        }
    }
}
