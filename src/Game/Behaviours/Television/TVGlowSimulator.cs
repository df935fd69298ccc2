namespace Quarn.Behaviours;

/// <summary>Lets the renderer on its node swell, shrink and change colour, like the glow of a screen on the wall.</summary>
public sealed class TVGlowSimulator : Component, IUpdate, IChecksContent
{
    /// <summary>The size swings by up to half of this, as a share of the authored size.</summary>
    [Authored] public float ScaleFluxMod = 1f;

    [Authored] public float TimeMod = 1f;

    // The glow blends between one colour of each list, and chooses another pair whenever it is at its smallest.
    [Authored] public Color[] LowPointColors = [];
    [Authored] public Color[] HighPointColors = [];

    /// <summary>The chance of a sound in each bright step. Keep it near 0.002, or the sound stutters without pause.</summary>
    [Authored] public float PlaySoundChanceMod = 1f;

    [Authored] public PlayRandomClip SoundEffects = new();

    Renderer glow = null!;
    Vector3 scaleOriginal;
    Color lowColor, highColor;
    float pseudoTime, perlin;
    bool wasFalling;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<Renderer>() is null || LowPointColors is [] || HighPointColors is [])
            complain("A TVGlowSimulator needs a renderer on its node, LowPointColors and HighPointColors.");
    }

    public void Update(float dt)
    {
        if (!glow.On) return;

        pseudoTime += dt * MathF.Sin(Game.Time.Now) * TimeMod;
        var previous = perlin;
        perlin = Maths.Noise(pseudoTime, 0f);
        if (wasFalling && perlin >= previous)
        {
            lowColor = Game.Random.Pick(LowPointColors);
            highColor = Game.Random.Pick(HighPointColors);
        }
        wasFalling = perlin < previous;

        glow.Color = Color.Lerp(lowColor, highColor, Maths.Noise(2f * pseudoTime, 0f));
        Node.LocalScale = (scaleOriginal.XY * (1f + (perlin - 0.5f) * ScaleFluxMod)).WithZ(scaleOriginal.Z);
        if (perlin <= 0.5f || Game.Random.Value >= perlin * PlaySoundChanceMod) return;

        SoundEffects.Stop();
        SoundEffects.PlayAt(Node);
    }

    protected override void Created()
    {
        glow = Node.Need<Renderer>();
        scaleOriginal = Node.LocalScale;
    }
}
