namespace Quarn.Behaviours;

/// <summary>Gives a toggle more places to be tapped, and animations of its own for on and off: a fan with a pull cord.</summary>
public sealed class TappableExtender : Component, IChecksContent
{
    [Authored] public EffectObject? EffectObjectExtendee;
    [Authored] public SceneObject? SceneObjectExtendee;

    /// <summary>A finger that comes down on one of these switches the extendees.</summary>
    [Authored] public TouchInputParser[] ExtraTouchParsers = [];

    /// <summary>Played once on the toggle's animator.</summary>
    [Authored] public MeshAnimationAsset? OnAnimation, OffAnimation;

    /// <summary>Looped on the toggle's animator, if there is no animation to play once.</summary>
    [Authored] public MeshAnimationAsset? OnAnimationLoop, OffAnimationLoop;

    // What each extra animator loops while on, and whose first frame it shows while off.
    [Authored] public MeshAnimator[] ExtraAnimators = [];
    [Authored] public MeshAnimationAsset[] ExtraOnAnimationLoops = [];
    [Authored] public MeshAnimationAsset[] JumpFrameWhenOff = [];

    TappableObject[] toggles = [];
    bool isOn;

    public void CheckContent(Action<string> complain)
    {
        if (ExtraAnimators.Length < Math.Max(ExtraOnAnimationLoops.Length, JumpFrameWhenOff.Length))
            complain("Each of the ExtraOnAnimationLoops and JumpFrameWhenOff needs one of the ExtraAnimators.");
    }

    protected override void Created()
    {
        toggles = [.. new[] { EffectObjectExtendee?.Tappable, SceneObjectExtendee?.Tappable }.OfType<TappableObject>()];
        foreach (var toggle in toggles) toggle.IsExtended = true;
    }

    protected override void TurnedOn()
    {
        foreach (var parser in ExtraTouchParsers) parser.OnPick += OnTouch;
        foreach (var toggle in toggles)
        {
            toggle.OnTurnedOn += OnTurnedOn;
            toggle.OnTurnedOff += OnTurnedOff;
        }
    }

    protected override void TurnedOff()
    {
        foreach (var parser in ExtraTouchParsers) parser.OnPick -= OnTouch;
        foreach (var toggle in toggles)
        {
            toggle.OnTurnedOn -= OnTurnedOn;
            toggle.OnTurnedOff -= OnTurnedOff;
        }
    }

    void OnTouch(Touch touch, bool insideTouchArea) => Switch(!isOn, silently: false);

    void OnTurnedOn(bool silently, bool remotely) => Switch(true, silently);

    void OnTurnedOff(bool silently, bool remotely) => Switch(false, silently);

    void Switch(bool on, bool silently)
    {
        isOn = on;
        foreach (var toggle in toggles)
            if (ExtraTouchParsers.Length > 0 && toggle.IsOn != on) toggle.SetOn(on, silently, remotely: true);

        if ((EffectObjectExtendee?.Tappable.Animator ?? SceneObjectExtendee?.Tappable.Animator) is { } animator)
            PlayAnimation(animator, on, silently);
        if (on)
            for (var i = 0; i < ExtraOnAnimationLoops.Length; i++) Loop(ExtraAnimators[i], ExtraOnAnimationLoops[i]);
        else
            for (var i = 0; i < JumpFrameWhenOff.Length; i++) ExtraAnimators[i].Hold(JumpFrameWhenOff[i], 0);
    }

    void PlayAnimation(MeshAnimator animator, bool on, bool silently)
    {
        var (once, loop) = on ? (OnAnimation, OnAnimationLoop) : (OffAnimation, OffAnimationLoop);
        if (once is not null && silently) animator.Hold(once, once.Frames.Count - 1);
        else if (once is not null) animator.Play(once);
        else if (loop is not null) Loop(animator, loop);
    }

    static void Loop(MeshAnimator animator, MeshAnimationAsset animation)
    {
        animator.Animation = animation;
        animator.PlayForever(0);
    }
}
