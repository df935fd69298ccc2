namespace Quarn.Presentation;

/// <summary>One game's drawings. Each is built once, and let go at a scene change when nobody shows it.</summary>
public sealed class SVGMeshResource
{
    readonly World world;
    readonly SVGRuntime runtime;
    readonly Dictionary<(string Bundle, uint Filename32), Drawing> drawings = [];
    readonly Queue<(Drawing Drawing, SVGToleranceLevel Level)> requests = new();
    readonly HashSet<(Drawing, SVGToleranceLevel)> requested = [];
    readonly Dictionary<string, SvgBundle?> bundles = [];

    SVGMeshResource(ContentLibrary content)
    {
        world = content.World;
        runtime = new(OpenBundle, message => Log.Error(message, withStackTrace: false));
        world.Scenes.Freeing += FlushCache;
    }

    public static SVGMeshResource Instance => Of(Game.Content);

    /// <summary>How many drawings have a mesh built.</summary>
    public int CacheCount => drawings.Values.Count(drawing => drawing.IsBuilt);

    /// <summary>
    /// The drawings whose size or mesh was asked for. The build checks the content again when one of them is redrawn.
    /// </summary>
    public IEnumerable<Drawing> LookedInto => drawings.Values.Where(drawing => drawing.WasLookedInto);

    public static SVGMeshResource Of(ContentLibrary content) => content.Shared(static content => new SVGMeshResource(content));

    /// <summary>Makes a tree show no drawings, as a pool does with what it keeps.</summary>
    public static void NullSVGsOnObjectHierarchy(Node root)
    {
        foreach (var shown in root.GetAllInChildren<SVGMeshComponent>(includeInactive: true)) shown.SetMesh(null);
    }

    /// <param name="name">"BUNDLE/name".</param>
    public Drawing? Find(string name) => name.Split('/') is [var bundle, var file] ? Find(bundle, Crc32.Of(file)) : null;

    public Drawing? Find(string bundleName, uint filename32)
    {
        if (drawings.TryGetValue((bundleName, filename32), out var known)) return known;
        if (!world.Content.Pack.Has(FileOf(bundleName))) return null;
        if (runtime.LoadBundle(bundleName)?.Find(filename32) is not { } info) return null;

        return drawings[(bundleName, filename32)] = new(this, bundleName, info);
    }

    /// <summary>
    /// The frames "name.0", "name.1" and so on; the drawing itself if it has no frames; empty for an unknown name.
    /// </summary>
    public List<Drawing> FramesOf(string name)
    {
        List<Drawing> frames = [];
        while (Find($"{name}.{frames.Count}") is { } frame) frames.Add(frame);
        return frames.Count == 0 && Find(name) is { } still ? [still] : frames;
    }

    /// <summary>Asks for a mesh to be built before it is needed.</summary>
    public void SubmitMeshCacheRequest(Drawing drawing, SVGToleranceLevel level)
    {
        if (requested.Add((drawing, level))) requests.Enqueue((drawing, level));
    }

    /// <summary>Builds the mesh that has waited longest, and says whether more are waiting.</summary>
    public bool ProcessRequest()
    {
        if (requests.TryDequeue(out var request)) request.Drawing.GetMesh(request.Level);
        return requests.Count > 0;
    }

    /// <summary>Forgets all requests, the bundles opened, and the meshes that no node shows.</summary>
    public void FlushCache()
    {
        requests.Clear();
        requested.Clear();
        bundles.Clear();
        var shown = world.Scenes.FindAll<SVGMeshComponent>(includeInactive: true).Select(component => component.Drawing);
        foreach (var drawing in drawings.Values.Except(shown)) drawing!.Unload();
    }

    internal Mesh Build(Drawing drawing, SVGToleranceLevel level)
    {
        drawing.WasLookedInto = true;
        var bundle = drawing.BundleName;
        var crc = drawing.Filename32;
        var compiled = runtime.ConvertToMeshFromBundle(bundle, crc, level)
            ?? throw new ContentException($"Error! -1- Failed to create mesh! ({bundle}_{crc:x8} : {crc}) ");
        if (compiled.Shapes.Length == 0) Log.Error($"Error! -2- Mesh is empty! ({bundle}_{crc:x8})", withStackTrace: false);
        return SVGMesh.Build(compiled);
    }

    // A place draws from more bundles than the runtime has slots, and would read their indexes again at each change between them.
    SvgBundle? OpenBundle(string name)
    {
        if (bundles.TryGetValue(name, out var known)) return known;

        var pack = world.Content.Pack;
        var file = FileOf(name);
        return bundles[name] = pack.Has(file) ? new(pack.OpenFile(file)) : null;
    }

    static string FileOf(string bundle) => $"art/{bundle}{SvgBundle.Extension}";
}
