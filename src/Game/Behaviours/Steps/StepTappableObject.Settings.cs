namespace Quarn.Behaviours;

// The stepper's authored fields. It needs an animator and an animation; the rest is optional.
public sealed partial class StepTappableObject : IChecksContent
{
    [Authored] public bool Enabled;
    [Authored] public bool MyEnabled = true;

    /// <summary>The current step. Saved.</summary>
    [Authored, Reported] public int CurrentFrame;

    [Authored] public MeshAnimator? Animator;
    [Authored] public MeshAnimationAsset? Animation;
    [Authored] public MeshAnimator[] ExtraAnimators = [];
    [Authored] public MeshAnimationAsset[] ExtraAnimations = [];
    [Authored] public PlayRandomClip OnTapSound = new();
    [Authored] public ParticleSystem? AddParticles;

    // One entry for each step, which runs while that step is current.
    [Authored] public PlaySoundLoop[] StepSoundLoop = [];
    [Authored] public ParticleSystem?[] StepParticles = [];
    [Authored] public AnimationLoopReference[] StepAnimationLoops = [];

    /// <summary>Above 1, a tap only plays this many frames of the animation, and no steps are counted or saved.</summary>
    [Authored] public int FramesPerClick = 1;

    // If set, a low-end device uses this animation and <see cref="FramesPerClickLowend"/> instead.
    [Authored] public MeshAnimationAsset? AnimationLowend;
    [Authored] public int FramesPerClickLowend = 1;

    /// <summary>Busy while the frames of <see cref="FramesPerClick"/> play.</summary>
    [Authored] public TouchInputParser? TouchParserToLock;

    /// <summary>
    /// The owner's children and <see cref="ToggleContainer"/> are locked until step <see cref="UnlockChildrenOnFrame"/>.
    /// </summary>
    [Authored] public bool UnlockChildrenOnFrameX;

    [Authored] public int UnlockChildrenOnFrame = 5;
    [Authored] public Container? ToggleContainer;

    /// <summary>A parser that is turned off at the unlocking step, and on again below it.</summary>
    [Authored] public TouchInputParser? TouchParserLockOnFrameX;

    /// <summary>The step at which the owning prop's toggle is switched; -1 for none.</summary>
    [Authored] public int SetTappableOnFrameX = -1;

    /// <summary>If true, the toggle is on only at <see cref="SetTappableOnFrameX"/>; if false, at all other steps.</summary>
    [Authored] public bool SetTappableState = true;

    /// <summary>A release on this parser goes one step back. Needs <see cref="TouchParserLockOnFrameX"/>.</summary>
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
