namespace Quarn.Objects;

// From the finger's first hold to its release.
public partial class Item
{
    bool isGrabbed;

    /// <summary>For parts that work while it is carried: by the child or, if the item says so, by a character.</summary>
    public event Action? OnCarriedStill, OnCarryEnded;

    public event Action<Touch>? OnCarriedAlong;

    public void DoComponentsOnHold() => OnCarriedStill?.Invoke();

    public void DoComponentsOnMove(Touch touch) => OnCarriedAlong?.Invoke(touch);

    public void DoComponentsOnRelease() => OnCarryEnded?.Invoke();

    protected override void OnHold(Touch touch, bool insideTouchArea)
    {
        if (Game.Time.Now < HoldTime) return;

        BeginGrab();
        DoComponentsOnHold();
        base.OnHold(touch, insideTouchArea);
    }

    protected override void OnMove(Touch touch, bool insideTouchArea)
    {
        if (!Drag.Enabled) return;

        PreMove();
        BeginGrab();
        DoComponentsOnMove(touch);
        Attachable.OnMove();
        CheckForEventAreas(forceExit: false);
        base.OnMove(touch, insideTouchArea);
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        EndGrab();
        if (!Drag.Enabled && !(insideTouchArea && Game.MainCamera!.IsScreenPosInsideCameraView(touch.Position))) return;

        if (Game.Time.Now < TapWindow) Tap();
        OnReleaseSound.Play();
        base.OnRelease(touch, insideTouchArea);
    }

    protected override void OnForceRelease(Touch touch, bool insideTouchArea)
    {
        EndGrab();
        base.OnRelease(touch, insideTouchArea);
    }

    /// <summary>Offers it to whatever it touches. Dressing belongs before attaching, and combining after it.</summary>
    protected override bool MiddleOnRelease(Touch touch) => !IsInWater && Attachable.Attach();

    void Tap()
    {
        Tappable.SwitchState();
        StatelessTappable.OnTap();
        StepTappable.OnTap();
    }

    void BeginGrab()
    {
        if (isGrabbed) return;

        isGrabbed = true;
        if (OnTouchSound.Enabled) OnTouchSound.Play();
        else AudioHelper.PlayEventSound(Node, SoundEvents.Pickup, AudioType);
        OnHoldSound.Play();

        if (Animator is { State: not ItemAnimator.StateEnum.Default }) Animator.Animate(ItemAnimator.StateEnum.Default);
        StepTappable.BecomeActiveAnimation();
        StatelessTappable.BecomeActiveAnimation();
        Tappable.BecomeActiveAnimation();
        SetContainerEnabled(true);
        if (!Drag.Enabled) return;

        DepthSorting.DetachFromParentDepthSorter();
        StopAllRoutinesAndCleanDelegates();
        if (!IsInWater) Motions.LerpAngle(ScaleComponent.Mirrored ? -TouchRotation : TouchRotation, RotateLerpTime);
    }

    void EndGrab()
    {
        if (isGrabbed)
        {
            Attachable.OnRelease();
            DoComponentsOnRelease();
        }
        isGrabbed = false;
        OnHoldSound.Stop();
    }
}
