namespace Quarn.Behaviours;

/// <summary>One straight stretch of a <see cref="ConveyorBelt"/>. Forward is from its start to its end.</summary>
public sealed class BeltSection
{
    public enum DirectionEnum { Right = 0, Left = 1, Up = 2, Down = 3, None = 4 }

    [Authored] public Node Start = null!, End = null!;

    /// <summary>The way on the screen along which arrival is judged. With None, things stop at the end.</summary>
    [Authored] public DirectionEnum ForwardDirection = DirectionEnum.None, ReverseDirection = DirectionEnum.None;

    /// <summary>Carries the things. On a section without one, such as a lift, they stay attached to the last surface.</summary>
    [Authored] public WorldSurface? SectionSurface;

    public bool HasArrived(Vector2 foot, bool forward, float tolerance)
    {
        var wayLeft = (forward ? End : Start).Position2D - foot;
        return (forward ? ForwardDirection : ReverseDirection) switch
        {
            DirectionEnum.Right => wayLeft.X <= tolerance,
            DirectionEnum.Left => -wayLeft.X <= tolerance,
            DirectionEnum.Up => wayLeft.Y <= tolerance,
            DirectionEnum.Down => -wayLeft.Y <= tolerance,
            _ => false,
        };
    }

    public bool IsAhead(Vector2 one, Vector2 other, bool forward) =>
        Vector2.Dot(one - other, End.Position2D - Start.Position2D) * (forward ? 1f : -1f) > 0f;

    /// <summary>Where a foot is after a step. One that is off the line, as just before a corner, first makes for it.</summary>
    public Vector2 Advance(Vector2 foot, bool forward, float step)
    {
        var (from, to) = forward ? (Start.Position2D, End.Position2D) : (End.Position2D, Start.Position2D);
        var heading = (to - from).Normalized;
        var along = Math.Clamp(Vector2.Dot(foot - from, heading) + step, 0f, Vector2.Distance(from, to));
        return Maths.MoveTowards(foot, from + heading * along, step);
    }
}
