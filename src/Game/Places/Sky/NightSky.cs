namespace Quarn.Places;

/// <summary>The stars, and on some nights the aurora, which the <see cref="Sun"/> fades in and out.</summary>
public sealed class NightSky
{
    /// <summary>All that fades with the stars.</summary>
    [Authored] public List<Renderer> Stars = [];

    /// <summary>Twinkles. They play only at night, and fade with the stars.</summary>
    [Authored] public ParticleSystem? StarParticles;

    /// <summary>More that play only at night.</summary>
    [Authored] public List<ParticleSystem> AdditionalParticleSystems = [];

    [Authored] public float StarTargetAlpha = 0.5f;
    [Authored] public float AuroraTargetAlpha = 0.5f;
    [Authored] public float ShowAuroraChance = 0.4f;

    float starAlpha;
    float starAlphaMod = 1f;
    float auroraAlpha;
    float auroraAlphaMod = 1f;

    /// <summary>Drawn by lot at each nightfall.</summary>
    public bool ShouldShowAurora { get; private set; }

    /// <summary>A scene that begins at night always has its aurora.</summary>
    public void Init(bool isDay)
    {
        SetStarAlpha(isDay ? 0f : StarTargetAlpha);
        SetAuroraAlpha(isDay ? 0f : AuroraTargetAlpha);
        PlayParticles(!isDay);
    }

    public void BeginNightfall()
    {
        ShouldShowAurora = Game.Random.Value < ShowAuroraChance;
        PlayParticles(true);
    }

    public void Turn(bool toDay, float progress)
    {
        var night = Maths.SmoothStep(0f, 1f, toDay ? 1f - progress : progress);
        SetStarAlpha(night * StarTargetAlpha);
        SetAuroraAlpha(ShouldShowAurora ? night * AuroraTargetAlpha : 0f);
        if (toDay && progress >= 1f) PlayParticles(false);
    }

    public void SetStarAlphaMod(float alphaMod)
    {
        starAlphaMod = alphaMod;
        SetStarAlpha(starAlpha);
    }

    public void SetAuroraAlphaMod(float alphaMod)
    {
        auroraAlphaMod = alphaMod;
        SetAuroraAlpha(auroraAlpha);
    }

    void SetStarAlpha(float alpha)
    {
        starAlpha = alpha;
        foreach (var stars in Stars) stars.Color = stars.Color with { A = alpha * starAlphaMod };
        StarParticles?.Color = StarParticles.Color with { A = alpha * starAlphaMod };
    }

    void SetAuroraAlpha(float alpha)
    {
        auroraAlpha = alpha;
        AuroraBorealis.ToggleAuroraRenderers(alpha != 0f);
        AuroraBorealis.SetGlobalAlphaMod(alpha * auroraAlphaMod);
    }

    void PlayParticles(bool play)
    {
        if (StarParticles is not null) Play(StarParticles, play);
        foreach (var particles in AdditionalParticleSystems) Play(particles, play);
    }

    static void Play(ParticleSystem particles, bool play)
    {
        if (play)
        {
            particles.Play();
            return;
        }

        particles.Stop();
        particles.Clear();
    }
}
