namespace Quarn.Objects;

/// <summary>The child's hand on one thing: it picks, lifts, carries and lets go.</summary>
sealed class Grip(PlaysetObject thing)
{
    public const float LiftedScale = 1.2f;

    const float HoldDelay = 0.3f; // A resting finger lifts the thing after this many seconds; a moving one lifts it at once.
    const float LiftSeconds = 0.15f;

    StartingPlace? start, lastInHand;

    public float HoldTime { get; private set; }

    public bool HasLifted { get; private set; }

    Draggable Drag => thing.Drag;

    public void Pick(Touch touch)
    {
        HoldTime = Game.Time.Now + HoldDelay;
        start = StartingPlace.Of(thing, PlaceOf(touch));
        if (start is { Holder: Hand }) lastInHand = start;
        Drag.SetTouchPoint(touch.Position);
        Drag.SetOnTouchTransformPos();
        thing.Ice.TouchObjectOnIce();
    }

    public void Carry(Touch touch)
    {
        if (!Drag.Enabled) return;

        thing.MoveTo = PlaceOf(touch) + Drag.DragOffset;
        var isFirstStep = !HasLifted;
        if (isFirstStep) Lift();
        Drag.TryMove(touch);
        thing.Water.Carry(touch);
        thing.RaiseCarried(touch, isFirstStep);
    }

    /// <summary>Ends the drag and leaves the thing where it is, still in front.</summary>
    public void LetGo()
    {
        // A quick finger has left a thing behind that still glides to it, perhaps under the floor.
        if (HasLifted && thing.Falling && !Drag.IsDragging) thing.Node.Position2D = thing.MoveTo;
        HasLifted = false;
        thing.StopAllRoutinesAndCleanDelegates();
        Drag.Release();
        Drag.IsDragging = false;
        ResetScale();
        thing.Water.LetGo();
    }

    public void LiftClear()
    {
        SortInFront(true);
        if (!Drag.CenterTouch) return;

        Drag.IsDragging = false;
        thing.Motions.GlideToFinger(LiftSeconds);
    }

    /// <summary>A thing that was only pressed goes back to where it was, and one that is put back there to who had it.</summary>
    public bool PutBack(Touch release) =>
        release.Phase == TouchPhase.Ended && start?.TakeBack(thing, PlaceOf(release), isPressed: !release.HasMoved) == true;

    /// <summary>Whether the thing is where this hand held it, which was the last to do so.</summary>
    public bool IsBackIn(Hand hand) => lastInHand is { } place && place.Holder == hand && place.IsBack(thing);

    /// <summary>
    /// Ends the drag of a thing that is being turned off. It shrinks at once, since it gets no further updates.
    /// </summary>
    public void Abandon()
    {
        LetGo();
        thing.ScaleComponent.Update(LiftSeconds);
        thing.DepthSorting.ForceToFront = false;
        if (!thing.World.Scenes.IsUnloading) thing.DepthSorting.Sort();
    }

    public void ResetScale()
    {
        if (thing.ScaleComponent.ScaleTransform is { } body)
            thing.ScaleComponent.ScaleVector(body.LocalScale, thing.OriginalScale, LiftSeconds);
    }

    public void SortInFront(bool inFront)
    {
        thing.DepthSorting.ForceToFront = inFront;
        thing.DepthSorting.Sort();
    }

    static Vector2 PlaceOf(Touch touch) => Game.MainCamera!.ScreenToWorld(touch.Position);

    void Lift()
    {
        HasLifted = true;
        thing.DepthSorting.SiblingIndex = -1; // Wherever it goes, it is new there.
        thing.Fall.Stop();
        thing.OnFirstTouch.OnTouch(); // Before the drag marks the thing as touched.
        Drag.TouchStart();

        if (Drag.CenterTouch && !thing.IsPushedAlong) thing.Motions.GlideToFinger(LiftSeconds);
        else Drag.IsDragging = true;
        if (thing.IsPushedAlong) return;

        thing.ScaleComponent.ScaleVector(thing.OriginalScale, thing.OriginalScale * LiftedScale, LiftSeconds);
        SortInFront(true);
    }
}
