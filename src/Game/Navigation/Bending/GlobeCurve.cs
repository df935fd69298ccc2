namespace Quarn.Navigation;

/// <summary>The map is laid out flat. This is how it sinks and leans, away from x 0, to look like the top of a globe.</summary>
public static class GlobeCurve
{
    public const float Curvature = 0.036f;

    const float LeanAmount = 1.4f; // Makes things lean about as much as the ground slopes, in the middle half of the view.
    const float DegreesPerUnit = Curvature * LeanAmount * 60f;

    /// <summary>How far something at this world x is moved up; never more than 0.</summary>
    public static float OffsetAt(float x) => -x * x * Curvature;

    /// <summary>The lean at this world x, in degrees counter-clockwise.</summary>
    public static float AngleAt(float x) => -x * DegreesPerUnit;

    /// <summary>The bend for things that lie flat: each vertex sinks by its own x.</summary>
    public static Bend Flat => new(Matrix3x2.Identity, Curvature);

    /// <summary>For what stands on one spot: it sinks and leans as one piece.</summary>
    /// <param name="sway">A change of its shape, about the pivot.</param>
    public static Bend Standing(Vector2 pivot, Matrix3x2 sway)
    {
        var lean = Matrix3x2.CreateRotation(float.DegreesToRadians(AngleAt(pivot.X)));
        var sunkPivot = pivot with { Y = pivot.Y + OffsetAt(pivot.X) };
        return new(Matrix3x2.CreateTranslation(-pivot) * sway * lean * Matrix3x2.CreateTranslation(sunkPivot));
    }

    /// <summary>The bend for wide upright things, such as a fence: each part leans by its own x.</summary>
    public static Bend FannedOut(Vector2 pivot, Matrix3x2 sway) => new(
        Matrix3x2.CreateTranslation(-pivot) * sway * Matrix3x2.CreateTranslation(pivot),
        Curvature, float.DegreesToRadians(DegreesPerUnit), pivot.Y);
}
