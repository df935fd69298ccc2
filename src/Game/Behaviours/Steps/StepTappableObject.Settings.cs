namespace Quarn.Behaviours;

// What content may set. It needs an animator and an animation; the rest is optional.
public sealed partial class StepTappableObject : IChecksContent
{
    [Authored] public bool Enabled;
    [Authored] public bool MyEnabled = true;

    /// <summary>The step that it stands on; saved.</summary>
    [Authored, Reported] public int CurrentFrame;

    [Authored] public MeshAnimator? Animator;
    [Authored] public MeshAnimationAsset? Animation;
    [Authored] public MeshAnimator[] ExtraAnimators = [];
    [Authored] public MeshAnimationAsset[] ExtraAnimations = [];
    [Authored] public PlayRandomClip OnTapSound = new();
    [Authored] public ParticleSystem? AddParticles;

    // One for each step, running while it stands there.
    [Authored] public PlaySoundLoop[] StepSoundLoop = [];
    [Authored] public ParticleSystem?[] StepParticles = [];
    [Authored] public AnimationLoopReference[] StepAnimationLoops = [];

    /// <summary>With more than one, a tap only plays on for so many frames: no steps are counted or saved.</summary>
    [Authored] public int FramesPerClick = 1;

    // A weak device takes these two instead, if there is such an animation.
    [Authored] public MeshAnimationAsset? AnimationLowend;
    [Authored] public int FramesPerClickLowend = 1;

    /// <summary>Busy while such frames play.</summary>
    [Authored] public TouchInputParser? TouchParserToLock;

    /// <summary>What lies in it, and <see cref="ToggleContainer"/>, are locked until the unlocking step.</summary>
    [Authored] public bool UnlockChildrenOnFrameX;

    [Authored] public int UnlockChildrenOnFrame = 5;
    [Authored] public Container? ToggleContainer;

    /// <summary>Switched off at the unlocking step, and on again below it.</summary>
    [Authored] public TouchInputParser? TouchParserLockOnFrameX;

    /// <summary>The step at which the owning prop's toggle is switched; -1 for none.</summary>
    [Authored] public int SetTappableOnFrameX = -1;

    /// <summary>The toggle is on at that step only; if false, at all others.</summary>
    [Authored] public bool SetTappableState = true;

    /// <summary>Its release goes a step back. It needs <see cref="TouchParserLockOnFrameX"/>.</summary>
    [Authored] public TouchInputParser? TapRemover;

    [Authored] public MeshAnimator? RemoveAnimator;
    [Authored] public ParticleSystem? RemoveParticles;
    [Authored] public PlayRandomClip OnTapRemoveSound = new();

    public void CheckContent(Action<string> complain)
    {
        if (Enabled && (Animator is null || Animation is null)) complain("A StepTappable needs an Animator and an Animation.");
        if (ExtraAnimations.Length < ExtraAnimators.Length)
            complain("Each of the ExtraAnimators needs one of the ExtraAnimations.");
        if (TapRemover is not null && TouchParserLockOnFrameX is null) complain("A TapRemover needs a TouchParserLockOnFrameX.");
    }

    public sealed class AnimationLoopReference
    {
        [Authored] public MeshAnimator? Animator;
        [Authored] public MeshAnimationAsset? LoopingAnimation;

        public void Play()
        {
            if (Animator is null || LoopingAnimation is null) return;

            Animator.Animation = LoopingAnimation;
            Animator.PlayForever(0);
        }
    }
}
