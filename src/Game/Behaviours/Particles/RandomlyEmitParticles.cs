namespace Quarn.Behaviours;

/// <summary>Plays one round of particles at once, and another after each random pause.</summary>
public sealed class RandomlyEmitParticles : ParticleAddOn, IUpdate
{
    /// <summary>The shortest and the longest pause, in seconds.</summary>
    [Authored] public Vector2 RandomInterval = Vector2.One;

    float nextTime;

    protected override void Created() => Particles.Emission.Loops = false;

    public void Update(float dt)
    {
        if (Game.Time.Now < nextTime) return;

        Particles.Play();
        nextTime = Game.Time.Now + Game.Random.Range(RandomInterval.X, RandomInterval.Y);
    }
}
