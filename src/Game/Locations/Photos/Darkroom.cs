namespace Quarn.Locations;

/// <summary>The order is that of the filter button, and of the frames that show it.</summary>
public enum PhotoFilter { Normal, Greyscale, Sepia, Inverted, Gradient, RobotCafe, Cartoon }

/// <summary>Turns what a camera saw into a photo: softened, filtered and opaque.</summary>
public static class Darkroom
{
    const float SepiaBrightness = 1.25f;
    const float GradientStrength = 0.75f;
    const float ContrastToInk = 0.2f; // Summed over red, green and blue. Less would also outline shadows and lamplight.

    static readonly Color Cyan = new(0f, 1f, 1f), Red = new(1f, 0f, 0f);

    public static PhotoFilter Next(this PhotoFilter filter) => filter == PhotoFilter.Cartoon ? PhotoFilter.Normal : filter + 1;

    public static Photo Develop(Texture seen, PhotoFilter filter, bool mayBlur = true)
    {
        var (width, height) = (seen.Width, seen.Height);
        var colors = Array.ConvertAll(seen.Pixels, pixel => (Color)pixel);
        if (mayBlur && UsesBlur(filter)) Blur(colors, width, height);
        if (filter == PhotoFilter.Cartoon) colors = Inked(colors, width);

        var developed = new Texture(width, height);
        for (var i = 0; i < colors.Length; i++)
        {
            var fromUpperLeft = (i % width + height - i / width) / (2f * width);
            developed.Pixels[i] = (Color32)(Filtered(colors[i], filter, fromUpperLeft) with { A = 1f });
        }
        return new(developed.Bytes.ToArray(), width, height);
    }

    // The last two filters reduce the photo to a few colours, which need sharp edges.
    static bool UsesBlur(PhotoFilter filter) => filter is not (PhotoFilter.RobotCafe or PhotoFilter.Cartoon);

    // A smear in place: each pixel is mixed into its four neighbours, so colour spreads to the right and upwards.
    static void Blur(Color[] colors, int width, int height)
    {
        for (var i = 0; i < colors.Length; i++)
        {
            var x = i % width;
            var y = i / width;
            var color = colors[i];
            if (x > 0) Mix(ref colors[i - 1], color);
            if (y > 0) Mix(ref colors[i - width], color);
            if (x + 1 < width) Mix(ref colors[i + 1], color);
            if (y + 1 < height) Mix(ref colors[i + width], color);
        }

        static void Mix(ref Color neighbour, Color color) => neighbour = (neighbour + color) * 0.5f;
    }

    // The cartoon filter keeps only what is dark, and our pale drawings have no outlines: the darker side of each edge gets one.
    static Color[] Inked(Color[] colors, int width)
    {
        Color[] inked = [.. colors];
        for (var i = 0; i < colors.Length; i++)
        {
            if (i % width + 1 < width) InkEdge(i, i + 1);
            if (i + width < colors.Length) InkEdge(i, i + width);
        }
        return inked;

        void InkEdge(int one, int other)
        {
            var (a, b) = (colors[one], colors[other]);
            if (MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B) >= ContrastToInk)
                inked[GreyOf(a) < GreyOf(b) ? one : other] = Color.Black;
        }
    }

    static float GreyOf(Color color) => (color.B + (color.R + color.G)) / 3f;

    static Color Filtered(Color color, PhotoFilter filter, float fromUpperLeft)
    {
        var grey = GreyOf(color);
        return filter switch
        {
            PhotoFilter.Greyscale => new(grey, grey, grey),
            PhotoFilter.Sepia => new Color(1f, 0.75f, 0.5f) * (grey * SepiaBrightness),
            PhotoFilter.Inverted => new(1f - color.R, 1f - color.G, 1f - color.B),
            PhotoFilter.Gradient => color + Color.Lerp(Cyan, Red, fromUpperLeft) * GradientStrength,
            PhotoFilter.RobotCafe => RobotColor(grey),
            PhotoFilter.Cartoon => grey switch { < 0.1f => Color.Black, < 0.3f => new(0.5f, 0.5f, 0.5f), _ => Color.White },
            _ => color,
        };
    }

    static Color RobotColor(float grey) => grey switch
    {
        < 0.15f => new(0.04f, 0.06f, 0.1f),
        < 0.35f => new(0.14f, 0.2f, 0.4f),
        < 0.5f => new(0.39f, 0.48f, 0.74f),
        < 0.6f => new(0.57f, 0.94f, 0.96f),
        < 0.9f => new(0.95f, 0.55f, 0.94f),
        _ => new(0.93f, 0.93f, 0.4f),
    };
}
