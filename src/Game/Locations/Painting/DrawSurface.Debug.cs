/*
 * Marks pixels, draws a test stroke and logs whether a swept band covers one chosen pixel.
 * SetDebugPixel stores that pixel, and DrawLine calls ExplainDebugPixel for its band while
 * DebugMode is on. The test stroke needs both debug flags, and is drawn over a fresh picture.
 */
namespace Quarn.Locations;

// Aids for finding out why a pixel was painted, or was not.
public sealed partial class DrawSurface
{
    static readonly Color32 DebugColor = new(255, 0, 255);

    (int X, int Y) debugPixel;

    /// <summary>Logs for each band of a stroke whether it covers the debug pixel, and why.</summary>
    public bool DebugMode { get; set; }

    public bool DebugShouldPaintOnStart { get; set; }

    public void SetDebugPixel(Vector2 uv) => debugPixel = PixelAt(uv);

    /// <summary>Marks one pixel in magenta.</summary>
    public void DrawColorOnPixel(int x, int y)
    {
        if (x < 0 || y < 0 || x >= CurrentTexture.Width || y >= CurrentTexture.Height) return;

        CurrentTexture[x, y] = DebugColor;
        CurrentTexture.Changed();
    }

    public void DrawColorAtUV(Vector2 uv)
    {
        // A coordinate of 1 on a texture 200 pixels wide gives column 200, one past the last,
        // which DrawColorOnPixel ignores.
        var (x, y) = PixelAt(uv);
        DrawColorOnPixel(x, y);
    }

    (int X, int Y) PixelAt(Vector2 uv) => ((int)(uv.X * CurrentTexture.Width), (int)(uv.Y * CurrentTexture.Height));

    void DrawDebugStroke()
    {
        var middle = Node.Position2D;
        DrawStroke(Brushes[0], PaintColor, middle + new Vector2(-1f, 1f), middle, middle + new Vector2(3f, 0f));
    }

    void ExplainDebugPixel(Band band)
    {
        var (x, y) = debugPixel;
        if (!band.Bounds.Contains(new(x, y))) return;

        // The two rows come in the order of the edges, not by height, hence Min and Max: rows 12
        // and 5 cover row 7.
        var verdict = band.CrossingsOf(x) is var (y1, y2)
            ? $"Is pixelY ({y}) between y1 ({y1}) and y2 ({y2})?: {y >= Math.Min(y1, y2) && y <= Math.Max(y1, y2)}"
            : "Failed to find two edges crossing pixelX.";
        Log.Info($"""
            Pixel {x}, {y}
            Edge 1: {band.First} -> {band.Second}
            Edge 2: {band.Second} -> {band.Third}
            Edge 3: {band.Third} -> {band.Fourth}
            Edge 4: {band.Fourth} -> {band.First}
            {verdict}
            """);
    }
}
