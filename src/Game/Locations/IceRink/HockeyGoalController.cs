namespace Quarn.Locations;

/// <summary>A goal that a button sinks into the ice and raises again. Each time, what lies in it is shoved out.</summary>
public sealed class HockeyGoalController : EventAreaBase, IUpdate
{
    public enum LeftOrRightEnum { Left, Right }

    const float ShoveDistance = 2f;

    /// <summary>On while the goal is down. Its toggle animates the moving goal.</summary>
    [Authored] public EffectObject Button = null!;

    /// <summary>The end of the rink at which the goal stands.</summary>
    [Authored] public LeftOrRightEnum GoalPosition;

    [Authored] public Node Hatch = null!;
    [Authored] public Vector2 OpenPosition;

    /// <summary>How far the hatch is open over a move. It ends at 0 for a hatch that shuts again.</summary>
    [Authored] public Curve HatchCurve = null!;

    [Authored] public Curve ObjectsCurve = null!;
    [Authored] public float MoveTime = 1f;
    [Authored] public Renderer MovingGoal = null!, MovingGoalBack = null!, StaticGoalFront = null!, StaticGoalBack = null!;

    readonly List<(PlaysetObject Thing, float StartX)> objectsToMove = [];
    Vector2 closedPosition;
    float progress = 1f;

    bool IsDown => Button.Tappable.IsOn;

    protected override void Created()
    {
        base.Created();
        closedPosition = Hatch.LocalXY;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Button.Tappable.OnSwitched += OnSwitched;
    }

    protected override void Start() => ShowGoal(isMoving: false);

    public void Update(float dt)
    {
        if (progress >= 1f) return;

        progress = MathF.Min(progress + dt / MoveTime, 1f);
        Hatch.LocalXY = Vector2.Lerp(closedPosition, OpenPosition, Maths.Clamp01(HatchCurve.Evaluate(progress)));
        MoveOverlappingObjects();
        if (progress < 1f) return;

        ShowGoal(isMoving: false);
        FreeObjects();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Button.Tappable.OnSwitched -= OnSwitched;
        FreeObjects();
    }

    void OnSwitched(bool silently, bool remotely)
    {
        ShowGoal(isMoving: !silently);
        if (silently) return;

        FreeObjects();
        progress = 0f;
        foreach (var thing in AffectedObjects)
        {
            if (thing.IsBeingTouched) continue;

            objectsToMove.Add((thing, thing.Node.X));
            thing.Ice.SetMovement(Vector2.Zero, 0f);
            Hold(thing, true);
        }
    }

    void ShowGoal(bool isMoving)
    {
        MovingGoal.On = MovingGoalBack.On = isMoving;
        StaticGoalFront.On = StaticGoalBack.On = !isMoving && !IsDown;
    }

    void MoveOverlappingObjects()
    {
        var way = (GoalPosition == LeftOrRightEnum.Left ? ShoveDistance : -ShoveDistance) * ObjectsCurve.Evaluate(progress);
        var range = ScrollingBackground.GetInstance()!.Range;
        foreach (var (thing, startX) in objectsToMove)
            if (thing.OrNull() is { Node.Parent: null })
                thing.Node.X = Math.Clamp(startX + way, range.LeftMostClampX, range.RightMostClampX);
    }

    void FreeObjects()
    {
        foreach (var (thing, _) in objectsToMove)
        {
            if (!thing.Exists()) continue;

            Hold(thing, false);
            ExitEvent(thing);
        }
        objectsToMove.Clear();
    }

    void Hold(PlaysetObject thing, bool isShoved)
    {
        thing.Falling = isShoved;
        thing.TouchParser?.SetTouchBusy(this, isShoved);
    }
}
