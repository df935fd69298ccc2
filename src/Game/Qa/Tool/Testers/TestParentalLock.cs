/*
 * Runs a loop around the keypad: Start registers this as its listener, the states it reports
 * shake, hide or show it, and Update shows it again after a pause.
 */
using static Quarn.Navigation.ParentalLockKeypad;
using Quarn.Navigation;

namespace Quarn.Qa;

/// <summary>Shows a keypad again and again, and logs its states.</summary>
[MadeByCode]
public sealed class TestParentalLock : Component, IUpdate, IStateChangeListener
{
    const float SecondsHidden = 1f;

    [Authored] public ParentalLockKeypad Keypad = null!;

    /// <summary>
    /// Null while the keypad is shown, which makes the comparison in Update false. Starting at 0,
    /// it brings the first showing once the clock passes SecondsHidden.
    /// </summary>
    float? hideTime = 0f;

    public void ParentalLockAfterStateChange(State from, State to)
    {
        Log.Info($"Changing state from {from} to {to}");
        if (to == State.Success) Log.Info("Success!");

        switch (to)
        {
            case State.Failure: Keypad.Shake(); break;
            case State.Success or State.Cancelled: Hide(); break;
            // Second half of a failure: after the shaking, Show clears the digits for another try.
            case State.ShakingFinished: Show(); break;
        }
    }

    public void Update(float dt)
    {
        if (World.Time.Now - hideTime > SecondsHidden) Show();
    }

    protected override void Start() => Keypad.StateChangeListener = this;

    protected override void TurnedOff()
    {
        if (!World.Scenes.IsUnloading && !World.App.IsQuitting) Hide();
    }

    void Show()
    {
        hideTime = null;
        Keypad.ResetDigits();
        Keypad.Show();
    }

    void Hide()
    {
        Keypad.Hide();
        hideTime = World.Time.Now;
    }
}
