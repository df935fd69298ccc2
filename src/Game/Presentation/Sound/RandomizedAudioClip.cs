namespace Quarn.Presentation;

/// <summary>Clips that can stand in for each other.</summary>
public sealed class RandomizedAudioClip : Asset
{
    [Authored] public List<SoundClip> AvailableClips = [];

    public SoundClip? GetClip() => AvailableClips.Count > 0 ? Game.Random.Pick(AvailableClips) : null;
}
