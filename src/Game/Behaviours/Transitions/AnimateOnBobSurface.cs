/*
 * Follows the attach and detach events of the thing on its node, and sets the animator's frame by
 * what holds the thing after each event.
 */
namespace Quarn.Behaviours;

/// <summary>Shows another frame of the thing on its node while that is on a bouncing surface.</summary>
public sealed class AnimateOnBobSurface : Component
{
    [Authored] public MeshAnimator Animator = null!;
    [Authored] public int OnSurfaceFrame;

    PlaysetObject thing = null!;
    int? savedFrame;

    public void Animate(bool on)
    {
        // Only the first of several calls with true saves: from frame 2 with OnSurfaceFrame 5, a
        // second call keeps 2, so leaving jumps back to 2 and not to 5.
        if (on) savedFrame ??= Animator.CurrentFrame;
        if (savedFrame is { } frame) Animator.Jump(on ? OnSurfaceFrame : frame);
        if (!on) savedFrame = null;
    }

    protected override void Created() => thing = Node.Need<PlaysetObject>();

    protected override void TurnedOn()
    {
        thing.OnAttachedTo += FollowSurface;
        thing.OnDetachedTo += FollowSurface;
    }

    protected override void TurnedOff()
    {
        thing.OnAttachedTo -= FollowSurface;
        thing.OnDetachedTo -= FollowSurface;
    }

    void FollowSurface(ComponentContainer _) => Animate(thing.Holder is WorldSurface { Type: SurfaceType.BobSurface });
}
