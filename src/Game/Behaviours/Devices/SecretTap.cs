namespace Quarn.Behaviours;

/// <summary>Plays particles, once a visit, for a child who keeps on tapping.</summary>
public sealed class SecretTap : Component, IUpdate
{
    [Authored] public TouchInputParser TouchParser = null!;
    [Authored] public int TimesToTap = 10;

    /// <summary>The seconds that all taps must fall into; below 0 there is no limit.</summary>
    [Authored] public float TimeWindow = -1f;

    [Authored] public ParticleSystem? PlayParticles;

    /// <summary>Heard when a particle ends, as a bubble pops.</summary>
    [Authored] public PlayRandomClip OnParticleDeathAudio = new();

    float timeFirstTap;
    int timesTapped;
    int particleCount;

    protected override void TurnedOn() => TouchParser.OnRelease += OnRelease;

    public void Update(float dt)
    {
        if (PlayParticles is null) return;

        if (PlayParticles.Count < particleCount) OnParticleDeathAudio.PlayAt(Node);
        particleCount = PlayParticles.Count;
    }

    protected override void TurnedOff() => TouchParser.OnRelease -= OnRelease;

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (timesTapped == 0) timeFirstTap = Game.Time.Now;
        timesTapped++;

        var isTooLate = TimeWindow >= 0f && Game.Time.Now - timeFirstTap > TimeWindow;
        if (isTooLate) timesTapped = 0;
        else if (timesTapped == TimesToTap) RevealTheSecret();
    }

    void RevealTheSecret() => PlayParticles?.Play();
}
