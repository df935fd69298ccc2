namespace Quarn.Characters;

/// <summary>Makes a dragged horse or board jump while it passes over a <see cref="CollisionAreaHolder"/>.</summary>
public sealed class JumpDetector : Component
{
    const float ShortestJump = 0.1f;
    const float SecondsToTilt = 0.2f;

    [Authored] public CollisionArea JumpDetectionArea = null!;

    /// <summary>Shows frame 1 during a jump, and frame 0 otherwise.</summary>
    [Authored] public MeshAnimator? Animator;

    [Authored] public bool RotateOverJump;
    [Authored] public int Rotation;

    /// <summary>A part outside the item's body that tilts with it.</summary>
    [Authored] public Node? ExtraRotationTransform;

    [Authored] public PlayRandomClip OnJumpSound = new();

    float jumpedAt = float.NegativeInfinity;
    float extraRestAngle;

    public bool IsJumping { get; private set; }

    Item Item => field ??= Node.Need<Item>();

    TouchInputParser Parser => field ??= Node.Need<TouchInputParser>();

    protected override void Created()
    {
        extraRestAngle = ExtraRotationTransform?.LocalAngle ?? 0f;
    }

    protected override void TurnedOn()
    {
        Parser.OnHold += LookForJumps;
        Parser.OnMove += LookForJumps;
        Item.ScaleComponent.OnMirrored += OnMirrored;
    }

    // Subscribes after the item has: the item's release stops all its routines, and would stop the tilt back to level.
    protected override void Start()
    {
        Parser.OnRelease += OnRelease;
        Parser.OnForceRelease += OnRelease;
    }

    protected override void TurnedOff()
    {
        Parser.OnHold -= LookForJumps;
        Parser.OnMove -= LookForJumps;
        Item.ScaleComponent.OnMirrored -= OnMirrored;
    }

    /// <summary>Of obstacles stacked on each other, only the top one makes a jump.</summary>
    static bool CarriesAnotherObstacle(Node node) =>
        node.Children.Count > 0
        && (node.Children[0].Get<CollisionAreaHolder>() is not null || CarriesAnotherObstacle(node.Children[0]));

    void LookForJumps(Touch touch, bool insideTouchArea)
    {
        if (Game.Time.Now - jumpedAt < ShortestJump || (Animator is null && !RotateOverJump)) return;

        var isOverObstacle = false;
        foreach (var holder in CollisionAreaHolder.AllAreaHolders)
            isOverObstacle |= JumpDetectionArea.Touches(holder.Area) && !CarriesAnotherObstacle(holder.Node);
        if (isOverObstacle != IsJumping) Jump(isOverObstacle);
    }

    void OnRelease(Touch touch, bool insideTouchArea) => Jump(false);

    void OnMirrored(bool mirrored)
    {
        if (IsJumping) Tilt();
    }

    void Jump(bool jumps)
    {
        IsJumping = jumps;
        Animator?.Jump(jumps ? 1 : 0);
        Tilt();
        if (!jumps) return;

        OnJumpSound.PlayAt(Node);
        jumpedAt = Game.Time.Now;
        JumpFan.CheerFor(JumpDetectionArea);
    }

    void Tilt()
    {
        if (!RotateOverJump) return;

        var angle = !IsJumping ? 0f : Item.ScaleComponent.Mirrored ? -Rotation : Rotation;
        Item.Motions.LerpAngle(angle, SecondsToTilt, rotateScaleTransform: true);
        ExtraRotationTransform?.TweenAngle(IsJumping ? angle : extraRestAngle, SecondsToTilt);
    }
}
