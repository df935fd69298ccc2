namespace Quarn.Core;

/// <summary>Swings that die away as progress goes from 0 to 1.</summary>
public static class Settling
{
    /// <summary>Begins at 1, fully swung out.</summary>
    public static float Elastic(float progress) => Fade(progress) * MathF.Cos(3.5f * MathF.PI * progress);

    /// <summary>Begins at 0, with a push.</summary>
    public static float CoElastic(float progress) => Fade(progress) * MathF.Sin(3f * MathF.PI * progress);

    static float Fade(float progress) => (1f - progress) * (1f - progress);
}
