using Quarn.Navigation;

namespace Quarn.Places;

/// <summary>A ribbon of northern lights that hangs from its node and waves. The <see cref="Sun"/> fades it.</summary>
public sealed class AuroraBorealis : Renderer
{
    /// <param name="PositionYMesh">From 0 at the ribbon's top to 1 at its lower edge.</param>
    public readonly record struct HorizontalEdge([property: Authored] float PositionYMesh, [property: Authored] Color Color);

    /// <summary>Of one cell: the ribbon is as high as this times the number of edges.</summary>
    [Authored] public Vector2 Size = Vector2.One;

    [Authored] public int EdgeVerticalCount = 2;
    [Authored] public List<HorizontalEdge> EdgesHorizontal = [];
    [Authored] public float AlphaMod = 1f;

    [Authored] public float Speed = 1f;

    /// <summary>The height of its waves.</summary>
    [Authored] public float Strength = 1f;

    /// <summary>Radians of wave for each unit of its length.</summary>
    [Authored] public float Frequency = 0.2f;

    /// <summary>How uneven its rays are, as a share of its height.</summary>
    [Authored] public float NoiseFactor = 0.035f;

    /// <summary>How far its folds swing sideways.</summary>
    [Authored] public float BendFactor = 0.5f;

    /// <summary>The share of its length, at either end, that is pulled up and fades.</summary>
    [Authored] public float UpwardPullTolerance = 0.2f;

    /// <summary>As a share of its height.</summary>
    [Authored] public float UpwardPullStrength = 0.1f;

    [Authored] public bool UseGlobeMapCurvature;

    const float CurvatureOfSky = GlobeCurve.Curvature / 2f; // The sky is a wider circle than the ground.

    static Auroras All => Game.State<Auroras>();

    float Height => Size.Y * EdgesHorizontal.Count;

    public static void ToggleAuroraRenderers(bool enable)
    {
        foreach (var aurora in All.Renderers) aurora.IsShown = enable;
    }

    public static void SetGlobalAlphaMod(float alphaMod) => All.AlphaMod = alphaMod;

    /// <summary>Whether it is there tonight.</summary>
    [Reported] public bool IsShown { get; private set; }

    public int GetVertexCountTotal() => EdgeVerticalCount * EdgesHorizontal.Count;

    public void SpreadHorizontalEdgesEvenly()
    {
        for (var i = 0; i < EdgesHorizontal.Count; i++)
            EdgesHorizontal[i] = EdgesHorizontal[i] with { PositionYMesh = i / (float)EdgesHorizontal.Count };
    }

    protected override void Created()
    {
        All.Renderers.Add(this);
        Color = Color with { A = 0f };
        if (UseGlobeMapCurvature) Bend = new(Matrix3x2.Identity, CurvatureOfSky);
    }

    // Auroras go only with their scene, and so all together.
    protected override void TurnedOff() => All.Renderers.Clear();

    protected override Mesh? MakeMesh()
    {
        var columns = EdgeVerticalCount;
        var count = GetVertexCountTotal();
        if (count < 1) return null;

        List<ushort> indices = [];
        for (var k = 0; k < count - columns; k++)
            if (k % columns < columns - 1)
                foreach (var corner in (int[])[0, 1, columns, 1, columns + 1, columns]) indices.Add((ushort)(k + corner));

        var mesh = new Mesh
        {
            Vertices = new Vector3[count],
            Colors = new Color32[count],
            Indices = [.. indices],
            Submeshes = [new(0, indices.Count, Material.SeeThrough)],
        };
        Wave(mesh, 0f);
        return mesh;
    }

    protected override void AboutToBeDrawn()
    {
        Color = Color with { A = IsShown ? All.AlphaMod : 0f };
        if (Color.A > 0f && Mesh is { } mesh) Wave(mesh, Game.Time.SinceSceneLoad * Speed);
    }

    void Wave(Mesh mesh, float time)
    {
        for (var column = 0; column < EdgeVerticalCount; column++)
        {
            var x = Size.X * column;
            var along = column / MathF.Max(1f, EdgeVerticalCount - 1f);
            var body = Maths.SmoothStep(0f, 1f, MathF.Min(along, 1f - along) / MathF.Max(UpwardPullTolerance, 1e-4f));
            var phase = x * Frequency + time;
            var wave = Strength * (MathF.Sin(phase) + 0.4f * MathF.Sin(2.3f * x * Frequency - 0.7f * time));
            var fold = BendFactor * MathF.Cos(1.7f * phase);
            var ray = Maths.Noise(column * 0.6f, time);
            var lift = wave + (1f - body) * UpwardPullStrength * Height;

            for (var row = 0; row < EdgesHorizontal.Count; row++)
            {
                var (down, color) = EdgesHorizontal[row];
                var rayLength = (ray - 0.5f) * NoiseFactor * Height * (1f - down);
                var vertex = row * EdgeVerticalCount + column;
                mesh.Vertices[vertex] = new(x + fold * down, lift + rayLength - Height * down, 0f);
                mesh.Colors![vertex] = (Color32)(color with { A = color.A * AlphaMod * body * (0.65f + 0.35f * ray) });
            }
        }
        mesh.Changed();
    }

    sealed class Auroras
    {
        public readonly List<AuroraBorealis> Renderers = [];
        public float AlphaMod;
    }
}
