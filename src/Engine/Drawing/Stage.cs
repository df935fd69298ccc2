namespace Quarn.Engine;

/// <summary>All of a world that takes part in its picture: cameras, renderers and the values that they share.</summary>
public sealed class Stage
{
    readonly World world;
    readonly List<Camera> cameras = [];
    readonly List<Renderer> renderers = [];
    readonly List<Sight> sights = [];
    int? listedAt;

    internal Stage(World world)
    {
        this.world = world;
        world.Scenes.Unloaded += _ =>
        {
            ResetGlobals();
            SpareBatches.Clear();
        };
    }

    /// <summary>Raised in each step after everything has moved, before the visible renderers' AboutToBeDrawn.</summary>
    public event Action? AboutToDraw;

    public GlobalValues Globals { get; private set; } = new();

    /// <summary>The first live camera that says it is the main one.</summary>
    public Camera? MainCamera => cameras.Find(static camera => camera.IsMain);

    /// <summary>The live cameras, in the order in which they were turned on.</summary>
    public ListView<Camera> Cameras => new(cameras);

    internal SpareBatches SpareBatches { get; } = new();

    /// <summary>The renderers of all active nodes in tree order, those that are off too.</summary>
    internal List<Renderer> Renderers
    {
        get
        {
            if (listedAt == world.TreeVersion) return renderers;

            listedAt = world.TreeVersion;
            renderers.Clear();
            return world.Scenes.FindAll(into: renderers);
        }
    }

    public void ResetGlobals() => Globals = new();

    /// <summary>Lights what this camera sees, for a picture taken between two steps of things that no other camera saw.</summary>
    public void PrepareDrawing(Camera camera)
    {
        sights.Clear();
        sights.Add(new(camera));
        PrepareWhatIsSeen();
    }

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    internal void RendererCame() => listedAt = null;

    internal void PrepareDrawing()
    {
        Guarded.Raise(AboutToDraw, "preparing the picture");
        sights.Clear();
        foreach (var camera in cameras) sights.Add(new(camera));
        PrepareWhatIsSeen();
    }

    void PrepareWhatIsSeen()
    {
        var all = Renderers;
        for (var i = 0; i < all.Count; i++) Prepare(all[i]);
    }

    void Prepare(Renderer renderer)
    {
        try
        {
            if (IsSeen(renderer)) renderer.AboutToBeDrawn();
        }
        catch (Exception error)
        {
            Log.Exception(error, renderer.ToString());
            renderer.On = false; // Otherwise the error would repeat in every picture.
        }
    }

    bool IsSeen(Renderer renderer)
    {
        foreach (var sight in sights)
            if (sight.Sees(renderer)) return true;
        return false;
    }
}
