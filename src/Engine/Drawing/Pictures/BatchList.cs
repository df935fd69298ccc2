/*
 * Turns the renderers of a picture into two lists: draw calls, and one instance for each submesh
 * that was added. A batch points at an unbroken run of instances, so only the last batch can grow,
 * and the order of the calls to Add is the order of drawing. Call Clear once for a picture,
 * BeginPass for each camera, and BeginLayer before each layer's shapes.
 */
using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>Collects what is drawn. Neighbours that differ only in place, colour and light share a draw call.</summary>
sealed class BatchList
{
    const float ThinnestDepthScale = 0.1f; // With a smaller scale, the shapes of a shrinking drawing would z-fight.

    readonly List<Batch> batches = [];
    readonly List<Instance> instances = [];
    GlobalValues globals = null!;
    float near;
    float depthPerUnit;
    int firstOfPass;
    bool hasWrittenDepth;
    bool mustClearDepth;

    /// <summary>
    /// Don't hold this span while adding: the list may move to a larger array.
    /// </summary>
    public ReadOnlySpan<Batch> All => CollectionsMarshal.AsSpan(batches);

    public ReadOnlySpan<Instance> Instances => CollectionsMarshal.AsSpan(instances);

    public int Count => batches.Count;

    public int Triangles { get; private set; }

    public void Clear()
    {
        batches.Clear();
        instances.Clear();
        Triangles = 0;
    }

    public void BeginPass(Camera camera, GlobalValues values)
    {
        globals = values;
        // With the camera at z -10, near 1 and far 21, this is -9 and a unit is 0.05 deep, so a
        // node at z 1 gets depth 0.5.
        near = camera.Node.Z + camera.Near;
        depthPerUnit = 1f / (camera.Far - camera.Near);
        firstOfPass = batches.Count;
        hasWrittenDepth = false;
        mustClearDepth = false;
    }

    /// <summary>What comes from now on lies over all that came before, whatever its z.</summary>
    public void BeginLayer()
    {
        // A clear still pending from a layer that drew nothing is carried on. Holes don't count as
        // written depth, so they still hide what the first layer draws behind them.
        mustClearDepth = mustClearDepth || hasWrittenDepth;
        hasWrittenDepth = false;
    }

    public void Add(Renderer renderer, Mesh mesh, Submesh submesh, Stroke stroke)
    {
        if (submesh.IndexCount == 0) return;
        if (renderer.MaterialOverride is { } material) submesh = submesh with { Material = material };

        var styled = IsStyled(renderer) ? renderer : null;
        // Batch is a struct, so the count is raised through the span; the list's indexer would
        // give a copy.
        if (styled is null && CanJoinLast(mesh, submesh, stroke)) CollectionsMarshal.AsSpan(batches)[^1].InstanceCount++;
        else batches.Add(new(mesh, submesh, stroke, styled, mustClearDepth, instances.Count, 1));

        instances.Add(InstanceOf(renderer));
        Triangles += submesh.IndexCount / 3;
        hasWrittenDepth |= stroke is Stroke.Opaque or Stroke.Fading;
        mustClearDepth = false;
    }

    bool CanJoinLast(Mesh mesh, Submesh submesh, Stroke stroke)
    {
        // Joining would draw the shape before the depth is cleared, or in the previous camera's
        // pass.
        if (batches.Count == firstOfPass || mustClearDepth) return false;

        ref readonly var last = ref All[^1];
        return last.Mesh == mesh && last.Submesh == submesh && last.Stroke == stroke
            && last is { Styled: null, InstanceCount: < Batch.MaxInstances };
    }

    /// <summary>
    /// Instance has no room for these values, so such a renderer gets batches of its own.
    /// </summary>
    static bool IsStyled(Renderer renderer) =>
        renderer.Palette is not null || renderer.WaterLine is not null || renderer.Stencil.Use != StencilUse.None
        || renderer.TextureOffset != Vector2.Zero || renderer.TextureScale != Vector2.One || renderer.Bend is { IsCurved: true }
        || renderer.Lighting == Lighting.PerPixel || renderer.Coating is { IsShown: true };

    Instance InstanceOf(Renderer renderer)
    {
        var node = renderer.Node;
        var toWorld = renderer.Bend is { } bend ? node.ToWorld * bend.Lean : node.ToWorld;
        var depthScale = MathF.Max(MathF.Abs(node.Scale.Z), ThinnestDepthScale);
        var light = renderer.Lighting switch
        {
            Lighting.Unlit => Color.White,
            Lighting.Own => renderer.Light,
            Lighting.Particle => globals.ParticleLightAt(node.Position2D),
            Lighting.PerPixel or Lighting.Far => globals.Light * globals.SceneryShade,
            _ => globals.Light,
        };
        // Brightness leaves alpha alone, and the fade to white travels in the light's unused
        // alpha.
        return new(
            new(toWorld.M11, toWorld.M12, toWorld.M21, toWorld.M22),
            new(toWorld.M31, toWorld.M32, (node.Z - near) * depthPerUnit, depthScale * depthPerUnit),
            renderer.Color.Channels * new Vector4(new Vector3(renderer.Brightness), 1f),
            light.Channels with { W = renderer.FadeToWhite });
    }
}
