/*
 * Turns each sprite bundle into a sheet: a square texture of equal cells, plus an entry for each
 * drawing with its name, its bounds and its place in the texture. PaintAll skips sheets that are
 * up to date, Paint lays out the cells and CopyInto turns each picture the right way up.
 */
using Quarn.VectorArt;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>Paints the drawings of each bundle whose name ends in "Sprites" side by side into one texture.</summary>
static class SpritePainter
{
    const int SpriteSize = 192;
    const int PictureSize = 384; // For bundles named "…PictureSprites", whose drawings fill a whole canvas.
    const int Margin = 4; // Keeps neighbours from bleeding into each other.

    public static void PaintAll(Folder compiled)
    {
        var (art, sheets) = (compiled.Sub("art"), compiled.Sub("sprites"));
        foreach (var file in art.List().Where(file => file.EndsWith($"Sprites{SvgBundle.Extension}")))
        {
            var sheet = Path.ChangeExtension(file, SpriteSheet.Extension);
            // A sheet that doesn't exist yet counts as written in 1601, so it is older than its
            // bundle and gets painted.
            if (WrittenAt(sheets, sheet) >= WrittenAt(art, file)) continue;

            var cellSize = file.EndsWith($"PictureSprites{SvgBundle.Extension}") ? PictureSize : SpriteSize;
            sheets.Write(sheet, Paint(new(art.Read(file)), cellSize).ToBytes());
        }
    }

    static DateTime WrittenAt(Folder folder, string file) => File.GetLastWriteTimeUtc(Path.Join(folder.Location, file));

    static SpriteSheet Paint(SvgBundle bundle, int cellSize)
    {
        List<DrawingInfo> drawings = [.. bundle.Drawings];
        // As many rows as columns: 5 drawings get 3 by 3 cells, of which 4 stay clear.
        var columns = (int)MathF.Ceiling(MathF.Sqrt(drawings.Count));
        var texture = new Texture(columns * cellSize, columns * cellSize);
        texture.Fill(new(255, 255, 255, 0)); // Clear white, or a dark fringe would be blended into the edges.

        List<SpriteSheet.Entry> entries = [];
        foreach (var (i, info) in drawings.Index())
        {
            // With 3 columns of 192 pixels, drawing 4 is in column 1 of row 1, so both are 196.
            var (left, bottom) = (i % columns * cellSize + Margin, i / columns * cellSize + Margin);
            // Stretches the drawing to a square, whatever its proportions; its true bounds go into
            // the entry.
            using var picture = DrawingPainter.PaintWhole(bundle, info, new(cellSize - 2 * Margin, cellSize - 2 * Margin));
            CopyInto(texture, picture, left, bottom);
            var corner = new Vector2(left, bottom);
            // Dividing by the width alone is enough, since texture and picture are both square.
            var uvs = new Rect(corner / texture.Width, (corner + new Vector2(picture.Width)) / texture.Width);
            entries.Add(new(info.Name, new(info.Min, info.Max), uvs));
        }
        return new(texture, entries);
    }

    static void CopyInto(Texture texture, SKBitmap picture, int left, int bottom)
    {
        // Clear pixels are left out, so that the white of the fill stays beneath them.
        foreach (var (i, pixel) in picture.Pixels.Index().Where(entry => entry.Item.Alpha > 0))
        {
            // The picture's rows run from the top and the texture's from the bottom: row 0 of a
            // picture 184 high goes to bottom + 183.
            var (x, y) = (left + i % picture.Width, bottom + picture.Height - 1 - i / picture.Width);
            texture[x, y] = new(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha);
        }
    }
}
