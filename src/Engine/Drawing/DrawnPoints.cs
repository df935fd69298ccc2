namespace Quarn.Engine;

/// <summary>Asks what is drawn at a point or a height, by the triangles themselves.</summary>
public static class DrawnPoints
{
    const int Glassy = 128;

    /// <param name="throughGlass">Leaves out triangles that are more than half see-through.</param>
    /// <param name="within">So far beside the drawing counts too, in its own measure.</param>
    public static bool Covers(this Renderer renderer, Vector2 worldPoint, bool throughGlass = false, float within = 0f)
    {
        var bounds = renderer.Bounds.Rect;
        if (Vector2.Distance(bounds.Clamp(worldPoint), worldPoint) > within || renderer.Mesh is not { } mesh) return false;
        if (worldPoint.Y < renderer.WaterLine && renderer.WaterTint is null) return false; // Cut off there.

        var point = renderer.Node.PointToLocal(worldPoint);
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            if (throughGlass && mesh.Colors?[mesh.Indices[i]].A < Glassy) continue;

            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            var (ab, bc, ca) = (Vector2.Cross(a, b), Vector2.Cross(b, c), Vector2.Cross(c, a));
            if ((ab > 0f && bc > 0f && ca > 0f) || (ab < 0f && bc < 0f && ca < 0f)) return true;
            if (within > 0f && (IsNear(a, b) || IsNear(b, c) || IsNear(c, a))) return true;
        }
        return false;

        Vector2 Corner(int index) => mesh.Vertices[mesh.Indices[index]].XY - point;

        bool IsNear(Vector2 from, Vector2 to)
        {
            var shareOfWay = Vector2.Dot(from, from - to) / Vector2.DistanceSquared(from, to);
            return Vector2.Lerp(from, to, Maths.Clamp01(shareOfWay)).Length() <= within;
        }
    }

    /// <summary>Whether the node or anything below it is drawn at this point of the world, and nearer than this.</summary>
    /// <param name="within">So far beside the drawing counts too.</param>
    public static bool IsDrawnAt(
        this Node node, Vector2 worldPoint, float nearerThan = float.PositiveInfinity, Node? except = null, float within = 0f)
    {
        if (node == except) return false;

        foreach (var component in node.Components)
            if (component is Renderer { On: true, IsSolid: true } renderer && node.Z < nearerThan
                && renderer.Covers(worldPoint, within: within))
                return true;
        foreach (var child in node.Children)
            if (child.Active && child.IsDrawnAt(worldPoint, nearerThan, except, within)) return true;
        return false;
    }

    /// <summary>From where to where anything is drawn at this height; null where nothing is.</summary>
    public static (float Left, float Right)? SpanAt(this Mesh mesh, float height)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        for (var i = 0; i < mesh.Indices.Length; i++)
        {
            var (start, end) = (Corner(i), Corner(i % 3 == 2 ? i - 2 : i + 1));
            if (start.Y <= height == end.Y <= height) continue;

            var x = float.Lerp(start.X, end.X, (height - start.Y) / (end.Y - start.Y));
            (left, right) = (MathF.Min(left, x), MathF.Max(right, x));
        }
        return left <= right ? (left, right) : null;

        Vector3 Corner(int index) => mesh.Vertices[mesh.Indices[index]];
    }
}
