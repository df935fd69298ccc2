/*
 * Lays drawings out in a grid of cells, row by row. The pictures are painted in parallel by
 * PictureOf, while one thread draws them and their labels on the sheet in the order of the list.
 * The painters share one bundle, so reading from it is locked and only the painting runs side by
 * side.
 */
using Quarn.VectorArt;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>One picture of many drawings, each with its name, its size in world units and a cross at its pivot.</summary>
public static class ContactSheet
{
    const int PictureSize = 160;
    const int CellWidth = PictureSize + 8;
    /// <summary>
    /// Leaves 4 pixels above the picture and room below it for two lines of text.
    /// </summary>
    const int CellHeight = PictureSize + 44;
    const float MostPixelsPerSvgUnit = 2f; // Small things should still look small.

    /// <summary>
    /// The OR sets the alpha byte, without which the colour would be wholly clear.
    /// </summary>
    static readonly SKColor Paper = new(0xF7EBD2 | 0xFF000000);
    static readonly SKColor Card = new(0xC9D9D6 | 0xFF000000); // Cream and white shapes show on it.
    static readonly SKColor Ink = new(0x3B2545 | 0xFF000000);

    /// <summary>A PNG file of these drawings of the bundle.</summary>
    public static byte[] Of(SvgBundle bundle, IReadOnlyList<DrawingInfo> drawings)
    {
        // Makes more columns than rows: 20 drawings give the root of 32, rounded up to 6 columns,
        // and then 4 rows. The list must not be empty, as zero columns can't divide.
        var columns = (int)MathF.Ceiling(MathF.Sqrt(drawings.Count * 1.6f));
        var rows = (drawings.Count + columns - 1) / columns;
        using var sheet = new SKBitmap(columns * CellWidth, rows * CellHeight);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Paper);

        // AsOrdered keeps the pictures in the order of the list; without it Zip would pair them
        // with the wrong names.
        foreach (var (i, (info, picture)) in drawings.Zip(drawings.AsParallel().AsOrdered().Select(Picture)).Index())
        {
            // Each cell is placed from the sheet's corner; without the reset the moves would add
            // up.
            canvas.ResetMatrix();
            canvas.Translate((i % columns + 0.5f) * CellWidth, i / columns * CellHeight + 4);
            using (picture) canvas.DrawImage(picture, -PictureSize / 2f, 0, SKSamplingOptions.Default);
            Label.WriteCentred(canvas, info.Name, PictureSize, PictureSize + 16, Ink);
            var size = $"{info.Size.X:0.0} x {info.Size.Y:0.0}";
            Label.WriteCentred(canvas, size, PictureSize, PictureSize + 33, Ink.WithAlpha(120));
        }

        using var png = sheet.Encode(SKEncodedImageFormat.Png, quality: 100);
        return png.ToArray();

        SKImage Picture(DrawingInfo info)
        {
            CompiledDrawing drawing;
            lock (bundle) drawing = bundle.Read(info.Filename32)!; // It reads one at a time.
            return PictureOf(info, drawing);
        }
    }

    static SKImage PictureOf(DrawingInfo info, CompiledDrawing drawing)
    {
        var centre = DrawingPainter.InSvgSpace((info.Min + info.Max) / 2);
        var longestSide = Math.Max(info.Size.X, info.Size.Y) * SVGHardwareSettings.SvgUnitsPerWorldUnit;
        // A longest side of 200 units gives a view of 220, which leaves a margin. One of 20 units
        // gets a view of 80 instead, and so is drawn 40 pixels long.
        var side = Math.Max(longestSide * 1.1f, PictureSize / MostPixelsPerSvgUnit);
        var view = SKRect.Create(centre.X - side / 2, centre.Y - side / 2, side, side);
        using var picture = DrawingPainter.Paint(drawing, view, new SKSizeI(PictureSize, PictureSize), Card);

        using var canvas = new SKCanvas(picture);
        using var pen = new SKPaint { Color = Ink.WithAlpha(150) };
        // Puts the canvas's origin where SVG space has its own, which is the pivot: with view.Left
        // at -110 and a side of 220, that is pixel 80.
        canvas.Translate(-view.Left / side * PictureSize, -view.Top / side * PictureSize);
        canvas.DrawLine(-4, 0, 4, 0, pen);
        canvas.DrawLine(0, -4, 0, 4, pen);
        return SKImage.FromBitmap(picture);
    }
}
