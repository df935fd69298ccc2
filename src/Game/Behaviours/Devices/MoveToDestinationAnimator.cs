/*
 * Moves things attached to Surface along Heading. Admit lists a new thing as waiting, a routine
 * makes it a moving one after Delay, and Update then carries it step by step. At its arrival the
 * bindings run, and it comes to rest or, with a LoopStartTransform, is set back to go round again.
 * Forget clears a thing that has left from the collections and lets those queued behind it go on.
 * A subclass can follow the count of things in TriggerArea.
 */
namespace Quarn.Behaviours;

/// <summary>A conveyor belt: what is put on its surface waits a moment, and is then carried to the destination.</summary>
public class MoveToDestinationAnimator : ComponentContainer, IUpdate
{
    public enum DirectionEnum { Right = 0, Left = 1, Up = 2, Down = 3 }

    [Authored] public WorldSurface Surface = null!;
    [Authored] public DirectionEnum Direction;

    /// <summary>Only its place along the direction counts.</summary>
    [Authored] public Node DestinationTransform = null!;

    /// <summary>If set, a thing that has arrived is put back here and carried again.</summary>
    [Authored] public Node? LoopStartTransform;

    /// <summary>Units a second.</summary>
    [Authored] public float Velocity = 1f;

    /// <summary>The seconds for which a thing waits.</summary>
    [Authored] public float Delay = 0.5f;

    [Authored] public PlaySoundLoop OnMoveSound = new();
    [Authored] public MeshAnimator? OnMoveAnimator;
    [Authored] public MeshAnimationAsset? OnMoveAnimationAsset;
    [Authored] public Binding[] OnObjectReachedDestination = [];

    /// <summary>The carried things that touch this area are counted.</summary>
    [Authored] public CollisionArea? TriggerArea;

    /// <summary>
    /// A thing on the Surface that is neither in this list nor in objectsMoving is at rest.
    /// IsUnderWay relies on this to tell the standing queue from the traffic.
    /// </summary>
    readonly List<ComponentContainer> objectsWaitingToMove = [];
    readonly List<ComponentContainer> objectsMoving = [];
    readonly HashSet<ComponentContainer> objectsInsideTriggerArea = [];
    /// <summary>
    /// The count last handed to OnObjectsInsideTriggerAreaChanged, kept so that it is called only
    /// on a change.
    /// </summary>
    int reportedCount;

    [Reported] public bool IsMoving => objectsMoving.Count > 0;

    Vector2 Heading => Direction switch
    {
        DirectionEnum.Right => Vector2.UnitX,
        DirectionEnum.Left => -Vector2.UnitX,
        DirectionEnum.Up => Vector2.UnitY,
        _ => -Vector2.UnitY,
    };

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Surface is null || DestinationTransform is null) complain("A belt needs a Surface and a DestinationTransform.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Surface.DepthSorting.OnAttachPost += Admit;
        Surface.DepthSorting.OnDetachPost += Forget;
    }

    protected override void Start()
    {
        base.Start();
        if (OnMoveAnimationAsset is not null) OnMoveAnimator?.Animation = OnMoveAnimationAsset;
    }

    public virtual void Update(float dt)
    {
        if (!IsMoving)
        {
            StoppedMoving();
            return;
        }

        StartedMoving();
        // Runs backwards because things drop out on the way. A binding may take off several at
        // once, so i is first cut to the present count: at i = 4 with 2 things left, the next
        // index is 1.
        for (var i = objectsMoving.Count - 1; i >= 0; i = Math.Min(i, objectsMoving.Count) - 1)
        {
            // A thing that was taken off in this step is reported only at its end.
            if (objectsMoving[i] is var thing && IsOnBelt(thing)) Carry(thing, dt);
            else Forget(thing);
        }
        TriggerIfNumOfObjectsInsideTriggerAreaChanged();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Surface.DepthSorting.OnAttachPost -= Admit;
        Surface.DepthSorting.OnDetachPost -= Forget;
    }

    /// <summary>Called whenever the number of carried things in the <see cref="TriggerArea"/> has changed.</summary>
    protected virtual void OnObjectsInsideTriggerAreaChanged(int numOfObjects) { }

    bool IsOnBelt(ComponentContainer thing) => thing.Exists() && thing.Holder == Surface;

    /// <summary>
    /// Negative once the thing is past the node: heading right, a thing at 12 has -2 left to a node
    /// at 10.
    /// </summary>
    float WayLeft(ComponentContainer thing, Node to) => Vector2.Dot(to.Position2D - thing.Node.Position2D, Heading);

    bool IsUnderWay(ComponentContainer thing) => objectsMoving.Contains(thing) || objectsWaitingToMove.Contains(thing);

    /// <summary>
    /// Touching a thing at rest ahead counts as arrival too, so a queue builds up backwards from
    /// the destination.
    /// </summary>
    bool HasArrived(ComponentContainer thing) =>
        WayLeft(thing, DestinationTransform) <= 0f || IsBehindAnother(thing, thatIsUnderWay: false);

    /// <summary>Whether something lies just before the thing, which would hide it if it went on.</summary>
    bool IsBehindAnother(ComponentContainer thing, bool thatIsUnderWay)
    {
        if (thing.DepthSorting.SortArea is not { WorldRect: var box }) return false;

        foreach (var other in Surface.AttachedThings)
        {
            if (other == thing || IsUnderWay(other) != thatIsUnderWay || !IsOnBelt(other)) continue;
            // Of two overlapping things only the rear one is held up. With equal centres the
            // product is 0 and neither is, so they cannot block each other.
            if (other.DepthSorting.SortArea is { WorldRect: var its } && its.Overlaps(box)
                && Vector2.Dot(its.Center - box.Center, Heading) > 0f) return true;
        }
        return false;
    }

    void Admit(ComponentContainer thing)
    {
        objectsWaitingToMove.Add(thing);
        // While the place settles, the first thing to wait starts one routine that deals with the
        // whole list. Later on, each thing has a routine of its own.
        if (!Place.IsSettling) StartCountedRoutine(StartMovingAfterDelay(thing));
        else if (objectsWaitingToMove.Count == 1) StartCountedRoutine(GoOnAfterDelay());
    }

    void Forget(ComponentContainer thing)
    {
        // The thing must be out of the lists before MoveUp looks for others to admit. A second
        // call for the same thing finds nothing to remove.
        objectsMoving.Remove(thing);
        objectsWaitingToMove.Remove(thing);
        objectsInsideTriggerArea.Remove(thing);
        TriggerIfNumOfObjectsInsideTriggerAreaChanged();
        MoveUp();
    }

    /// <summary>Those that had stopped behind something go on when it is taken away.</summary>
    void MoveUp()
    {
        // On a loop, things do not come to rest in a queue, so none has to be woken.
        if (LoopStartTransform is not null || !IsLive) return;

        foreach (var thing in Surface.AttachedThings)
            if (!IsUnderWay(thing) && IsOnBelt(thing) && !HasArrived(thing)) Admit(thing);
    }

    // What had arrived at the last visit, or queued behind it, must not hum and creep on at every new one.
    IEnumerator<Wait> GoOnAfterDelay()
    {
        yield return Wait.Seconds(Delay);

        // The one nearest the destination is judged first. If it has arrived, it leaves the
        // waiting list without joining the moving one and so counts as at rest, which lets
        // HasArrived stop the next one that touches it.
        var moving = objectsWaitingToMove.Where(IsOnBelt).OrderBy(thing => WayLeft(thing, DestinationTransform)).ToList();
        foreach (var thing in moving)
        {
            objectsWaitingToMove.Remove(thing);
            if (LoopStartTransform is not null || !HasArrived(thing)) objectsMoving.Add(thing);
        }
    }

    IEnumerator<Wait> StartMovingAfterDelay(ComponentContainer thing)
    {
        yield return Wait.Seconds(Delay);

        // Remove also serves as the test: it returns false if Forget has taken the thing out
        // during the delay.
        if (!objectsWaitingToMove.Remove(thing) || !thing.Exists())
            Log.Warning("Object to start moving is not in list any more, probably was removed before delay finished");
        else if (objectsMoving.Contains(thing))
            Log.Warning("Item already in move to destination animator, cannot add it multiple times");
        else objectsMoving.Add(thing);
    }

    void Carry(ComponentContainer thing, float dt)
    {
        // Behind another moving or waiting thing it skips this step, and its entry for the
        // TriggerArea stays as it was.
        if (IsBehindAnother(thing, thatIsUnderWay: true)) return;

        thing.Node.Position2D += Heading * Velocity * dt;
        // On a loop only the destination itself counts, and things at rest do not end the ride.
        if (WayLeft(thing, DestinationTransform) <= 0f || (LoopStartTransform is null && HasArrived(thing)))
            ObjectReachedDestination(thing);
        if (TriggerArea is null || thing is not PlaysetObject { WorldCollisionDetector.GroundCollisionBox: var body }) return;

        if (TriggerArea.Touches(body)) objectsInsideTriggerArea.Add(thing);
        else objectsInsideTriggerArea.Remove(thing);
    }

    void ObjectReachedDestination(ComponentContainer thing)
    {
        // These run for a thing that stops behind the queue as well, and on a loop at every round.
        foreach (var binding in OnObjectReachedDestination) binding.Invoke();
        // On a loop the way to the start is negative, so the thing moves back along the direction
        // and keeps its place across it: heading right, from 10.2 with the start at 1, it shifts
        // by -9.2.
        if (LoopStartTransform is null) objectsMoving.Remove(thing);
        else thing.Node.Position2D += Heading * WayLeft(thing, LoopStartTransform);
    }

    void StartedMoving()
    {
        // Called in each step while something moves, so sound and animation are started only if
        // they are not already playing.
        if (!OnMoveSound.IsPlaying) OnMoveSound.Play();
        if (OnMoveAnimator is { IsPlaying: false }) OnMoveAnimator.Play();
    }

    void StoppedMoving()
    {
        if (OnMoveSound.IsPlaying) OnMoveSound.Stop();
        OnMoveAnimator?.Stop();
    }

    void TriggerIfNumOfObjectsInsideTriggerAreaChanged()
    {
        if (objectsInsideTriggerArea.Count == reportedCount) return;

        reportedCount = objectsInsideTriggerArea.Count;
        OnObjectsInsideTriggerAreaChanged(reportedCount);
    }
}
