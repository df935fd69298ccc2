namespace Quarn.Characters;

/// <summary>Turns and moves a thing until it lies in a hand as its holding settings say.</summary>
static class HandPlacement
{
    const float UsualGripShare = 0.35f; // Of its height, where a thing without a handle is gripped.

    // What is no thicker than this at the usual grip, and half a fist below, is a stick. One that is so far off the middle is
    // turned towards the holder, so that a flag on it hides no face.
    const float ThickestStick = 0.24f, HalfFist = 0.1f, OffMiddle = 0.1f;

    // A wide thing is gripped near the side that faces the holder, so as not to hide the holder.
    const float WideShare = 0.75f, MostTowardsHolder = 0.22f;

    // What is hugged: nothing so small that the fist would hide it, or so tall that it would hide the face.
    const float NarrowestHugged = 0.64f, TallestHugged = 1.3f;

    // A hugged thing reaches this far above the fist, to the chin, and a flat one lies on the forearm.
    const float RoomAboveHug = 0.64f, RoomAboveBabysHug = 0.58f, HalfForearm = 0.1f, HugFromMiddle = 0.2f;

    // The nearer eye of a baby is so close to its fist that what it holds out leans outwards until that eye is free.
    const float BabysEyeAside = 0.15f, LeanStep = 5f, MostLean = 50f;
    static readonly float[] BabysEyeAbove = [0.5f, 0.62f, 0.75f];

    // A baby is held by its seat. It lies across the chest, below the face, leans out from the hip, or sits upright on a sleeper.
    const float BabyGripShare = 0.14f, CradleAngle = 84f, CradleHeadTilt = 34f, HipAngle = 18f;

    // On a knee it is held by the near side of its chest.
    const float BabyKneeShare = 0.34f, BabyHalfChest = 0.22f;

    /// <summary>Whether it is carried before the chest, as a teddy is, and not held out like a pan.</summary>
    public static bool IsHugged(PlaysetObject thing) => thing.Attachment?.Hold switch
    {
        AttachableComponent.HoldEnum.ByShape => thing is Character || IsAnArmful(thing),
        var hold => hold == AttachableComponent.HoldEnum.Hugged,
    };

    public static void Place(PlaysetObject thing, Hand hand)
    {
        if (thing.Attachment is not { } settings) return;

        Mirror(thing, settings, hand);

        var swing = hand.FollowLimb is { } arm ? arm.Node.Angle - arm.StartAngleLocal : 0f;
        var grip = Grip(thing, settings, hand);
        var angle = thing is Character baby ? Cradle(baby, hand) : Angle(thing, settings, grip, hand);
        thing.Motions.MoveToPivotAndRotate(angle, grip, swing);
    }

    /// <returns>The baby's angle in the hand.</returns>
    static float Cradle(Character baby, Hand hand)
    {
        var (angle, headTilt) = hand.Owner switch
        {
            Character { Arms.BedDirection: not DirectionX.None and var bed } => (-Sleep.AngleFor(bed), 0f),
            _ when hand.IsBeforeChest => (Outwards(hand) * CradleAngle, -Outwards(hand) * CradleHeadTilt),
            _ when IsOnKnee(hand) => (0f, 0f),
            _ => (-Outwards(hand) * HipAngle, 0f),
        };
        baby.PropHeadUp(headTilt);
        return angle;
    }

    // Held out by a sitter, who has a neighbour with a face: the baby sits lower than on the hip, and upright.
    static bool IsOnKnee(Hand hand) =>
        !hand.IsBeforeChest && hand.Owner is Character { Pose: LegAnimator.LegStateEnum.Sitting };

    static bool HasHandle(PlaysetObject thing) => thing.MirrorWhenHeldInHand != PlaysetObject.MirrorInHand.None
        || thing.Attachment is { Handle: not null } or { MoveHoldTransformToKeepItemGrounded: true }
        || StickOf(thing) is not null;

    // What sticks out of a bucket would hide the face.
    static bool IsAnArmful(PlaysetObject thing) => BodyOf(thing) is { Width: >= NarrowestHugged, Height: <= TallestHugged }
        && !HasHandle(thing) && (thing is not Item item || item.MyContainers.TrueForAll(static container => container.IsStack));

    static Rect BodyOf(PlaysetObject thing) => thing.WorldCollisionDetector.GroundCollisionBox?.LocalRect ?? default;

    static float Outwards(Hand hand) => hand.Side == DirectionX.Left ? -1f : 1f;

    static float OutwardsOn(PlaysetObject thing, Hand hand) => thing.ScaleComponent.Mirrored ? -Outwards(hand) : Outwards(hand);

    static void Mirror(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        // While a place loads, what a stack carries may come after it.
        var isLadenStack = thing is Item item
            && item.MyContainers.Exists(own => own.IsStack && (own.HasContent || thing.IsLoading));
        var mirroredIn = HandleSide(thing);
        if (settings.ResetMirroringWhenHeld) thing.ScaleComponent.Mirror(false);
        else if (mirroredIn != PlaysetObject.MirrorInHand.None && !isLadenStack)
            thing.ScaleComponent.Mirror((mirroredIn == PlaysetObject.MirrorInHand.Left) == (hand.Side == DirectionX.Left));
    }

    static PlaysetObject.MirrorInHand HandleSide(PlaysetObject thing)
    {
        if (thing.MirrorWhenHeldInHand != PlaysetObject.MirrorInHand.None || StickOf(thing) is not { } stick)
            return thing.MirrorWhenHeldInHand;

        var fromMiddle = stick.X - BodyOf(thing).Center.X;
        if (MathF.Abs(fromMiddle) < OffMiddle) return PlaysetObject.MirrorInHand.None;

        return fromMiddle < 0f ? PlaysetObject.MirrorInHand.Left : PlaysetObject.MirrorInHand.Right;
    }

    static float Angle(PlaysetObject thing, AttachableComponent held, Vector2 grip, Hand hand)
    {
        var isAtTheLeft = hand.Side == DirectionX.Left;
        if (hand.IsBabysHand && held.UseBabyRotation)
            return isAtTheLeft ? held.BabyHeldRotationLeftHand : held.BabyHeldRotationRightHand;

        var lean = LeanFromEye(thing, grip, hand);
        return isAtTheLeft ? MathF.Max(held.HeldRotationLeftHand, lean) : MathF.Min(held.HeldRotationRightHand, -lean);
    }

    static float LeanFromEye(PlaysetObject thing, Vector2 grip, Hand hand)
    {
        var lean = 0f;
        var canLean = hand.IsBabysHand && !hand.IsBeforeChest && (!IsWide(BodyOf(thing)) || StickOf(thing) is not null);
        if (canLean && MeshOf(thing) is { } mesh)
            while (lean < MostLean && Array.Exists(BabysEyeAbove, HidesEye)) lean += LeanStep;
        return lean;

        bool HidesEye(float above)
        {
            var outwards = OutwardsOn(thing, hand);
            var eye = grip + new Vector2(-outwards * BabysEyeAside, above).Turned(outwards * lean);
            return mesh.SpanAt(eye.Y) is { } span && span.Left < eye.X && eye.X < span.Right;
        }
    }

    /// <summary>The point of the thing, in its own space, that comes to the palm.</summary>
    static Vector2 Grip(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        var body = BodyOf(thing);
        if (thing is Character && IsOnKnee(hand))
            return new(-BabyHalfChest * OutwardsOn(thing, hand), body.Height * BabyKneeShare);
        if (thing is Character) return new(0f, body.Height * BabyGripShare);

        if (settings.MoveHoldTransformToKeepItemGrounded && hand.FollowLimb is { } arm)
            return StandingGrip(thing, body, arm.Node.LocalY + hand.Node.LocalXY.Turned(arm.StartAngleLocal).Y);

        var handle = hand.IsBabysHand && settings.UseBabyTransform
            ? settings.BabyHoldingPivotTransform?.LocalXY
            : settings.Handle;
        var grip = handle ?? (hand.IsBeforeChest ? HugGrip(thing, body, hand) : UsualGrip(thing, body, hand));
        return thing is Item { HasContent: true } && thing.HasTag(Tag.StackPivotFix) ? grip with { Y = body.Min.Y } : grip;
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
        return new(
            body.Center.X + HugFromMiddle * OutwardsOn(thing, hand),
            MathF.Max(body.Max.Y - room, body.Min.Y - HalfForearm));
    }

    static Vector2 UsualGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        if (StickOf(thing) is { } stick) return stick;

        var towardsHolder = hand.IsBabysHand ? BabysEyeAside : body.Width / 2f;
        if (IsWide(body)) towardsHolder = MostTowardsHolder;
        var fromMiddle = MathF.Max(0f, body.Width / 2f - towardsHolder);
        return new(body.Center.X - fromMiddle * OutwardsOn(thing, hand), UsualGripHeight(body));
    }

    static bool IsWide(Rect body) => body.Width > WideShare * body.Height;

    static float UsualGripHeight(Rect body) => body.Min.Y + UsualGripShare * body.Height;

    /// <summary>The middle of the stick, stem or handle that the thing is drawn with where a hand takes it.</summary>
    static Vector2? StickOf(PlaysetObject thing) =>
        thing is Item { Attachable.Handle: null } ? StickAt(thing, UsualGripHeight(BodyOf(thing))) : null;

    static Vector2? StickAt(PlaysetObject thing, float height) => MeshOf(thing) is { } mesh
        && mesh.SpanAt(height) is { } span && IsThin(span) && mesh.SpanAt(height - HalfFist) is { } below && IsThin(below)
            ? new((span.Left + span.Right) / 2f, height)
            : null;

    static Mesh? MeshOf(PlaysetObject thing) => thing.Node.Get<FitToDrawing>()?.Drawing?.GetMesh();

    static bool IsThin((float Left, float Right) span) => span.Right - span.Left <= ThickestStick;
}
