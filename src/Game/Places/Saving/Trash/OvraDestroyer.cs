namespace Quarn.Places;

/// <summary>The one way to remove a saved thing: eaten, binned or used up. The saving README says where it goes.</summary>
public static class OvraDestroyer
{
    /// <summary>The place has had its last save, so nodes that go now keep their records.</summary>
    internal static bool IsPlaceClosing => Game.Scenes.IsUnloading || Game.World.App.IsQuitting || LoadingManager.IsLoadingScene;

    public static void Destroy(ComponentContainer thing) => Destroy(thing.Node);

    /// <summary>
    /// Removes the node with its parts and everything that lies on or in it. People who sit on it stay, and fall.
    /// </summary>
    public static void Destroy(Node node)
    {
        if (!node.Exists()) return;

        var riders = node.GetAllInChildren<Character>().FindAll(person => IsRider(person, node));
        foreach (var rider in riders)
        {
            rider.Detach();
            rider.DepthSorting.ReportDetachments(); // Now, while there is still a seat that can undo its pose.
            rider.WakeUpRemotely();
        }
        node.Get<ComponentContainer>()?.Detach();

        foreach (var thing in node.GetAllInChildren<ComponentContainer>(includeInactive: true))
            if (thing.MySaveState.IsSaved && !thing.DestroyedBySidewalk && !IsPlaceClosing) TrashRecordOf(thing);
        node.Destroy();

        if (riders.Count == 0) return;

        node.Active = false; // Or the riders would land on it again before it goes.
        foreach (var rider in riders) rider.BoxCastDown();
    }

    /// <summary>Takes a live thing and its parts out of the saved world. What it carries is left to the caller.</summary>
    internal static void TrashRecordOf(ComponentContainer thing)
    {
        List<ComponentContainer> all = [thing, .. ThingParts.Of(thing).Where(part => part.MySaveState.IsSaved)];
        var records = all.ConvertAll(LastRecordOf);
        foreach (var each in all)
        {
            OvraSerialization.Instance.ComponentContainersInPlay.Remove(each.Id);
            each.MySaveState.IgnoreSerialize = true; // The node lives until the end of the step, and a save must skip it.
        }
        PlaysetSceneSaveUtils.Trash(records[0], parts: records[1..]);
    }

    // Whether the person rides on the destroyed node. A baby in a rider's arms does not, and stays in them.
    static bool IsRider(Character person, Node destroyed)
    {
        var holder = person.Node.Parent?.GetInParents<Character>()?.Node;
        var isInRidersArms = holder is not null && holder != destroyed && holder.IsWithin(destroyed);
        return person.Node != destroyed && person.MySaveState.IsSaved && !isInRidersArms;
    }

    static SerializableInternalCC LastRecordOf(ComponentContainer thing)
    {
        var record = thing.GetRecord();
        record.ForceUpdateSceneAndSideWalkCategoryOnSICC(PlaysetPlugin.CacheSceneTitle, CategoryID.None);
        record.Save();
        return record;
    }
}
