/*
 * Counts the presses on one button and animates its mesh, while the safe that owns it picks the
 * look of the digit and reacts to each new number. Awake must run before the other calls, because
 * it finds the parser and the animator that they use. The safe calls Enable and Disable as it is
 * turned on and off, so that each touch handler is attached just once.
 */
namespace Quarn.Locations;

/// <summary>One digit of a <see cref="NumberCombinationSafe"/>. Each press shows the next.</summary>
public sealed class NumberButton : VornComponent
{
    const int RestingFrame = 0, PressedFrame = 1;

    /// <summary>It has a parser, and an animator on itself or below.</summary>
    [Authored] public Node Button = null!;

    [Authored] public int UnlockNumber;
    [Authored] public PlayRandomClip TapSound = new();

    /// <summary>Shines while the digit is right.</summary>
    [Authored] public StepLight? RightLight;

    TouchInputParser parser = null!;
    MeshAnimator animator = null!;

    public event Action? OnIncrementNumber;

    public int SelectedNumber { get; set; }

    public bool IsRight => SelectedNumber == UnlockNumber;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        parser = Button.Need<TouchInputParser>();
        animator = Button.GetAllInChildren<MeshAnimator>(includeInactive: true)[0];
    }

    public void Enable()
    {
        parser.OnPick += OnPick;
        parser.OnRelease += OnRelease;
        // A forced release only springs the button back and does not count as a press.
        parser.OnForceRelease += SpringBack;
    }

    public void Disable()
    {
        parser.OnPick -= OnPick;
        parser.OnRelease -= OnRelease;
        parser.OnForceRelease -= SpringBack;
    }

    public void UpdateAnimationAsset(MeshAnimationAsset digit) => animator.Hold(digit, RestingFrame);

    public void Lock() => parser.SetTouchBusy(this, true);

    public void Unlock() => parser.SetTouchBusy(this, false);

    void OnPick(Touch touch, bool inside) => animator.Jump(PressedFrame);

    void OnRelease(Touch touch, bool inside)
    {
        SpringBack(touch, inside);
        if (!inside) return;

        TapSound.Play();
        // After 9 comes 0: (9 + 1) % 10 = 0. The number changes before the event, because the safe
        // reads it in its handler.
        SelectedNumber = (SelectedNumber + 1) % NumberCombinationSafe.DigitCount;
        OnIncrementNumber?.Invoke();
    }

    void SpringBack(Touch touch, bool inside) => animator.Jump(RestingFrame);
}
