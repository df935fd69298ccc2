namespace Quarn.Behaviours;

/// <summary>Goes through the frames of an animation, one step for each tap: a cake that loses its slices.</summary>
public sealed partial class StepTappableObject : VornComponent
{
    readonly List<TouchInputParser> lockedChildren = [];
    Routine? click;
    int framesLeftInClick;
    bool hasStarted;

    public event Action? OnTapped;

    /// <summary>A tap came while <see cref="MyEnabled"/> was off.</summary>
    public event Action? OnRefused;

    public bool IsEnabled => Enabled && MyEnabled;

    bool HasAnimator => Animator is not null && Animator.Animation == Animation;

    int FrameCount => Animator?.FrameCount ?? 0;

    public override void Awake(ComponentContainer owner)
    {
        if (!Enabled) return;

        base.Awake(owner);
    }

    public void Enable()
    {
        if (!IsEnabled) return;

        TapRemover?.OnRelease += OnTapRemove;
        if (hasStarted) EnterStep();
    }

    /// <summary>Shows the step that was loaded.</summary>
    public void Start()
    {
        if (!IsEnabled) return;

        hasStarted = true;
        if (AnimationLowend is not null && GameManager.IsLowEndDevice)
        {
            Animation = AnimationLowend;
            FramesPerClick = FramesPerClickLowend;
        }
        BecomeActiveAnimation();
        RemoveAnimator?.Jump(CurrentFrame);
        EnterStep();
        SetUnlocked(CurrentFrame >= UnlockChildrenOnFrame);
        SwitchToggle(silently: true);
    }

    public void Disable()
    {
        TapRemover?.OnRelease -= OnTapRemove;
        if (hasStarted) LeaveStep();
    }

    /// <param name="framesToMove">Steps forward, or -1 for one back. Both directions wrap around.</param>
    public void OnTap(int framesToMove = 1)
    {
        if (Enabled && !MyEnabled) OnRefused?.Invoke();
        if (!IsEnabled) return;

        OnTapSound.Play();
        if (FramesPerClick == 1) Step(framesToMove);
        else if (FramesPerClick > 1 && HasAnimator) Click(Animator!);
        OnTapped?.Invoke();
    }

    /// <summary>Puts the stepper's animation back on an animator that it shares with other behaviours.</summary>
    public void BecomeActiveAnimation()
    {
        if (!IsEnabled || Animation is null) return;

        Animator?.Hold(Animation, CurrentFrame);
        for (var i = 0; i < ExtraAnimators.Length; i++) ExtraAnimators[i].Hold(ExtraAnimations[i], CurrentFrame);
    }

    /// <summary>Locks or unlocks the touch parsers of the owner's children, and <see cref="ToggleContainer"/>.</summary>
    public void LockChildren(bool locked)
    {
        foreach (var parser in lockedChildren) parser.SetTouchBusy(this, false);
        lockedChildren.Clear();
        if (locked)
            foreach (var child in Node.Children) child.GetAllInChildren(includeInactive: true, lockedChildren);

        // The parsers that step forward and back stay usable, or the lock could never be opened again.
        lockedChildren.RemoveAll(parser => parser == TapRemover || parser == TouchParserLockOnFrameX);
        foreach (var parser in lockedChildren) parser.SetTouchBusy(this, true);
        ToggleContainer?.SetLatched(this, locked);
    }

    void Step(int frames)
    {
        LeaveStep();
        var next = (HasAnimator ? Animator!.CurrentFrame : CurrentFrame) + frames;
        CurrentFrame = FrameCount == 0 ? next : (next % FrameCount + FrameCount) % FrameCount;
        ShowFrame();
        AddParticles?.Play();
        EnterStep();
        if (CurrentFrame == UnlockChildrenOnFrame) SetUnlocked(true);
        SwitchToggle(silently: false);
    }

    void OnTapRemove(Touch touch, bool insideTouchArea)
    {
        if (!IsEnabled || !insideTouchArea || TouchParserLockOnFrameX is null) return;

        OfStep(StepParticles)?.Stop();
        if (CurrentFrame > 0)
        {
            CurrentFrame--;
            ShowFrame();
            RemoveParticles?.Play();
            OnTapRemoveSound.Play();
            if (CurrentFrame < UnlockChildrenOnFrame) SetUnlocked(false);
        }
        OfStep(StepParticles)?.Play();
    }

    void ShowFrame()
    {
        RemoveAnimator?.Jump(CurrentFrame);
        if (!HasAnimator) return;

        Animator!.Jump(CurrentFrame);
        foreach (var extra in ExtraAnimators) extra.Jump(CurrentFrame);
    }

    void EnterStep()
    {
        OfStep(StepSoundLoop)?.Play();
        OfStep(StepParticles)?.Play();
        OfStep(StepAnimationLoops)?.Play();
    }

    // Stops the loops of all steps, because stepping back leaves the previous step's loop running.
    void LeaveStep()
    {
        foreach (var loop in StepSoundLoop) loop.Stop();
        foreach (var loop in StepAnimationLoops) loop.Animator?.Stop();
        OfStep(StepParticles)?.Stop();
    }

    void SetUnlocked(bool unlocked)
    {
        if (UnlockChildrenOnFrameX) LockChildren(!unlocked);
        TouchParserLockOnFrameX?.On = !unlocked;
    }

    void SwitchToggle(bool silently)
    {
        if (SetTappableOnFrameX < 0 || Owner is not EffectObject { Tappable: var toggle }) return;

        var isAtThatStep = CurrentFrame == SetTappableOnFrameX;
        if (isAtThatStep == SetTappableState) toggle.TurnOn(silently);
        else toggle.TurnOff(silently);
    }

    void Click(MeshAnimator animator)
    {
        framesLeftInClick += FramesPerClick;
        if (click is not { IsRunning: true }) click = Owner.StartCountedRoutine(PlayClick(animator));
    }

    // Counts the frames played instead of waiting for a goal frame, which a quick animation can skip between two updates.
    IEnumerator<Wait> PlayClick(MeshAnimator animator)
    {
        MeshAnimator[] all = [animator, .. ExtraAnimators];
        var frame = animator.CurrentIndex;
        try
        {
            TouchParserToLock?.SetTouchBusy(this, true);
            foreach (var each in all) each.PlayForever(each.CurrentIndex);
            while (framesLeftInClick > 0 && animator.IsPlaying && HasAnimator && FrameCount > 1)
            {
                yield return Wait.NextStep;
                framesLeftInClick -= (animator.CurrentIndex - frame + FrameCount) % FrameCount;
                frame = animator.CurrentIndex;
            }
        }
        finally
        {
            foreach (var each in all) each.Stop(frame + framesLeftInClick + FrameCount);
            framesLeftInClick = 0;
            TouchParserToLock?.SetTouchBusy(this, false);
        }
    }

    T? OfStep<T>(T?[] perStep) where T : class => (uint)CurrentFrame < perStep.Length ? perStep[CurrentFrame] : null;
}
