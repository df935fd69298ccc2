using static Quarn.Substances.Liquid;

namespace Quarn.Substances;

/// <summary>The smoke, fizz, foam and steam above one liquid. Each system is made when it is first needed.</summary>
sealed class LiquidParticles(Liquid liquid)
{
    const float JustInFront = -0.01f;

    static readonly ParticleType[] Types = Enum.GetValues<ParticleType>();

    readonly ParticleSystem?[] bubbling = new ParticleSystem?[Types.Length];
    ParticleSystem? steam;

    /// <summary>Plays each kind that the liquid holds, in its colour and as strongly as its share.</summary>
    public void UpdateAllParticles()
    {
        foreach (var type in Types)
        {
            if (liquid.AmountOf(type) <= 0 || LiquidManager.Instance?.BubblingOf(type) is not { } template) continue;

            UpdateParticles(bubbling[(int)type] ??= Make(template), template, type);
        }
    }

    public void StopBubbling()
    {
        foreach (var particles in bubbling) particles?.Stop();
    }

    /// <summary>Smoke and fizz drift off, but foam goes with the liquid that it sat on.</summary>
    public void OnEmptied()
    {
        StopBubbling();
        bubbling[(int)ParticleType.Foam]?.Clear();
    }

    public void ShowSteam(bool isBoiling)
    {
        if (!isBoiling) steam?.Stop();
        else if (LiquidManager.Instance?.SteamParticles is { } template) (steam ??= Make(template)).Play();
    }

    /// <returns>Seconds that the longest of the reactions takes; 0 when there is none.</returns>
    public float PlayReactions()
    {
        if (liquid.SmokeAmount > 0)
            foreach (var particles in bubbling) particles?.Clear();

        var seconds = 0f;
        foreach (var type in Types)
        {
            if (liquid.AmountOf(type) <= 0 || LiquidManager.Instance?.ReactionOf(type) is not { } template) continue;

            var particles = Make(template); // A reaction removes itself when it has played.
            UpdateParticles(particles, template, type);
            PlayReactionSound(type);
            seconds = MathF.Max(seconds, particles.Emission.Duration);
        }
        return seconds;
    }

    ParticleSystem Make(Template template)
    {
        var node = template.Instantiate(liquid.ParticleTransform ?? liquid.Node);
        node.LocalPosition = new(0f, 0f, JustInFront);
        node.LocalScale = new(liquid.ParticleWidth, 1f, 1f);
        return node.Need<ParticleSystem>();
    }

    void UpdateParticles(ParticleSystem particles, Template template, ParticleType type)
    {
        var strength = (liquid.AmountOf(type) / 5f + 1f) * ShareOf(type);
        LiquidManager.Instance!.ChangeSettings(particles, template, strength);
        particles.SetColor(liquid.ParticleColor);
        particles.Play();
    }

    // A small share sounds higher and quieter.
    void PlayReactionSound(ParticleType type)
    {
        var package = ResourcePackageGeneral.Instance;
        var clip = type switch
        {
            ParticleType.Smoke => package?.Sfx_ChemicalReactionExplosion,
            ParticleType.Fizz => package?.Sfx_ChemicalReactionFizzing,
            _ => package?.Sfx_ChemicalReactionFoaming,
        };
        var rest = 1f - ShareOf(type);
        var pitch = 1f + rest * (1f + rest) * (1f + rest);
        AudioManager.Play(AudioParams.Create(clip, liquid.Node, volume: 1f / pitch, pitch: pitch));
    }

    float ShareOf(ParticleType type) => (float)liquid.AmountOf(type) / liquid.AllAmount;
}
