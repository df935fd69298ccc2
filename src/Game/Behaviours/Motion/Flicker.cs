namespace Quarn.Behaviours;

/// <summary>Shows and hides a node irregularly, like old neon: it is shown while a mix of two noises is high enough.</summary>
public sealed class Flicker : Component, IUpdate, IChecksContent
{
    [Authored] public Node Target = null!;
    [Authored] public float NoiseSeed;

    /// <summary>The seconds after which the pattern repeats.</summary>
    [Authored] public float LoopTime = 10f;

    /// <summary>How often a second each noise changes.</summary>
    [Authored] public float TimeScale1 = 1f, TimeScale2 = 12f;

    /// <summary>The share of the second noise.</summary>
    [Authored] public float Blend = 0.5f;

    /// <summary>From 0, always shown, to 1, never.</summary>
    [Authored] public float Threshold = 0.3f;

    /// <summary>Seconds into the pattern at which it begins.</summary>
    [Authored] public float Offset;

    float startTime;

    public void CheckContent(Action<string> complain)
    {
        if (Target is null || Node.IsWithin(Target)) complain("Flicker needs a Target that it does not hide itself with.");
    }

    protected override void TurnedOn() => startTime = Game.Time.Now;

    public void Update(float dt)
    {
        var time = Maths.Repeat(Game.Time.Now - startTime + Offset, LoopTime);
        var noise = Maths.Lerp(Maths.Noise(time * TimeScale1, NoiseSeed), Maths.Noise(time * TimeScale2, NoiseSeed), Blend);
        Target.Active = noise > Threshold;
    }
}
