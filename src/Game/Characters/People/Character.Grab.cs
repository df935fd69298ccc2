/*
 * Turns a finger's touch into lifting, carrying and setting down a character. Hold and move first
 * offer the touch to PullRow, and the character stays put while that drags the shelf's row.
 * Otherwise BeginGrab frees and wakes it once, and the seat preview and the items in its hands
 * follow the finger. Both kinds of release pass through OnForceRelease, and MiddleOnRelease looks
 * for a new place.
 */
using static Quarn.Characters.LegAnimator;

namespace Quarn.Characters;

// What a character does from a finger's first touch to its release.
public sealed partial class Character
{
    public void PublicOnHold(Touch touch)
    {
        foreach (var arm in Arms.Both)
            if (arm.Hand.CurrentObject is Item { DoOnHoldInCharacterHands: true, IsLive: true } item)
                item.DoComponentsOnHold();
    }

    public void PublicOnMove(Touch touch)
    {
        foreach (var arm in Arms.Both)
        {
            // Unlike hold and release, beepers are checked for every live item in hand, even one
            // that ignores moves.
            if (arm.Hand.CurrentObject is not Item { IsLive: true } item) continue;

            if (item.DoOnMoveInCharacterHands) item.DoComponentsOnMove(touch);
            item.CheckForBeepers();
        }
    }

    public void PublicOnRelease()
    {
        foreach (var arm in Arms.Both)
            if (arm.Hand.CurrentObject is Item { DoOnReleaseInCharacterHands: true, IsLive: true } item)
                item.DoComponentsOnRelease();
    }

    protected override void OnPick(Touch touch, bool insideTouchArea)
    {
        // A lying character turns upright about its feet, and one from the shelf grows, both away from the finger. So the
        // touched spot is moved back under it.
        NotePick(touch);
        Drag.CenterTouch = IsOnShelf(Node) || !Maths.NearlySameAngle(Node.Angle, 0f);
        // A touch at local (0.3, 1) gives (-0.3, -1), the way from the touched spot back to the
        // node's origin.
        Drag.DragOffset = -Node.PointToLocal(TouchParser!.WorldPointOf(touch));
        base.OnPick(touch, insideTouchArea);
    }

    protected override void OnHold(Touch touch, bool insideTouchArea)
    {
        if (Game.Time.Now < HoldTime || PullRow(touch)) return;

        BeginGrab();
        PublicOnHold(touch);
        base.OnHold(touch, insideTouchArea);
        // Runs on every hold and move, but returns at once when the node already has its original
        // scale.
        EaseIntoNewSize(Grip.LiftedScale);
        PreviewSeat();
    }

    protected override void OnMove(Touch touch, bool insideTouchArea)
    {
        if (PullRow(touch)) return;

        BeginGrab();
        if (!IsInWater) Attachable.OnMove();
        PublicOnMove(touch);
        PreviewSeat();
        CheckForEventAreas(forceExit: false);
        CheckForBeepers();
        base.OnMove(touch, insideTouchArea);
        EaseIntoNewSize(Grip.LiftedScale);
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        // A touch that began a grab or pulled the row is no tap, however short it was.
        if (!HoldStart && !hasPulledRow && IsTap(touch)) Reactions.OnTapped();
        OnForceRelease(touch, insideTouchArea);
        CharacterPool.Instance.KeepToLimit();
    }

    protected override void OnForceRelease(Touch touch, bool insideTouchArea)
    {
        Attachable.OnRelease();
        PublicOnRelease();
        if (HoldStart) Legs.Animate(LegStateEnum.Standing);
        base.OnRelease(touch, insideTouchArea);
        // Cleared last, because IsOnlyPutBack needs it when the release returns the character to
        // the shelf.
        isFreshFromSideWalk = false;
    }

    /// <summary>A released character tries a hand first, then the shelf, then a seat, then a bed.</summary>
    protected override bool MiddleOnRelease(Touch touch)
    {
        // Null for a touch that did not end normally; the shelf then goes by the character's
        // middle alone.
        Vector2? finger = touch.Phase == TouchPhase.Ended ? TouchParser!.WorldPointOf(touch) : null;
        // The first place that accepts ends the search, and standing beside a sitter is the last
        // resort. In water nothing is tried.
        return !IsInWater
            && (Attachable.Attach() || PutCharacterInSideWalk(finger) || TakeSeatOrBed(finger) || StandBesideSitter());
    }

    void BeginGrab()
    {
        if (HoldStart) return;

        SetLastPlayedWithNow();
        RemoveFromSideWalk();
        Detach();
        // Comes before OnLifted, because it stops all the character's routines and resets the
        // face, which would undo a reaction begun earlier.
        WakeUpRemotely();
        Reactions.OnLifted();
    }

    void CheckForBeepers()
    {
        foreach (var beeper in ItemBeeper.AllItemBeepers)
            if (beeper.BeepArea.Touches(Attachable.AttachDetectionArea)) beeper.Beep(this);
    }

    /// <summary>The legs bend over a seat that would take the character, so the child knows when to let go.</summary>
    void PreviewSeat()
    {
        var pose = SeatSearch.FindSeat(this) is null ? LegStateEnum.Standing : LegStateEnum.Sitting;
        // Called again and again during a drag, so the legs are animated only when the pose
        // changes.
        if (pose != Pose) Legs.Animate(pose);
    }

    bool StandBesideSitter()
    {
        if (SeatSearch.FindRoomBeside(this) is not { } x) return false;

        var start = Node.Position2D;
        // The node moves sideways first so that the fall is worked out at the free spot;
        // RestartFrom then gets the place of release.
        Node.X = x;
        LetFall();
        Fall.RestartFrom(start);
        return true;
    }

    bool TakeSeatOrBed(Vector2? finger = null)
    {
        // A bed is searched for only when no seat is found. Settle calls this without a finger, to
        // seat a character on its first load.
        if ((SeatSearch.FindSeat(this) ?? SeatSearch.FindBed(this, finger)) is not { } surface) return false;

        MoveToCollider(Node.Position2D, surface);
        return true;
    }
}
