namespace Quarn.Engine;

/// <summary>
/// The root of things that lie on the screen, over the world. It is a root node with a camera of its own and
/// measures as a place does: 12 units from top to bottom, 0 in the middle, lower z nearer.
/// </summary>
public sealed class Canvas : Component
{
    const float Height = 12f;
    const float Depth = 200f;

    // Each canvas has its own spot far below the world, so that no camera sees what is meant for another.
    const float FirstBerth = -1000f;
    const float BerthSpacing = 50f;

    /// <summary>A canvas with a higher order lies over a lower one. All lie over the world.</summary>
    [Authored] public int Order { get; set; }

    public Camera Camera => field ??= Node.GetOrAdd<Camera>();

    public Vector2 Size => new(Height * World.Screen.Aspect, Height);

    protected internal override void TurnedOn()
    {
        const int cameraOrderOfLowestCanvas = 100;
        Camera.IsMain = false;
        Camera.Size = Height / 2f;
        Camera.Near = -Depth / 2f;
        Camera.Far = Depth / 2f;
        Camera.Order = cameraOrderOfLowestCanvas + Order;
        Camera.On = true;

        var berth = FirstBerth;
        while (IsTaken(berth)) berth -= BerthSpacing;
        Node.Position = new(0f, berth, 0f);
    }

    protected internal override void TurnedOff() => Camera.On = false;

    bool IsTaken(float berth)
    {
        foreach (var other in World.Stage.Cameras)
            if (other != Camera && MathF.Abs(other.Node.Y - berth) < BerthSpacing / 2f) return true;
        return false;
    }
}
