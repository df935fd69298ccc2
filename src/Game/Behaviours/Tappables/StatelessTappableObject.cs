namespace Quarn.Behaviours;

/// <summary>One reaction to each tap, and nothing to remember: a squeak, a ring, a puff.</summary>
public sealed class StatelessTappableObject : VornComponent, IChecksContent
{
    public enum TouchLockTypeEnum { SoundLength, AnimationLength, None }

    [Authored] public bool Enabled;
    [Authored] public bool MyEnabled = true;

    [Authored] public MeshAnimator? Animator;
    [Authored] public MeshAnimationAsset? Animation;
    [Authored] public MeshAnimator[] ExtraAnimators = [];

    /// <summary>One for each extra animator.</summary>
    [Authored] public MeshAnimationAsset[] ExtraAnimations = [];

    /// <summary>The first frame is shown again when the reaction is over.</summary>
    [Authored] public bool ResetAnimation = true;

    [Authored] public PlayRandomClip TapSounds = new();
    [Authored] public ParticleSystem? TapParticles;

    /// <summary>Idle particles, which pause during the reaction.</summary>
    [Authored] public ParticleSystem? PauseParticles;

    [Authored] public FaceExpressionEnum TurnOnReactions;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];

    /// <summary>Parsers that are busy during the reaction, so that a second tap does not restart it.</summary>
    [Authored] public TouchInputParser[] TouchParsersToLock = [];

    /// <summary>What decides how long the reaction lasts.</summary>
    [Authored] public TouchLockTypeEnum TouchLockResetType;

    Routine? reaction;
    Routine? idleParticlesWait;

    public event Action? OnTapped;

    public bool IsEnabled => Enabled && MyEnabled;

    public bool IsInTapMode { get; private set; }

    float ReactionSeconds => TouchLockResetType switch
    {
        TouchLockTypeEnum.SoundLength => TapSounds.ClipLength,
        TouchLockTypeEnum.AnimationLength =>
            (Animator?.Animation ?? (Owner as EffectObject)?.Tappable.Animator?.Animation)?.Duration ?? 0f,
        _ => 0f,
    };

    public override void Awake(ComponentContainer owner)
    {
        if (!Enabled) return;

        base.Awake(owner);
    }

    public void Start()
    {
        if (!IsEnabled) return;

        BecomeActiveAnimation();
        for (var i = 0; i < ExtraAnimators.Length; i++) ExtraAnimators[i].Hold(ExtraAnimations[i], 0);
    }

    public void Disable()
    {
        if (IsInTapMode) ForceStopTapMode();
        idleParticlesWait?.Stop();
    }

    /// <summary>Plays the reaction, unless another behaviour is using the animator or the owner is falling.</summary>
    public void OnTap()
    {
        if (!IsEnabled || (Animator is not null && Animator.Animation != Animation)) return;
        if (Owner is PlaysetObject { Falling: true }) return;

        PlayParticles();
        TapSounds.Stop();
        TapSounds.Play();
        Animator?.Play(0, 1f);
        foreach (var extra in ExtraAnimators) extra.Play(0, 1f);
        Onlookers.React(TurnOnReactions);
        foreach (var shake in ShakeBehaviours)
            if (shake.Duration > 0f) shake.ShakeForDuration();

        // Not a counted routine: leaving the place need not wait for it, and lifting the owner must not stop it before it
        // unlocks.
        reaction?.Stop();
        reaction = Owner.Run(React());
        OnTapped?.Invoke();
    }

    public void ForceStopTapMode()
    {
        reaction?.Stop();
        EndTapMode();
    }

    /// <summary>Puts this behaviour's animation back on an animator that it shares with others.</summary>
    public void BecomeActiveAnimation()
    {
        if (IsEnabled && Animation is not null) Animator?.Hold(Animation, 0);
    }

    public void CheckContent(Action<string> complain)
    {
        if (ExtraAnimations.Length < ExtraAnimators.Length)
            complain("Each of the ExtraAnimators needs one of the ExtraAnimations.");
    }

    void PlayParticles()
    {
        TapParticles?.Play();
        PauseParticles?.Stop();
        PauseParticles?.Clear();
        idleParticlesWait?.Stop();
        if (TapParticles is not null && PauseParticles is not null)
            idleParticlesWait = Owner.Run(IdleAfter(TapParticles, PauseParticles));
    }

    static IEnumerator<Wait> IdleAfter(ParticleSystem burst, ParticleSystem idle)
    {
        while (burst.IsPlaying) yield return Wait.NextStep;
        idle.Play();
    }

    IEnumerator<Wait> React()
    {
        IsInTapMode = true;
        foreach (var parser in TouchParsersToLock) parser.SetTouchBusy(this, true);
        yield return Wait.Seconds(ReactionSeconds);

        EndTapMode();
        if (TapParticles is not null) TapParticles.Stop();
        else PauseParticles?.Play();
    }

    void EndTapMode()
    {
        IsInTapMode = false;
        foreach (var parser in TouchParsersToLock) parser.SetTouchBusy(this, false);
        if (!ResetAnimation) return;

        Animator?.Stop(0);
        foreach (var extra in ExtraAnimators) extra.Stop(0);
    }
}
