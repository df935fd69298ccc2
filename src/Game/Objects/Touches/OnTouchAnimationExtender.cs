namespace Quarn.Objects;

/// <summary>A second drawing that changes along with a thing's own when it is taken and let go.</summary>
public sealed class OnTouchAnimationExtender : Component
{
    [Authored] public MeshAnimator OnTouchAnimator = null!;

    public void Jump(int frame) => OnTouchAnimator.Jump(frame);

    [Operation]
    public void Animate() => OnTouchAnimator.Play();
}
