namespace Quarn.Substances;

/// <summary>Makes an item a present around other items. Nothing wraps or unwraps yet.</summary>
public sealed class Wrapping : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public List<Node> ContainedItems = [];

    /// <summary>The scrap of paper that is left.</summary>
    [Authored] public Template? TrashObject;

    [Authored] public Template? UnwrapParticles;
    [Authored] public PlayRandomClip UnwrapSound = new();
    [Authored] public Template? OverrideWrapParticlesTemplate;
    [Authored] public SoundClip? OverrideWrapSound;

    public static void WrapAtStart(Item item) { }

    public bool UnWrap() => false;
}
