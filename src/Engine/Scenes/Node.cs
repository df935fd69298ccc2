namespace Quarn.Engine;

/// <summary>A place in the scene tree. It owns its children and its components.</summary>
public sealed partial class Node : Entity
{
    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool active = true;

    internal Node(World world, string name)
    {
        World = world;
        Name = name;
    }

    public World World { get; }

    public string Name { get; set; }

    /// <summary>0 to 31; cameras and casts select nodes by it.</summary>
    public int Layer { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Null for the nodes of a template, which are never awake.</summary>
    public Scene? Scene { get; private set; }

    public Node? Parent { get; private set; }

    public Node Root => Parent?.Root ?? this;

    public ListView<Node> Children => new(children);

    public ListView<Component> Components => new(components);

    /// <summary>The template that this node was made from; null for its inner parts and for plain nodes.</summary>
    public Template? Template { get; internal set; }

    /// <summary>The node's line in its scene or template. An inherited part has the line of the node that inherited it.</summary>
    public SourceLine Source { get; internal set; }

    /// <summary>What content said about the node beyond its template. <see cref="Override.AllOf"/> lists it.</summary>
    internal Map? OwnText { get; set; }

    /// <summary>The node's own switch. Hooks run inside the setter.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsGone) return;

            active = value;
            World.Lifecycle.Refresh(this);
        }
    }

    /// <summary>The node and all above it are active, and it is in a scene.</summary>
    public bool ActiveInTree { get; internal set; }

    /// <summary>"root/child/name", as messages name a node.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The node's index among its parent's children. Setting -1 makes it the last.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } row || !row.Remove(this)) return;

            row.Insert(value < 0 ? row.Count : Math.Min(value, row.Count), this);
            World.TreeVersion++;
        }
    }

    internal int RunningRoutines { get; set; }

    bool IsInLeavingTree => IsLeaving || Parent is { IsInLeavingTree: true };

    List<Node>? Siblings => Parent?.children ?? Scene?.RootList;

    /// <summary>
    /// Makes this the last child of another node, or with null a root of its scene. Not while either is being destroyed.
    /// </summary>
    public void SetParent(Node? parent, bool keepWorldPlace = true)
    {
        if (IsLeaving || parent == Parent || parent is { IsInLeavingTree: true }) return;
        if (parent is not null && parent.IsWithin(this))
            throw new InvalidOperationException($"{Path} cannot go under {parent.Path}, which it holds. Take that out first.");

        var (position, angle, scale) = (Position, Angle, Scale);
        Link(parent, parent is null ? Scene : parent.Scene);
        if (keepWorldPlace) (Position, Angle, Scale) = (position, angle, scale);
        World.Lifecycle.Refresh(this);
    }

    /// <summary>Makes this a root of the given scene, where it stands.</summary>
    public void MoveTo(Scene scene)
    {
        if (IsLeaving) return;

        SetParent(null);
        if (Scene != scene) Link(null, scene);
        World.Lifecycle.Refresh(this);
    }

    public void SurviveSceneChanges() => MoveTo(World.Scenes.Surviving);

    /// <summary>Whether this is the other node or lies anywhere below it.</summary>
    public bool IsWithin(Node other) => this == other || (Parent?.IsWithin(other) ?? false);

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>On an active node the component is created and turned on inside this call.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Node is not null) throw new InvalidOperationException($"{component} has a node already.");

        component.Node = this;
        component.IsGone = IsGone;
        components.Add(component);
        World.Lifecycle.Wake(component);
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public Node CreateChild(string name)
    {
        var child = new Node(World, name) { Source = Source, Layer = Layer };
        child.Link(this, Scene);
        World.Lifecycle.Refresh(child);
        return child;
    }

    /// <summary>Starts a routine that belongs to no component; see <see cref="Component.Run"/>.</summary>
    public Routine Run(IEnumerator<Wait> steps) => World.Routines.Start(steps, this, null);

    /// <summary>Destroys the node and all below it at the end of the step. Until then it stays whole.</summary>
    public void Destroy() => World.Lifecycle.Doom(this);

    public void DestroyAtOnce() => World.Lifecycle.Bury(this);

    public override string ToString() => Path;

    /// <summary>Changes the tree without waking anything.</summary>
    internal void Link(Node? parent, Scene? scene)
    {
        Siblings?.Remove(this);
        Parent = parent;
        if (Scene != scene) TakeScene(scene);
        Siblings?.Add(this);
        MarkMoved();
        if (scene is not null) World.TreeVersion++;
    }

    /// <summary>Leaves the tree for good, but keeps its own references readable.</summary>
    internal void Unlink() => Siblings?.Remove(this);

    internal void Drop(Component component) => components.Remove(component);

    void TakeScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children) child.TakeScene(scene);
    }
}
