using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>
/// What to draw, in order, independent of any graphics library. Composing it makes no garbage. It refers to live renderers and
/// meshes, so paint it before the next step.
/// </summary>
public sealed class Picture
{
    readonly List<Camera> cameras = [];
    readonly List<Pass> passes = [];
    readonly DrawOrder order = new();
    readonly BatchList batches = new();

    /// <summary>What fills the window before the first pass, and so the bars beside the picture.</summary>
    public Color Background { get; private set; } = Color.Black;

    public GlobalValues Globals { get; private set; } = new();

    public ReadOnlySpan<Pass> Passes => CollectionsMarshal.AsSpan(passes);

    public int Draws => batches.Count;

    public int Triangles => batches.Triangles;

    public ReadOnlySpan<Batch> BatchesOf(in Pass pass) => batches.All[pass.Batches];

    public ReadOnlySpan<Instance> InstancesOf(in Batch batch) =>
        batches.Instances.Slice(batch.FirstInstance, batch.InstanceCount);

    /// <summary>Describes what the live cameras see at this very moment.</summary>
    public void Compose(World world)
    {
        cameras.Clear();
        foreach (var camera in world.Stage.Cameras)
        {
            var place = cameras.Count;
            while (place > 0 && cameras[place - 1].Order > camera.Order) place--;
            cameras.Insert(place, camera);
        }
        Compose(world.Stage);
    }

    /// <summary>Describes what one camera sees, even one that is off.</summary>
    public void Compose(Camera camera)
    {
        cameras.Clear();
        cameras.Add(camera);
        Compose(camera.World.Stage);
    }

    void Compose(Stage stage)
    {
        Globals = stage.Globals;
        passes.Clear();
        batches.Clear();

        // Between scenes there is no camera; the last colour stays, so that nothing flashes.
        if (cameras.Find(static camera => camera.Background is not null) is { } lowest) Background = BackgroundOf(lowest)!.Value;
        foreach (var camera in cameras)
        {
            var first = batches.Count;
            batches.BeginPass(camera, Globals);
            order.Arrange(stage.Renderers, new Sight(camera), batches);
            passes.Add(new(camera.WorldToPicture, camera.WorldRect, BackgroundOf(camera), first..batches.Count));
        }
    }

    Color? BackgroundOf(Camera camera) => camera.IsMain ? camera.Background * Globals.Light : camera.Background;
}

/// <summary>One camera's share of a picture. It begins with depth and stencil cleared.</summary>
/// <param name="View">The part of the world that it shows.</param>
/// <param name="Background">Null leaves standing what earlier passes drew.</param>
public readonly record struct Pass(Matrix3x2 WorldToPicture, Rect View, Color? Background, Range Batches);
