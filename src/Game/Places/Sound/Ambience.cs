namespace Quarn.Places;

/// <summary>What is heard around a spot: a steady background, and now and then a short sound of the day or night.</summary>
public sealed class Ambience : Component, IUpdate
{
    [Authored] public SoundClip? Background;
    [Authored] public List<SoundClip> ShortEffectsDay = [];
    [Authored] public List<SoundClip> ShortEffectsNight = [];

    /// <summary>The least seconds between two short effects.</summary>
    [Authored] public float MinIntervalDay = 4f;

    [Authored] public float MaxIntervalDay = 9f;
    [Authored] public float MinIntervalNight = 4f;
    [Authored] public float MaxIntervalNight = 9f;
    [Authored] public float Volume = 1f;

    /// <summary>The sound has its full volume up to this distance, and is silent from <see cref="MaxDistance"/> on.</summary>
    [Authored] public float MinDistance = AudioParameters.UsualMinDistance;

    [Authored] public float MaxDistance = AudioParameters.UsualMaxDistance;

    /// <summary>False on the map, where the district in view starts its own ambience.</summary>
    [Authored] public bool PlaysWhenTurnedOn = true;

    const float QuietSeconds = 1f; // The ambience starts this long after it is turned on.
    const int LeastImportant = 255;

    // Each clip has its own sound, so that the next bird does not cut off the last.
    readonly Dictionary<SoundClip, AudioParams> effects = [];

    AudioParams? background;
    float nextEffectAt;

    public bool IsActive { get; private set; }

    bool IsInEarshot => Vector2.Distance(Node.Position2D, World.Listener.Position) < MaxDistance;

    public void Restart()
    {
        IsActive = true;
        PlanEffect();
        if (background is { IsPlaying: false }) AudioManager.Play(background, allowDuplicates: true);
    }

    public void StopAllEffects()
    {
        IsActive = false;
        AudioManager.Stop(background);
        foreach (var effect in effects.Values) AudioManager.Stop(effect);
    }

    protected override void Created()
    {
        if (Background is not null) background = Sound(Background, loops: true);
    }

    protected override void TurnedOn()
    {
        if (PlaysWhenTurnedOn) Run(RestartAfterQuiet());
    }

    public void Update(float dt)
    {
        if (!IsActive || Game.Time.Now < nextEffectAt) return;

        PlanEffect();
        var choices = Sun.IsDay ? ShortEffectsDay : ShortEffectsNight;
        if (choices.Count == 0 || !IsInEarshot) return;

        var clip = Game.Random.Pick(choices);
        if (!effects.TryGetValue(clip, out var effect)) effects[clip] = effect = Sound(clip, loops: false);
        AudioManager.Play(effect);
    }

    protected override void TurnedOff() => StopAllEffects();

    IEnumerator<Wait> RestartAfterQuiet()
    {
        yield return Wait.Seconds(QuietSeconds);
        if (IsLive) Restart();
    }

    void PlanEffect() => nextEffectAt = Game.Time.Now
        + (Sun.IsDay ? Game.Random.Range(MinIntervalDay, MaxIntervalDay) : Game.Random.Range(MinIntervalNight, MaxIntervalNight));

    AudioParams Sound(SoundClip clip, bool loops)
    {
        var sound = AudioParams.Create(
            clip, Node, Volume, force2D: false, loops, maxDistance: MaxDistance, minDistance: MinDistance);
        sound.Parameters.Priority = LeastImportant;
        return sound;
    }
}
