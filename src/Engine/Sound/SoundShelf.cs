namespace Quarn.Engine;

/// <summary>One clip for each name, so that clips can be compared. Their samples are let go of between scenes.</summary>
sealed class SoundShelf(ContentPack pack)
{
    readonly Dictionary<string, SoundClip> clips = [];

    IEnumerable<string> Names => pack.List("sounds/").Select(file => Path.GetFileNameWithoutExtension(file));

    public static SoundShelf Of(ContentLibrary content)
    {
        var shelf = new SoundShelf(content.Pack);
        content.World.Scenes.Freeing += shelf.UnloadAll;
        return shelf;
    }

    public SoundClip Get(string name) => clips.GetValueOrDefault(name) ?? (clips[name] = Open(name));

    SoundClip Open(string name)
    {
        var file = $"sounds/{name}{SoundClip.Extension}";
        return pack.Has(file)
            ? new SoundClip(name, () => pack.Read(file))
            : throw new ContentException($"\"{name}\" is not among the sounds.{Spelling.Suggest(name, Names)}");
    }

    void UnloadAll()
    {
        foreach (var clip in clips.Values) clip.Unload();
    }
}
