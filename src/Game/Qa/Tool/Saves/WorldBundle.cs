using System.Text.Json.Nodes;

namespace Quarn.Qa;

/// <summary>The whole saved world as one JSON object: what it is, and each file in Base64 under its name.</summary>
public static class WorldBundle
{
    const string FileEnding = ".dat";

    public static string BuildVersion => Facade.DeviceInfo.BundleVersionCode;

    static IEnumerable<string> SceneTitles => PlaysetPlugin.CurrentApp.Scenes
        .SelectMany(scene => new[] { scene.Title, scene.ElevatorSceneName })
        .OfType<string>()
        .Union([PlaysetPlugin.SideWalkTitle, PlaysetPlugin.CacheSceneTitle]);

    /// <summary>The path of every file that a world can have, by its name.</summary>
    static Dictionary<string, string> KnownFiles => SceneTitles.Select(FilePaths.ActiveStatePathForScene)
        .Append(FilePaths.SaveMetaData)
        .Concat(Game.AllStates<ISavedWithWorld>().Select(file => file.FilePath))
        .ToDictionary(path => path.Split('/')[^1]);

    /// <summary>Packs the files as they are on the disk now.</summary>
    public static JsonObject Pack(string title)
    {
        JsonObject bundle = new()
        {
            ["apptitle"] = PlaysetPlugin.CurrentApp.Product.DisplayName,
            ["partOfTestSuite"] = false,
            ["binaryVersionNumber"] = SaveDataWriter.CurrentVersion,
            ["versionNumber"] = BuildVersion,
            ["title"] = title == "" ? "Unnamed Save" : title,
        };
        foreach (var (name, path) in KnownFiles)
            if (Game.Platform.Data.TryRead(path) is { } bytes) bundle[name] = Convert.ToBase64String(bytes);
        return bundle;
    }

    /// <summary>The files by their paths. It writes nothing, and throws unless all of the bundle is sound.</summary>
    public static Dictionary<string, byte[]> Unpack(string json)
    {
        var bundle = JsonNode.Parse(json)!.AsObject();
        if ((int?)bundle["binaryVersionNumber"] is not (> 0 and <= SaveDataWriter.CurrentVersion))
            throw new InvalidDataException("This game cannot read its version.");

        var known = KnownFiles;
        var files = new Dictionary<string, byte[]>();
        foreach (var (name, text) in bundle.Where(entry => entry.Key.Contains(FileEnding)))
        {
            var path = known.GetValueOrDefault(name) ?? throw new InvalidDataException($"\"{name}\" is no file of a world.");
            files[path] = Convert.FromBase64String((string)text!);
        }

        var metaData = files.GetValueOrDefault(FilePaths.SaveMetaData)
            ?? throw new InvalidDataException("It lacks its meta data.");
        if (GlobalSaveMetaData.Parse(metaData).WorldKey != PlaysetPlugin.WorldKey)
            throw new InvalidDataException("It is the world of another version, which the next start would reset.");

        foreach (var title in SceneTitles)
            if (files.TryGetValue(FilePaths.ActiveStatePathForScene(title), out var bytes)) RequireWhole(bytes, title);
        return files;
    }

    static void RequireWhole(byte[] bytes, string title)
    {
        if (SceneFile.Read(bytes, title, hasCameraPositions: title == PlaysetPlugin.CacheSceneTitle).Losses.Count > 0)
            throw new InvalidDataException($"The state of {title} is damaged.");
    }
}
