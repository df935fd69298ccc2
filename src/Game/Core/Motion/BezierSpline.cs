namespace Quarn.Core;

/// <summary>A point of a spline. Its handle points along the way, and its mirror image points back.</summary>
public readonly record struct BezierKnot(
    [property: Authored] float X,
    [property: Authored] float Y,
    [property: Authored] float HandleX,
    [property: Authored] float HandleY = 0f)
{
    public Vector3 Point => new(X, Y, 0f);

    public Vector3 Handle => new(HandleX, HandleY, 0f);
}

/// <summary>A smooth open line of cubic pieces, through two or more knots.</summary>
public sealed class BezierSpline
{
    [Authored] public BezierKnot[] Knots = [];

    /// <summary>The point at 0 to 1, of which each piece has an equal share.</summary>
    public Vector3 GetPoint(float t)
    {
        var along = Maths.Clamp01(t) * (Knots.Length - 1);
        var piece = Math.Min((int)along, Knots.Length - 2);
        var (from, to) = (Knots[piece], Knots[piece + 1]);
        return MathUtils.Bezier3D(from.Point, from.Point + from.Handle, to.Point - to.Handle, to.Point, along - piece);
    }
}
