namespace Quarn.Places;

/// <summary>
/// Removes things for good: one that is only destroyed as a node is back at the next load. What is built with its place, and
/// cannot travel, begins there anew.
/// </summary>
public static class OvraDestroyer
{
    public static void Destroy(ComponentContainer thing) => Destroy(thing.Node);

    /// <summary>With its parts and all that lies on or in it.</summary>
    public static void Destroy(Node node)
    {
        if (!node.Exists()) return;

        node.Get<ComponentContainer>()?.DepthSorting.DetachFromParentDepthSorter();
        foreach (var thing in node.GetAllInChildren<ComponentContainer>(includeInactive: true))
        {
            if (!thing.MySaveState.IsSaved) continue;

            OvraSerialization.Instance.ComponentContainersInPlay.Remove(thing.MySaveState.MyID);
            OvraSerialization.Instance.Records.Drop(thing.MySaveState.MyID);
            thing.MySaveState.IgnoreSerialize = true; // It is whole until the end of the step, and a save might meet it.
        }
        node.Destroy();
    }
}
