namespace Quarn.Places;

/// <summary>
/// A beam of light in its colour, 1 long, that leaves its node to the right and fades to its end and edges.
/// Its node's scale makes it longer.
/// </summary>
public sealed class LightBeam : Renderer
{
    const int Steps = 12;
    const int Rows = 8;

    /// <summary>Half its width where it begins, and at its end.</summary>
    const float Narrow = 0.025f, Wide = 0.17f;

    public override bool IsSolid => false;

    protected override Mesh MakeMesh()
    {
        List<Vector3> vertices = [];
        List<Color32> colors = [];
        List<ushort> indices = [];
        for (var step = 0; step <= Steps; step++)
        {
            var along = step / (float)Steps;
            for (var row = 0; row <= Rows; row++)
            {
                var across = 2f * row / Rows - 1f;
                vertices.Add(new(along, across * float.Lerp(Narrow, Wide, along), 0f));
                var strength = Maths.SmoothStep(1f, 0f, along) * Maths.SmoothStep(1f, 0f, MathF.Abs(across));
                colors.Add((Color32)(Color.White with { A = strength }));
                if (step == Steps || row == Rows) continue;

                var (here, next) = (step * (Rows + 1) + row, (step + 1) * (Rows + 1) + row);
                foreach (var corner in (int[])[here, next, next + 1, here, next + 1, here + 1]) indices.Add((ushort)corner);
            }
        }

        return new()
        {
            Vertices = [.. vertices],
            Colors = [.. colors],
            Indices = [.. indices],
            Submeshes = [new(0, indices.Count, Material.SeeThrough)],
        };
    }
}
