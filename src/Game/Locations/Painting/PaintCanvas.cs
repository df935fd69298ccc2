namespace Quarn.Locations;

/// <summary>
/// Paints stamps and bands into a texture. Each pixel is painted at most once between two refreshes, so that thin paint does not
/// build up where the stamps of a stroke overlap.
/// </summary>
public sealed class PaintCanvas(Texture texture, float perlinMagnitude)
{
    readonly bool[] paintedSinceRefresh = new bool[texture.Pixels.Length];
    float perlinRandomizer = 0.5f;

    /// <summary>Lets every pixel be painted again, and moves the pattern of the spray.</summary>
    public void Refresh(float sprayOffset)
    {
        perlinRandomizer = sprayOffset;
        Array.Clear(paintedSinceRefresh);
    }

    public void Stamp(BrushTip tip, Color32 color, Vector2 at)
    {
        var ink = tip.InkOf(color);
        if (tip.Type == BrushTypeEnum.Spray) DrawSpray(tip, ink, at);
        else if (tip.Type == BrushTypeEnum.Square) DrawSquare(tip, ink, at);
        else DrawCircle(tip.Width / 2, ink, (int)at.X, (int)at.Y);
        texture.Changed();
    }

    public void DrawRotatedRomb(Band band, Ink ink)
    {
        var (min, max) = band.Bounds;
        for (var x = Math.Max(0, (int)min.X); x < Math.Min(texture.Width, (int)max.X); x++)
        {
            if (band.CrossingsOf(x) is var (one, other))
                DrawColumn(x, Math.Min(one, other), Math.Min(Math.Max(one, other) + 1, (int)max.Y), ink);
        }
        texture.Changed();
    }

    /// <summary>Stretches an image over the canvas, which shows through where the image is clear.</summary>
    public void ApplyStartTexture(Sprite image)
    {
        for (var y = 0; y < texture.Height; y++)
        {
            for (var x = 0; x < texture.Width; x++)
            {
                var pixel = image.PixelAt(new((float)x / texture.Width, (float)y / texture.Height));

                // Blended, because the soft rim of a drawing would otherwise punch holes into the canvas.
                var ink = new Ink(pixel with { A = byte.MaxValue }, Blends: true, pixel.A);
                texture[x, y] = ink.Over(texture[x, y]);
            }
        }
        texture.Changed();
    }

    void DrawCircle(int radius, Ink ink, int middleX, int middleY)
    {
        for (var dx = -radius; dx < radius; dx++)
        {
            var reach = (int)MathF.Sqrt(radius * radius - dx * dx);
            DrawColumn(middleX + dx, middleY - reach, middleY + reach, ink);
        }
    }

    void DrawSquare(BrushTip tip, Ink ink, Vector2 at)
    {
        var (left, bottom) = ((int)(at.X - tip.Width * 0.5f), (int)(at.Y - tip.Height * 0.5f));
        for (var x = left; x < left + tip.Width; x++) DrawColumn(x, bottom, bottom + tip.Height, ink);
    }

    void DrawSpray(BrushTip tip, Ink ink, Vector2 at)
    {
        var radius = tip.Width / 2;
        var (left, bottom) = ((int)(at.X - tip.Width * 0.5f), (int)(at.Y - tip.Width * 0.5f));
        for (var y = bottom; y < bottom + tip.Height; y++)
        {
            for (var x = left; x < left + tip.Width; x++)
            {
                var distance = Vector2.Distance(at, new(x, y));
                if (distance > radius) continue;

                var noise = Maths.Noise((perlinRandomizer + x) * perlinMagnitude, (perlinRandomizer + y) * perlinMagnitude);
                if (noise <= 1f - distance / radius + tip.Size.SprayThickness) DrawColumn(x, y, y + 1, ink);
            }
        }
    }

    void DrawColumn(int x, int bottom, int aboveTop, Ink ink)
    {
        if (x < 0 || x >= texture.Width) return;

        var pixels = texture.Pixels;
        for (var y = Math.Max(0, bottom); y < Math.Min(texture.Height, aboveTop); y++)
        {
            var index = y * texture.Width + x;
            if (paintedSinceRefresh[index]) continue;

            paintedSinceRefresh[index] = true;
            pixels[index] = ink.Over(pixels[index]);
        }
    }
}
