/*
 * Passes the touches that the node's TouchInputParser reports on to a slide, a switch and sounds.
 * Created finds the parser, TurnedOn subscribes to it, and TurnedOff undoes that and ends a
 * running drag. A pick starts the drag, holds and moves carry it on, and every ending goes through
 * LetGo. Only a release that counts as a tap goes further, to Tappable and StatelessTappable.
 * ConstructSerializableObject supplies the record that stores the slide and the switch.
 */
namespace Quarn.Places;

/// <summary>A part of the room that can be tapped, or slid within limits. If it cannot slide, a drag on it scrolls.</summary>
public class SceneObject : ComponentContainer, IUpdate, ISwitchable
{
    [Authored] public Draggable Drag = new();
    [Authored] public TappableObject Tappable = new();
    [Authored] public StatelessTappableObject StatelessTappable = new();
    [Authored] public SceneBlocker Blocker = new();

    /// <summary>When enabled, characters who sit down switch <see cref="Tappable"/>, and taps do not.</summary>
    [Authored] public RemoteControlled RemoteControl = new();

    [Authored] public PlayRandomClip OnTouchSound = new();
    [Authored] public PlayRandomClip OnMoveStartSound = new();
    [Authored] public PlayRandomClip OnTapSound = new();

    /// <summary>Played after a tap, not after a drag.</summary>
    [Authored] public PlayRandomClip OnReleaseSound = new();

    /// <summary>
    /// True from the first move of a touch until LetGo, so that OnMoveStartSound starts once for
    /// each touch and not on every move.
    /// </summary>
    bool hasMovedSinceTouch;

    /// <summary>
    /// Null if the node has no parser; the subscriptions are then skipped and no touch arrives
    /// here.
    /// </summary>
    public TouchInputParser? TouchParser { get; private set; }

    TappableObject ISwitchable.Toggle => Tappable;

    protected override int UpdateOrder => StepOrders.Things;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSceneObject();

    public override void SyncLoadStateWhenInstantiated()
    {
        base.SyncLoadStateWhenInstantiated();
        Tappable.ShowState();
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (RemoteControl.Enabled && !Tappable.Enabled)
            complain($"{Node.Path} is remote controlled but it's tappable is disabled!");
    }

    public void Update(float dt) => Drag.Update(dt);

    protected override void Created()
    {
        base.Created();
        TouchParser = Node.Get<TouchInputParser>();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TouchParser?.OnPick += OnPick;
        TouchParser?.OnHold += OnHold;
        TouchParser?.OnMove += OnMove;
        TouchParser?.OnRelease += OnRelease;
        TouchParser?.OnForceRelease += LetGo;
        // On the first turning on, Start registers instead. Start does not run again later, so
        // this line restores what TurnedOff released.
        if (HasStarted) RegisterFallthrough();
        Blocker.Enable();
        Tappable.Enable(TouchParser);
        RemoteControl.Enable();
    }

    protected override void Start()
    {
        base.Start();
        if (Drag.Enabled) Drag.Start();
        Tappable.Start();
        StatelessTappable.Start();
        RegisterFallthrough();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        // Once unsubscribed, this object would not hear of the finger's release, and the drag and
        // a looping sound would go on.
        LetGo(default, false);
        TouchParser?.OnPick -= OnPick;
        TouchParser?.OnHold -= OnHold;
        TouchParser?.OnMove -= OnMove;
        TouchParser?.OnRelease -= OnRelease;
        TouchParser?.OnForceRelease -= LetGo;
        ScrollingBackground.ReleaseFallthrough(TouchParser);
        Blocker.Disable();
        Tappable.Disable();
        StatelessTappable.Disable();
        RemoteControl.Disable();
    }

    protected virtual void OnPick(Touch touch, bool insideTouchArea)
    {
        if (Drag.Enabled)
        {
            Drag.SetTouchPoint(touch.Position);
            Drag.SetOnTouchTransformPos();
            Drag.IsDragging = true;
            Drag.TryMove(touch);
            Drag.TouchStart();
        }
        OnTouchSound.Play();
    }

    protected virtual void OnHold(Touch touch, bool insideTouchArea)
    {
        if (Drag.Enabled) Drag.TryMove(touch);
    }

    protected virtual void OnMove(Touch touch, bool insideTouchArea)
    {
        OnHold(touch, insideTouchArea);
        if (!hasMovedSinceTouch) OnMoveStartSound.Play();
        hasMovedSinceTouch = true;
    }

    protected virtual void OnRelease(Touch touch, bool insideTouchArea)
    {
        LetGo(touch, insideTouchArea);
        // A thing that can slide may have left the finger behind, so its tap counts even outside
        // the touch area. Any other thing needs the finger still inside.
        if (!(insideTouchArea || Drag.Enabled) || !touch.IsTap) return;
        if (!Game.MainCamera!.IsScreenPosInsideCameraView(touch.Position)) return;

        OnTapSound.Play();
        // Under remote control a tap still sounds and reaches StatelessTappable; only the switch
        // stays as it is.
        if (!RemoteControl.Enabled) Tappable.SwitchState();
        StatelessTappable.OnTap();
        OnReleaseSound.Play();
    }

    /// <summary>
    /// Can be called with no touch under way, as TurnedOff does: the drag is released only if one
    /// is running.
    /// </summary>
    void LetGo(Touch touch, bool insideTouchArea)
    {
        hasMovedSinceTouch = false;
        // A sound that does not loop may play to its end.
        if (OnMoveStartSound.Parameters.Loop) OnMoveStartSound.Stop();
        if (!Drag.IsDragging) return;

        Drag.Release();
        Drag.IsDragging = false;
    }

    void RegisterFallthrough()
    {
        // With Drag enabled nothing is registered, since the same finger movement would otherwise
        // have to serve both sliding and scrolling.
        if (!Drag.Enabled) ScrollingBackground.RegisterFallthrough(TouchParser);
    }
}
