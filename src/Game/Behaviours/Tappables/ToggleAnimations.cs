namespace Quarn.Behaviours;

/// <summary>Plays a <see cref="TappableObject"/>'s animations: turning on, looping while on, and turning off.</summary>
sealed class ToggleAnimations(TappableObject toggle)
{
    Routine? loopAfterToggle;

    /// <summary>Another behaviour has given the animator an animation of its own.</summary>
    public bool IsAnimatorTaken =>
        toggle.Animator?.Animation is { } held && held != toggle.ToggleAnimation && held != toggle.LoopingOnAnimation;

    public void Show(bool on, bool silently)
    {
        loopAfterToggle?.Stop();
        if (toggle.Animator is not { } animator) return;

        if (on) ShowOn(animator, silently);
        else if (toggle.PauseAndResumeLoopingAnim) Halt(animator, animator.CurrentFrame);
        else if (toggle.ToggleAnimation is null) Halt(animator, 0);
        else MoveAll(animator, on: false, silently);
    }

    public void TakeAnimator()
    {
        if (toggle.Animator is not { } animator) return;

        if (toggle.IsOn && toggle.LoopingOnAnimation is { } loop)
        {
            animator.Animation = loop;
            animator.Loop = MeshAnimator.Forever;
        }
        else if (toggle.ToggleAnimation is { } once)
        {
            animator.Animation = once;
            animator.Loop = 0;
        }
    }

    void ShowOn(MeshAnimator animator, bool silently)
    {
        if (toggle.ToggleAnimation is not null) MoveAll(animator, on: true, silently);
        if (toggle.LoopingOnAnimation is null) return;

        if (silently || toggle.ToggleAnimation is null) PlayLoop(animator);
        else loopAfterToggle = toggle.Owner.Run(PlayLoopAfter(toggle.ToggleAnimation.Duration, animator));
    }

    // A toggle that is loaded switched off has never looped, so its animator may have no animation yet, and would show nothing.
    void Halt(MeshAnimator animator, int frame)
    {
        animator.Animation ??= toggle.LoopingOnAnimation;
        animator.Stop(frame);
    }

    void MoveAll(MeshAnimator main, bool on, bool silently)
    {
        Move(main, toggle.ToggleAnimation!, on, silently);
        for (var i = 0; i < toggle.ExtraAnimators.Length; i++)
            Move(toggle.ExtraAnimators[i], toggle.ExtraToggleAnimations[i], on, silently);
    }

    // Plays from the current frame, so that a half-shut door opens again from there.
    static void Move(MeshAnimator animator, MeshAnimationAsset animation, bool on, bool silently)
    {
        animator.Animation = animation;
        animator.Loop = 0;
        if (silently) animator.Stop(on ? animator.LastFrame : 0);
        else if (on) animator.Play(animator.CurrentFrame, 1f);
        else animator.PlayReversed(animator.CurrentFrame, 1f);
    }

    IEnumerator<Wait> PlayLoopAfter(float seconds, MeshAnimator animator)
    {
        yield return Wait.Seconds(seconds);
        PlayLoop(animator);
    }

    void PlayLoop(MeshAnimator animator)
    {
        animator.Animation = toggle.LoopingOnAnimation;
        animator.PlayForever(toggle.PauseAndResumeLoopingAnim ? animator.CurrentFrame : 0);
    }
}
