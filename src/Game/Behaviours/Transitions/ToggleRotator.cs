namespace Quarn.Behaviours;

/// <summary>Turns the prop on its node to another angle while that is on. The prop takes no taps while it turns.</summary>
public abstract class ToggleRotator : Component
{
    TappableObject toggle = null!;
    Routine? turning;

    /// <summary>The angle while off, from -180 to 180.</summary>
    protected float OriginalAngle { get; private set; }

    protected bool IsToggleOn => toggle.IsOn;

    [Reported] public bool IsTurning => turning is { IsRunning: true };

    protected override void Created()
    {
        toggle = Node.Need<EffectObject>().Tappable;
        OriginalAngle = Maths.DeltaAngle(0f, Node.LocalAngle);
    }

    protected override void TurnedOn()
    {
        toggle.OnSwitched += StartRotating;
        if (HasStarted) JumpToEnd();
    }

    // After the load, which may have restored an angle in the middle of a turn.
    protected override void Start() => JumpToEnd();

    protected override void TurnedOff()
    {
        toggle.OnSwitched -= StartRotating;
        turning?.Stop();
    }

    /// <summary>Shows the angle of the toggle's state at once.</summary>
    protected abstract void JumpToEnd();

    /// <summary>Turns by one step; false once the angle of the toggle's state has been reached.</summary>
    protected abstract bool Advance(float dt);

    void StartRotating(bool silently, bool remotely)
    {
        if (silently)
        {
            turning?.Stop();
            JumpToEnd();
        }
        else if (!IsTurning) turning = Run(Turn());
    }

    IEnumerator<Wait> Turn()
    {
        try
        {
            toggle.TouchParser?.SetTouchBusy(this, true);
            while (Advance(Game.Time.Delta)) yield return Wait.NextStep;
        }
        finally
        {
            toggle.TouchParser?.SetTouchBusy(this, false);
        }
    }
}
