using System.Runtime.CompilerServices;

namespace Quarn.Core;

[InlineArray(4)]
public struct FourPoints
{
    Vector2 first;
}

// Where the area lies in the world, however its node is turned, scaled or mirrored.
public sealed partial class CollisionArea
{
    /// <summary>The upright rectangle around the area's four world points.</summary>
    public Rect WorldRect
    {
        get
        {
            var points = GetWorldPositions();
            return new Rect(points[0], points[0]).Including(points[1]).Including(points[2]).Including(points[3]);
        }
    }

    bool IsUnturned => Maths.NearlySameAngle(Node.Angle, 0f);

    public static float LowestYInSet(IReadOnlyList<CollisionArea> areas)
    {
        if (areas.Count == 0) throw new InvalidOperationException("No areas in set!");

        var lowest = float.MaxValue;
        for (var i = 0; i < areas.Count; i++) lowest = MathF.Min(lowest, areas[i].WorldRect.Min.Y);
        return lowest;
    }

    /// <summary>
    /// Four world points. For a box: bottom left, bottom right, top left, top right. For a circle: left, right, top, bottom.
    /// </summary>
    public FourPoints GetWorldPositions()
    {
        var ((min, max), center) = (LocalRect, LocalRect.Center);
        var points = new FourPoints();
        (points[0], points[1], points[2], points[3]) = TestType == AreaTestType.Radius
            ? (center with { X = min.X }, center with { X = max.X }, center with { Y = max.Y }, center with { Y = min.Y })
            : (min, min with { X = max.X }, min with { Y = max.Y }, max);
        foreach (ref var point in points) point = Node.PointToWorld(point);
        return points;
    }

    public Vector2 GetRightmostWorldPoint() => Farthest(Vector2.UnitX, GetBottomRightWorldPoint());

    public Vector2 GetLeftmostWorldPoint() => Farthest(-Vector2.UnitX, GetBottomLeftWorldPoint());

    public Vector2 GetTopWorldPoint() => Farthest(Vector2.UnitY, GetTopLeftWorldPoint());

    public Vector2 GetBottomWorldPoint() => Farthest(-Vector2.UnitY, GetBottomLeftWorldPoint());

    public Vector2 GetBottomLeftWorldPoint() => WorldRect.Min;

    public Vector2 GetBottomRightWorldPoint() => PointOfWorldRect(1f, 0f);

    public Vector2 GetTopLeftWorldPoint() => PointOfWorldRect(0f, 1f);

    public Vector2 GetTopRightWorldPoint() => WorldRect.Max;

    public Vector2 GetTopCenterWorldPoint() => PointOfWorldRect(0.5f, 1f);

    public Vector2 GetBottomCenterWorldPoint() => PointOfWorldRect(0.5f, 0f);

    public Vector2 GetWorldCenter() => Node.PointToWorld(LocalRect.Center);

    public Vector2 GetWorldSize() => IsUnturned ? LocalRect.Size * Vector2.Abs(Node.Scale.XY) : WorldRect.Size;

    public float GetWorldWidth() => GetWorldSize().X;

    public float GetWorldHeight() => GetWorldSize().Y;

    public Vector2 GetOffsetToBottom() => GetBottomWorldPoint() - Node.Position2D;

    Vector2 PointOfWorldRect(float x, float y)
    {
        var (min, max) = WorldRect;
        return Vector2.Lerp(min, max, new Vector2(x, y));
    }

    // The area's farthest point in a direction. An upright box has a whole farthest edge, so the caller says which corner to use.
    Vector2 Farthest(Vector2 direction, Vector2 ofUprightBox)
    {
        if (TestType == AreaTestType.Box && IsUnturned) return ofUprightBox;

        var points = GetWorldPositions();
        var farthest = points[0];
        foreach (var point in points)
            if (Vector2.Dot(point, direction) > Vector2.Dot(farthest, direction)) farthest = point;
        return farthest;
    }
}
