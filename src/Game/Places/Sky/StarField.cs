/*
 * MakeMesh divides the area into cells about Spacing wide and puts one star at a random place in
 * each. AddStar appends the star's vertices and triangles to lists that become a single mesh. The
 * seed is fixed and the numbers are drawn in a set order, so an added or moved draw changes the
 * stars after it.
 */
namespace Quarn.Places;

/// <summary>Strews small stars evenly over an area of any size, the same ones each time.</summary>
public sealed class StarField : Renderer
{
    /// <summary>In its node's own space.</summary>
    [Authored] public Rect Area;

    /// <summary>The usual distance between neighbours.</summary>
    [Authored] public float Spacing = 1.1f;

    /// <summary>The radius of the largest.</summary>
    [Authored] public float StarSize = 0.1f;

    const int Corners = 8;
    /// <summary>
    /// Indices are ushort, and a star takes 9 vertices, its middle and 8 corners: 65535 / 9 allows
    /// 7281 stars.
    /// </summary>
    const int MostStars = ushort.MaxValue / (Corners + 1);
    const float ShareOfPointed = 0.18f;

    protected override Mesh MakeMesh()
    {
        var chance = new Chance(1);
        List<Vector3> vertices = [];
        List<ushort> indices = [];
        var cells = Vector2.Round(Area.Size / Spacing);
        for (var cell = 0; cell < Math.Min(cells.X * cells.Y, MostStars); cell++)
        {
            // Cells run up one column after another: with 3 rows, cell 7 is column 2, row 1. With
            // 0 rows the loop never runs, so nothing is divided by zero.
            var (column, row) = Math.DivRem(cell, (int)cells.Y);
            var middle = Area.Min + Spacing * new Vector2(column + chance.Range(0.1f, 0.9f), row + chance.Range(0.1f, 0.9f));
            var isPointed = chance.Value < ShareOfPointed;
            var radius = StarSize * (isPointed ? chance.Range(0.7f, 1f) : chance.Range(0.15f, 0.35f));
            AddStar(middle, radius, isPointed ? radius * 0.36f : radius, vertices, indices);
        }

        Submesh all = new(0, indices.Count, Material.SeeThrough);
        return new() { Vertices = [.. vertices], Indices = [.. indices], Submeshes = [all] };
    }

    static void AddStar(Vector2 middle, float tips, float notches, List<Vector3> vertices, List<ushort> indices)
    {
        var first = vertices.Count;
        vertices.Add(middle.WithZ(0f));
        for (var i = 0; i < Corners; i++)
        {
            vertices.Add((middle + Vector2.UnitX.Turned(360f * i / Corners) * (i % 2 == 0 ? tips : notches)).WithZ(0f));
            // The remainder closes the fan around the middle: the last triangle joins corner 7 to
            // corner 0.
            indices.AddRange((ushort)first, (ushort)(first + 1 + i), (ushort)(first + 1 + (i + 1) % Corners));
        }
    }
}
