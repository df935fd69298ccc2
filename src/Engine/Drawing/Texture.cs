using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>Pixels in rows from the bottom, not premultiplied. Call <see cref="Changed"/> after writing them.</summary>
public sealed class Texture(int width, int height)
{
    public int Width => width;

    public int Height => height;

    public Color32[] Pixels { get; } = new Color32[width * height];

    /// <summary>The same pixels as red, green, blue and alpha bytes.</summary>
    public Span<byte> Bytes => MemoryMarshal.AsBytes(Pixels.AsSpan());

    /// <summary>The texture tiles beyond its edges; otherwise the edge pixels are stretched.</summary>
    public bool Repeats { get; init; }

    /// <summary>Differs after every change.</summary>
    public int Version { get; private set; }

    public ref Color32 this[int x, int y] => ref Pixels[y * Width + x];

    public void Changed() => Version++;

    public void Fill(Color32 color)
    {
        Array.Fill(Pixels, color);
        Changed();
    }
}
