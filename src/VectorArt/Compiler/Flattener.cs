/*
 * Walks a tree of figures and returns its regions in drawing order. RegionsOf outlines a painted
 * figure itself and hands a group to RegionsOfGroup, which calls back for the children and then
 * applies the group's clip and opacity. A group of another frame yields nothing; when the wanted
 * frame is null, that goes for every group with a frame number.
 */
using System.Xml.Linq;
using Clipper2Lib;

namespace Quarn.VectorArt;

/// <summary>Turns the figures of one frame into plain regions, back to front: no curves, groups or clips are left.</summary>
sealed class Flattener(float tolerance, int? frame)
{
    // Beyond this coordinate a float is coarser than the grid.
    const float FarthestPoint = 100_000;

    public List<Region> RegionsOf(Figure figure) => figure switch
    {
        PaintedFigure shape => [new Region(shape.Source, OutlineOf(shape.Contours, shape.Source), shape.Paint, shape.UserType)],
        FigureGroup group when group.Frame == null || group.Frame == frame => RegionsOfGroup(group),
        _ => [],
    };

    List<Region> RegionsOfGroup(FigureGroup group)
    {
        var regions = group.Children.SelectMany(RegionsOf);
        if (group.Clip != null)
        {
            Paths64 clip = [.. group.Clip.SelectMany(contours => OutlineOf(contours, group.Source))];
            regions = regions.Select(region => region.Inside(clip));
        }

        // The clip has to come first, so that parts it cuts away don't count as cover when the
        // shapes are cut for fading.
        if (group.Opacity < 1) regions = GroupOpacity.Apply([.. regions], group.Opacity);
        return [.. regions.Where(region => region.IsVisible)];
    }

    Paths64 OutlineOf(Contours contours, XElement source) =>
        Clipper.Union([.. contours.Loops.Select(loop => EdgesOf(loop, source))], contours.Rule);

    Path64 EdgesOf(Bezier[] loop, XElement source)
    {
        Path64 corners = [OnGrid(loop[0].Start, source)];
        foreach (var curve in loop)
        {
            var edges = curve.EdgesFor(tolerance);
            // Step 0 is left out because the previous curve ended there: 4 edges add the points at
            // 0.25, 0.5, 0.75 and 1.
            for (var i = 1; i <= edges; i++) corners.Add(OnGrid(curve.At((float)i / edges), source));
        }

        return corners;
    }

    /// <summary>
    /// The test is put as "at most", so that a NaN coordinate fails it and is refused too.
    /// </summary>
    static Point64 OnGrid(Vector2 point, XElement source) => point.Length() <= FarthestPoint
        ? new Point64((double)point.X * GridPoint.CellsPerSvgUnit, (double)point.Y * GridPoint.CellsPerSvgUnit)
        : throw new SvgException(source, $"reaches farther than {FarthestPoint} units from the pivot.");
}
