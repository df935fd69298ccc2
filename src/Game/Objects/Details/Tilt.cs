namespace Quarn.Objects;

/// <summary>Tips an item's drawing while it pours, and rights it again. The item's areas stay as they are.</summary>
sealed class Tilt(Item item)
{
    const float SecondsToRightInHand = 0.3f;
    const float AngleTolerance = 0.5f;

    readonly float restAngle = item.ScaleComponent.ScaleTransform?.LocalAngle ?? 0f;
    Routine? turning;
    bool isTipping;

    Node? Body => item.ScaleComponent.ScaleTransform;

    /// <param name="angle">For the item as it was drawn; a mirrored one tips the other way.</param>
    public void TipTo(float angle, float seconds)
    {
        item.StopCountedRoutine(turning);
        turning = item.Motions.LerpAngle(Facing(angle), seconds, useWorldSpace: true, rotateScaleTransform: true);
        isTipping = true;
    }

    public bool HasReached(float angle) =>
        Body is not null && MathF.Abs(Maths.DeltaAngle(Body.Angle, Facing(angle))) <= AngleTolerance;

    /// <summary>Call it at each step of a carry without a goal. It also finishes a turn back that the lift cut off.</summary>
    public void KeepUpright()
    {
        if (isTipping || turning is { IsRunning: false }) Right(SecondsToRightInHand);
    }

    public void Right(float seconds = SecondsToRightInHand)
    {
        if (turning is null) return;

        item.StopCountedRoutine(turning);
        isTipping = false;
        if (Body is null || !item.IsLive || Maths.NearlySameAngle(Body.LocalAngle, restAngle)) RightAtOnce();
        else turning = item.Motions.LerpAngle(restAngle, seconds, rotateScaleTransform: true);
    }

    /// <summary>For an item that is switched off, and gets no further step to turn in.</summary>
    public void RightAtOnce()
    {
        if (turning is not null) Body?.LocalAngle = restAngle;
        turning = null;
    }

    float Facing(float angle) => item.ScaleComponent.Mirrored ? -angle : angle;
}
