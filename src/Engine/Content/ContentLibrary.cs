namespace Quarn.Engine;

// PENDING(lead): the bodies land in a few minutes; the signatures stay.
/// <summary>One game's templates, scenes and settings, each read when it is first asked for.</summary>
public sealed class ContentLibrary(World world, ContentPack pack)
{
    readonly Dictionary<Type, object> shared = [];
    public World World => world;
    /// <summary>Compiled drawings lie under "art/", sounds under "sounds/".</summary>
    public ContentPack Pack => pack;
    public IReadOnlyCollection<Template> Templates => [];
    public IReadOnlyCollection<string> SceneTitles => [];
    /// <summary>The one object of a kind that serves this content, such as the shelf of drawings or of sounds.</summary>
    public T Shared<T>(Func<ContentLibrary, T> make) where T : class => (T)(shared.GetValueOrDefault(typeof(T)) ?? (shared[typeof(T)] = make(this)));
    public Template Template(string name) => throw new NotImplementedException();
    public Template? FindTemplate(string name) => null;
    public Template? TemplateByGuid(string? guid) => null;
    /// <summary>The node as authored (never awake; it has its Name and Template) that has this number in this scene.</summary>
    public Node? FindPlaced(string sceneTitle, uint number) => null;
    public T Settings<T>(string name) where T : Asset => throw new NotImplementedException();
    public T? FindSettings<T>(string name) where T : Asset => null;
    public IEnumerable<T> AllSettings<T>() where T : Asset => [];
    internal Node[] BuildScene(string title, Predicate<Node>? leaveOut) => throw new NotImplementedException();
}
static class TreeCopier { public static Node Copy(Node original) => throw new NotImplementedException(); }
