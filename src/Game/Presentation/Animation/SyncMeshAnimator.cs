namespace Quarn.Presentation;

/// <summary>Makes the animator on its node follow another, frame for frame.</summary>
public sealed class SyncMeshAnimator : Component
{
    [Authored] public MeshAnimator? AnimatorToSyncWith;

    MeshAnimator follower = null!;

    protected override void Created() => follower = Node.Need<MeshAnimator>();

    protected override void TurnedOn() => AnimatorToSyncWith?.OnSwitchFrame += Follow;

    protected override void TurnedOff() => AnimatorToSyncWith?.OnSwitchFrame -= Follow;

    void Follow(int frame) => follower.Jump(frame);
}
