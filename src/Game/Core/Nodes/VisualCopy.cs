namespace Quarn.Core;

public static class VisualCopy
{
    /// <summary>
    /// Copies how the source's active children look, and nothing of what they do, to the same world places under the target.
    /// Meshes are shared: they never change in place.
    /// </summary>
    public static void MakeVisualCopy(this Node target, Node source)
    {
        foreach (var child in source.Children)
        {
            if (!child.Active || child == target) continue;

            var copy = target.CreateChild("tempcopy");
            (copy.Position, copy.Angle, copy.LocalScale) = (child.Position, child.Angle, child.LocalScale);
            if (child.Get<Renderer>() is { IsSolid: true } renderer) copy.Add(LookOf(renderer));
            copy.MakeVisualCopy(child);
        }
    }

    static Renderer LookOf(Renderer original)
    {
        // A light is only known once something was drawn, and changes later, so the copy takes its own.
        Renderer copy = original is SvgMeshInterface { IsUnlit: false, Lit.MinimumBrightness: var glow }
            ? new LitMesh { Lit = { MinimumBrightness = glow } }
            : new MeshRenderer();
        copy.On = original.On;
        copy.Mesh = original.Mesh;
        copy.Color = original.Color;
        copy.Palette = original.Palette;
        copy.MaterialOverride = original.MaterialOverride;
        copy.Lighting = original.Lighting;
        copy.Light = original.Light;
        copy.WaterLine = original.WaterLine;
        copy.WaterTint = original.WaterTint;
        copy.SortingLayer = original.SortingLayer;
        copy.SortingOrder = original.SortingOrder;
        return copy;
    }
}
