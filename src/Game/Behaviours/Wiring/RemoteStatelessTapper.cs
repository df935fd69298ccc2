/*
 * Passes a tap on the owner to a target thing once a delay is over. Created finds the owner,
 * TurnedOn hooks its tap event, and HandleOnTapped starts a counted routine on the owner that taps
 * the target. The trail taken at the tap travels with the routine, which gives up if the trail
 * came from the target.
 */
namespace Quarn.Behaviours;

/// <summary>Makes another thing answer a tap on this one, after a delay. Either of the two may travel.</summary>
public sealed class RemoteStatelessTapper : Component, IChecksContent
{
    /// <summary>It answers only while it is in the same place.</summary>
    [Authored] public ThingReference? Target;

    [Authored] public float Delay;

    ComponentContainer owner = null!;
    Routine? pending;

    public void CheckContent(Action<string> complain)
    {
        if (Target is null || Node.Get<ComponentContainer>() is null)
            complain("A RemoteStatelessTapper needs a Target, and a thing on its own node.");
    }

    protected override void Created() => owner = Node.Need<ComponentContainer>();

    protected override void TurnedOn() => owner.GetPart<StatelessTappableObject>()?.OnTapped += HandleOnTapped;

    protected override void TurnedOff()
    {
        owner.GetPart<StatelessTappableObject>()?.OnTapped -= HandleOnTapped;
        pending?.Stop();
    }

    StatelessTappableObject? FindReadyTarget() =>
        Target?.FindInPlay() is { IsLive: true } thing && thing.GetPart<StatelessTappableObject>() is { IsInTapMode: false } ready
            ? ready
            : null;

    void HandleOnTapped()
    {
        // Taps during a running wait are dropped, not queued: with a Delay of 2, a second tap
        // after 1 second adds nothing.
        if (pending is { IsRunning: true } || FindReadyTarget() is null) return;

        if (RelayTrail.Through(this) is { } trail) pending = owner.StartCountedRoutine(HandleTapDelayed(trail));
    }

    IEnumerator<Wait> HandleTapDelayed(RelayTrail trail)
    {
        yield return Wait.Seconds(Delay);
        // The target may have left or entered tap mode during the wait, so it is looked up again.
        if (FindReadyTarget() is not { } target || trail.CameFrom(target.Node)) yield break;

        using (trail.Fire()) target.OnTap();
    }
}
