/*
 * Lays the clips out in a grid in the order of the list and returns it as PNG bytes. Draw moves
 * the canvas to a cell, and DrawCell paints the waveform and its label as seen from there.
 */
using Quarn.SoundMaker;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>A PNG with one labelled waveform for each clip, all to the same height scale and coloured by kind.</summary>
static class WaveformPicture
{
    const int Columns = 10, CellWidth = 200, CellHeight = 84, Margin = 6;

    public static byte[] Draw(List<Measurement> clips)
    {
        // Rounds up, so 11 clips take (11 + 9) / 10 = 2 rows. No clips still give one row, as a
        // picture can't have a height of 0.
        var rows = Math.Max(1, (clips.Count + Columns - 1) / Columns);
        using var picture = new SKBitmap(Columns * CellWidth, rows * CellHeight);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.White);
        for (var i = 0; i < clips.Count; i++)
        {
            // DrawCell moves the canvas further for its label; without this the moves would add up
            // from cell to cell.
            canvas.ResetMatrix();
            canvas.Translate(i % Columns * CellWidth + Margin, i / Columns * CellHeight);
            DrawCell(canvas, clips[i]);
        }

        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static void DrawCell(SKCanvas canvas, Measurement measured)
    {
        const int Width = CellWidth - 2 * Margin;
        const float Middle = 0.58f * CellHeight, Scale = 0.6f * CellHeight / short.MaxValue;

        using var paint = new SKPaint { Color = SKColor.FromHsl(50f * (int)measured.Recipe.Kind, 65f, 42f) };
        var x = 0;
        // The + 1 keeps the slices within Width and their size above 0. With a Width of 188, 18800
        // samples make slices of 101 and so 187 bars.
        foreach (var slice in measured.Clip.Samples.ToArray().Chunk(measured.Clip.SampleCount / Width + 1))
            canvas.DrawRect(x++, Middle - slice.Max() * Scale, 1f, 1f + (slice.Max() - slice.Min()) * Scale, paint);

        canvas.Translate(Width / 2f, 0f);
        Label.WriteCentred(canvas, $"{measured.Recipe.Name}  ({measured.Clip.Length:F1} s)", Width, 15f, SKColors.Black);
    }
}
