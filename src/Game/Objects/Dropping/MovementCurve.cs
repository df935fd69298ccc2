namespace Quarn.Objects;

/// <summary>Makes a surface a slide: what is let go over its upper part runs along a curve to its right end.</summary>
public sealed class MovementCurve : Component
{
    public enum MoveDirection { Down, Right, Left }

    const float Clearance = 0.5f;
    const float Rounding = 0.001f;

    /// <summary>The area that the curve fills.</summary>
    [Authored] public CollisionArea? Constraints;

    [Authored] public MoveDirection MoveDir = MoveDirection.Right;

    /// <summary>Only things that start left of this share of the width slide.</summary>
    [Authored] public float Threshold = 1f;

    /// <summary>The slide's shape: height over x, both as shares of the box.</summary>
    [Authored] public Curve Curve = Curve.Line(0f, 1f, 1f, 0f);

    public float EndX => Box.Max.X;

    Rect Box => Constraints!.WorldRect;

    Vector2 Direction => MoveDir switch
    {
        MoveDirection.Down => -Vector2.UnitY,
        MoveDirection.Right => Vector2.UnitX,
        MoveDirection.Left => -Vector2.UnitX,
        _ => throw new InvalidOperationException($"Unexpected MovementDirection on {Node.Name}"),
    };

    public bool ShouldSlide(Vector2 position) =>
        Constraints is not null && position.Y >= HeightOf(0f)
        && ShareOfWidth(position.X) is >= 0f and <= 1f and var share && share < Threshold;

    /// <summary>A random height above or below the curve, which a sliding thing keeps all the way down.</summary>
    public static float ChooseLane() => Game.Random.Range(-Clearance, Clearance);

    public float HeightAt(float x) => HeightOf(Curve.Evaluate(ShareOfWidth(x)));

    public float GetGoalY(float lane) => HeightAt(EndX) + lane;

    /// <summary>The next position: straight down until the thing meets the curve, then along it.</summary>
    public Vector2 GetNextPosition(Vector2 place, float distance, float lane) =>
        StepOn(place - new Vector2(0f, lane), distance) + new Vector2(0f, lane);

    protected override void Start()
    {
        if (Constraints is null) Log.Error($"Constraints area for: {Node.Name} is not assigned! assign it!");
    }

    Vector2 StepOn(Vector2 place, float distance)
    {
        var height = HeightAt(place.X);
        if (place.Y > height + Rounding) return place with { Y = MathF.Max(height, place.Y - distance) };

        var next = place + Direction * distance;
        next.Y = HeightAt(next.X);

        // A thing that starts below the curve keeps going downhill, and meets the curve further on.
        if (next.Y < height && next.Y > place.Y) next.Y = MathF.Max(HeightOf(0f), place.Y - 0.9f * (height - next.Y));
        return next;
    }

    float ShareOfWidth(float x) => (x - Box.Min.X) / Box.Width;

    float HeightOf(float share) => Box.Min.Y + Box.Height * share + Clearance;
}
