/*
 * Keeps one index, Center, from which the pictures of the outer panes are derived, and lets two
 * buttons step it round the ring. The owner calls Enable and Disable as a pair to hook and unhook
 * the buttons, and Start to draw the first pictures. A press resets the timers, which both buttons
 * share, and scrolls once; Hold then scrolls again whenever repeatDelay has passed. Scroll also
 * redraws the panes, since setting Center alone does not.
 */
namespace Quarn.Locations;

/// <summary>Three panes that show a ring of pictures. Two buttons turn it, ever faster while one is held.</summary>
public sealed class ImageWheel : VornComponent, IChecksContent
{
    const int Released = 0, Pressed = 1;

    [Authored] public bool InverseScroll;

    /// <summary>Each has a MeshAnimator on its node, with a frame for released and one for pressed.</summary>
    [Authored] public TouchInputParser ButtonUp = null!, ButtonDown = null!;

    [Authored] public MeshAnimationAsset AllImages = null!;
    [Authored] public MeshAnimator? TopAnimator, CenterAnimator, BottomAnimator;

    /// <summary>The seconds until a held button first repeats.</summary>
    [Authored] public float HoldScrollDelay = 0.4f;

    /// <summary>Each repeat multiplies the delay by this, for the first <see cref="ScrollDelayDecreaseTime"/> seconds.</summary>
    [Authored] public float ScrollDelayTimeMod = 0.88f;

    [Authored] public float ScrollDelayDecreaseTime = 3f;

    float secondsHeld, sinceRepeat, repeatDelay;

    /// <summary>The chosen picture. Any number is wrapped into the ring, also one from a damaged or older save.</summary>
    [Reported]
    public int Center
    {
        get;
        set => field = Wrapped(value);
    }

    public int Top => Wrapped(Center - 1);

    public int Bottom => Wrapped(Center + 1);

    int Count => AllImages.Frames.Count;

    /// <summary>
    /// ButtonDown takes the negative of this, so the flag swaps both directions at once.
    /// </summary>
    int StepOfUp => InverseScroll ? -1 : 1;

    public void CheckContent(Action<string> complain)
    {
        // With an empty ring, Wrapped would divide by zero.
        if (AllImages is not { Frames.Count: > 0 }) complain("AllImages has to contain at least one image!");
        if (ButtonUp?.Node.Get<MeshAnimator>() is null || ButtonDown?.Node.Get<MeshAnimator>() is null)
            complain("An ImageWheel needs a ButtonUp and a ButtonDown, each with a MeshAnimator.");
    }

    public void Enable()
    {
        ButtonUp.OnPickWithParser += Press;
        ButtonDown.OnPickWithParser += Press;
        ButtonUp.OnHold += HoldUp;
        ButtonDown.OnHold += HoldDown;
        ButtonUp.OnRelease += ReleaseUp;
        // Without the forced release as well, the button would keep its pressed frame when a touch
        // is taken from it.
        ButtonUp.OnForceRelease += ReleaseUp;
        ButtonDown.OnRelease += ReleaseDown;
        ButtonDown.OnForceRelease += ReleaseDown;
    }

    public void Start() => JumpToFrames();

    public void Disable()
    {
        ButtonUp.OnPickWithParser -= Press;
        ButtonDown.OnPickWithParser -= Press;
        ButtonUp.OnHold -= HoldUp;
        ButtonDown.OnHold -= HoldDown;
        ButtonUp.OnRelease -= ReleaseUp;
        ButtonUp.OnForceRelease -= ReleaseUp;
        ButtonDown.OnRelease -= ReleaseDown;
        ButtonDown.OnForceRelease -= ReleaseDown;
    }

    static void Show(TouchInputParser button, int frame) => button.Node.Need<MeshAnimator>().Jump(frame);

    /// <summary>
    /// The remainder keeps the sign of the index, hence the added Count: of 5 pictures, -1 gives -1
    /// + 5 = 4, and 5 gives 0 + 5, which the second remainder brings back to 0.
    /// </summary>
    int Wrapped(int index) => (index % Count + Count) % Count;

    void Press(Touch touch, bool insideTouchArea, TouchInputParser button)
    {
        secondsHeld = sinceRepeat = 0f;
        repeatDelay = HoldScrollDelay;
        Show(button, Pressed);
        if (insideTouchArea) Scroll(button == ButtonUp ? StepOfUp : -StepOfUp);
    }

    void HoldUp(Touch touch, bool insideTouchArea) => Hold(StepOfUp, insideTouchArea);

    void HoldDown(Touch touch, bool insideTouchArea) => Hold(-StepOfUp, insideTouchArea);

    void ReleaseUp(Touch touch, bool insideTouchArea) => Show(ButtonUp, Released);

    void ReleaseDown(Touch touch, bool insideTouchArea) => Show(ButtonDown, Released);

    void Hold(int step, bool isOnButton)
    {
        // Off the button the timers pause but keep their values, so a finger that slides back
        // carries on.
        if (!isOnButton) return;

        secondsHeld += Game.Time.Delta;
        sinceRepeat += Game.Time.Delta;
        if (sinceRepeat < repeatDelay) return;

        sinceRepeat = 0f;
        Scroll(step);
        // With the default values the delays run 0.4, 0.352, then about 0.31 seconds; once the
        // time is up, the last delay stays.
        if (secondsHeld < ScrollDelayDecreaseTime) repeatDelay *= ScrollDelayTimeMod;
    }

    void Scroll(int step)
    {
        Center += step;
        JumpToFrames();
        Makeover.Play(ResourcePackageHairsalon.Instance?.HairmachineScroll, Node);
    }

    /// <summary>
    /// With two pictures the outer panes show the same one, and with a single picture all three do.
    /// </summary>
    void JumpToFrames()
    {
        TopAnimator?.Hold(AllImages, Top);
        CenterAnimator?.Hold(AllImages, Center);
        BottomAnimator?.Hold(AllImages, Bottom);
    }
}
