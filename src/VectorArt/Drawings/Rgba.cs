namespace Quarn.VectorArt;

/// <summary>Colours packed as the graphics card reads them: the bytes r, g, b, a from the lowest up.</summary>
public static class Rgba
{
    public const uint White = uint.MaxValue;

    public static uint Pack(byte r, byte g, byte b, byte a) => (uint)(r | g << 8 | b << 16 | a << 24);

    /// <summary>From channels of 0 to 255.</summary>
    public static uint Pack(Vector4 channels)
    {
        var whole = Vector4.Round(Vector4.Clamp(channels, Vector4.Zero, new Vector4(byte.MaxValue)));
        return Pack((byte)whole.X, (byte)whole.Y, (byte)whole.Z, (byte)whole.W);
    }

    public static Vector4 Unpack(uint color) => new((byte)color, (byte)(color >> 8), (byte)(color >> 16), Alpha(color));

    public static byte Alpha(uint color) => (byte)(color >> 24);

    public static uint Faded(uint color, float opacity) => Pack(Unpack(color) * new Vector4(1, 1, 1, opacity));

    public static uint Lerp(uint from, uint to, float amount) => Pack(Vector4.Lerp(Unpack(from), Unpack(to), amount));
}
