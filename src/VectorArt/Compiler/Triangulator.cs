using Clipper2Lib;

namespace Quarn.VectorArt;

/// <summary>Cuts a region into triangles, and makes sure that they cover just its area.</summary>
static class Triangulator
{
    const double Shrinkage = 0.02 * GridPoint.CellsPerSvgUnit;
    const int MostRemedies = 12;

    public static ShapeTriangles Triangulate(Region region) => TryTriangulate(region.Outline) is var (points, indices)
        ? new(points, indices, region.Paint, region.UserType)
        : throw new SvgException(region.Source, "has an outline that can't be cut into triangles. Simplify it.");

    public static (GridPoint[] Points, int[] Indices)? TryTriangulate(Paths64 outline)
    {
        if (Triangulate(outline, remediesTried: 0) is not { } triangles) return null;

        // Points are numbered in order of first use, so that neighbours have close numbers and pack small.
        List<GridPoint> points = [];
        Dictionary<GridPoint, int> numbers = [];
        List<int> indices = [];
        foreach (var corner in triangles.SelectMany(triangle => triangle))
        {
            var point = new GridPoint((int)corner.X, (int)corner.Y);
            if (numbers.TryAdd(point, points.Count)) points.Add(point);
            indices.Add(numbers[point]);
        }

        return ([.. points], [.. indices]);
    }

    static Paths64? Triangulate(Paths64 outline, int remediesTried)
    {
        Paths64 all = [];
        foreach (var island in IslandsOf(outline))
        {
            var triangles = CheckedTriangles(island) ?? WithRemedy(island, remediesTried);
            if (triangles == null) return null;

            all.AddRange(triangles);
        }

        return all;
    }

    // Where outlines touch in a single point, the library reports success and gives wrong triangles. Shrunk by an amount
    // that nobody can see, they no longer touch. It also errs on a few harmless outlines, but not on both their halves.
    static Paths64? WithRemedy(Paths64 island, int remediesTried)
    {
        if (remediesTried == MostRemedies) return null;
        if (remediesTried == 0) return Triangulate(Shrunk(island), remediesTried + 1);

        Paths64 half = [HalfOf(Clipper.GetBounds(island)).AsPath()];
        var first = Triangulate(Clipper.Intersect(island, half, FillRule.NonZero), remediesTried + 1);
        var second = Triangulate(Clipper.Difference(island, half, FillRule.NonZero), remediesTried + 1);
        return first == null || second == null ? null : [.. first, .. second];
    }

    static Rect64 HalfOf(Rect64 box) =>
        box.Width > box.Height ? box with { right = box.MidPoint().X } : box with { bottom = box.MidPoint().Y };

    static Paths64? CheckedTriangles(Paths64 island)
    {
        // Drawing in software, a triangle costs time all along its edges. Delaunay's are compact.
        if (Clipper.Triangulate(island, out var triangles, useDelaunay: true) != TriangulateResult.success) return null;

        // On the grid, areas are exact multiples of a half.
        var area = triangles.Sum(triangle => Math.Abs(Clipper.Area(triangle)));
        return Math.Abs(area - Clipper.Area(island)) < 0.25 ? triangles : null;
    }

    static Paths64 Shrunk(Paths64 island) => Clipper.InflatePaths(island, -Shrinkage, JoinType.Miter, EndType.Polygon);

    /// <summary>Each outer outline with its holes.</summary>
    static IEnumerable<Paths64> IslandsOf(Paths64 outline)
    {
        var tree = new PolyTree64();
        var clipper = new Clipper64 { PreserveCollinear = false };
        clipper.AddSubject(outline);
        clipper.Execute(ClipType.Union, FillRule.NonZero, tree);
        return IslandsIn(tree);
    }

    static IEnumerable<Paths64> IslandsIn(PolyPath64 surrounding)
    {
        foreach (PolyPath64 outer in surrounding)
        {
            var holes = outer.Cast<PolyPath64>().ToList();
            yield return [outer.Polygon!, .. holes.Select(hole => hole.Polygon!)];
            foreach (var island in holes.SelectMany(IslandsIn)) yield return island;
        }
    }
}
