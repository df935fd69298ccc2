/*
 * Plays the claw's grab as iterators that yield a wait for each step of movement. Perform holds
 * the state at Grab, which keeps the buttons and MoveArm off the arm, until the moves are over and
 * FinalizeGrab hands it back. Grab chains Descend, CloseOn, Carry and Drop, while a prize found in
 * the claw at the start goes straight to Drop. Whether the prize is still held is asked again
 * along the way, since it can be lost between two steps.
 */
using static Quarn.Core.RoutineUtils;
using static Quarn.Core.Settling;

namespace Quarn.Locations;

// The claw's performance, from the press of the grab button until it hangs still again.
public sealed partial class AmusementParkClawMachine
{
    const float EdgeMargin = 0.1f; // A prize is not grabbed this near to its sides.
    const float LeastReach = 0.2f; // From a prize's middle, or a thin one would stay behind the glass for ever.
    const float Jerk = 0.2f; // How far the claw jumps up as it shuts.
    const float CarrySecondsPerUnit = 0.45f;
    const float SwungOut = 90f;

    Node Grip => GrabbedItemContainer.Node;

    static CollisionArea? BoxOf(Item item) => item.WorldCollisionDetector.GroundCollisionBox;

    void Perform(IEnumerable<Wait> moves)
    {
        State = EState.Grab;
        Run(Steps());

        IEnumerator<Wait> Steps()
        {
            // A yield break inside the moves ends only them, so FinalizeGrab still runs after a
            // grab that is cut short.
            foreach (var wait in moves) yield return wait;
            FinalizeGrab();
        }
    }

    void FinalizeGrab()
    {
        State = EState.Idle;
        // From here on the wrist swings out whatever angle the moves left it at.
        clawPhysicsEnabled = true;
        ShowPressed(ButtonGrab, false);
        Run(FillUp());
    }

    IEnumerable<Wait> Grab()
    {
        // MoveArm, which otherwise sets the volume, does not run during a grab, so the moves set
        // it themselves.
        motorVolume = 1f;
        foreach (var wait in Descend()) yield return wait;

        // Chosen once, after the descent. If it is null, the claw still shuts, rises and travels
        // left, but skips the drop.
        var prize = FindClosestItemBelowClaw();
        foreach (var wait in CloseOn(prize).Concat(Carry(prize))) yield return wait;

        motorVolume = 0f;
        if (!IsItemStillInsideClaw(prize)) yield break;

        foreach (var wait in Drop(prize!)) yield return wait;
    }

    IEnumerable<Wait> Descend()
    {
        foreach (var (sunk, opened) in ZeroToOne(2f, 0.6f))
        {
            SetClawSpacing(Ease.QuadOut.At(opened));
            // Looked up in each step, as the claw and the prizes may move. Once the grip is down
            // at the prize's top the arm stops sinking, but the descent ends only when the jaws
            // are fully open too. With no prize in reach, the arm sinks to ClawLowestYPos.
            var hasArrived = FindClosestItemBelowClaw() is { } prize && BoxOf(prize)!.GetTopCenterWorldPoint().Y >= Grip.Y;
            if (!hasArrived) ClawArm.LocalY = Maths.Lerp(clawHighestYPos, ClawLowestYPos, sunk);
            else if (opened == 1f) yield break;
            yield return Wait.NextStep;
        }
    }

    IEnumerable<Wait> CloseOn(Item? prize)
    {
        // The steps below set the wrist's angle themselves, and SwingWrist would turn it further
        // in between.
        clawPhysicsEnabled = false;
        motorVolume = 0f;
        GrabSfx.Play();
        prize?.StopAllRoutinesAndCleanDelegates(); // It may still be hopping into the basket.
        prize?.AttachTo(Grip);

        var low = ClawArm.LocalY;
        var offCentre = prize?.Node.LocalX ?? 0f;
        foreach (var t in ZeroToOne(0.2f))
        {
            var jerked = Ease.CubicIn.At(t);
            SetClawSpacing(Ease.QuadIn.At(1f - t));
            ClawArm.LocalY = low + Jerk * jerked;
            // Draws the prize to the middle of the grip as the jaws shut, unless it has been lost
            // meanwhile.
            if (IsItemStillInsideClaw(prize)) prize!.Node.LocalX = offCentre * (1f - jerked);
            yield return Wait.NextStep;
        }
        foreach (var t in ZeroToOne(1f))
        {
            ClawArm.LocalY = low + Jerk * Elastic(t);
            ClawWrist.LocalAngle = -5f * CoElastic(t);
            yield return Wait.NextStep;
        }

        motorVolume = 1f;
        foreach (var t in ZeroToOne(0.6f))
        {
            ClawArm.LocalY = Maths.Lerp(low, clawHighestYPos, t);
            yield return Wait.NextStep;
        }
    }

    IEnumerable<Wait> Carry(Item? prize)
    {
        var from = ClawArm.LocalX;
        // The time grows with the distance, so the pace is the same from anywhere: 2 units take
        // 0.9 seconds.
        foreach (var (carried, swung) in ZeroToOne(MathF.Abs(clawMinX - from) * CarrySecondsPerUnit, 1f))
        {
            // A lost prize ends the trip where the claw is; a claw that caught nothing goes on to
            // the left end.
            if (prize is not null && !IsItemStillInsideClaw(prize)) yield break;

            ClawArm.LocalX = Maths.Lerp(from, clawMinX, carried);
            ClawWrist.LocalAngle = 10f * CoElastic(swung);
            yield return Wait.NextStep;
        }
    }

    // The arm swings out to the left while the wrist turns back, so that the claw keeps hanging down.
    IEnumerable<Wait> Drop(Item prize)
    {
        // Needed here as well, because Start can begin with Drop, without CloseOn before it.
        clawPhysicsEnabled = false;
        ClawRotateLeft.Play();
        var wrist = ClawWrist.LocalAngle;
        // The wrist overshoots to 98 degrees and then settles at 90, which cancels the arm's -90.
        foreach (var t in ZeroToOne(0.65f)) yield return SwingOut(t, Maths.LerpAngle(wrist, SwungOut + 8f, t));
        foreach (var t in ZeroToOne(1f)) yield return SwingOut(1f, SwungOut + 8f * Elastic(t));

        if (IsItemStillInsideClaw(prize))
        {
            // Detached first, so that it falls free of the moving claw.
            prize.Detach();
            prize.FallInView();
        }
        DropSfx.Play();
        foreach (var t in ZeroToOne(0.2f))
        {
            SetClawSpacing(Ease.QuadOut.At(t));
            // Carries the arm 5 degrees further, to -95, from where the next loop lets it settle.
            ClawArm.LocalAngle = -SwungOut - 5f * t * t;
            yield return Wait.NextStep;
        }
        foreach (var t in ZeroToOne(1f))
        {
            ClawArm.LocalAngle = -SwungOut - 5f * Elastic(t);
            ClawWrist.LocalAngle = SwungOut - 8f * CoElastic(t);
            yield return Wait.NextStep;
        }

        ClawRotateLeft.Play();
        foreach (var t in ZeroToOne(0.65f))
        {
            SetClawSpacing(1f - t);
            // The way out in reverse: the arm gets back to 0 with the wrist at 8 degrees, which
            // then dies away.
            yield return SwingOut(1f - t, Maths.Lerp(SwungOut, 8f, t));
        }
        foreach (var t in ZeroToOne(1f)) yield return SwingOut(0f, 8f * Elastic(t));
    }

    /// <summary>
    /// Share 0 is the left end of the track with the arm upright, 1 is outside at -90 degrees. At
    /// 0.5 the arm is halfway between both places and at -45.
    /// </summary>
    Wait SwingOut(float share, float wristAngle)
    {
        ClawArm.LocalX = Maths.Lerp(clawMinX, ClawArmDispenseXPos, share);
        ClawArm.LocalAngle = -SwungOut * share;
        ClawWrist.LocalAngle = wristAngle;
        return Wait.NextStep;
    }

    /// <summary>
    /// At 0 the jaws are shut, at angle 0; at 1 they are at their open rotations.
    /// </summary>
    void SetClawSpacing(float spacing)
    {
        ClawFront.LocalAngle = Maths.LerpAngle(0f, ClawFrontOpenRotation, spacing);
        ClawBack.LocalAngle = Maths.LerpAngle(0f, ClawBackOpenRotation, spacing);
    }

    /// <summary>
    /// Compares sideways distance only, not height. Items without a box are skipped, so callers may
    /// rely on the result having one. Null means that nothing is within reach.
    /// </summary>
    Item? FindClosestItemBelowClaw()
    {
        Item? closest = null;
        var least = float.PositiveInfinity;
        foreach (var item in ItemsBasket.Contents)
        {
            if (BoxOf(item) is not { } box) continue;

            var distance = MathF.Abs(box.GetTopCenterWorldPoint().X - Grip.X);
            if (distance < ReachFor(box) && distance < least) (closest, least) = (item, distance);
        }
        return closest;
    }

    /// <summary>
    /// A box 1 wide gives 0.5 - 0.1 = 0.4. One 0.4 wide would give 0.1 and is raised to 0.2.
    /// </summary>
    static float ReachFor(CollisionArea box) =>
        MathF.Max(LeastReach, (box.GetRightmostWorldPoint().X - box.GetLeftmostWorldPoint().X) / 2f - EdgeMargin);

    /// <summary>
    /// Being held means being a child of Grip, so a prize that is moved to another parent counts as
    /// lost.
    /// </summary>
    bool IsItemStillInsideClaw(Item? item) => item.Exists() && item.Node.Parent == Grip;
}
