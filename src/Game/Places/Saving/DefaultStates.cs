namespace Quarn.Places;

/// <summary>
/// Makes and reads the default states: the records with which each place is first found, saved from the authored place during the
/// build. Things that can travel exist only as such records; the built place has no nodes for them.
/// </summary>
public static class DefaultStates
{
    /// <summary>The default records of a scene, as new objects at each call. Empty for a scene that is not saved.</summary>
    public static SceneFile Read(string title) => Read(title, Game.Content.Pack);

    /// <summary>The default records of a scene in other content than the running game's.</summary>
    public static SceneFile Read(string title, ContentPack content)
    {
        var name = FilePaths.DefaultSavePathFromSceneTitle(title);
        return content.TryRead(name) is { } bytes ? SceneFile.Read(bytes, name) : new();
    }

    /// <summary>
    /// The platform's content plus the default states of these scenes, made in a game of its own that does not play.
    /// </summary>
    public static ContentPack AddTo(Platform platform, IEnumerable<string> titles)
    {
        using var game = new Game(platform with { IsPlaying = false });
        var files = Join(Game.Content.SceneTitles.Intersect(titles).Where(IsSaved).SelectMany(OpenAndSave));
        return platform.Content.With(files.Select(file => (file.Name, new Func<byte[]>(() => file.Bytes))));
    }

    /// <summary>What a scene adds to the shipped files. It needs a game that is not playing, and leaves the scene open.</summary>
    public static List<ShippedFile> OpenAndSave(string title)
    {
        var states = new Dictionary<string, SceneFile>();
        Game.Scenes.Load(title);
        Game.Scenes.LoadPending();
        foreach (var thing in Game.Scenes.FindAll<ComponentContainer>(includeInactive: true))
        {
            if (!thing.MySaveState.IsSaved) continue;

            var record = thing.GetRecord();
            record.Save();
            StateOf(WorldRecords.TitleFor(record)!).Records.Add(record);
            StateOf(title).HighestID = Math.Max(StateOf(title).HighestID, record.Id.SceneID);
        }
        return
        [
            .. states.Select(state => Ship(FilePaths.DefaultSavePathFromSceneTitle(state.Key), state.Value)),
            new(Travellers.FileOf(title), Travellers.MakeList(title)),
        ];

        SceneFile StateOf(string store) => states.GetValueOrDefault(store) ?? (states[store] = new());
    }

    /// <summary>Makes one file of those with the same name: several scenes may file records in one store.</summary>
    public static List<ShippedFile> Join(IEnumerable<ShippedFile> files) =>
        [.. files.GroupBy(file => file.Name).Select(same => same.Aggregate(Join))];

    /// <summary>Whether the built place lacks this authored node, because it or its carrier is made from a record.</summary>
    public static bool IsLeftOut(Node authored)
    {
        for (var node = authored; node is not null; node = node.Parent)
            if (node.Get<ComponentContainer>() is { IsBaseObject: true, IsMadeFromRecord: true, MySaveState.IsSaved: true } thing)
                return IsSaved(thing.MySaveState.OriginalScene!);
        return false;
    }

    /// <summary>Whether the scene is a place that remembers, or the list of the cast.</summary>
    public static bool IsSaved(string title)
    {
        var known = Game.State<SavedScenes>();
        if (known.TryGetValue(title, out var isSaved)) return isSaved;

        return known[title] = title == PlaysetPlugin.SideWalkTitle
            || Game.Content.AuthoredTree(title).GetInChildren<LoadWorldHandler>() is not null;
    }

    static ShippedFile Join(ShippedFile first, ShippedFile second)
    {
        var (state, more) = (SceneFile.Read(first.Bytes, first.Name), SceneFile.Read(second.Bytes, second.Name));
        state.Records.AddRange(more.Records);
        state.HighestID = Math.Max(state.HighestID, more.HighestID);
        return Ship(first.Name, state);
    }

    static ShippedFile Ship(string name, SceneFile state) => new(name, state.ToBytes(title: name));

    sealed class SavedScenes : Dictionary<string, bool>;
}
