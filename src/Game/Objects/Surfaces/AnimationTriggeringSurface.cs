/*
 * Attaching and detaching a thing both go through Show, which switches the looping animation and
 * the optional node together, while Created sets the empty state without calling Play itself.
 */
namespace Quarn.Objects;

/// <summary>Plays one animation while something lies here and another while nothing does.</summary>
public sealed class AnimationTriggeringSurface : WorldSurface
{
    [Authored] public MeshAnimator Animator = null!;
    [Authored] public MeshAnimationAsset? HasAttachedItemAnimation, NoAttachedItemAnimation;

    /// <summary>Shown only while something lies here.</summary>
    [Authored] public Node? TransformToActivate;

    public override void AttachThing(ComponentContainer thing)
    {
        base.AttachThing(thing);
        // This also runs when other things already lie here, so each arrival restarts the loaded
        // animation from 0.
        Show(isLoaded: true);
    }

    public override void DetachThing(ComponentContainer thing)
    {
        base.DetachThing(thing);
        // Checked after the base call: while another thing remains, the count is above 0 and the
        // loaded animation plays on undisturbed.
        if (AttachedThings.Count == 0) Show(isLoaded: false);
    }

    protected override void Created()
    {
        Animator.Animation = NoAttachedItemAnimation;
        TransformToActivate?.Active = false;
        base.Created();
    }

    void Show(bool isLoaded)
    {
        Animator.Animation = isLoaded ? HasAttachedItemAnimation : NoAttachedItemAnimation;
        Animator.Jump(0);
        Animator.Loop = MeshAnimator.Forever;
        Animator.Play();
        TransformToActivate?.Active = isLoaded;
    }
}
