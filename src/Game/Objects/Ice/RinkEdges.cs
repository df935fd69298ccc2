namespace Quarn.Objects;

/// <summary>What a sliding thing meets in its next step: the rink's edges, and the obstacles in it.</summary>
/// <param name="body">The thing's ground box.</param>
readonly struct RinkEdges(IceSurface rink, Rect body)
{
    /// <summary>A thing this near to the back or front edge scrapes along it, whichever way it moves.</summary>
    public const float Margin = 0.2f;

    public const float CornerLift = 0.05f;

    const float KeptAtObstacle = 0.2f;

    Collider Ice => rink.Patch.Collider;

    /// <returns>The new direction, and the share of the speed that the edge leaves; null on open ice.</returns>
    public (Vector2 Direction, float Kept)? CheckForIceBounceNextFrame(Vector2 direction, float way)
    {
        var step = direction * way;
        var box = Ice.Bounds;
        var left = body.Min + step + new Vector2(0f, CornerLift);
        var right = left with { X = left.X + body.Width };

        var (atBack, atFront) = (left.Y + Margin > box.Max.Y, left.Y - Margin < box.Min.Y);
        if (atBack) direction.Y = -MathF.Abs(direction.Y);
        else if (atFront) direction.Y = MathF.Abs(direction.Y);

        // The sides are tested as well, at a height that is on the ice, or a thing would leave the rink through a corner.
        var y = MathF.Max(MathF.Min(left.Y, box.Max.Y - Margin), box.Min.Y + Margin);
        if (left.X < box.Center.X && !Ice.Contains(new(left.X, y)))
            return (direction.X < 0f ? direction with { X = -direction.X } : Vector2.UnitX, 1f);
        if (right.X > box.Center.X && !Ice.Contains(new(right.X, y)))
            return (direction.X > 0f ? direction with { X = -direction.X } : -Vector2.UnitX, 1f);
        if (atBack || atFront) return (direction, 1f);

        return ObstacleNormal(step) is { } normal ? (Vector2.Reflect(direction, normal), KeptAtObstacle) : null;
    }

    /// <summary>False for a step that would still take the thing off the ice or into an obstacle, as after a bounce.</summary>
    public bool Allow(Vector2 step) => ObstacleNormal(step) is null && (IsOnIceAfter(step) || !IsOnIceAfter(Vector2.Zero));

    static Vector2 NormalAt(Collider obstacle, Vector2 point)
    {
        var nearest = float.PositiveInfinity;
        var normal = Vector2.Zero;
        var corners = obstacle.Corners;
        for (var i = 0; i < corners.Length; i++)
        {
            var (start, edge) = (corners[i], corners[(i + 1) % corners.Length] - corners[i]);
            var along = Maths.Clamp01(Vector2.Dot(point - start, edge) / edge.LengthSquared());
            var distance = Vector2.Distance(point, start + edge * along);
            if (distance < nearest) (nearest, normal) = (distance, edge.Normalized.Turned(90f));
        }
        return normal;
    }

    bool IsOnIceAfter(Vector2 step) => rink.Patch.HoldsFootOf(body.MovedBy(step), CornerLift);

    // A corner that is in an obstacle already may slide out of it.
    Vector2? ObstacleNormal(Vector2 step)
    {
        var (lift, raised) = (new Vector2(0f, CornerLift), new Vector2(0f, Margin));
        var (left, right) = (body.Min + lift, body.BottomRight + lift);
        foreach (var obstacle in rink.Colliders)
            foreach (var corner in (ReadOnlySpan<Vector2>)[left + raised, left, right + raised, right])
                if (obstacle.Raycast(corner, step, step.Length()) is { Distance: > 0f } hit) return NormalAt(obstacle, hit.Point);
        return null;
    }
}
