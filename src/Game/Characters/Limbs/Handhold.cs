namespace Quarn.Characters;

/// <summary>Where a hand takes a thing: by its handle or stick, before the chest, or a little below its middle.</summary>
static class Handhold
{
    /// <summary>How far the nearer eye of a baby is from its fist towards the middle.</summary>
    public const float BabysEyeAside = 0.15f;

    const float UsualGripShare = 0.35f; // Of its height, where a thing without a handle is gripped.

    // What is no thicker than this at the usual grip, and half a fist below, is a stick.
    const float ThickestStick = 0.24f, HalfFist = 0.1f;

    // A wide thing is gripped near the side that faces the holder, so as not to hide the holder.
    const float WideShare = 0.75f, MostTowardsHolder = 0.22f;

    // A hugged thing reaches this far above the fist, to the chin, and a flat one lies on the forearm. A rider's second pet
    // or baby sits lower, with its face below the fist.
    const float RoomAboveHug = 0.64f, RoomAboveBabysHug = 0.58f, RoomAboveFace = 0.1f;
    const float HalfForearm = 0.1f, HugFromMiddle = 0.2f;

    // A baby is held by its seat, and on a knee by the near side of its chest.
    const float BabyGripShare = 0.14f, BabyKneeShare = 0.34f, BabyHalfChest = 0.22f;

    /// <summary>The point of the thing, in its own space, that comes to the palm.</summary>
    public static Vector2 Of(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        var body = BodyOf(thing);
        if (thing is Character && IsOnKnee(hand))
            return new(-BabyHalfChest * OutwardsOn(thing, hand), body.Height * BabyKneeShare);
        if (thing is Character && !IsOnSaddle(hand)) return new(0f, body.Height * BabyGripShare);

        if (settings.MoveHoldTransformToKeepItemGrounded && hand.FollowLimb is { } arm)
            return StandingGrip(thing, body, arm.Node.LocalY + hand.Node.LocalXY.Turned(arm.StartAngleLocal).Y);

        var grip = HandleFor(thing, settings, hand)
            ?? (hand.IsBeforeChest ? HugGrip(thing, body, hand) : UsualGrip(thing, body, hand));
        return thing is Item { HasContent: true } && thing.HasTag(Tag.StackPivotFix) ? grip with { Y = body.Min.Y } : grip;
    }

    /// <summary>The middle of the stick, stem or handle that the thing is drawn with where a hand takes it.</summary>
    public static Vector2? StickOf(PlaysetObject thing) =>
        thing is Item { Attachable.Handle: null } ? StickAt(thing, UsualGripHeight(BodyOf(thing))) : null;

    public static Rect BodyOf(PlaysetObject thing) => thing.WorldCollisionDetector.GroundCollisionBox?.LocalRect ?? default;

    public static Mesh? MeshOf(PlaysetObject thing) => thing.Node.Get<FitToDrawing>()?.Drawing?.GetMesh();

    public static bool IsWide(Rect body) => body.Width > WideShare * body.Height;

    public static float Outwards(Hand hand) => hand.Side == DirectionX.Left ? -1f : 1f;

    public static float OutwardsOn(PlaysetObject thing, Hand hand) =>
        thing.ScaleComponent.Mirrored ? -Outwards(hand) : Outwards(hand);

    /// <summary>A sitter, who has a neighbour with a face, holds a baby out lower than on the hip, and upright.</summary>
    public static bool IsOnKnee(Hand hand) =>
        !hand.IsBeforeChest && hand.Owner is Character { Pose: LegAnimator.LegStateEnum.Sitting };

    /// <summary>A rider's second baby sits in front. There is no room beside the first to cradle it.</summary>
    public static bool IsOnSaddle(Hand hand) => IsHugging(hand) && hand.Owner is Character { Arms.VacantHand: null };

    /// <summary>
    /// Whether the thing would hang behind the side of a tub or boat. Held out at its height, it would be behind a neighbour.
    /// </summary>
    public static bool HangsBehindSide(PlaysetObject thing, Hand hand) => IsBehindSide(hand)
        && thing.Attachment?.Handle?.Y > UsualGripHeight(BodyOf(thing));

    static bool IsHugging(Hand hand) => hand is { IsBeforeChest: true, Sleeping: false };

    // A swimmer's fist is no higher than the water, which hides all that is not held up by its foot.
    static bool IsInDeepWater(Hand hand) => hand.Owner is Character { Water.AttachedToWaterSurface.IsShallow: false };

    // The side of a tub or boat hides what hangs below the fist.
    static bool IsBehindSide(Hand hand) => hand.Owner is Character
    {
        Pose: LegAnimator.LegStateEnum.Sitting, Holder: WorldSurface { LegToHide: DirectionX.Both }
    };

    static Vector2? HandleFor(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        if (IsHugging(hand)) return null;

        var body = BodyOf(thing);
        var handle = hand.IsBabysHand && settings.UseBabyTransform
            ? settings.BabyHoldingPivotTransform?.LocalXY
            : settings.Handle;
        var hangs = handle?.Y > UsualGripHeight(body);
        if (hangs && IsInDeepWater(hand)) return UsualGrip(thing, body, hand) with { Y = body.Min.Y };

        return hangs && IsBehindSide(hand) ? null : handle;
    }

    // What is too short to stand on the ground hangs from its upper end.
    static Vector2 StandingGrip(PlaysetObject thing, Rect body, float fistAboveGround)
    {
        var height = body.Min.Y + MathF.Min(fistAboveGround, body.Height);
        return new(thing.Attachment?.Handle?.X ?? StickAt(thing, height - HalfFist)?.X ?? body.Center.X, height);
    }

    static Vector2 HugGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        var room = hand.IsBabysHand ? RoomAboveBabysHug : RoomAboveHug;
        if (thing is Pet or Character) room = RoomAboveFace;
        var lowest = (IsBehindSide(hand) ? null : thing.Attachment?.Handle?.Y) ?? body.Min.Y - HalfForearm;
        return new(body.Center.X + HugFromMiddle * OutwardsOn(thing, hand), MathF.Max(body.Max.Y - room, lowest));
    }

    static Vector2 UsualGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        if (StickOf(thing) is { } stick) return stick;

        var towardsHolder = hand.IsBabysHand ? BabysEyeAside : body.Width / 2f;
        if (IsWide(body)) towardsHolder = MostTowardsHolder;
        var fromMiddle = MathF.Max(0f, body.Width / 2f - towardsHolder);
        return new(body.Center.X - fromMiddle * OutwardsOn(thing, hand), UsualGripHeight(body));
    }

    static float UsualGripHeight(Rect body) => body.Min.Y + UsualGripShare * body.Height;

    static Vector2? StickAt(PlaysetObject thing, float height) => MeshOf(thing) is { } mesh
        && mesh.SpanAt(height) is { } span && IsThin(span) && mesh.SpanAt(height - HalfFist) is { } below && IsThin(below)
            ? new((span.Left + span.Right) / 2f, height)
            : null;

    static bool IsThin((float Left, float Right) span) => span.Right - span.Left <= ThickestStick;
}
