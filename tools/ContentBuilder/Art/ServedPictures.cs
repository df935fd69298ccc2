/*
 * Reads one compiled bundle and writes a PNG file for each of its drawings, sized by the drawing's
 * world size. The work is skipped while the pictures are newer than the bundle.
 */
using Quarn.VectorArt;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>Paints each drawing of the bundle "Served" as a PNG file, for the stand-in server to hand out.</summary>
static class ServedPictures
{
    const float PixelsPerUnit = 120f;

    public static void PaintAll(Folder compiled)
    {
        var bundleFile = new FileInfo(Path.Join(compiled.Location, "art", $"Served{SvgBundle.Extension}"));
        var pictures = compiled.Sub("server/pictures");
        // Goes by the folder's own time, which changes as files are added to it or removed.
        if (!bundleFile.Exists || Directory.GetLastWriteTimeUtc(pictures.Location) > bundleFile.LastWriteTimeUtc) return;

        // Clears old files first, or pictures of drawings that left the bundle would stay.
        pictures.Delete("");
        var bundle = new SvgBundle(File.ReadAllBytes(bundleFile.FullName));
        foreach (var info in bundle.Drawings)
        {
            var size = Vector2.Round(info.Size * PixelsPerUnit);
            using var picture = DrawingPainter.PaintWhole(bundle, info, new((int)size.X, (int)size.Y));
            using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
            pictures.Write($"{info.Name}.png", png.AsSpan());
        }
    }
}
