namespace Quarn.Places;

/// <summary>
/// Makes and reads the default states: the records with which each place is first found, saved from the authored place during the
/// build. Things that can travel exist only as such records; the built place has no nodes for them.
/// </summary>
public static class DefaultStates
{
    /// <summary>The default records of a scene, as new objects at each call. Empty for a scene that is not saved.</summary>
    public static SceneFile Read(string title) =>
        Game.Content.Pack.TryRead(FilePaths.DefaultSavePathFromSceneTitle(title)) is { } bytes
            ? SceneFile.Read(bytes, title)
            : new();

    /// <summary>
    /// The platform's content plus the default states of these scenes, made in a game of its own that does not play.
    /// </summary>
    public static ContentPack AddTo(Platform platform, IEnumerable<string> titles)
    {
        using var game = new Game(platform with { IsPlaying = false });
        return platform.Content.With(Make(Game.Content.SceneTitles.Intersect(titles)));
    }

    /// <summary>
    /// The default-state files of these scenes, by their names in the content. Needs a game that is not playing.
    /// </summary>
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
