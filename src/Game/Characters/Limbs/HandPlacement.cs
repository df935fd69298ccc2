namespace Quarn.Characters;

/// <summary>Turns and moves a thing until it lies in a hand as its holding settings say.</summary>
static class HandPlacement
{
    // A thing without a holding pivot is gripped at this share of its height, but never higher than the limit.
    const float UsualGripShare = 0.35f, HighestUsualGrip = 0.8f;

    // Wide things and babies are gripped near the side that faces the holder, so as not to hide the holder.
    const float WideShare = 0.75f, MostTowardsHolder = 0.22f;

    public static void Place(PlaysetObject thing, Hand hand)
    {
        if (thing.Attachment is not { } settings) return;

        if (thing.LoadedThis != LoadType.LOADING) Mirror(thing, settings, hand);

        var swing = hand.FollowLimb is { } arm ? arm.Node.Angle - arm.StartAngleLocal : 0f;
        thing.Motions.MoveToPivotAndRotate(Angle(settings, hand), Grip(thing, settings, hand), swing);
    }

    static void Mirror(PlaysetObject thing, AttachableComponent settings, Hand hand)
    {
        var isLoadedStack = thing is Item item && item.MyContainers.Exists(static own => own.IsStack && own.HasContent);
        var mirroredIn = thing.MirrorWhenHeldInHand;
        if (settings.ResetMirroringWhenHeld) thing.ScaleComponent.Mirror(false);
        else if (mirroredIn != PlaysetObject.MirrorInHand.None && !isLoadedStack)
            thing.ScaleComponent.Mirror((mirroredIn == PlaysetObject.MirrorInHand.Left) == (hand.Side == DirectionX.Left));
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
        var body = thing.WorldCollisionDetector.GroundCollisionBox?.LocalRect ?? default;
        var pivot = hand.IsBabysHand && settings.UseBabyTransform
            ? settings.BabyHoldingPivotTransform
            : settings.HoldingPivotTransform;
        var grip = pivot?.LocalXY ?? UsualGrip(thing, body, hand);

        if (settings.MoveHoldTransformToKeepItemGrounded && hand.FollowLimb is { } arm)
            return grip with { Y = body.Min.Y + arm.Node.LocalY + hand.Node.LocalXY.Turned(arm.StartAngleLocal).Y };

        return thing is Item { HasContent: true } && thing.HasTag(Tag.StackPivotFix) ? grip with { Y = body.Min.Y } : grip;
    }

    static Vector2 UsualGrip(PlaysetObject thing, Rect body, Hand hand)
    {
        var isWide = thing is Character || body.Width > WideShare * body.Height;
        var fromMiddle = isWide ? MathF.Max(0f, body.Width / 2f - MostTowardsHolder) : 0f;
        var height = MathF.Min(UsualGripShare * body.Height, HighestUsualGrip);
        var isAtTheRight = hand.Side.MirroredIf(thing.ScaleComponent.Mirrored) == DirectionX.Left;
        return new(body.Center.X + (isAtTheRight ? fromMiddle : -fromMiddle), body.Min.Y + height);
    }
}
