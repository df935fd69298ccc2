/*
 * Runs the gate as a state machine. Screen keys, the keyboard and taps on the overlay all end in
 * OnButtonPressed, which acts only in Showing; the last digit leads to Success or Failure, Cancel
 * to Cancelled. ChangeState reports each step to the one listener, which has to carry on from
 * there: Shake after Failure, Show after ShakingFinished, and TransitionOut, then Hide, after
 * Cancelled or Success.
 */
namespace Quarn.Navigation;

/// <summary>The game's gate: asks for a year of birth, and tells its listener how that went. It belongs on a canvas.</summary>
public sealed partial class ParentalLockKeypad : Component, IUpdate
{
    public enum State { Hidden = 0, Showing = 1, Cancelled = 2, Failure = 3, Success = 4, Shaking = 5, ShakingFinished = 6 }

    /// <summary>
    /// Each digit key has its digit as its value, so casts work both ways; the negative values are
    /// commands.
    /// </summary>
    public enum ButtonId { Cancel = -2, Delete = -1, Zero, One, Two, Three, Four, Five, Six, Seven, Eight, Nine }

    public interface IStateChangeListener
    {
        void ParentalLockAfterStateChange(State from, State to);
    }

    public const int YoungestAge = 18;
    public const int OldestAge = 100;

    const string EmptyDigit = "_";

    [Authored] public KeypadLayout PortraitLayout = null!;
    [Authored] public KeypadLayout LandscapeLayout = null!;
    [Authored] public SoundClip? KeyTapClip;
    [Authored] public SoundClip? BadInputClip;

    KeypadLayout layout = null!;
    Vector2 windowSize;

    public IStateChangeListener? StateChangeListener { get; set; }

    [Reported] public State CurrentState { get; private set; }

    [Reported] public string Entered { get; private set; } = "";

    public void Show()
    {
        SetVisible(true);
        ChangeState(State.Showing);
    }

    public void Hide()
    {
        SetVisible(false);
        ChangeState(State.Hidden);
    }

    public void ResetDigits() => ShowDigits("");

    public void OnButtonPressed(ButtonId buttonId)
    {
        // Ignores input during a shake or after an answer, so a slide out cannot be answered
        // twice.
        if (CurrentState != State.Showing) return;

        if (buttonId == ButtonId.Cancel) ChangeState(State.Cancelled);
        else if (buttonId == ButtonId.Delete) ShowDigits(Entered == "" ? "" : Entered[..^1]);
        else Enter((int)buttonId);

        var pitch = buttonId switch { ButtonId.Cancel => 0.5f, ButtonId.Delete => 0.7f, _ => 1f + (int)buttonId / 20f };
        AudioManager.Play(AudioParams.Create(KeyTapClip, pitch: pitch), allowDuplicates: true);
    }

    public void Update(float dt)
    {
        if (CurrentState == State.Hidden) return;

        FadeOverlay(dt);
        if (windowSize != World.Screen.WindowSize) SelectLayout();
        if (CurrentState == State.Shaking) GoOnShaking();
        if (World.Input.WentUp(Key.Escape)) OnButtonPressed(ButtonId.Cancel);
        if (World.Input.WentDown(Key.Backspace)) OnButtonPressed(ButtonId.Delete);
        // Several characters may come in one frame; those after the last digit are dropped,
        // because the state has left Showing by then.
        foreach (var letter in World.Input.TypedText)
            if (char.IsAsciiDigit(letter)) OnButtonPressed((ButtonId)(letter - '0'));
    }

    protected override void Created()
    {
        Overlay.OnTouchEnded += _ => CancelFromOverlay();
        // Hide already uses the layout, so one must be set first; Show picks the fitting one.
        layout = LandscapeLayout;
        Hide();
    }

    void Enter(int digit)
    {
        if (Entered.Length == layout.Digits.Length) return;

        ShowDigits($"{Entered}{digit}");
        if (Entered.Length < layout.Digits.Length) return;

        // Only years are compared, so someone who turns 18 later this year passes. A year 100 back
        // passes, 101 back fails, and a future year gives a negative age and fails.
        var age = Game.Time.Local.Year - int.Parse(Entered);
        ChangeState(age is >= YoungestAge and <= OldestAge ? State.Success : State.Failure);
    }

    void ShowDigits(string digits)
    {
        Entered = digits;
        // With four places, "19" shows as 1, 9, _, _.
        foreach (var (index, text) in layout.Digits.Index()) text.Text = index < digits.Length ? $"{digits[index]}" : EmptyDigit;
    }

    void ChangeState(State to)
    {
        var from = CurrentState;
        CurrentState = to;
        layout.Background.RejectsAllTouches = to != State.Showing;
        // Comes last because the listener may change the state again from inside this call, as
        // Shake does on Failure.
        StateChangeListener?.ParentalLockAfterStateChange(from, to);
    }

    void SetVisible(bool isVisible)
    {
        Node.Need<Canvas>().On = isVisible;
        Overlay.Node.Active = isVisible;
        layout.Node.Active = isVisible;
        // The window may have changed while the gate was hidden, when Update does not look.
        if (isVisible) SelectLayout();
    }

    // By the window, because the screen keeps its wide shape between bars.
    void SelectLayout()
    {
        windowSize = World.Screen.WindowSize;
        var chosen = windowSize.X > windowSize.Y ? LandscapeLayout : PortraitLayout;
        if (chosen != layout)
        {
            // ChangeState sets this only on the current layout, so the other one may hold an
            // outdated value.
            chosen.Background.RejectsAllTouches = layout.Background.RejectsAllTouches;
            layout.Node.Active = false;
            layout = chosen;
            layout.Node.Active = true;
            // Gives the new panel the current slide and shake, so a change of layout halfway goes
            // on smoothly.
            Place();
        }
        // Any change of window size clears the entry, even if the layout stays.
        ResetDigits();
    }
}
