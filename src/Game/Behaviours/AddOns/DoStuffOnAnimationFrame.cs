namespace Quarn.Behaviours;

/// <summary>Does things when the animator on its node reaches certain frames, and undoes them when they no longer hold.</summary>
public sealed class DoStuffOnAnimationFrame : Component, ILateUpdate
{
    const int NoFrame = -1;

    /// <summary>The animator is stepped, not played, and so never counts as stopped.</summary>
    [Authored] public bool IsStepAnimation;

    [Authored] public FrameEvent[] AllEvents = [];

    MeshAnimator animator = null!;
    ComponentContainer? owner;
    int oldFrame = NoFrame;

    int Frame => animator.Loop == MeshAnimator.Forever ? animator.CurrentIndex : animator.CurrentFrame;

    public void LateUpdate(float dt)
    {
        var frame = Frame;
        foreach (var each in AllEvents)
        {
            var isDue = frame == oldFrame ? each.HasWatchedToggleChanged : each.Follows(animator.Reversed);
            each.NoteWatchedToggle();
            if (!isDue) continue;

            if (Holds(each, frame)) each.DoStuff(Node, silently: owner is { IsSettling: true });
            else if (!each.HasReset) each.RevertDoStuff();
        }
        oldFrame = frame;
    }

    protected override void Created()
    {
        animator = Node.Need<MeshAnimator>();
        owner = Node.GetInParents<ComponentContainer>();
    }

    protected override void Start()
    {
        foreach (var each in AllEvents)
        {
            if (each.ResetOnStart) each.RevertDoStuff();
            if (each.IgnoreOnStart) oldFrame = Frame;
        }
    }

    protected override void TurnedOff()
    {
        if (OvraDestroyer.IsPlaceClosing) return;

        foreach (var each in AllEvents)
            if (each.ShouldResetOnDisable) each.RevertDoStuff();
    }

    bool Holds(FrameEvent each, int frame) =>
        (!each.ShouldResetOnAnimationStop || animator.IsPlaying || IsStepAnimation)
        && (!each.ShouldResetOnWrongFrame || HasReached(each.Frame, frame))
        && each.IsWatchedToggleRight
        && (!each.UseTappableState
            || Node.Get<SceneObject>()?.Tappable is not { IsEnabled: true } toggle || toggle.State == each.TappableState);

    // A frame that was jumped over since the last step counts as reached, in either direction.
    bool HasReached(int goal, int frame) =>
        frame == goal
        || (oldFrame != NoFrame && (animator.Reversed ? frame < goal && goal < oldFrame : oldFrame < goal && goal < frame));
}
