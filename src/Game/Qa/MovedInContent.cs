namespace Quarn.Qa;

/// <summary>Lets an author see a thing that was moved in its file, although a saved place wins over the written one.</summary>
public static class MovedInContent
{
    /// <summary>Things that stand elsewhere than in the earlier content get their shipped state. All else is kept.</summary>
    /// <remarks>Call it before a place is entered.</remarks>
    public static void BeginAnew(ContentPack earlier)
    {
        var world = OvraSerialization.Instance.Records;
        foreach (var title in Game.Content.SceneTitles)
        {
            var path = FilePaths.DefaultSavePathFromSceneTitle(title);
            if (earlier.TryRead(path) is not { } old || old.SequenceEqual(Game.Content.Pack.TryRead(path) ?? old)) continue;

            var before = DefaultStates.Read(title, earlier).Records.OfType<SerializableBaseCC>()
                .ToDictionary(thing => thing.Id, PlaceOf);
            var shipped = DefaultStates.Read(title).Records.ToDictionary(record => record.Id);
            foreach (var thing in shipped.Values.OfType<SerializableBaseCC>())
            {
                if (!before.TryGetValue(thing.Id, out var place) || place == PlaceOf(thing)) continue;

                // The search opens every store, so that filing also takes the thing out of a place it was carried to.
                world.FindSerializableInAnyDictionary(thing.Id, out _);
                foreach (var id in thing.Hierarchy.Prepend(thing.Id).Where(shipped.ContainsKey)) world.File(shipped[id]);
            }
        }
    }

    static (string? Scene, IDcomponent? Holder, Vector2 Position, float Angle) PlaceOf(SerializableBaseCC thing) =>
        (thing.Header.CurrentScene, thing.ParentID, thing.LocalPosition, thing.ZRot);
}
