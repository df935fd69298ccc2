/*
 * Keeps one texture on the card, sending pixels and sampling settings again only when the
 * texture's version differs from the uploaded one.
 */
using Silk.NET.OpenGL;
using Texture = Quarn.Engine.Texture;

namespace Quarn.Desktop;

sealed class CardTexture(GL gl) : CardCopy
{
    const TextureTarget Flat = TextureTarget.Texture2D;

    readonly uint id = gl.GenTexture();

    public void Bind(Texture texture)
    {
        // Binds even when nothing has changed, because the draw call reads what is bound to the
        // active texture unit.
        gl.BindTexture(Flat, id);
        if (Version == texture.Version) return;

        // The card has no empty textures, and would show black for one.
        var isEmpty = texture.Pixels.Length == 0;
        var (width, height) = isEmpty ? (1u, 1u) : ((uint)texture.Width, (uint)texture.Height);
        ReadOnlySpan<Color32> pixels = isEmpty ? [default] : texture.Pixels;
        gl.TexImage2D(Flat, 0, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);

        var wrap = (int)(texture.Repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapS, wrap);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapT, wrap);
        // Only level 0 is uploaded. OpenGL's default filter expects smaller levels too, and would
        // treat the texture as incomplete.
        gl.TexParameter(Flat, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        Version = texture.Version;
    }

    public override void Dispose() => gl.DeleteTexture(id);
}
