/*
 * Moves its node at a steady pace from MoveStartX to MoveEndX; their order alone sets the
 * direction, as the sign of SpeedX is dropped.
 */
namespace Quarn.Navigation;

/// <summary>Drifts from one world x to another, and starts over.</summary>
public sealed class SimpleCloud : Component, IUpdate
{
    [Authored] public float SpeedX = 1f;
    [Authored] public float MoveStartX;
    [Authored] public float MoveEndX;

    protected override void Start() =>
        Node.X = Math.Clamp(Node.X, MathF.Min(MoveStartX, MoveEndX), MathF.Max(MoveStartX, MoveEndX));

    public void Update(float dt)
    {
        var direction = MathF.Sign(MoveEndX - MoveStartX);
        var x = Node.X + MathF.Abs(SpeedX) * direction * dt;
        // With distinct ends, landing exactly on MoveEndX gives sign 0 and so starts over too.
        Node.X = MathF.Sign(MoveEndX - x) == direction ? x : MoveStartX;
    }
}
