namespace Quarn.Locations;

/// <summary>
/// Paints stamps and bands into a texture. Between two refreshes no pixel gets more than one full coat, so that thin paint does
/// not build up where the stamps of a stroke overlap.
/// </summary>
public sealed class PaintCanvas(Texture texture, float perlinMagnitude)
{
    readonly float[] coats = new float[texture.Pixels.Length]; // Since the refresh: 1 is a full coat, less a soft edge.
    float perlinRandomizer = 0.5f;

    /// <summary>Lets every pixel be painted again, and moves the pattern of the spray.</summary>
    public void Refresh(float sprayOffset)
    {
        perlinRandomizer = sprayOffset;
        Array.Clear(coats);
    }

    public void Stamp(BrushTip tip, Color32 color, Vector2 at)
    {
        var ink = tip.InkOf(color);
        if (tip.Type == BrushTypeEnum.Spray) DrawSpray(tip, ink, at);
        else if (tip.Type == BrushTypeEnum.Square) DrawSquare(tip, ink, at);
        else DrawRounded(at, at, tip.Width / 2f, ink);
        texture.Changed();
    }

    /// <summary>Fills what the tip sweeps between its stamps at two points.</summary>
    public void Sweep(BrushTip tip, Ink ink, Vector2 start, Vector2 end)
    {
        if (tip.Type == BrushTypeEnum.Default) DrawRounded(start, end, tip.Width / 2f, ink);
        else DrawRotatedRomb(tip.BandBetween(start, end), ink);
        texture.Changed();
    }

    void DrawRotatedRomb(Band band, Ink ink)
    {
        var (min, max) = band.Bounds;
        for (var x = Math.Max(0, (int)min.X); x < Math.Min(texture.Width, (int)max.X); x++)
        {
            if (band.CrossingsOf(x) is var (one, other))
                DrawColumn(x, Math.Min(one, other), Math.Min(Math.Max(one, other) + 1, (int)max.Y), ink);
        }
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

    /// <summary>A line with round ends. Its edge is soft, or thin strokes would have notches.</summary>
    void DrawRounded(Vector2 start, Vector2 end, float radius, Ink ink)
    {
        var way = end - start;
        var reach = new Vector2(radius + 1f);
        var (min, max) = (Vector2.Min(start, end) - reach, Vector2.Max(start, end) + reach);
        for (var y = Math.Max(0, (int)min.Y); y < Math.Min(texture.Height, (int)max.Y + 1); y++)
        {
            for (var x = Math.Max(0, (int)min.X); x < Math.Min(texture.Width, (int)max.X + 1); x++)
            {
                var fromStart = new Vector2(x + 0.5f, y + 0.5f) - start;
                var along = way == Vector2.Zero ? 0f : Math.Clamp(Vector2.Dot(fromStart, way) / way.LengthSquared(), 0f, 1f);
                var coat = Math.Clamp(radius + 0.5f - Vector2.Distance(fromStart, along * way), 0f, 1f);
                AddCoat(y * texture.Width + x, coat, ink);
            }
        }
    }

    // Adds only what the pixel still lacks of this coat, as if it had been painted once.
    void AddCoat(int index, float coat, Ink ink)
    {
        var old = coats[index];
        if (coat <= old) return;

        coats[index] = coat;
        var pixels = texture.Pixels;
        pixels[index] = coat == 1f && old == 0f ? ink.Over(pixels[index]) : ink.PartlyOver(pixels[index], old, coat);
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
            if (coats[index] == 1f) continue;

            coats[index] = 1f;
            pixels[index] = ink.Over(pixels[index]);
        }
    }
}
