using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>Lettering for contact sheets, in the engine's own font: a build machine may have no other.</summary>
static class Label
{
    const float LetterSize = 15f;

    public static void WriteCentred(SKCanvas canvas, string text, float width, float baseline, SKColor color)
    {
        var size = Math.Min(LetterSize, width / StrokeFont.WidthOf(text));
        using var pen = new SKPaint { Color = color, StrokeWidth = StrokeFont.PenWidth * size };
        pen.StrokeCap = SKStrokeCap.Round;
        pen.IsAntialias = true;

        var left = -StrokeFont.WidthOf(text) * size / 2;
        foreach (var glyph in text.Select(StrokeFont.GlyphOf))
        {
            foreach (var stroke in glyph.Strokes)
            {
                var points = Array.ConvertAll(stroke, point => new SKPoint(left + point.X * size, baseline - point.Y * size));
                canvas.DrawPoints(points.Length == 1 ? SKPointMode.Points : SKPointMode.Polygon, points, pen);
            }

            left += glyph.Advance * size;
        }
    }
}
