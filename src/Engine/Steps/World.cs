namespace Quarn.Engine;

/// <summary>One running engine: its scenes, clock, chance and input. Same input, same seed: same world.</summary>
public sealed class World : IDisposable
{
    /// <param name="kinds">What content may name; the engine's own when not given.</param>
    /// <param name="problems">Gathers mistakes in content, which else go to the log.</param>
    /// <param name="age">How long the app has been running already.</param>
    public World(
        ContentPack content, int seed, DateTimeOffset start, TimeSpan age = default,
        bool isPlaying = true, ContentKinds? kinds = null, ContentProblems? problems = null)
    {
        IsPlaying = isPlaying;
        Time = new(start, age);
        Random = new(seed);
        Lifecycle = new(this);
        Routines = new(Time);
        Scenes = new(this);
        Stage = new(this);
        App = new(this);
        Listener = new(this);
        Content = new(this, content, kinds ?? new(), problems);
    }

    /// <summary>False while tools look at scenes as they were authored: no hooks, no routines.</summary>
    public bool IsPlaying { get; }

    public Clock Time { get; }

    public Chance Random { get; }

    public Input Input { get; } = new();

    public Screen Screen { get; } = new();

    public SceneLoader Scenes { get; }

    public Stage Stage { get; }

    public Colliders Colliders { get; } = new();

    public Tweens Tweens { get; } = new();

    public AppState App { get; }

    public SoundListener Listener { get; }

    public ContentLibrary Content { get; }

    /// <summary>Differs whenever a node came, went, changed its parent or its place in the row, or was switched.</summary>
    public int TreeVersion { get; internal set; }

    internal Lifecycle Lifecycle { get; }

    internal Hooks Hooks { get; } = new();

    internal RoutineRunner Routines { get; }

    /// <summary>Runs a sixtieth of a second. The game relies on the order of these lines.</summary>
    public void Step()
    {
        App.PauseIfLongUnfocused();
        if (App.IsPaused) return;

        Screen.TakeWindowShape();
        Scenes.LoadPending();
        Input.BeginStep();
        Time.Tick();
        Listener.Mixer.PassTime(Clock.StepSeconds);
        var dt = Time.Delta;

        Hooks.RunDueStarts();
        Hooks.RunFixedUpdates(dt);
        Hooks.RunUpdates(dt);
        Routines.RunDue();
        Tweens.Advance(dt);
        Hooks.RunPlaybacks(dt);

        Hooks.RunDueStarts();
        Hooks.RunLateUpdates(dt);
        Lifecycle.BuryDoomed();

        Stage.PrepareDrawing();
        Routines.RunEndOfFrame();
        Lifecycle.BuryDoomed();
    }

    /// <summary>A new root of the active scene.</summary>
    public Node CreateNode(string name)
    {
        var node = new Node(this, name);
        node.MoveTo(Scenes.Active);
        return node;
    }

    /// <summary>
    /// Copies a template's root or a live node, with all below it: authored fields as they are now, all else new.
    /// The copy is created and turned on inside this call, after <paramref name="prepare"/> had its turn.
    /// </summary>
    /// <param name="parent">The copy keeps the original's local place under it; null makes it a root.</param>
    /// <param name="leaveOut">Nodes below the original for which this holds are not copied.</param>
    public Node Instantiate(Node original, Node? parent = null, Action<Node>? prepare = null, Predicate<Node>? leaveOut = null)
    {
        var copy = TreeCopier.Copy(original, leaveOut);
        copy.Name += "(Clone)";
        if (parent is not null) copy.Link(parent, null);
        prepare?.Invoke(copy);
        copy.Link(parent, parent is null ? Scenes.Active : parent.Scene);
        Lifecycle.Refresh(copy);
        return copy;
    }

    /// <summary>Closes the app: pauses it, announces the quit, and destroys the nodes.</summary>
    public void Dispose()
    {
        if (App.IsQuitting) return;

        App.Quit();
        Scenes.Clear(Scenes.Active);
        Scenes.Clear(Scenes.Surviving);
    }
}
