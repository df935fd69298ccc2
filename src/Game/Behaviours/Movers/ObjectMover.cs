namespace Quarn.Behaviours;

/// <summary>Slides parts of a prop out and back when it is switched or tapped: curtains, sliding doors, trays.</summary>
public sealed class ObjectMover : VornComponent
{
    [Authored] public bool Enabled;

    /// <summary>The parts are at their moved positions, or on their way there. Saved.</summary>
    [Authored, Reported] public bool HasMoved;

    [Authored] public ObjectToMove[] ObjectsToMove = [];
    [Authored] public float MoveTime = 1f;
    [Authored] public bool UseMoveBackTime;
    [Authored] public float MoveBackTime = 1f;
    [Authored] public float MoveDelay;
    [Authored] public float MoveBackDelay;

    // The share of the way covered over time. Without a curve, the parts ease out.
    [Authored] public Curve? AnimCurveForward;
    [Authored] public Curve? AnimCurveBack;

    [Authored] public PlayRandomClip MoveAudio = new();
    [Authored] public PlayRandomClip MoveBackAudio = new();

    /// <summary>A part with a bobbing surface bobs its things only while it is moved out.</summary>
    [Authored] public bool ToggleBobbing;

    /// <summary>Parsers that are busy while any part moves.</summary>
    [Authored] public TouchInputParser[] TouchParsersToLock = [];

    /// <summary>Props that move the same parts, and so share <see cref="HasMoved"/>.</summary>
    [Authored] public EffectObject[] CoMovers = [];

    readonly List<ObjectToMove> moving = [];
    Routine? movement;
    bool keepsLocked;

    /// <summary>Raised once for each part.</summary>
    public event Action? OnMoveStart, OnMoveBackStart;

    /// <summary>Raised when the last part has arrived, but not for a move that was reversed on the way.</summary>
    public event Action? OnMoveFinished, OnMoveBackFinished;

    public bool IsMoving => moving.Count > 0;

    public bool AreTouchParsersLocked => Array.TrueForAll(TouchParsersToLock, parser => parser.TouchBusy);

    EffectObject Prop => (EffectObject)Owner;

    public override void Awake(ComponentContainer owner)
    {
        if (!Enabled) return;
        if (owner is not EffectObject)
            throw new ContentException("ObjectMover only supports EffectObject for now!", owner.Node.Source);

        foreach (var part in ObjectsToMove) part.RememberHome();
        base.Awake(owner);
    }

    public void Enable()
    {
        if (!Enabled) return;

        Prop.Tappable.OnTurnedOn += OnTapStateOn;
        Prop.Tappable.OnTurnedOff += OnTapStateOff;
        Prop.StatelessTappable.OnTapped += SwitchState;
    }

    public void Disable()
    {
        if (!Enabled) return;

        Prop.Tappable.OnTurnedOn -= OnTapStateOn;
        Prop.Tappable.OnTurnedOff -= OnTapStateOff;
        Prop.StatelessTappable.OnTapped -= SwitchState;
        if (IsMoving) Begin(HasMoved, keepsLocked, silently: true);
    }

    public void SwitchState() => Begin(!HasMoved, keepLocked: false, silently: false);

    /// <param name="keepLocked">The parsers stay busy afterwards.</param>
    /// <param name="silently">The parts are there at once.</param>
    public void Move(bool keepLocked = false, bool silently = false) => Begin(true, keepLocked, silently);

    /// <inheritdoc cref="Move"/>
    public void MoveBack(bool keepLocked = false, bool silently = false) => Begin(false, keepLocked, silently);

    /// <summary>Puts the parts back at their starting positions. <see cref="HasMoved"/> does not change.</summary>
    public void ResetPositions() => PutParts(moved: false);

    public void LockAllTouchParsersInvolved(bool locked)
    {
        foreach (var parser in TouchParsersToLock) parser.SetTouchBusy(this, locked);
    }

    internal void PutParts(bool moved)
    {
        foreach (var part in ObjectsToMove) part.Put(moved);
    }

    void OnTapStateOn(bool silently, bool remotely) => Move(silently: silently);

    void OnTapStateOff(bool silently, bool remotely) => MoveBack(silently: silently);

    void Begin(bool forth, bool keepLocked, bool silently)
    {
        HasMoved = forth;
        foreach (var other in CoMovers) other.Mover.HasMoved = forth;
        if (!silently) (forth ? MoveAudio : MoveBackAudio).Play();

        movement?.Stop();
        moving.Clear();
        if (ObjectsToMove.Length == 0) return;

        keepsLocked = keepLocked;
        LockAllTouchParsersInvolved(true);
        foreach (var part in ObjectsToMove)
        {
            part.SetOut(forth);
            moving.Add(part);
            if (ToggleBobbing) part.ObjectTransform.Get<BobStuffOnSurface>()?.SetIsPaused(!forth);
            (forth ? OnMoveStart : OnMoveBackStart)?.Invoke();
        }

        if (!silently && Node.ActiveInTree)
        {
            movement = Owner.Run(Slide(forth));
            return;
        }
        PutParts(forth);
        while (IsMoving) Arrive(moving[0]);
        Finish();
    }

    IEnumerator<Wait> Slide(bool forth)
    {
        var seconds = !forth && UseMoveBackTime ? MoveBackTime : MoveTime;
        for (var time = 0f; IsMoving;)
        {
            yield return Wait.NextStep;
            time += Game.Time.Delta;
            for (var i = moving.Count - 1; i >= 0; i--)
            {
                var part = moving[i];
                if (time < (forth ? MoveDelay + part.MoveForthDelay : MoveBackDelay + part.MoveBackDelay)) continue;

                if (part.HasArrived) Arrive(part);
                else part.Advance(Game.Time.Delta / seconds, forth ? AnimCurveForward : AnimCurveBack);
            }
        }
        Finish();
    }

    void Arrive(ObjectToMove part)
    {
        moving.Remove(part);
        part.ObjectTransform.Get<ComponentContainer>()?.DepthSorting.Sort();
    }

    void Finish()
    {
        if (!keepsLocked) LockAllTouchParsersInvolved(false);
        if (HasMoved) OnMoveFinished?.Invoke();

        // Not an else: a listener may have sent the parts back.
        if (!HasMoved) OnMoveBackFinished?.Invoke();
    }
}
