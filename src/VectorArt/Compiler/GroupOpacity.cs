namespace Quarn.VectorArt;

/// <summary>
/// A viewer draws a group first and fades it as a whole, so its shapes do not show through each other.
/// Triangles are faded one by one; to look the same, each shape is cut where others of the group cover it.
/// </summary>
static class GroupOpacity
{
    public static IEnumerable<Region> Apply(List<Region> regions, float opacity) =>
        regions.SelectMany((region, i) => CutByCover(region, regions.Skip(i + 1))).Select(piece => Faded(piece, opacity));

    static List<Piece> CutByCover(Region region, IEnumerable<Region> above)
    {
        List<Piece> pieces = [new(region, Uncovered: 1)];
        foreach (var cover in above) pieces = [.. pieces.SelectMany(piece => Cut(piece, cover))];
        return pieces;
    }

    static Piece[] Cut(Piece piece, Region cover)
    {
        var covered = piece.Region.Inside(cover.Outline);
        if (!covered.IsVisible) return [piece];
        if (cover.Paint.Gradient is { IsTranslucent: true })
            throw new SvgException(cover.Source, "lays a see-through gradient over a shape of a faded group. Fade each alone.");

        var free = piece with { Region = piece.Region.Outside(cover.Outline) };
        var letThrough = 1 - Rgba.Alpha(cover.Paint.Color) / (float)byte.MaxValue;
        return letThrough > 0 ? [free, new Piece(covered, piece.Uncovered * letThrough)] : [free];
    }

    // The piece must add opacity * Uncovered of its colour, and the faded cover will let 1 - opacity * (1 - Uncovered) through.
    static Region Faded(Piece piece, float opacity) => piece.Region with
    {
        Paint = piece.Region.Paint.Faded(opacity * piece.Uncovered / (1 - opacity * (1 - piece.Uncovered))),
    };

    /// <param name="Uncovered">How much of it shows through what lies above it in the group.</param>
    readonly record struct Piece(Region Region, float Uncovered);
}
