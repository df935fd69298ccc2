namespace Quarn.Places;

/// <summary>The names of the save files, below the data folder or in the shipped content.</summary>
public static class FilePaths
{
    public const string ActiveStates = "active_state";
    public const string MetaData = "meta_data";
    public const string SaveMetaData = $"{MetaData}/save_meta_data.dat";

    /// <summary>Files that could not be read, and worlds that were begun anew, are kept here.</summary>
    public const string PutAside = Folder.PutAside;

    public static string PutAsideFor(string name) => $"{PutAside}/{name}";

    public static string ActiveStatePathForScene(string title) =>
        title is not "" ? $"{ActiveStates}/{title}.dat" : throw new ArgumentException("invalid scene title");

    public static string DefaultSavePathFromSceneTitle(string title) =>
        $"DefaultSaveFiles/{PlaysetPlugin.CurrentApp.Product.ConfigurationId}/{title}.default.sav";

    /// <summary>The scene title in the path of an active state or of its last good copy.</summary>
    public static string? SceneTitleOf(string path) =>
        path.LastIndexOf(".dat", StringComparison.Ordinal) is var end and > 0 ? path[(ActiveStates.Length + 1)..end] : null;
}
