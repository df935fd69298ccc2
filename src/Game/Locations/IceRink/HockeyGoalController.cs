namespace Quarn.Locations;

/// <summary>A goal that catches what is shot in. A button sinks and raises it, which shoves out what lies in it.</summary>
public sealed class HockeyGoalController : EventAreaBase, IUpdate
{
    public enum LeftOrRightEnum { Left, Right }

    const float ShoveDistance = 2f;
    const float SpeedInNet = 0.7f; // Carries a puck from the goal line into the net.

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

    /// <summary>They are tapped for every goal.</summary>
    [Authored] public EffectObject Fans = null!;

    [Authored] public Template? GoalParticles;

    readonly List<(PlaysetObject Thing, float StartX)> objectsToMove = [];
    Vector2 closedPosition;
    float progress = 1f;

    bool IsDown => Button.Tappable.IsOn;

    /// <summary>1 if the goal opens to the right, -1 if to the left.</summary>
    float Outwards => GoalPosition == LeftOrRightEnum.Left ? 1f : -1f;

    public override void EnterEvent(PlaysetObject thing)
    {
        base.EnterEvent(thing);
        if (!IsDown && IsShotAtGoal(thing)) Catch(thing);
    }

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

    bool IsShotAtGoal(PlaysetObject thing) =>
        thing is { IsBeingTouched: false, Ice: { CanBePushedOnIce: true, IceSurface: not null, MoveVelocity: > SpeedInNet } }
        && thing.Ice.Direction.X * Outwards < 0f;

    void Catch(PlaysetObject puck)
    {
        puck.Ice.SetMovement((Area.WorldRect.Center - puck.Node.Position2D).Normalized, SpeedInNet);
        if (Fans.StatelessTappable.IsInTapMode) return; // A puck that is pushed along is caught in every step.

        Fans.StatelessTappable.OnTap();
        GoalParticles?.BurstAt(puck.Node.Position2D);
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
        var way = Outwards * ShoveDistance * ObjectsCurve.Evaluate(progress);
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
