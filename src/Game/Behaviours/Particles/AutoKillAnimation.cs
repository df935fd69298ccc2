namespace Quarn.Behaviours;

/// <summary>Removes its node as soon as the animation on it, or the first one below it, is not playing.</summary>
public sealed class AutoKillAnimation : Component, IUpdate
{
    MeshAnimator? animator;

    protected override void Created() => animator = Node.GetInChildren<MeshAnimator>();

    public void Update(float dt)
    {
        if (animator is { IsPlaying: false }) Node.Destroy();
    }
}
