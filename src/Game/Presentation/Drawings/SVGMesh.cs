using System.Runtime.InteropServices;

namespace Quarn.Presentation;

/// <summary>
/// Turns a compiled drawing into a mesh with few draw calls. User types are stored in the vertices, so they add none.
/// </summary>
public static class SVGMesh
{
    const int RampTexels = 256;

    public static Mesh Build(CompiledDrawing drawing)
    {
        var indices = new List<ushort>(drawing.Indices.Length);
        var submeshes = new List<Submesh>();
        foreach (var run in OpaqueRuns(drawing.Shapes).Concat(SeeThroughRuns(drawing.Shapes)))
        {
            var first = indices.Count;
            foreach (var shape in run) indices.AddRange(drawing.Indices.AsSpan(shape.FirstIndex, shape.IndexCount));
            submeshes.Add(new(first, indices.Count - first, MaterialOf(run[0])));
        }

        return new()
        {
            Vertices = drawing.Vertices,
            Colors = MemoryMarshal.Cast<uint, Color32>(drawing.Colors).ToArray(),
            Uvs = drawing.GradientCoordinates,
            Roles = RolesOf(drawing),
            Indices = [.. indices],
            Submeshes = [.. submeshes],
        };
    }

    // Groups the opaque shapes by material, front to back. Each pixel is then painted once, which is quick, and a fading drawing
    // does not show its hidden shapes.
    static IEnumerable<List<DrawnShape>> OpaqueRuns(DrawnShape[] shapes) =>
        Enumerable.Reverse(shapes).Where(shape => !IsSeeThrough(shape))
            .GroupBy(shape => shape.Gradient?.Hash).Select(run => run.ToList());

    // Groups the see-through shapes. Only neighbours may share a run, because they are blended in shape order.
    static List<List<DrawnShape>> SeeThroughRuns(DrawnShape[] shapes)
    {
        List<List<DrawnShape>> runs = [];
        foreach (var shape in shapes.Where(IsSeeThrough))
        {
            if (runs is [.., var last] && last[0].Gradient?.Hash == shape.Gradient?.Hash) last.Add(shape);
            else runs.Add([shape]);
        }
        return runs;
    }

    static bool IsSeeThrough(DrawnShape shape) => shape.IsTranslucent || RoleOf(shape.UserType).IsNightOnly;

    static Material MaterialOf(DrawnShape shape)
    {
        var plain = IsSeeThrough(shape) ? Material.SeeThrough : Material.Opaque;
        if (shape.Gradient is not { } gradient) return plain;

        var ramp = new Texture(RampTexels, 1);
        gradient.WriteRamp(MemoryMarshal.Cast<Color32, uint>(ramp.Pixels.AsSpan()));
        return plain with { Texture = ramp, IsRadial = gradient.IsRadial };
    }

    static VertexRole[] RolesOf(CompiledDrawing drawing)
    {
        var roles = new VertexRole[drawing.Vertices.Length];
        foreach (var shape in drawing.Shapes) Array.Fill(roles, RoleOf(shape.UserType), shape.FirstVertex, shape.VertexCount);
        return roles;
    }

    static VertexRole RoleOf(UserType type) =>
        new((byte)type, type is UserType.Glow or UserType.GlowNightOnly, type is UserType.NightOnly or UserType.GlowNightOnly);
}
