namespace Quarn.Behaviours;

/// <summary>Puts a node on a mark for each frame of an animation, so that it stays in a drawn hand.</summary>
public sealed class FollowAnimationBehaviour : Component
{
    public const int Never = -1;

    [Authored] public MeshAnimator Animator = null!;

    /// <summary>One mark for each frame from <see cref="StartAtFrame"/> on. It gives place and angle.</summary>
    [Authored] public Node[] Positions = [];

    [Authored] public Node FollowingTransform = null!;

    /// <summary>The frame of the first mark, or <see cref="Never"/>.</summary>
    [Authored] public int StartAtFrame;

    public void SetPositions(Node[] positions) => Positions = positions;

    [Operation]
    public void SetStartFrame(int frame) => StartAtFrame = frame;

    protected override void TurnedOn() => Animator.OnSwitchFrame += Follow;

    protected override void TurnedOff() => Animator.OnSwitchFrame -= Follow;

    void Follow(int frame)
    {
        var index = frame - StartAtFrame;
        if (StartAtFrame == Never || index < 0 || index >= Positions.Length) return;

        FollowingTransform.Position2D = Positions[index].Position2D;
        FollowingTransform.Angle = Positions[index].Angle;
    }
}
