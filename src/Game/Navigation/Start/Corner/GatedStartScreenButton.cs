/*
 * Puts the gate between a corner button and what it opens. Press claims the gate and shows it;
 * from then on the gate's state reports drive the flow. A wrong year leads through Failure, Shake
 * and ShakingFinished back to Ask, while Cancelled and Success slide the gate out and end in
 * Finish, which calls the subclass's Open only on success.
 */
namespace Quarn.Navigation;

/// <summary>A corner button that leads to something for grown-ups, once the birth-year gate has been passed.</summary>
public abstract class GatedStartScreenButton : StartScreenButton, ParentalLockKeypad.IStateChangeListener
{
    [Authored] public ParentalLockKeypad Gate = null!;
    [Authored] public BramkitVisibilityController Tiles = null!;

    public void ParentalLockAfterStateChange(ParentalLockKeypad.State from, ParentalLockKeypad.State to)
    {
        switch (to)
        {
            case ParentalLockKeypad.State.Failure: Gate.Shake(); break;
            case ParentalLockKeypad.State.ShakingFinished: Ask(); break;
            case ParentalLockKeypad.State.Cancelled: Gate.TransitionOut(() => Finish(hasPassed: false)); break;
            case ParentalLockKeypad.State.Success: Gate.TransitionOut(() => Finish(hasPassed: true)); break;
        }
    }

    protected abstract void Open();

    protected override void Press()
    {
        if (LoadingManager.ScreenIsFading) return;

        base.Press();
        // The gate holds one listener, so the button pressed last gets its reports.
        Gate.StateChangeListener = this;
        // Ask comes before TransitionIn because Show picks the layout that the slide then places.
        Ask();
        Gate.TransitionIn();
        Tiles.HideBramkit();
    }

    void Ask()
    {
        Gate.ResetDigits();
        Gate.Show();
    }

    void Finish(bool hasPassed)
    {
        Gate.Hide();
        Tiles.ShowBramkit();
        if (hasPassed) Open();
    }
}

public sealed class SettingsStartScreenButton : GatedStartScreenButton
{
    protected override void Open() => Facade.ShowSettings();
}

/// <summary>Leads to the question whether the world shall begin anew.</summary>
public sealed class ResetStartScreenButton : GatedStartScreenButton
{
    public event Action? OnGatePassed;

    protected override void Open() => OnGatePassed?.Invoke();
}

/// <summary>Is away while the parents' switch is off.</summary>
public sealed class ForParentsStartScreenButton : GatedStartScreenButton
{
    protected override void Created()
    {
        base.Created();
        FollowSwitch();
    }

    protected override void Paused(bool paused)
    {
        if (!paused) FollowSwitch();
    }

    protected override void Open() => Facade.OpenWebView(PlaysetPlugin.CurrentApp.Product.ParentsUrl);

    /// <summary>
    /// Runs at creation and on each resume, so a switch changed during a pause takes effect on
    /// return. It turns off the children, not its own node.
    /// </summary>
    void FollowSwitch()
    {
        var isEnabled = Bramkit.Controller.ForParentsEnabled;
        foreach (var child in Node.Children) child.Active = isEnabled;
        Node.Need<TouchInputParser>().SetTouchBusy(this, !isEnabled);
    }
}
