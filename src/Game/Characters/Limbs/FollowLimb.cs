namespace Quarn.Characters;

/// <summary>Turns an arm or a leg about its joint, this node: it trails the body's motion, reaches, or holds still.</summary>
public sealed class FollowLimb : Component, IUpdate, IHasRestPose
{
    const float UpAnticlockwise = 115f, UpClockwise = 245f;
    const float RoomToGoUpAnticlockwise = 120f;
    const float TurnSpeed = 7f, StridingTurnSpeed = 24f, StrollingTurnSpeed = 9f;
    const float WeightOfLoad = 4f; // A loaded arm swings this many times less, or it would fling its load into the face.

    /// <summary>The body whose motion the limb trails.</summary>
    [Authored] public Node CharacterBaseTransform = null!;

    /// <summary>Twice the weight swings half as far.</summary>
    [Authored] public float ReturnToStartRotationWeight = 1f;

    /// <summary>How many degrees the limb's angle may exceed <see cref="StartAngleLocal"/>.</summary>
    [Authored] public float MaxCWAngleDeviation = 180f;

    /// <summary>How many degrees the limb's angle may fall below <see cref="StartAngleLocal"/>.</summary>
    [Authored] public float MaxACWAngleDeviation = 180f;

    Hand? hand;
    float? frozenAt;
    (Node? Parent, Vector2 Place) bodyWas;

    public float StartAngleLocal { get; private set; }

    /// <summary>The thing that the limb reaches for.</summary>
    public Node? TargetItem
    {
        get => field.OrNull();
        set;
    }

    /// <summary>Degrees by which it leaves its rest while it reaches for nothing: the hand of a sitter lies on the lap.</summary>
    public float RestOffset { get; set; }

    /// <summary>Degrees by which it is swung for a stride, instead of trailing the body. Null while nobody walks.</summary>
    public float? Stride { get; set; }

    public bool HandsUp { get; set; }

    /// <summary>On the start menu the limb flaps wildly with every hop, to be seen from afar.</summary>
    public bool IsOnStartMenu { get; set; }

    public bool IsAllowedToMove => frozenAt is null && hand?.CurrentObject?.Attachment is not { ForceLimbMovementFrozen: true };

    public void FreezeAtAngle(float angle)
    {
        frozenAt = angle;
        TargetItem = null;
    }

    public void FreezeAtOriginalRotation() => FreezeAtAngle(StartAngleLocal);

    public void UnFreeze() => frozenAt = null;

    public void TakeRestPose() => StartAngleLocal = Node.LocalAngle;

    public void Update(float dt)
    {
        var target = TargetAngle(TakeBodyMotion());
        if (Maths.NearlySameAngle(Node.LocalAngle, target)) return;

        var speed = Stride is null ? TurnSpeed : StridingTurnSpeed;
        if (IsOnStartMenu) speed = Stride is null ? Game.Random.Range(2.5f, 4f) : StrollingTurnSpeed;
        Node.LocalAngle = Maths.LerpAngle(Node.LocalAngle, target, dt * speed);
    }

    protected override void Created()
    {
        StartAngleLocal = Node.LocalAngle;
        hand = Node.GetInChildren<Hand>();
    }

    // Forgets the jump with which a load put the body in its place, so that the limb does not swing after it.
    protected override void Start() => TakeBodyMotion();

    /// <summary>The angle at which a hanging limb points opposite to this direction.</summary>
    static float Against(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y));

    // The limb aims at a thing's middle: the thing's position is its foot, for which an arm would hardly rise.
    static Vector2 MiddleOf(Node thing) => thing.Get<CollisionArea>()?.WorldRect.Center ?? thing.Position2D;

    float TargetAngle(Vector2 motion)
    {
        if (!IsAllowedToMove) return frozenAt ?? StartAngleLocal;
        if (HandsUp) return MaxCWAngleDeviation >= RoomToGoUpAnticlockwise ? UpAnticlockwise : UpClockwise;

        return StartAngleLocal + Math.Clamp(Deviation(motion), -MaxACWAngleDeviation, MaxCWAngleDeviation);
    }

    float Deviation(Vector2 motion)
    {
        if (TargetItem is { } item) return WayTo(Node.Parent!.VectorToLocal(Node.Position2D - MiddleOf(item))) / 2f;
        if (Stride is { } stride) return hand is { HoldingSomething: true } ? stride / WeightOfLoad : stride;
        if (IsOnStartMenu) motion = new(0f, motion.Y * Game.Random.Range(3f, 6f));
        if (motion == Vector2.Zero) return RestOffset;

        var share = Maths.Clamp01(motion.Length() / ReturnToStartRotationWeight);
        return WayTo(motion) * (hand is { HoldingSomething: true } ? share / WeightOfLoad : share);

        float WayTo(Vector2 direction) => Maths.DeltaAngle(StartAngleLocal, Against(direction));
    }

    Vector2 TakeBodyMotion()
    {
        var was = bodyWas;
        var body = CharacterBaseTransform;
        bodyWas = (body.Parent, body.LocalXY);
        return was.Parent == bodyWas.Parent ? bodyWas.Place - was.Place : Vector2.Zero;
    }
}
