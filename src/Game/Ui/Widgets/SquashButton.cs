namespace Quarn.Ui;

/// <summary>Pulses to ask for a tap, and is held down under a finger. After a quick tap it asks no more.</summary>
public sealed class SquashButton : Component, IUpdate
{
    const float QuickTap = 0.2f;

    /// <summary>Seconds from one pulse to the next.</summary>
    [Authored] public float Interval = 2f;

    Squash squash = null!;
    TimerStruct squashTimer;
    float beginTouchTime;

    public void Update(float dt)
    {
        if (squashTimer.HasTicked()) squash.DoSquash();
    }

    protected override void Created()
    {
        squash = Node.Need<Squash>();
        squashTimer = new(Interval);

        var parser = Node.Need<TouchInputParser>();
        parser.OnPick += Pick;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    // The first pulse comes an interval after it appears, so that it can pop up undisturbed.
    protected override void TurnedOn() => squashTimer.Restart();

    void Pick(Touch touch, bool inside)
    {
        if (!IsLive) return;

        squash.SetPushed(true);
        beginTouchTime = Game.Time.Now;
    }

    void Release(Touch touch, bool inside)
    {
        if (!IsLive) return;

        squash.SetPushed(false);
        if (inside && touch.Phase == TouchPhase.Ended && Game.Time.Now - beginTouchTime < QuickTap) squash.On = false;
    }
}
