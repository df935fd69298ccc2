namespace Quarn.Behaviours;

/// <summary>Shows a random frame whenever its node is let go, like a die.</summary>
public sealed class RandomFrameOnTap : Component
{
    [Authored] public MeshAnimator Animator = null!;

    /// <summary>By default the animator's own.</summary>
    [Authored] public MeshAnimationAsset? Animation;

    protected override void TurnedOn()
    {
        if (Animation is not null) Animator.Animation = Animation;
        Node.Get<TouchInputParser>()?.OnRelease += RandomFrame;
    }

    protected override void TurnedOff() => Node.Get<TouchInputParser>()?.OnRelease -= RandomFrame;

    void RandomFrame(Touch touch, bool insideTouchArea) => Animator.Jump(Game.Random.Range(0, Animator.FrameCount));
}
