namespace Quarn.Behaviours;

public static class NodeShowing
{
    /// <summary>Shows or hides a node, and makes room for it in the depth of the thing that it is part of.</summary>
    public static void SetActiveAndRestack(this Node node, bool active)
    {
        if (node.Active == active) return;

        node.Active = active;
        node.GetInParents<ComponentContainer>()?.Restack();
    }
}
