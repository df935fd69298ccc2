namespace Quarn.Engine;

/// <summary>A pool of light. The shader follows <see cref="ShareAt"/> for each pixel, with a softer rim.</summary>
/// <param name="Color">What it adds in its middle, as red, green and blue.</param>
/// <param name="Direction">Where a cone points; zero for a round pool.</param>
/// <param name="ConeSize">1 minus the cosine of the angle from the cone's middle to its edge.</param>
/// <param name="Room">Its light ends at these walls.</param>
/// <param name="Strength">Below 1 while it fades.</param>
public readonly record struct Lamp(
    Vector2 Position, float RangeSquared, Vector3 Color, Vector2 Direction, float ConeSize, Rect Room, float Strength = 1f)
{
    public static Rect Everywhere => new(new(-1e9f), new(1e9f));

    public Rect Reach => Rect.Around(Position, new(2f * MathF.Sqrt(RangeSquared)));

    /// <summary>How much of the lamp's colour arrives at a point, from 0 to 1.</summary>
    public float ShareAt(Vector2 point, float extraRangeSquared = 0f)
    {
        var away = point - Position;
        var share = 1f - away.LengthSquared() / (RangeSquared + extraRangeSquared);
        if (share <= 0f || !Room.Contains(point)) return 0f;

        share *= Strength;
        return Direction == Vector2.Zero
            ? share
            : share * Maths.Clamp01((Vector2.Dot(Direction, away.Normalized) - (1f - ConeSize)) / ConeSize);
    }
}
