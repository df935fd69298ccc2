/*
 * Steps its own StepTappable at each release of a touch, by one frame or, if the partner shows the
 * next one, by two. The partner is read but not moved, so two tappers avoid each other's frames
 * only if each names the other.
 */
namespace Quarn.Behaviours;

/// <summary>Shows the next frame at each touch, but skips the one that its partner shows: the flags of two teams.</summary>
public sealed class SynchedMultipleTapper : ComponentContainer
{
    [Authored] public StepTappableObject StepTappable = new();
    [Authored] public SynchedMultipleTapper? TapperToSynchWith;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSynchedMultipleTapper();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Node.Get<TouchInputParser>()?.OnRelease += OnReleased;
        StepTappable.Enable();
    }

    protected override void Start()
    {
        base.Start();
        StepTappable.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Node.Get<TouchInputParser>()?.OnRelease -= OnReleased;
        StepTappable.Disable();
    }

    void OnReleased(Touch touch, bool insideTouchArea)
    {
        // Without frames there is nothing to step to, and the remainder below would divide by
        // zero.
        if (StepTappable.Animation is not { Frames.Count: > 0 and var frameCount }) return;

        var next = (StepTappable.CurrentFrame + 1) % frameCount;
        // With four frames and 3 showing, next is 0; if the partner shows 0, two steps lead to 1.
        StepTappable.OnTap(TapperToSynchWith?.StepTappable.CurrentFrame == next ? 2 : 1);
    }
}
