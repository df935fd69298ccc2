namespace Quarn.Core;

/// <summary>Angle and curve functions beyond those of <see cref="Maths"/>.</summary>
public static class MathUtils
{
    /// <summary>The same angle in the range from -180 (inclusive) to 180 (exclusive).</summary>
    public static float NormalizeAngle(float degrees) => Maths.Repeat(degrees + 180f, 360f) - 180f;

    /// <summary>Interpolates the shorter way round, without wrapping the result.</summary>
    public static float LerpAngleUnclamped(float from, float to, float t) => from + Maths.DeltaAngle(from, to) * t;

    /// <summary>The shorter step on a circle of length 1. Exactly half counts forward.</summary>
    public static float DeltaWrap01(float from, float to)
    {
        var step = Maths.Repeat(to - from, 1f);
        return step > 0.5f ? step - 1f : step;
    }

    public static float LerpWrap01(float from, float to, float t) =>
        Maths.Repeat(from + DeltaWrap01(from, to) * Maths.Clamp01(t), 1f);

    public static Vector3 Bezier3D(Vector3 start, Vector3 startControl, Vector3 endControl, Vector3 end, float t)
    {
        var rest = 1f - t;
        return rest * rest * rest * start + 3f * rest * t * (rest * startControl + t * endControl) + t * t * t * end;
    }
}
