namespace Quarn.Characters;

/// <summary>Plays an animation and a sound when its thing is put on a face, on a head or into a hand.</summary>
public sealed class EffectOnAttach : Component
{
    /// <summary>None stands for every other target, but only together with another flag: alone it means nowhere.</summary>
    [Flags]
    public enum Flag { None = 1, MaskSpot = 2, HatSpot = 4, LeftHand = 8, RightHand = 16 }

    const string QuietScene = "CharacterCreator";

    [Authored] public Flag FlagMask = Flag.None;
    [Authored] public MeshAnimator? EffectAnimator;
    [Authored] public PlayRandomClip SoundEffect = new();

    PlaysetObject Thing => field ??= Node.Need<PlaysetObject>();

    public bool ShouldPlayEffectOn(ComponentContainer? target) =>
        FlagMask != Flag.None && Game.Scenes.Active.Title != QuietScene && FlagMask.HasFlag(target switch
        {
            MaskSpot => Flag.MaskSpot,
            HatSpot => Flag.HatSpot,
            Hand { HandOrientation: Hand.Orientation.Left } => Flag.LeftHand,
            Hand => Flag.RightHand,
            _ => Flag.None,
        });

    protected override void Start() => Thing.OnAttachedTo += OnAttachedToSomething;

    void OnAttachedToSomething(ComponentContainer target)
    {
        if (Thing.IsSettling || !ShouldPlayEffectOn(target)) return;

        EffectAnimator?.Play(0, 1f);
        SoundEffect.PlayAt(Node);
    }
}
