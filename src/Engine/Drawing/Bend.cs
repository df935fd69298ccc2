namespace Quarn.Engine;

/// <summary>Moves what a renderer draws, but not its node. The shader follows the same rule as <see cref="Apply"/>.</summary>
/// <param name="Lean">Comes first, in the world: it may turn, shift and shear the whole.</param>
/// <param name="Curvature">Then each vertex sinks by its world x squared times this. Long edges stay straight.</param>
/// <param name="Fan">Radians for each unit of world x, by which what rises above <paramref name="Foot"/> tips outwards.</param>
/// <param name="Foot">A world y.</param>
public readonly record struct Bend(Matrix3x2 Lean, float Curvature = 0f, float Fan = 0f, float Foot = 0f)
{
    /// <summary>Leaning alone needs nothing of the shader, so such renderers still share draw calls.</summary>
    public bool IsCurved => Curvature != 0f || Fan != 0f;

    public Vector2 Apply(Vector2 world)
    {
        var leant = Vector2.Transform(world, Lean);
        var (x, height) = (leant.X, leant.Y - Foot);
        var (sin, cos) = MathF.SinCos(x * Fan);
        return new(x + height * sin, Foot + height * cos - x * x * Curvature);
    }

    /// <summary>A rectangle that holds all of the given one, once it is bent.</summary>
    public Rect Around(Rect rect)
    {
        var leant = rect.Transformed(Lean);
        if (!IsCurved) return leant;

        var (min, max) = leant;
        var swing = Fan == 0f ? 0f : MathF.Max(MathF.Abs(min.Y - Foot), MathF.Abs(max.Y - Foot));
        var sinking = MathF.Max(min.X * min.X, max.X * max.X) * Curvature;
        return new(min - new Vector2(swing, 2f * swing + sinking), max + new Vector2(swing));
    }
}
