/*
 * Keeps a machine untappable until a person is attached to the surface, and locks it again once
 * the last thing has left. MakeReady sets the touch lock and the frame together, while
 * TurnedOffIntercept handles a machine that goes off with nothing on the surface.
 */
namespace Quarn.Objects;

/// <summary>A seat or bed whose machine can be tapped only while somebody is on it.</summary>
public sealed class SurfaceReceiveCharacterExtender : WorldSurface
{
    const int ReadyFrame = 0, IdleFrame = 1;

    [Authored] public EffectObject ObjectToActivate = null!;
    [Authored] public PlayRandomClip OnReceivedSound = new();

    MeshAnimator? animator;

    TappableObject Machine => ObjectToActivate.Tappable;

    public override void AttachThing(ComponentContainer thing)
    {
        base.AttachThing(thing);
        if (thing is IPerson) MakeReady(true);
        if (!thing.IsSettling) OnReceivedSound.Play();
    }

    public override void DetachThing(ComponentContainer thing)
    {
        base.DetachThing(thing);
        // Counts things as well as people, so whatever remains keeps the machine as it was.
        if (AttachedThings.Count == 0) MakeReady(false);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        // Machine.Animator may be null after TurnedOffIntercept, so the one remembered earlier is
        // kept.
        animator = Machine.Animator ?? animator;
        Machine.PreTurnedOff += TurnedOffIntercept;
    }

    protected override void Start()
    {
        base.Start();
        MakeReady(false);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Machine.PreTurnedOff -= TurnedOffIntercept;
    }

    /// <summary>An empty machine that goes off must not animate back to its ready frame.</summary>
    void TurnedOffIntercept(bool silently, bool remotely)
    {
        if (AttachedThings.Count > 0) return;

        // The machine stays without an animator until MakeReady hands it back.
        Machine.Animator = null;
        Machine.TouchParser?.SetTouchBusy(this, true);
    }

    void MakeReady(bool ready)
    {
        Machine.TouchParser?.SetTouchBusy(this, !ready);
        Machine.Animator = animator;
        animator?.Jump(ready ? ReadyFrame : IdleFrame);
    }
}
