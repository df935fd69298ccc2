namespace Quarn.Navigation;

/// <summary>Shows a vehicle from behind, from the front or from the side, and plays an overlay while it moves.</summary>
public sealed class GlobeMapVehicleAnimationController : Component, ILateUpdate
{
    /// <summary>Three frames: back, front, going left. A fourth one goes right, instead of the third in a mirror.</summary>
    [Authored] public MeshAnimator Animator = null!;

    /// <summary>The overlay. It belongs below the body, so that it is mirrored with it.</summary>
    [Authored] public MeshAnimator? LoopingAnimator;

    [Authored] public MeshAnimationAsset? LoopingAnimationBack;
    [Authored] public MeshAnimationAsset? LoopingAnimationFront;
    [Authored] public MeshAnimationAsset? LoopingAnimationRightAndLeft;
    [Authored] public MeshAnimationAsset? LoopingAnimationRight;
    [Authored] public MeshAnimationAsset? LoopingAnimationLeft;

    const int BackFrame = 0;
    const int FrontFrame = 1;
    const int LeftFrame = 2;
    const int RightFrame = 3;
    const float DegreesOffLevelForSideView = 10f;

    MeshAnimationAsset? overlay;
    Vector2 previousPlace;

    public void Face(Vector2 heading)
    {
        if (heading == Vector2.Zero) return;

        var degreesFromUp = MathF.Abs(float.RadiansToDegrees(MathF.Atan2(heading.X, heading.Y)));
        var goesLeft = heading.X < 0f;
        var sideOverlay = LoopingAnimationRightAndLeft ?? (goesLeft ? LoopingAnimationLeft : LoopingAnimationRight);
        if (degreesFromUp < 90f - DegreesOffLevelForSideView) Show(BackFrame, isMirrored: goesLeft, LoopingAnimationBack);
        else if (degreesFromUp > 90f + DegreesOffLevelForSideView) Show(FrontFrame, isMirrored: !goesLeft, LoopingAnimationFront);
        else if (Animator.FrameCount > RightFrame) Show(goesLeft ? LeftFrame : RightFrame, isMirrored: false, sideOverlay);
        else Show(LeftFrame, isMirrored: !goesLeft, sideOverlay);
    }

    public void LateUpdate(float dt)
    {
        var showsOverlay = overlay is not null && Node.LocalXY != previousPlace;
        previousPlace = Node.LocalXY;
        if (LoopingAnimator is null) return;

        LoopingAnimator.SvgMeshInterface.SetVisible(showsOverlay);
        if (!showsOverlay) LoopingAnimator.Stop();
        else if (!LoopingAnimator.IsPlaying || LoopingAnimator.Animation != overlay)
        {
            LoopingAnimator.Animation = overlay;
            LoopingAnimator.PlayForever(LoopingAnimator.CurrentIndex);
        }
    }

    void Show(int frame, bool isMirrored, MeshAnimationAsset? overlayOfView)
    {
        Animator.Jump(frame);
        Animator.Node.LocalScaleX = MathF.CopySign(Animator.Node.LocalScaleX, isMirrored ? -1f : 1f);
        overlay = overlayOfView;
    }
}
