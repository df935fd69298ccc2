namespace Quarn.Engine;

/// <summary>An upright rectangle. Points on its edges count as inside.</summary>
public readonly record struct Rect([property: Authored] Vector2 Min, [property: Authored] Vector2 Max)
{
    public Vector2 Size => Max - Min;

    public Vector2 Center => (Min + Max) / 2f;

    public Vector2 BottomRight => new(Max.X, Min.Y);

    public float Width => Max.X - Min.X;

    public float Height => Max.Y - Min.Y;

    public static Rect Around(Vector2 center, Vector2 size) =>
        new(center - Vector2.Abs(size) / 2f, center + Vector2.Abs(size) / 2f);

    public bool Contains(Vector2 point) => point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    public bool Overlaps(Rect other) =>
        other.Max.X >= Min.X && other.Min.X <= Max.X && other.Max.Y >= Min.Y && other.Min.Y <= Max.Y;

    /// <summary>How much of this rectangle the other covers, from 0 to 1.</summary>
    public float ShareUnder(Rect other)
    {
        var common = Vector2.Min(Max, other.Max) - Vector2.Max(Min, other.Min);
        return common is { X: > 0f, Y: > 0f } ? common.X * common.Y / (Width * Height) : 0f;
    }

    public Vector2 Clamp(Vector2 point) => Vector2.Clamp(point, Min, Max);

    public Rect MovedBy(Vector2 way) => new(Min + way, Max + way);

    public Rect Including(Vector2 point) => new(Vector2.Min(Min, point), Vector2.Max(Max, point));

    public Rect Including(Rect other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>The upright rectangle around this one once it is moved, turned and scaled.</summary>
    public Rect Transformed(in Matrix3x2 by)
    {
        var size = Vector2.Abs(new(by.M11, by.M12)) * Width + Vector2.Abs(new(by.M21, by.M22)) * Height;
        return Around(Vector2.Transform(Center, by), size);
    }
}
