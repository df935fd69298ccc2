using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>Reads PNG and JPEG files that come from outside.</summary>
public static class PictureFile
{
    public const int LongestSide = 2048;

    /// <summary>Null for another kind of file, a damaged one, or a picture that is too large.</summary>
    public static Texture? TryDecode(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec?.EncodedFormat is not (SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg)) return null;

        var (width, height) = (codec.Info.Width, codec.Info.Height);
        if (width > LongestSide || height > LongestSide) return null;
        var format = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        if (codec.GetPixels(format, out var bytes) != SKCodecResult.Success) return null;

        var texture = new Texture(width, height);
        var fromTheTop = MemoryMarshal.Cast<byte, Color32>(bytes.AsSpan());
        for (var y = 0; y < height; y++)
            fromTheTop.Slice((height - 1 - y) * width, width).CopyTo(texture.Pixels.AsSpan(y * width));
        ColorTheClearRim(texture);
        return texture;
    }

    // Clear pixels are usually black, which would be blended into their neighbours as a dark fringe.
    static void ColorTheClearRim(Texture texture)
    {
        var pixels = texture.Pixels;
        int[] neighbours = [-1, 1, -texture.Width, texture.Width];
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i].A != 0) continue;

            foreach (var step in neighbours)
                if ((uint)(i + step) < pixels.Length && pixels[i + step].A > 0) pixels[i] = pixels[i + step] with { A = 0 };
        }
    }
}
