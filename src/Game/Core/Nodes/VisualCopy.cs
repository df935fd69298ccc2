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

    static MeshRenderer LookOf(Renderer original) => new()
    {
        On = original.On,
        Mesh = original.Mesh,
        Color = original.Color,
        Palette = original.Palette,
        MaterialOverride = original.MaterialOverride,
        Lighting = original.Lighting,
        Light = original.Light,
        WaterLine = original.WaterLine,
        WaterTint = original.WaterTint,
        SortingLayer = original.SortingLayer,
        SortingOrder = original.SortingOrder,
    };
}
