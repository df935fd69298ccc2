namespace Quarn.Behaviours;

/// <summary>A prop that stays where it is and answers taps. A drag that begins on it scrolls the place.</summary>
public class EffectObject : ComponentContainer, ISwitchable
{
    [Authored] public TappableObject Tappable = new();
    [Authored] public StatelessTappableObject StatelessTappable = new();
    [Authored] public StepTappableObject StepTappable = new();
    [Authored] public ObjectMover Mover = new();
    [Authored] public SceneBlocker Blocker = new();

    /// <summary>Shines while <see cref="Tappable"/> is on.</summary>
    [Authored] public LightSource? LightComponent;

    /// <summary>By default the parser on the prop's node. A prop without one can be switched only by other props.</summary>
    [Authored] public TouchInputParser? TouchParser;

    TappableObject ISwitchable.Toggle => Tappable;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableEffectObject();

    public override void SyncLoadStateWhenInstantiated()
    {
        base.SyncLoadStateWhenInstantiated();
        Tappable.ShowState();
    }

    protected override void Created()
    {
        base.Created();
        TouchParser ??= Node.Get<TouchInputParser>();
        Tappable.SwitchAlong(LightComponent);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TouchParser?.OnRelease += OnReleased;
        if (HasStarted) ScrollingBackground.RegisterFallthrough(TouchParser);
        Blocker.Enable();
        Tappable.Enable(TouchParser);
        StepTappable.Enable();
        Mover.Enable();
    }

    protected override void Start()
    {
        base.Start();
        Tappable.Start();
        StatelessTappable.Start();
        StepTappable.Start();
        if (TouchParser is { IsMoveWatched: false }) ScrollingBackground.RegisterFallthrough(TouchParser);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        TouchParser?.OnRelease -= OnReleased;
        ScrollingBackground.ReleaseFallthrough(TouchParser);
        Blocker.Disable();
        Tappable.Disable();
        StatelessTappable.Disable();
        StepTappable.Disable();
        Mover.Disable();
    }

    void OnReleased(Touch touch, bool insideTouchArea)
    {
        if (!insideTouchArea || !touch.IsTap || !Game.MainCamera!.IsScreenPosInsideCameraView(touch.Position)) return;

        // What the same finger has lifted out of a drawer goes back before that shuts.
        var isHolding = Draggable.CurrentlyDraggedObjects.Count > 0;
        if (isHolding && Tappable.ToggleContainer is not null) Tappable.SwitchStateWithDelay(0f);
        else Tappable.SwitchState();
        StatelessTappable.OnTap();
        StepTappable.OnTap();
    }
}
