namespace Quarn.Places;

/// <summary>
/// Removes a thing and its record for good; a thing whose node alone is destroyed is back at the next load. A thing that is built
/// with its place, and cannot travel, starts again as authored.
/// </summary>
public static class OvraDestroyer
{
    public static void Destroy(ComponentContainer thing) => Destroy(thing.Node);

    /// <summary>Removes the node with its parts and everything that lies on or in it.</summary>
    public static void Destroy(Node node)
    {
        if (!node.Exists()) return;

        node.Get<ComponentContainer>()?.DepthSorting.DetachFromParentDepthSorter();
        foreach (var thing in node.GetAllInChildren<ComponentContainer>(includeInactive: true))
        {
            if (!thing.MySaveState.IsSaved) continue;

            OvraSerialization.Instance.ComponentContainersInPlay.Remove(thing.MySaveState.MyID);
            OvraSerialization.Instance.Records.Drop(thing.MySaveState.MyID);
            thing.MySaveState.IgnoreSerialize = true; // The node lives until the end of the step, and a save must skip it.
        }
        node.Destroy();
    }
}
