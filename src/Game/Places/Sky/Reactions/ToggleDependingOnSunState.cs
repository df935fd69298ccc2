namespace Quarn.Places;

/// <summary>Has nodes and particles only by day, or only at night.</summary>
public sealed class ToggleDependingOnSunState : Component, ILateUpdate
{
    [Authored] public List<Node> AffectedObjects = [];

    /// <summary>The nodes stay active, and only their renderers are switched.</summary>
    [Authored] public bool AffectOnlyMeshRenderer;

    [Authored] public List<ParticleSystem> AffectedParticleSystems = [];
    [Authored] public bool OnDuringDay;

    [Authored] public SoundClip? PlayOnSwitchToDay;

    /// <summary>Also plays in the morning, if that has no clip of its own.</summary>
    [Authored] public SoundClip? PlayOnSwitchToNight;

    /// <summary>Where the clips are heard; null for its own node.</summary>
    [Authored] public Node? SoundTransform;

    /// <summary>The nodes change only in full day: at the end of the morning and the very beginning of the evening.</summary>
    [Authored] public bool WaitForSunTransitionDay;

    /// <summary>The same, in full night.</summary>
    [Authored] public bool WaitForSunTransitionNight;

    const float Volume = 0.3f;
    const float FullyHeardWithin = 1f;
    const float HeardWithin = 20f;

    bool wasDay;
    float lastDayToNight;

    bool IsDue => OnDuringDay == Sun.IsDay;

    public void PlaySwitchSound()
    {
        if (((Sun.IsDay ? PlayOnSwitchToDay : null) ?? PlayOnSwitchToNight) is not { } clip) return;

        AudioManager.Play(AudioParams.Create(
            clip, SoundTransform ?? Node, Volume, force2D: false, maxDistance: HeardWithin, minDistance: FullyHeardWithin));
    }

    protected override void TurnedOn()
    {
        wasDay = Sun.IsDay;
        lastDayToNight = Sun.DayToNight;
        SwitchObjects();
        SwitchParticles();
    }

    public void LateUpdate(float dt)
    {
        // The step before counts too, for the sky may have left its rest in the very step in which the hour changed.
        var dayToNight = Sun.DayToNight;
        if (AffectOnlyMeshRenderer || MayChangeAt(dayToNight) || MayChangeAt(lastDayToNight)) SwitchObjects();
        lastDayToNight = dayToNight;
        SwitchParticles();

        if (wasDay != Sun.IsDay) PlaySwitchSound();
        wasDay = Sun.IsDay;
    }

    protected override void TurnedOff()
    {
        if (Game.Scenes.IsUnloading) return;

        foreach (var node in AffectedObjects) node.OrNull()?.Active = true;
    }

    bool MayChangeAt(float dayToNight) => !(WaitForSunTransitionDay || WaitForSunTransitionNight)
        || (WaitForSunTransitionDay && dayToNight == 0f)
        || (WaitForSunTransitionNight && dayToNight == 1f);

    void SwitchObjects()
    {
        foreach (var node in AffectedObjects)
        {
            if (!node.Exists()) continue;

            if (AffectOnlyMeshRenderer) node.Get<Renderer>()?.On = IsDue;
            else node.Active = IsDue;
        }
    }

    void SwitchParticles()
    {
        foreach (var particles in AffectedParticleSystems)
        {
            if (IsDue) particles.Play();
            else particles.Stop();
        }
    }
}
