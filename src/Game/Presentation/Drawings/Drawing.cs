namespace Quarn.Presentation;

/// <summary>One drawing of a bundle, which content names "Playset/apple" or "Playset/door.2". A game has one of each.</summary>
public sealed class Drawing : IFromText<Drawing>
{
    readonly SVGMeshResource shelf;
    readonly DrawingInfo info;
    Mesh? defaultMesh;
    Mesh? detailedMesh;

    internal Drawing(SVGMeshResource shelf, string bundleName, DrawingInfo info)
    {
        this.shelf = shelf;
        BundleName = bundleName;
        this.info = info;
    }

    public string BundleName { get; }

    public uint Filename32 => info.Filename32;

    /// <summary>The drawing's name, size and thickness, known without building its mesh.</summary>
    public DrawingInfo Info
    {
        get
        {
            WasLookedInto = true;
            return info;
        }
    }

    internal bool WasLookedInto { get; set; }

    internal bool IsBuilt => defaultMesh is not null || detailedMesh is not null;

    /// <exception cref="ContentException">There is no such drawing.</exception>
    public static Drawing Named(string name) => FromText(name, Game.Content);

    public static Drawing FromText(string text, ContentLibrary content)
    {
        var shelf = SVGMeshResource.Of(content);
        return shelf.Find(text) ?? throw new ContentException(shelf.Find($"{text}.0") is null
            ? $"\"{text}\" is not among the drawings. They are named \"BUNDLE/name\"."
            : $"\"{text}\" has frames. Name one, like \"{text}.0\", or give it to a MeshAnimator.");
    }

    /// <summary>The drawing's mesh, built on first use and shared by all renderers that show it.</summary>
    public Mesh GetMesh(SVGToleranceLevel level = SVGToleranceLevel.Default) => level == SVGToleranceLevel.HighDetail
        ? detailedMesh ??= shelf.Build(this, level)
        : defaultMesh ??= shelf.Build(this, level);

    public override string ToString() => $"{BundleName}/{info.Name}";

    internal void Unload()
    {
        defaultMesh = null;
        detailedMesh = null;
    }
}
