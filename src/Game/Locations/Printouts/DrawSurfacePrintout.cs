namespace Quarn.Locations;

/// <summary>The picture in a frame or on a photo: a part of a thing, which keeps its pixels wherever the thing travels.</summary>
public sealed class DrawSurfacePrintout : ComponentContainer
{
    public const int LongestSide = 2048;

    /// <summary>The window around the node that the picture fills. One of another shape is cropped, not stretched.</summary>
    [Authored] public Vector2 Size = Vector2.One;

    byte[] cachedPixels = [];
    int cachedWidth, cachedHeight;

    /// <summary>False until it is given a picture; it shows nothing then.</summary>
    [Reported] public bool HasTexture => cachedPixels.Length > 0;

    /// <summary>Equal for equal pictures.</summary>
    [Reported] public uint Fingerprint => PixelBytes.Fingerprint(cachedPixels);

    /// <summary>Red, green, blue and alpha, in rows from the bottom. The array is shared: don't change it.</summary>
    public byte[] GetPixels() => cachedPixels;

    public (int Width, int Height) GetDimensions() => (cachedWidth, cachedHeight);

    /// <summary>Shows a copy of the texture as it is now.</summary>
    public void AssignTexture(Texture texture) => ApplyPixels(texture.Bytes.ToArray(), texture.Width, texture.Height);

    /// <summary>Shows these pixels, and keeps the array. Bytes that don't fit the size count as no picture.</summary>
    public void ApplyPixels(byte[] pixels, int width, int height)
    {
        var fits = width is > 0 and <= LongestSide && height is > 0 and <= LongestSide
            && pixels.Length == PixelBytes.CountFor(width, height);
        cachedPixels = fits ? pixels : [];
        (cachedWidth, cachedHeight) = (width, height);
        Node.Need<SpriteRenderer>().Sprite = fits ? MakeSprite() : null;
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableDrawSurfacePrintout();

    Sprite MakeSprite()
    {
        var texture = new Texture(cachedWidth, cachedHeight);
        cachedPixels.CopyTo(texture.Bytes);

        var windowPerPixel = Size / new Vector2(cachedWidth, cachedHeight);
        var shownPart = windowPerPixel / MathF.Max(windowPerPixel.X, windowPerPixel.Y);
        return new(texture, Rect.Around(Vector2.Zero, Size), Rect.Around(new(0.5f), shownPart));
    }
}
