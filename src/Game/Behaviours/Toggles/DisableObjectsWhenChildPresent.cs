namespace Quarn.Behaviours;

/// <summary>Hides nodes while anything is attached to its own: the outline of a tool on the tool wall.</summary>
public sealed class DisableObjectsWhenChildPresent : Component, ILateUpdate
{
    [Authored] public Node[] ObjectsToDisable = [];

    bool hasChild;

    public void LateUpdate(float dt)
    {
        if (hasChild == Node.Children.Count > 0) return;

        hasChild = !hasChild;
        foreach (var node in ObjectsToDisable) node.SetActiveAndRestack(!hasChild);
    }
}
