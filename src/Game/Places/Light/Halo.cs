/*
 * Draws a disc of white vertices in concentric rings that fade from opaque at the centre to clear
 * at the rim. The mesh is built in Shared and fetched through Game.State, so a halo does not build
 * its own.
 */
namespace Quarn.Places;

/// <summary>A soft round glow of radius 1 in its colour. Its node's scale makes it larger, or oval.</summary>
public sealed class Halo : Renderer
{
    const int Spokes = 32;
    const int Rings = 8;

    public override bool IsSolid => false;

    protected override Mesh MakeMesh() => Game.State<Shared>().Mesh;

    sealed class Shared
    {
        public readonly Mesh Mesh = Build();

        static Mesh Build()
        {
            List<Vector3> vertices = [];
            List<Color32> colors = [];
            List<ushort> indices = [];
            for (var ring = 0; ring <= Rings; ring++)
            {
                var radius = ring / (float)Rings;
                // Halfway out the step gives 0.5, and the power lowers that to about 0.35.
                var alpha = MathF.Pow(Maths.SmoothStep(1f, 0f, radius), 1.5f);
                for (var spoke = 0; spoke < Spokes; spoke++)
                {
                    // Taken before the vertex is added, so the count is its index. The remainder
                    // joins spoke 31 back to spoke 0 of the same ring.
                    var (here, next) = (vertices.Count, ring * Spokes + (spoke + 1) % Spokes);
                    vertices.Add((Vector2.UnitX.Turned(360f * spoke / Spokes) * radius).WithZ(0f));
                    colors.Add((Color32)(Color.White with { A = alpha }));
                    // The rim has no ring beyond it to join to.
                    if (ring == Rings) continue;

                    foreach (var corner in (int[])[here, here + Spokes, next + Spokes, here, next + Spokes, next])
                        indices.Add((ushort)corner);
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
}
