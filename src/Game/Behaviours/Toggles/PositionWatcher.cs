namespace Quarn.Behaviours;

/// <summary>Watches whether its node, such as a sliding picture, is at a certain local position.</summary>
public abstract class PositionWatcher : Component, ILateUpdate
{
    const float Tolerance = 0.03f;

    [Authored] public Vector2 LocalPosition;

    [Reported] public bool IsAtPosition => Vector2.Distance(Node.LocalXY, LocalPosition) < Tolerance;

    public void LateUpdate(float dt)
    {
        if (!Place.IsBeingRestored) Follow(IsAtPosition);
    }

    protected abstract void Follow(bool isAtPosition);
}
