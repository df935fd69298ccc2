namespace Quarn.Engine;

/// <summary>A part of a texture, at a size in the world. Without a texture it is a plain rectangle.</summary>
public sealed class Sprite(Texture? texture, Rect rect, Rect? uvs = null, Blend blend = Blend.SeeThrough) : IFromText<Sprite>
{
    public Mesh Mesh { get; } = Mesh.Quad(rect, new(blend, texture), uvs);

    public Texture? Texture => texture;

    public Rect Rect => rect;

    public Rect Uvs => uvs ?? new(Vector2.Zero, Vector2.One);

    /// <summary>The pixel at a fraction of the sprite's width and height, from its lower left; both below 1.</summary>
    public Color32 PixelAt(Vector2 fraction)
    {
        if (texture is null) return new(255, 255, 255);

        var size = new Vector2(texture.Width, texture.Height);
        var (corner, extent) = (Vector2.Round(Uvs.Min * size), Vector2.Round(Uvs.Size * size));
        return texture[(int)corner.X + (int)(extent.X * fraction.X), (int)corner.Y + (int)(extent.Y * fraction.Y)];
    }

    public static Sprite FromText(string text, ContentLibrary content) =>
        SpriteSheet.Find(text, content) ?? throw new ContentException(
            $"\"{text}\" is not among the sprites. They are the drawings of bundles whose names end in \"Sprites\".");
}

/// <summary>Shows a sprite, or without one a plain see-through rectangle in its colour.</summary>
public class SpriteRenderer : Renderer
{
    [Authored]
    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            Mesh = null;
        }
    }

    /// <summary>The plain rectangle's size. Its middle is the node.</summary>
    [Authored]
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            Mesh = null;
        }
    }

    protected override Mesh? MakeMesh() =>
        Sprite?.Mesh ?? (Size == Vector2.Zero ? null : Mesh.Quad(Rect.Around(Vector2.Zero, Size), Material.SeeThrough));
}
