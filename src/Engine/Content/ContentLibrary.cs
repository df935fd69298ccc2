namespace Quarn.Engine;

/// <summary>One game's templates, scenes and settings, each read when it is first asked for.</summary>
public sealed class ContentLibrary
{
    // A scene's authored tree takes megabytes. This many cover the map and the two places that a child goes between.
    const int ScenesKept = 3;

    readonly Dictionary<string, Template?> templates = [];
    readonly OrderedDictionary<string, AuthoredScene> scenes = []; // The most recently used comes last.
    readonly Dictionary<string, Asset> settings = [];
    readonly Dictionary<Type, object> shared = [];
    readonly Definitions definitions;
    readonly ContentProblems? problems;

    /// <param name="problems">Where mistakes are gathered; without it they go to the log.</param>
    internal ContentLibrary(World world, ContentPack pack, ContentKinds kinds, ContentProblems? problems)
    {
        World = world;
        Pack = pack;
        Kinds = kinds;
        definitions = pack.Definitions;
        this.problems = problems;
        definitions.Mistakes.ForEach(Report);
    }

    /// <summary>Raised with the title at each look into a scene, so that the build knows what a check depends on.</summary>
    public event Action<string>? SceneAskedFor;

    public World World { get; }

    /// <summary>Compiled drawings lie under "art/", sounds under "sounds/".</summary>
    public ContentPack Pack { get; }

    /// <summary>All templates that can be instantiated, in a fixed order. Abstract ones are left out.</summary>
    public IReadOnlyCollection<Template> Templates =>
        field ??= [.. definitions.Templates.Keys.Select(FindTemplate).OfType<Template>()];

    public IReadOnlyCollection<string> SceneTitles => definitions.Scenes.Keys;

    internal ContentKinds Kinds { get; }

    /// <summary>The one object of a kind that serves this content, such as the shelf of drawings or of sounds.</summary>
    public T Shared<T>(Func<ContentLibrary, T> make) where T : class =>
        (T)(shared.GetValueOrDefault(typeof(T)) ?? (shared[typeof(T)] = make(this)));

    public Template Template(string name) => FindTemplate(name) ?? throw new ContentException(
        $"There is no template \"{name}\" that can be made.{Spelling.Suggest(name, Templates.Select(other => other.Name))}");

    public Template? FindTemplate(string name)
    {
        if (templates.TryGetValue(name, out var template)) return template;
        if (!definitions.Templates.TryGetValue(name, out var text)) return null;

        Attempt(text, () =>
        {
            var map = text.AsMap();
            if (CanBeMade(map)) template = new(name, map, () => ReadTemplate(name, map));
        });
        return templates[name] = template;
    }

    public Template? TemplateByGuid(string? guid) =>
        definitions.TemplateNames[guid?.ToLowerInvariant() ?? ""].FirstOrDefault() is { } name ? FindTemplate(name) : null;

    /// <summary>The sleeping (never activated) node whose children are this scene's roots as authored. Never change it.</summary>
    public Node AuthoredTree(string sceneTitle) => Scene(sceneTitle).Top;

    /// <summary>The sleeping node that has this number in this scene, with its authored name and its template.</summary>
    public Node? FindPlaced(string sceneTitle, uint number) =>
        definitions.Scenes.ContainsKey(sceneTitle) ? Scene(sceneTitle).Numbered.GetValueOrDefault(number) : null;

    /// <summary>The scene's numbered nodes, by their paths as written, before "under" moved any of them.</summary>
    public IReadOnlyDictionary<string, Node> PlacedByPath(string sceneTitle) => Scene(sceneTitle).ByPath;

    public T Settings<T>(string name) where T : Asset => (T)Settings(name, typeof(T));

    public T? FindSettings<T>(string name) where T : Asset => HasSettings(name) ? Settings<Asset>(name) as T : null;

    public IEnumerable<T> AllSettings<T>() where T : Asset => definitions.Settings
        .Where(entry => KindOf(entry.Value.AsMap()).IsAssignableTo(typeof(T)))
        .Select(entry => Settings<T>(entry.Key));

    internal bool HasSettings(string name) => definitions.Settings.ContainsKey(name);

    internal Asset Settings(string name, Type kind)
    {
        var asset = settings.GetValueOrDefault(name) ?? ReadSettings(name);
        return kind.IsInstanceOfType(asset)
            ? asset
            : throw new ContentException($"\"{name}\" is a {asset.GetType().Name}, no {kind.Name}.");
    }

    internal Node[] BuildScene(string title, Predicate<Node>? leaveOut) =>
        [.. TreeCopier.Copy(AuthoredTree(title), leaveOut).Children];

    /// <summary>Runs the work. A mistake in content is reported with the text's place, and the caller goes on.</summary>
    internal void Attempt(Value text, Action work)
    {
        try
        {
            work();
        }
        catch (Exception error) when (error.GetBaseException() is ContentException mistake)
        {
            // Out of a constructor that "new T()" ran, it comes wrapped.
            Report(new(mistake.Message, mistake.Where ?? text.Where));
        }
        catch (Exception error)
        {
            Report(new(error.ToString(), text.Where));
        }
    }

    internal void Report(ContentException mistake)
    {
        if (problems is null) Log.Error($"{mistake.Where}: {mistake.Message}", withStackTrace: false);
        else problems.Add(mistake.Where ?? new("content", 0), mistake.Message);
    }

    bool CanBeMade(Map template)
    {
        var onlyAParent = template["abstract"] is { } mark && PlainValues.Truth(mark);
        return !new Parameters(definitions.Inherit(template)).Missing.Any() && !onlyAParent;
    }

    Node ReadTemplate(string name, Map text)
    {
        var root = new TreeReader(this, definitions).Read(name, text);
        root.Template = FindTemplate(name);
        root.OwnText = null;
        return root;
    }

    AuthoredScene Scene(string title)
    {
        SceneAskedFor?.Invoke(title);
        if (!scenes.Remove(title, out var scene)) scene = ReadScene(title);
        if (scenes.Count == ScenesKept) scenes.RemoveAt(0);
        return scenes[title] = scene;
    }

    AuthoredScene ReadScene(string title)
    {
        var roots = definitions.Scenes.GetValueOrDefault(title)
            ?? throw new ContentException($"There is no scene \"{title}\".{Spelling.Suggest(title, SceneTitles)}");
        var text = new Map(new() { ["children"] = roots }, roots.Where);
        AuthoredScene? scene = null;
        new TreeReader(this, definitions).Read(title, text, asWritten: top => GiveNumbers(scene = new(top, [], []), title));
        return scene!;
    }

    void GiveNumbers(AuthoredScene scene, string title)
    {
        var (top, byNumber, byPath) = scene;
        var numbers = new SceneNumbers(Pack, title);
        foreach (var numbered in top.GetAllInChildren<ISceneNumbered>(includeInactive: true))
        {
            var node = ((Component)numbered).Node;
            byPath[node.Path[(title.Length + 1)..]] = node;
            Attempt(node.OwnText!, () =>
            {
                var number = numbers.NumberOf(node);
                numbered.TakeSceneNumber(title, number);
                if (byNumber.TryAdd(number, node)) return;

                var message = byNumber[number] == node
                    ? $"Two saved things at {node.Path} would share one number. Give each a node."
                    : $"{node.Path} would share the number of {byNumber[number].Path}. Give the newer one another name.";
                Report(new(message, node.Source));
            });
        }
    }

    Asset ReadSettings(string name)
    {
        var text = definitions.Settings.GetValueOrDefault(name)?.AsMap() ?? throw new ContentException(
            $"Failed to load settings asset at path {name}.{Spelling.Suggest(name, definitions.Settings.Keys)}");

        // Stored before it is filled, so that settings may refer to each other.
        var asset = settings[name] = (Asset)FieldTable.Of(KindOf(text)).Make();
        asset.Name = name;
        new ValueReader(this, null).Fill(asset, text);
        return asset;
    }

    Type KindOf(Map text) =>
        Kinds.Find(text["kind"]?.AsText() ?? throw text.Mistake("Say which \"kind\" this is."), typeof(Asset), text);

    sealed record AuthoredScene(Node Top, Dictionary<uint, Node> Numbered, Dictionary<string, Node> ByPath);
}
