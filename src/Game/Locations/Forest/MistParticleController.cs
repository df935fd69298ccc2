/*
 * Sets the emission of the particle system on its node in every update, with one rate used both
 * per second and per unit: 3 by day, otherwise 6.
 */
namespace Quarn.Locations;

/// <summary>Lets the mist on its node thicken at night.</summary>
public sealed class MistParticleController : ComponentContainer, IUpdate
{
    const float RateByDay = 3f;
    const float RateAtNight = 6f;

    ParticleEmission emission = null!;

    [Reported] public float Rate => emission.PerSecond;

    public void Update(float dt) => emission.PerSecond = emission.PerUnit = Sun.IsDay ? RateByDay : RateAtNight;

    protected override void Created()
    {
        base.Created();
        emission = Node.Need<ParticleSystem>().Emission;
    }
}
