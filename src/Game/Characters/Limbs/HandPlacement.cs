namespace Quarn.Characters;

/// <summary>Turns and moves a thing until it lies in a hand as its holding settings say.</summary>
static class HandPlacement
{
    const float UsualGripShare = 0.35f; // Of its height, where a thing without a holding pivot is gripped.

    // What is no thicker than this at the usual grip, and half a fist below, is a stick. One that is so far off the middle is
    // turned towards the holder, so that a flag on it hides no face.
    const float ThickestStick = 0.24f, HalfFist = 0.1f, OffMiddle = 0.1f;

    // A wide thing is gripped near the side that faces the holder, so as not to hide the holder.
    const float WideShare = 0.75f, MostTowardsHolder = 0.22f;

    // What is hugged: nothing so small that the fist would hide it, or so tall that it would hide the face.
    const float NarrowestHugged = 0.64f, TallestHugged = 1.3f;

    // A hugged thing reaches this far above the fist, and a flat one lies on the forearm.
    const float RoomAboveHug = 0.64f, HalfForearm = 0.1f, HugFromMiddle = 0.2f;

    // A baby is held by its seat. It lies across the chest, leans out from the hip, or sits upright on a sleeper.
    const float BabyGripShare = 0.14f, CradleAngle = 70f, CradleHeadTilt = 26f, HipAngle = 18f;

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
        var angle = thing is Character baby ? Cradle(baby, hand) : Angle(settings, hand);
        thing.Motions.MoveToPivotAndRotate(angle, Grip(thing, settings, hand), swing);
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
        || thing.Attachment is { HoldingPivotTransform: not null } or { MoveHoldTransformToKeepItemGrounded: true }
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
        var isLadenStack = thing is Item item && item.MyContainers.Exists(own => own.IsStack && (own.HasContent || thing.IsLoading));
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

    static float Angle(AttachableComponent held, Hand hand) => (hand.IsBabysHand && held.UseBabyRotation, hand.Side) switch
    {
        (true, DirectionX.Left) => held.BabyHeldRotationLeftHand,
        (true, _) => held.BabyHeldRotationRightHand,
        (false, DirectionX.Left) => held.HeldRotationLeftHand,
        (false, _) => held.HeldRotationRightHand,
    };

    /// <summary>The point of the thing, in its own space, that comes to the palm.</summary>
    static Vector2 Grip(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        var body = BodyOf(thing);
        if (thing is Character && IsOnKnee(hand)) return new(-BabyHalfChest * OutwardsOn(thing, hand), body.Height * BabyKneeShare);
        if (thing is Character) return new(0f, body.Height * BabyGripShare);

        var pivot = hand.IsBabysHand && settings.UseBabyTransform
            ? settings.BabyHoldingPivotTransform
            : settings.HoldingPivotTransform;
        var grip = pivot?.LocalXY ?? (hand.IsBeforeChest ? HugGrip(thing, body, hand) : UsualGrip(thing, body, hand));

        if (settings.MoveHoldTransformToKeepItemGrounded && hand.FollowLimb is { } arm)
            return grip with { Y = body.Min.Y + arm.Node.LocalY + hand.Node.LocalXY.Turned(arm.StartAngleLocal).Y };

        return thing is Item { HasContent: true } && thing.HasTag(Tag.StackPivotFix) ? grip with { Y = body.Min.Y } : grip;
    }

    static Vector2 HugGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        return new(body.Center.X + HugFromMiddle * OutwardsOn(thing, hand), MathF.Max(body.Max.Y - RoomAboveHug, body.Min.Y - HalfForearm));
    }

    static Vector2 UsualGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        if (StickOf(thing) is { } stick) return stick;

        var isWide = body.Width > WideShare * body.Height;
        var fromMiddle = isWide ? MathF.Max(0f, body.Width / 2f - MostTowardsHolder) : 0f;
        var isAtTheRight = hand.Side.MirroredIf(thing.ScaleComponent.Mirrored) == DirectionX.Left;
        return new(body.Center.X + (isAtTheRight ? fromMiddle : -fromMiddle), UsualGripHeight(body));
    }

    static float UsualGripHeight(Rect body) => body.Min.Y + UsualGripShare * body.Height;

    /// <summary>The middle of the stick, stem or handle that the thing is drawn with where a hand takes it.</summary>
    static Vector2? StickOf(PlaysetObject thing)
    {
        if (thing is not Item { Attachable.HoldingPivotTransform: null } || thing.Node.Get<FitToDrawing>()?.Drawing is not { } drawing)
            return null;

        var (mesh, height) = (drawing.GetMesh(), UsualGripHeight(BodyOf(thing)));
        return mesh.SpanAt(height) is { } span && IsThin(span) && mesh.SpanAt(height - HalfFist) is { } below && IsThin(below)
            ? new((span.Left + span.Right) / 2f, height)
            : null;
    }

    static bool IsThin((float Left, float Right) span) => span.Right - span.Left <= ThickestStick;
}
