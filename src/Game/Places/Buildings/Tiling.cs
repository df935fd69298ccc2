namespace Quarn.Places;

public enum Repeat { Never, Across, AcrossAndUp }

/// <summary>Lays copies of a drawing side by side over an area. A tile is as large as the box around its drawing.</summary>
public sealed class Tiling
{
    const float SvgUnit = 1f / 90f;
    const float GrowthByCutting = 1.5f;

    [Authored] public Repeat Repeat = Repeat.Across;

    /// <summary>What is covered, in the node's own space. One copy has its pivot on the node.</summary>
    [Authored] public Rect Area;

    /// <summary>Takes the place of the area: the convex shape around this drawing, such as a window's pane.</summary>
    [Authored] public Drawing? Outline;

    /// <summary>How far the area's upper corners lean in, as a roof's do.</summary>
    [Authored] public float Hip;

    /// <summary>How far the pattern fans out at the area's lower corners, as a floor's does towards the viewer.</summary>
    [Authored] public float Spread;

    /// <summary>Moves the pattern, before it is zoomed.</summary>
    [Authored] public Vector2 Shift;

    [Authored] public float Zoom = 1f;

    /// <summary>Whether the copies fit into one mesh, with room for the vertices that cutting adds.</summary>
    public bool Fits(Mesh tile) =>
        Cells(BoxOf(tile), BoxAround(Corners())).Count() * tile.Vertices.Length * GrowthByCutting <= ushort.MaxValue;

    public Mesh Lay(Mesh tile)
    {
        var box = BoxOf(tile);
        var corners = Corners();
        var cutter = new MeshCutter(tile, corners);
        foreach (var cell in Cells(box, BoxAround(corners))) cutter.AddCopy(vertex => Place(vertex, cell, box));
        return cutter.ToMesh();
    }

    // Drawings are flattened onto a grid, so their edges miss whole SVG units by a hair.
    static Rect BoxOf(Mesh tile) =>
        new(Vector2.Round(tile.Bounds.Min.XY / SvgUnit) * SvgUnit, Vector2.Round(tile.Bounds.Max.XY / SvgUnit) * SvgUnit);

    static Rect BoxAround(Vector2[] corners) => new(corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));

    /// <summary>How far across the tile a value lies. Snaps to 0 and 1 at the edges, so that no seam opens.</summary>
    static float ShareOf(float value, float min, float max) =>
        value - min < SvgUnit / 2f ? 0f : max - value < SvgUnit / 2f ? 1f : (value - min) / (max - min);

    Vector2[] Corners() => Outline is not null
        ? ConvexShape.Around(Outline.GetMesh().Vertices.Select(vertex => vertex.XY))
        : [Area.Min, Area.BottomRight, new(Area.Max.X - Hip, Area.Max.Y), new(Area.Min.X + Hip, Area.Max.Y)];

    IEnumerable<Vector2> Cells(Rect tile, Rect covered)
    {
        var first = Vector2.Round((covered.Min / Zoom - Shift - tile.Min) / tile.Size, MidpointRounding.ToNegativeInfinity);
        var end = (covered.Max / Zoom - Shift - tile.Min) / tile.Size;
        if (Repeat != Repeat.AcrossAndUp) (first.Y, end.Y) = (0f, 1f);
        if (Repeat == Repeat.Never) (first.X, end.X) = (0f, 1f);

        for (var row = first.Y; row < end.Y; row++)
            for (var column = first.X; column < end.X; column++) yield return new(column, row);
    }

    Vector2 Place(Vector2 vertex, Vector2 cell, Rect tile)
    {
        var share = new Vector2(ShareOf(vertex.X, tile.Min.X, tile.Max.X), ShareOf(vertex.Y, tile.Min.Y, tile.Max.Y));
        var point = (tile.Min + (cell + share) * tile.Size + Shift) * Zoom;
        if (Spread == 0f) return point;

        var (sideways, forward) = ((point.X - Area.Center.X) / (Area.Width / 2f), (Area.Max.Y - point.Y) / Area.Height);
        return point with { X = point.X + Spread * sideways * forward };
    }
}
