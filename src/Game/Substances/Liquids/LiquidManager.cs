namespace Quarn.Substances;

/// <summary>Has the particles of all liquids of a place, and runs their boiling, so that it goes on in a shut box.</summary>
public sealed class LiquidManager : CountedBehaviour
{
    public readonly record struct MinMax([property: Authored] float Min, [property: Authored] float Max)
    {
        public float Clamp(float value) => Math.Clamp(value, Min, Max);

        public Vector2 Clamp(Vector2 range) => new(Clamp(range.X), Clamp(range.Y));
    }

    /// <summary>Rise from a liquid for as long as it holds some of their kind.</summary>
    [Authored] public Template? SmokeParticles, FizzParticles, FoamParticles;

    /// <summary>Play once, when a potion has boiled.</summary>
    [Authored] public Template? SmokeReaction, FizzReaction, FoamReaction;

    [Authored] public Template? SteamParticles;

    /// <summary>The drops from a tilted spout.</summary>
    [Authored] public Template? PourParticles;

    /// <summary>The bounds of the particles' rate, gravity, size and life, whatever is mixed.</summary>
    [Authored] public MinMax EmissionFlux, GravityFlux, SizeFlux, LifetimeFlux;

    public static LiquidManager? Instance => OnePerScene<LiquidManager>.Find();

    public Template? BubblingOf(Liquid.ParticleType type) => type switch
    {
        Liquid.ParticleType.Smoke => SmokeParticles,
        Liquid.ParticleType.Fizz => FizzParticles,
        _ => FoamParticles,
    };

    public Template? ReactionOf(Liquid.ParticleType type) => type switch
    {
        Liquid.ParticleType.Smoke => SmokeReaction,
        Liquid.ParticleType.Fizz => FizzReaction,
        _ => FoamReaction,
    };

    /// <summary>Gives the particles their template's settings, so many times as strong.</summary>
    public void ChangeSettings(ParticleSystem particles, Template template, float strength)
    {
        var usual = template.Root.Need<ParticleSystem>();
        particles.Emission.PerSecond = EmissionFlux.Clamp(usual.Emission.PerSecond * strength);
        particles.Flight.Gravity = GravityFlux.Clamp(usual.Flight.Gravity * strength);
        particles.Birth.Size = SizeFlux.Clamp(usual.Birth.Size * strength);
        particles.Birth.Life = LifetimeFlux.Clamp(usual.Birth.Life * strength);
    }
}
