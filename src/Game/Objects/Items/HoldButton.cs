namespace Quarn.Objects;

/// <summary>A thing that works for as long as a finger is on it: a doorbell, a hair dryer.</summary>
public sealed class HoldButton : PlaysetObject
{
    [Authored] public PlayRandomClip StartSound = new();
    [Authored] public PlaySoundLoop OnHoldSound = new();
    [Authored] public PlayRandomClip StopSound = new();
    [Authored] public Node? ObjectActiveWhenHeld;

    /// <summary>Raised in every step in which the finger rests on the button.</summary>
    public event Action? HoldButtonOnHold;

    public event Action? HoldButtonOnRelease;

    protected override bool ScrollsPlace => false; // It works from the first touch on.

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Rest();
    }

    protected override void OnPick(Touch touch, bool insideTouchArea)
    {
        base.OnPick(touch, insideTouchArea);
        StartSound.Play();
        ObjectActiveWhenHeld?.Active = true;
        Restack();
    }

    protected override void OnHold(Touch touch, bool insideTouchArea)
    {
        base.OnHold(touch, insideTouchArea);
        if (!OnHoldSound.IsPlaying) OnHoldSound.Play();
        HoldButtonOnHold?.Invoke();
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        base.OnRelease(touch, insideTouchArea);
        HoldButtonOnRelease?.Invoke();
        Rest();
        StopSound.Play();
    }

    protected override void OnForceRelease(Touch touch, bool insideTouchArea) => OnRelease(touch, insideTouchArea);

    void Rest()
    {
        OnHoldSound.Stop();
        ObjectActiveWhenHeld?.Active = false;
    }
}
