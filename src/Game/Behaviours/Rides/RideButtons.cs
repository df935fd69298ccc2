namespace Quarn.Behaviours;

/// <summary>A ride's play and pause buttons. The pressed one stays down, and takes no tap, until the other is pressed.</summary>
public sealed class RideButtons
{
    [Authored] public EffectObject PlayButton = null!, PauseButton = null!;

    Action<bool>? startRide, stopRide;

    /// <summary>Call it in the ride's TurnedOn. Both actions are told whether the switch is silent, as it is in a load.</summary>
    public void Enable(Action<bool> onPlay, Action<bool> onPause)
    {
        (startRide, stopRide) = (onPlay, onPause);
        PlayButton.Tappable.OnTurnedOn += Play;
        PauseButton.Tappable.OnTurnedOn += Pause;
    }

    public void Disable()
    {
        PlayButton.Tappable.OnTurnedOn -= Play;
        PauseButton.Tappable.OnTurnedOn -= Pause;
    }

    void Play(bool silently, bool remotely)
    {
        startRide?.Invoke(silently);
        Press(PlayButton, PauseButton, silently);
    }

    void Pause(bool silently, bool remotely)
    {
        stopRide?.Invoke(silently);
        Press(PauseButton, PlayButton, silently);
    }

    void Press(EffectObject pressed, EffectObject other, bool silently)
    {
        pressed.TouchParser?.SetTouchBusy(this, true);
        other.TouchParser?.SetTouchBusy(this, false);
        if (other.Tappable.IsOn) other.Tappable.TurnOff(silently);
    }
}
