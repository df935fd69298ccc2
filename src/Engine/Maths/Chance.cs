namespace Quarn.Engine;

/// <summary>Random numbers that are the same for the same seed.</summary>
public sealed class Chance(int seed)
{
    readonly Random random = new(seed);

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => random.Next(0, (1 << 24) + 1) / (float)(1 << 24);

    public Vector2 InsideUnitCircle => Vector2.UnitX.Turned(Range(0f, 360f)) * MathF.Sqrt(Value);

    /// <summary>
    /// A number from <paramref name="from"/> up to, but without, <paramref name="below"/>; an empty range gives the lower end.
    /// </summary>
    public int Range(int from, int below) => below > from ? random.Next(from, below) : from;

    /// <summary>A number in the range, both ends included.</summary>
    public float Range(float from, float to) => from + (to - from) * Value;

    public Vector2 PointIn(Rect area) => new(Range(area.Min.X, area.Max.X), Range(area.Min.Y, area.Max.Y));

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Range(0, choices.Count)];
}
