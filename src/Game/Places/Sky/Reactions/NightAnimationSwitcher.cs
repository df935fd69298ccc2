namespace Quarn.Places;

/// <summary>Gives the animator on its node another animation at night. Any third animation is left alone.</summary>
public sealed class NightAnimationSwitcher : Component, IUpdate
{
    [Authored] public MeshAnimationAsset NightAnimation = null!;

    MeshAnimator animator = null!;
    MeshAnimationAsset? dayAnimation;

    // Only once: turned on again at night, it would take the night's animation for the day's.
    protected override void Created()
    {
        animator = Node.Need<MeshAnimator>();
        dayAnimation = animator.Animation;
    }

    public void Update(float dt)
    {
        var (outOfTime, due) = Sun.IsDay ? (NightAnimation, dayAnimation) : (dayAnimation, NightAnimation);
        if (animator.Animation != outOfTime) return;

        animator.Animation = due;
        animator.Jump(0);
    }
}
