namespace Quarn.Engine;

/// <summary>Holds the one active scene, and replaces it between two steps.</summary>
public sealed class SceneLoader
{
    public const string EmptyTitle = "Empty";

    readonly World world;

    internal SceneLoader(World world) => this.world = world;

    public event Action<Scene>? Unloaded;

    /// <summary>Raised between the old scene and the new: the moment to free what nobody uses.</summary>
    public event Action? Freeing;

    /// <summary>Raised when all who listen to <see cref="Freeing"/> are done: the moment to collect the garbage.</summary>
    public event Action? Freed;

    /// <summary>Raised when all the new scene's nodes are created and turned on, before any has started.</summary>
    public event Action<Scene>? Loaded;

    /// <summary>
    /// Raised with the title of a scene that could not be built. The reason is logged, and the empty scene stays.
    /// </summary>
    public event Action<string>? Failed;

    public Scene Active { get; private set; } = new(EmptyTitle);

    /// <summary>Where the nodes live that outlast scene changes.</summary>
    public Scene Surviving { get; } = new("Surviving");

    /// <summary>The title that will be loaded before the next step.</summary>
    public string? Pending { get; private set; }

    /// <summary>True while the old scene's nodes are being destroyed.</summary>
    public bool IsUnloading { get; private set; }

    /// <summary>Authored nodes for which this holds are not built, nor is anything below them.</summary>
    public Predicate<Node>? LeaveOut { get; set; }

    /// <summary>Asks for a scene to be loaded before the next step. The latest request wins.</summary>
    public void Load(string title) => Pending = title;

    /// <summary>The first of a kind in the active scene or among the surviving nodes.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class =>
        Find<T>(Active, includeInactive) ?? Find<T>(Surviving, includeInactive);

    /// <summary>All of a kind, in tree order, appended to the given list or to a new one.</summary>
    public List<T> FindAll<T>(bool includeInactive = false, List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (var scene in (ReadOnlySpan<Scene>)[Active, Surviving])
            foreach (var root in scene.Roots)
                if (includeInactive || root.Active) root.GetAllInChildren(includeInactive, into);
        return into;
    }

    /// <summary>Loads the pending scene now. The step calls this; so may a tool that never steps.</summary>
    public void LoadPending()
    {
        if (Pending is not { } title) return;

        Pending = null;
        var old = Active;
        Clear(old);
        Active = new(EmptyTitle);
        Guarded.Raise(Unloaded, old, $"unloading {old}");
        Guarded.Raise(Freeing, "freeing what nobody uses");
        Guarded.Raise(Freed, "having freed what nobody uses");
        world.Time.BeginScene();

        if (title != EmptyTitle && !TryBuild(title)) Guarded.Raise(Failed, title, $"failing to load {title}");
        else Guarded.Raise(Loaded, Active, $"loading {title}");
    }

    internal void Clear(Scene scene)
    {
        IsUnloading = true;
        world.Lifecycle.Bury(scene);
        IsUnloading = false;
    }

    bool TryBuild(string title)
    {
        Node[] roots;
        try
        {
            roots = world.Content.BuildScene(title, LeaveOut);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"The place \"{title}\" cannot be loaded");
            return false;
        }

        // Destroys the nodes that hooks made while the old scene was unloading.
        Clear(Active);
        Active = new(title);
        foreach (var root in roots) root.Link(null, Active);
        world.Lifecycle.Refresh(roots);
        return true;
    }

    static T? Find<T>(Scene scene, bool includeInactive) where T : class
    {
        foreach (var root in scene.Roots)
            if ((includeInactive || root.Active) && root.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }
}
