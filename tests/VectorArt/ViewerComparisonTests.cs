/*
 * Draws each file of the Samples folder twice, once from its compiled triangles through
 * DrawingPainter and once with the rsvg-convert program, and compares the two bitmaps. The
 * comparison runs in both directions, so a shape that only one side shows is found whichever side
 * that is. If too many pixels stay unmatched, the test fails with the path of a picture that shows
 * both results beside the differences.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Quarn.ContentBuilder;
using SkiaSharp;

namespace Quarn.Tests.VectorArt;

/// <summary>Compiled triangles must look as their file does in a viewer that shares no code with us (rsvg-convert).</summary>
public sealed class ViewerComparisonTests
{
    const int Pixels = 400;

    // The two smooth their edges differently, so each pixel is compared with the range of the other's pixels around it.
    const int ColorTolerance = 5;
    /// <summary>
    /// Limits the sum of both directions, so a spot that fails both ways counts twice.
    /// </summary>
    const int MostWrongPixels = 20;

    /// <summary>
    /// The viewer goes by the file's own view box, so a sample must have this one for the two
    /// pictures to line up. 200 units on 400 pixels make two pixels to a unit.
    /// </summary>
    static readonly SKRect ViewBox = SKRect.Create(-100, -100, 200, 200);

    public static TheoryData<string> Samples => [.. Directory.GetFiles(SampleFolder()).Select(file => Path.GetFileName(file))];

    [ProgramTheory("rsvg-convert")]
    [MemberData(nameof(Samples))]
    public void A_drawing_looks_as_it_does_in_a_viewer(string sample)
    {
        var file = Path.Combine(SampleFolder(), sample);
        var bundle = new SvgBundle(SvgCompiler.Compile(file, File.ReadAllBytes(file)));
        var drawing = bundle.Read(bundle.Drawings.Single().Filename32, SVGToleranceLevel.HighDetail)!;
        using var ours = DrawingPainter.Paint(drawing, ViewBox, new SKSizeI(Pixels, Pixels), SKColors.White);
        using var viewers = AsViewerShows(file);

        var wrong = PixelsWithoutMatch(ours.Pixels, viewers.Pixels).ToList();
        wrong.AddRange(PixelsWithoutMatch(viewers.Pixels, ours.Pixels));

        if (wrong.Count > MostWrongPixels)
            Assert.Fail($"{wrong.Count} pixels differ: see {SideBySide(sample, ours, viewers, wrong)}");
    }

    /// <summary>
    /// The compiler fills in the path of this source file when the argument is left out, so the
    /// samples are read from the source tree and not from the build's output.
    /// </summary>
    static string SampleFolder([CallerFilePath] string thisFile = "") =>
        Path.Combine(Path.GetDirectoryName(thisFile)!, "Samples");

    static SKBitmap AsViewerShows(string file)
    {
        string[] arguments = ["--width", $"{Pixels}", "--background-color", "white", file];
        using var viewer = Process.Start(new ProcessStartInfo("rsvg-convert", arguments) { RedirectStandardOutput = true })!;
        using var png = new MemoryStream();
        viewer.StandardOutput.BaseStream.CopyTo(png);
        return SKBitmap.Decode(png.ToArray());
    }

    static IEnumerable<SKPoint> PixelsWithoutMatch(SKColor[] picture, SKColor[] other)
    {
        int[] around = [-Pixels - 1, -Pixels, -Pixels + 1, -1, 0, 1, Pixels - 1, Pixels, Pixels + 1];
        // Leaves out the first and last row, so that i + step stays within the array: the first i
        // is 401, and 401 - 401 is 0.
        for (var i = Pixels + 1; i < picture.Length - Pixels - 1; i++)
        {
            if (picture[i] == other[i]) continue;

            var near = Array.ConvertAll(around, step => Channels(other[i + step]));
            // Works on each channel by itself. A red of 130 among neighbours from 0 to 255 is its
            // own nearest, at distance 0; among neighbours that are all 100 it is 30 away, which
            // is too far.
            var nearest = Vector3.Clamp(Channels(picture[i]), near.Aggregate(Vector3.Min), near.Aggregate(Vector3.Max));
            if (Vector3.Distance(nearest, Channels(picture[i])) > ColorTolerance)
                yield return new SKPoint(i % Pixels, i / Pixels);
        }

        static Vector3 Channels(SKColor color) => new(color.Red, color.Green, color.Blue);
    }

    /// <summary>Saves ours, the viewer's and the pixels that differ, from left to right.</summary>
    static string SideBySide(string sample, SKBitmap ours, SKBitmap viewers, List<SKPoint> wrong)
    {
        using var all = new SKBitmap(3 * Pixels, Pixels);
        using var canvas = new SKCanvas(all);
        using var red = new SKPaint { Color = SKColors.Red };
        canvas.Clear(SKColors.White);
        canvas.DrawBitmap(ours, 0, 0, SKSamplingOptions.Default);
        canvas.DrawBitmap(viewers, Pixels, 0, SKSamplingOptions.Default);
        foreach (var pixel in wrong) canvas.DrawRect(2 * Pixels + pixel.X, pixel.Y, 1, 1, red);

        var path = Path.Combine(AppContext.BaseDirectory, Path.ChangeExtension(sample, ".png"));
        using var png = all.Encode(SKEncodedImageFormat.Png, quality: 100);
        File.WriteAllBytes(path, png.ToArray());
        return path;
    }
}
