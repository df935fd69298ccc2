namespace Quarn.Behaviours;

/// <summary>Turns its node as a wheel would that rolls as far as the node is moved sideways.</summary>
public sealed class RollingWheel : Component, ILateUpdate
{
    [Authored] public float Radius = 0.5f;

    float lastX;

    protected override void Start() => lastX = Node.X;

    public void LateUpdate(float dt)
    {
        var way = Node.X - lastX;
        if (way == 0f) return;

        lastX = Node.X;
        Node.LocalAngle -= float.RadiansToDegrees(way / Radius) * MathF.Sign(Node.Scale.X);
    }
}
