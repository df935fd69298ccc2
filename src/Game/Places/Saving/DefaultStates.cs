namespace Quarn.Places;

/// <summary>
/// The state in which each place is first found, saved by the game's own records from the authored place, as a build step.
/// Things that can travel stand only there: the built place has no nodes for them.
/// </summary>
public static class DefaultStates
{
    /// <summary>The original records of a scene, new ones at each call. None for a scene that is not saved.</summary>
    public static SceneFile Read(string title) =>
        Game.Content.Pack.TryRead(FilePaths.DefaultSavePathFromSceneTitle(title)) is { } bytes ? SceneFile.Read(bytes, title) : new();

    /// <summary>The files to ship for these scenes, by their names in the content. It needs a game that is not playing.</summary>
    public static Dictionary<string, byte[]> Make(IEnumerable<string> titles)
    {
        var states = new Dictionary<string, SceneFile> { [PlaysetPlugin.SideWalkTitle] = new() };
        foreach (var title in titles.Where(IsSaved))
        {
            Game.Scenes.Load(title);
            Game.Scenes.LoadPending();
            var things = Game.Scenes.FindAll<ComponentContainer>(includeInactive: true).FindAll(thing => thing.MySaveState.IsSaved);
            states.TryAdd(title, new());
            states[title].HighestID = things.Select(thing => thing.MySaveState.SceneID).DefaultIfEmpty().Max();
            foreach (var thing in things)
            {
                var record = thing.MySICC ?? thing.BindNewRecord();
                record.Save();
                states[WorldRecords.TitleFor(record)!].Records.Add(record);
            }
        }
        return states.ToDictionary(state => FilePaths.DefaultSavePathFromSceneTitle(state.Key), state => state.Value.ToBytes());
    }

    /// <summary>Whether this authored node is missing from the built place, because it or what carries it is made from a record.</summary>
    public static bool IsLeftOut(Node authored)
    {
        for (var node = authored; node is not null; node = node.Parent)
            if (node.Get<ComponentContainer>() is { IsMadeFromRecord: true, MySaveState.IsSaved: true } thing)
                return IsSaved(thing.MySaveState.OriginalScene!);
        return false;
    }

    static bool IsSaved(string title)
    {
        var known = Game.State<SavedScenes>();
        if (known.TryGetValue(title, out var isSaved)) return isSaved;

        return known[title] = title == PlaysetPlugin.SideWalkTitle
            || Game.Content.AuthoredTree(title).GetInChildren<LoadWorldHandler>() is not null;
    }

    sealed class SavedScenes : Dictionary<string, bool>;
}
