using Quarn.VectorArt;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>Paints compiled drawings without a graphics card: the very triangles that the game gets.</summary>
public static class DrawingPainter
{
    // Triangles are painted with hard edges, or their seams would show. Halving the picture twice smooths the outlines.
    const int Oversampling = 4;
    const int RampLength = 256;

    /// <param name="view">The part of the drawing's SVG space that fills the picture.</param>
    public static SKBitmap Paint(CompiledDrawing drawing, SKRect view, SKSizeI size, SKColor background) =>
        Paint(view, size, background, canvas => Array.ForEach(drawing.Shapes, shape => PaintShape(canvas, drawing, shape)));

    /// <summary>The drawing fills the picture to its edges, on a clear ground.</summary>
    public static SKBitmap PaintWhole(SvgBundle bundle, DrawingInfo info, SKSizeI size)
    {
        var (lowerLeft, upperRight) = (InSvgSpace(info.Min), InSvgSpace(info.Max));
        var view = new SKRect(lowerLeft.X, upperRight.Y, upperRight.X, lowerLeft.Y);
        return Paint(bundle.Read(info.Filename32, SVGToleranceLevel.HighDetail)!, view, size, SKColors.Empty);
    }

    /// <summary>Smooths whatever triangles are painted in SVG space.</summary>
    public static SKBitmap Paint(SKRect view, SKSizeI size, SKColor background, Action<SKCanvas> paint)
    {
        using var large = new SKBitmap(size.Width * Oversampling, size.Height * Oversampling);
        using var canvas = new SKCanvas(large);
        canvas.Clear(background);
        canvas.Scale(large.Width / view.Width, large.Height / view.Height);
        canvas.Translate(-view.Left, -view.Top);
        paint(canvas);

        var average = new SKSamplingOptions(SKFilterMode.Linear);
        using var half = large.Resize(new SKSizeI(large.Width / 2, large.Height / 2), average);
        return half.Resize(size, average);
    }

    public static SKPoint InSvgSpace(Vector2 world) =>
        new(world.X * SVGHardwareSettings.SvgUnitsPerWorldUnit, -world.Y * SVGHardwareSettings.SvgUnitsPerWorldUnit);

    static void PaintShape(SKCanvas canvas, CompiledDrawing drawing, DrawnShape shape)
    {
        var corners = drawing.Indices[shape.FirstIndex..(shape.FirstIndex + shape.IndexCount)];
        var points = Array.ConvertAll(corners, corner => InSvgSpace(drawing.Vertices[corner].XY));
        var colors = Array.ConvertAll(corners, corner => ToSkia(drawing.Colors[corner]));
        var coordinates = shape.Gradient == null
            ? null
            : Array.ConvertAll(corners, corner => (SKPoint)drawing.GradientCoordinates![corner]);

        using var ramp = shape.Gradient == null ? null : RampOf(shape.Gradient);
        using var paint = new SKPaint { Color = SKColors.White, Shader = ramp };
        using var triangles = SKVertices.CreateCopy(SKVertexMode.Triangles, points, coordinates, colors);
        canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }

    static SKShader RampOf(Gradient gradient)
    {
        var texels = new uint[RampLength];
        gradient.WriteRamp(texels);
        var colors = Array.ConvertAll(texels, ToSkia);
        return gradient.IsRadial
            ? SKShader.CreateRadialGradient(SKPoint.Empty, 1, colors, SKShaderTileMode.Clamp)
            : SKShader.CreateLinearGradient(SKPoint.Empty, new SKPoint(1, 0), colors, SKShaderTileMode.Clamp);
    }

    static SKColor ToSkia(uint rgba) => new((byte)rgba, (byte)(rgba >> 8), (byte)(rgba >> 16), Rgba.Alpha(rgba));
}
