namespace Quarn.Places;

/// <summary>
/// The state in which each place is first found, saved by the game's own records from the authored place, as a build step.
/// Things that can travel stand only there: the built place has no nodes for them.
/// </summary>
public static class DefaultStates
{
    /// <summary>The original records of a scene, new ones at each call. None for a scene that is not saved.</summary>
    public static SceneFile Read(string title) =>
        Game.Content.Pack.TryRead(FilePaths.DefaultSavePathFromSceneTitle(title)) is { } bytes
            ? SceneFile.Read(bytes, title)
            : new();

    /// <summary>The content with the states of these scenes. It starts a game of its own, which does not play.</summary>
    public static ContentPack AddTo(Platform platform, IEnumerable<string> titles)
    {
        using var game = new Game(platform with { IsPlaying = false });
        return platform.Content.With(Make(Game.Content.SceneTitles.Intersect(titles)));
    }

    /// <summary>The files to ship for these scenes, by their names in the content. It needs a game that is not playing.</summary>
    public static List<(string Name, Func<byte[]> Read)> Make(IEnumerable<string> titles)
    {
        var states = new Dictionary<string, SceneFile>();
        foreach (var title in titles.Where(IsSaved))
        {
            Game.Scenes.Load(title);
            Game.Scenes.LoadPending();
            foreach (var thing in Game.Scenes.FindAll<ComponentContainer>(includeInactive: true))
            {
                if (!thing.MySaveState.IsSaved) continue;

                var record = thing.MySICC ?? thing.BindNewRecord();
                record.Save();
                StateOf(WorldRecords.TitleFor(record)!).Records.Add(record);
                StateOf(title).HighestID = Math.Max(StateOf(title).HighestID, record.Id.SceneID);
            }
        }
        return [.. states.Select(state => Ship(state.Key, state.Value.ToBytes()))];

        SceneFile StateOf(string title) => states.GetValueOrDefault(title) ?? (states[title] = new());
        static (string, Func<byte[]>) Ship(string title, byte[] bytes) =>
            (FilePaths.DefaultSavePathFromSceneTitle(title), () => bytes);
    }

    /// <summary>Whether the built place lacks this authored node, because it or its carrier is made from a record.</summary>
    public static bool IsLeftOut(Node authored)
    {
        for (var node = authored; node is not null; node = node.Parent)
            if (node.Get<ComponentContainer>() is { IsBaseObject: true, IsMadeFromRecord: true, MySaveState.IsSaved: true } thing)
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
