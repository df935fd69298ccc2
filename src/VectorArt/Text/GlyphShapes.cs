using System.Collections.Concurrent;
using Clipper2Lib;
using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>Cuts glyphs into triangles like any drawing, so that a text is sharp at every size. Each is cut once.</summary>
static class GlyphShapes
{
    const float CellsPerEm = 10_000f;
    const float Thickening = 0.016f; // In ems, for a bold text in a font that has no bold face.

    static readonly ConcurrentDictionary<(SKTypeface Face, ushort Id, bool IsBold, float Tolerance), Shape> shapes = [];

    /// <param name="tolerance">How far an edge may lie from the curve, in ems.</param>
    public static Shape Of(PlacedGlyph glyph, bool isBold, float tolerance) => shapes.GetOrAdd(
        (glyph.Face, glyph.Id, isBold, tolerance), static key => Cut(key.Face, key.Id, key.IsBold, key.Tolerance));

    static Shape Cut(SKTypeface face, ushort id, bool isBold, float tolerance)
    {
        using var font = new SKFont(face, Shaper.Em) { Hinting = SKFontHinting.None };
        using var path = font.GetGlyphPath(id);
        if (path is null) return new([], []);

        var loops = Bezier.LoopsOf(path, Matrix3x2.CreateScale(new Vector2(1f, -1f) * CellsPerEm / Shaper.Em));
        tolerance *= CellsPerEm;
        var outline = Clipper.Union([.. loops.Select(loop => EdgesOf(loop, tolerance))], FillRule.NonZero);
        if (isBold && !face.IsBold)
            outline = Clipper.InflatePaths(
                outline, Thickening * CellsPerEm, JoinType.Round, EndType.Polygon, arcTolerance: tolerance);

        var (points, indices) = Triangulator.TryTriangulate(outline) ?? ([], []);
        return new(Array.ConvertAll(points, point => new Vector2(point.X, point.Y) / CellsPerEm), indices);
    }

    static Path64 EdgesOf(Bezier[] loop, float tolerance)
    {
        Path64 corners = [new Point64(loop[0].Start.X, loop[0].Start.Y)];
        foreach (var curve in loop)
        {
            var edges = curve.EdgesFor(tolerance);
            for (var i = 1; i <= edges; i++)
            {
                var corner = curve.At((float)i / edges);
                corners.Add(new Point64(corner.X, corner.Y));
            }
        }
        return Clipper.SimplifyPath(corners, tolerance / 2f);
    }

    /// <param name="Points">In ems from the left end of the baseline.</param>
    public sealed record Shape(Vector2[] Points, int[] Indices);
}
