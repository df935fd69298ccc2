using static Quarn.Characters.Handhold;

namespace Quarn.Characters;

/// <summary>Turns and moves a thing until it lies in a hand as its holding settings say.</summary>
static class HandPlacement
{
    // A stick so far off the thing's middle is turned towards the holder, so that a flag on it hides no face.
    const float OffMiddle = 0.1f;

    // What is hugged: nothing so small that the fist would hide it, or so tall that it would hide the face.
    const float NarrowestHugged = 0.64f, TallestHugged = 1.3f;

    // The nearer eye of a baby is so close to its fist that what it holds out leans outwards until that eye is free.
    const float LeanStep = 5f, MostLean = 50f;
    static readonly float[] BabysEyeAbove = [0.5f, 0.62f, 0.75f];

    // A baby lies across the chest, below the face, or leans out from the hip.
    const float CradleAngle = 84f, CradleHeadTilt = 34f, HipAngle = 18f;

    /// <summary>Whether it is carried before the chest, as a teddy is, and not held out like a pan.</summary>
    public static bool IsHugged(PlaysetObject thing) => thing.Attachment?.Hold switch
    {
        AttachableComponent.HoldEnum.ByShape => thing is Character || IsAnArmful(thing),
        var hold => hold == AttachableComponent.HoldEnum.Hugged,
    };

    /// <summary>Leaves a thing alone that lies so already.</summary>
    public static void Place(PlaysetObject thing, Hand hand)
    {
        if (thing.Attachment is not { } settings) return;

        Mirror(thing, settings, hand);

        var swing = hand.FollowLimb is { } arm ? arm.Node.Angle - arm.StartAngleLocal : 0f;
        var grip = Handhold.Of(thing, settings, hand);
        var angle = thing is Character baby ? Cradle(baby, hand) : Angle(thing, settings, grip, hand);
        if (!thing.Motions.IsAtPivot(angle, grip, swing)) thing.Motions.MoveToPivotAndRotate(angle, grip, swing);
    }

    /// <returns>The baby's angle in the hand.</returns>
    static float Cradle(Character baby, Hand hand)
    {
        var (angle, headTilt) = hand.Owner switch
        {
            Character { Arms.BedDirection: not DirectionX.None and var bed } => (-Sleep.AngleFor(bed), 0f),
            _ when IsOnKnee(hand) || IsOnSaddle(hand) => (0f, 0f),
            _ when hand.IsBeforeChest => (Outwards(hand) * CradleAngle, -Outwards(hand) * CradleHeadTilt),
            _ => (-Outwards(hand) * HipAngle, 0f),
        };
        baby.PropHeadUp(headTilt);
        return angle;
    }

    static bool HasHandle(PlaysetObject thing) => thing.MirrorWhenHeldInHand != PlaysetObject.MirrorInHand.None
        || thing.Attachment is { Handle: not null } or { MoveHoldTransformToKeepItemGrounded: true }
        || StickOf(thing) is not null;

    // What sticks out of a bucket would hide the face.
    static bool IsAnArmful(PlaysetObject thing) => BodyOf(thing) is { Width: >= NarrowestHugged, Height: <= TallestHugged }
        && !HasHandle(thing) && (thing is not Item item || item.MyContainers.TrueForAll(static container => container.IsStack));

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
        if (hand is not { IsBabysHand: true, IsBeforeChest: false }) return 0f;

        var lean = 0f;
        if ((!IsWide(BodyOf(thing)) || StickOf(thing) is not null) && MeshOf(thing) is { } mesh)
            while (lean < MostLean && Array.Exists(BabysEyeAbove, HidesEye)) lean += LeanStep;

        // In somebody's arms the baby's head is tilted towards one of its hands.
        return lean + MathF.Max(0f, hand.Owner is Character { Holder: Hand } baby ? -Outwards(hand) * baby.HeadTilt : 0f);

        bool HidesEye(float above)
        {
            var outwards = OutwardsOn(thing, hand);
            var eye = grip + new Vector2(-outwards * BabysEyeAside, above).Turned(outwards * lean);
            return mesh.SpanAt(eye.Y) is { } span && span.Left < eye.X && eye.X < span.Right;
        }
    }
}
