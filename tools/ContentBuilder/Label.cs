/*
 * Draws a line of text centred on x = 0 of the canvas, which the caller moves into place first.
 * Text of twice the width shrinks from 14 to 7; text that fits stays at 14.
 */
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>Lettering for contact sheets.</summary>
static class Label
{
    const float LetterSize = 14f;

    public static void WriteCentred(SKCanvas canvas, string text, float width, float baseline, SKColor color)
    {
        using var font = new SKFont(SKTypeface.Default, LetterSize);
        using var pen = new SKPaint { Color = color, IsAntialias = true };
        font.Size *= MathF.Min(1f, width / font.MeasureText(text));
        canvas.DrawText(text, 0f, baseline, SKTextAlign.Center, font, pen);
    }
}
