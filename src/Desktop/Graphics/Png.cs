/*
 * Writes an image, whose rows run from the bottom up, as a PNG file, whose rows run from the top
 * down.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quarn.Desktop;

public static class Png
{
    /// <summary>Writes a PNG file, creating its folder if need be.</summary>
    public static void Save(Texture image, string path)
    {
        using var bitmap = new SKBitmap(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var fromTheTop = MemoryMarshal.Cast<byte, Color32>(bitmap.GetPixelSpan());
        // At a height of 3, row 0 lands in row 2.
        for (var y = 0; y < image.Height; y++)
            image.Pixels.AsSpan(y * image.Width, image.Width).CopyTo(fromTheTop[((image.Height - 1 - y) * image.Width)..]);

        using var encoded = bitmap.Encode(SKEncodedImageFormat.Png, quality: 100);
        // The full path gives even a bare file name a folder to create.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, encoded.AsSpan());
    }
}
