/*
 * Builds its bar as one convex outline of two half circles, coloured by vertex. SetGradient stores
 * the colours that MakeMesh then writes into the vertices.
 */
namespace Quarn.Creator;

/// <summary>A level bar with round ends that runs from one colour into another.</summary>
public sealed class GradientTrack : Renderer
{
    const int StepsPerEnd = 12;

    [Authored] public Vector2 Size = Vector2.One;

    Color left = Color.White, right = Color.White;

    public void SetGradient(Color colorA, Color colorB)
    {
        (left, right) = (colorA, colorB);
        // The old mesh has the previous colours in its vertices, so it can't be kept.
        Mesh = null;
    }

    protected override Mesh? MakeMesh()
    {
        var radius = Size.Y / 2f;
        // The right end runs from bottom to top and the left from top to bottom, so the outline
        // closes without crossing. With 13 points each, the fan has 24 triangles.
        Vector3[] outline = [.. End(Size.X / 2f - radius, from: -90f), .. End(radius - Size.X / 2f, from: 90f)];
        var fan = Enumerable.Range(1, outline.Length - 2).SelectMany(i => (ushort[])[0, (ushort)i, (ushort)(i + 1)]).ToArray();
        return new()
        {
            Vertices = outline,
            Colors = Array.ConvertAll(outline, point => Color.Lerp(left, right, point.X / Size.X + 0.5f).Rounded()),
            Indices = fan,
            Submeshes = [new(0, fan.Length, Material.Opaque)],
        };

        IEnumerable<Vector3> End(float x, float from) => Enumerable.Range(0, StepsPerEnd + 1)
            .Select(step => (new Vector2(x, 0f) + new Vector2(radius, 0f).Turned(from + 180f * step / StepsPerEnd)).WithZ(0f));
    }
}
