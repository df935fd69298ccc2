namespace Quarn.Behaviours;

/// <summary>Steps the colour of newborn particles through the rainbow, so that a stream falls in bands.</summary>
public sealed class RainbowParticles : ParticleAddOn
{
    const float SecondsPerStep = 0.1f;
    const float Full = 255f;
    const int Red = 0, Green = 1, Blue = 2;

    // From magenta to red; then it jumps back.
    static readonly (int Channel, bool Rises)[] Phases =
        [(Red, false), (Green, true), (Blue, false), (Red, true), (Green, false)];

    /// <summary>How far a channel moves in a step, of 255.</summary>
    [Authored] public float Speed = 20f;

    protected override void TurnedOn() => Run(Cycle());

    protected override void TurnedOff() => StopRoutines();

    IEnumerator<Wait> Cycle()
    {
        while (true)
        {
            var channels = new Vector3(Full, 0f, Full);
            foreach (var (channel, rises) in Phases)
            {
                while (rises ? channels[channel] < Full : channels[channel] > 0f)
                {
                    if (!Particles.IsPlaying) yield return Wait.NextStep;

                    channels[channel] += rises ? Speed : -Speed;
                    SetColor(channels);
                    yield return Wait.Seconds(SecondsPerStep);
                }
            }
        }
    }

    // The last step of a phase may overshoot.
    void SetColor(Vector3 channels) =>
        Particles.Birth.Tint = Color.From(new(Vector3.Clamp(channels / Full, Vector3.Zero, Vector3.One), Particles.Birth.Tint.A));
}
