namespace Quarn.Behaviours;

/// <summary>Holds its node at one angle, like a gondola on a wheel.</summary>
public sealed class KeepRotation : Component, ILateUpdate
{
    /// <summary>Degrees about x, y and z.</summary>
    [Authored] public Vector3 Rotation;

    /// <summary>The angle about z counts in the world, not from the parent.</summary>
    [Authored] public bool WorldRotation;

    public void LateUpdate(float dt) =>
        Node.LocalAngles = Rotation with { Z = Rotation.Z - (WorldRotation ? Node.Parent?.Angle ?? 0f : 0f) };
}
