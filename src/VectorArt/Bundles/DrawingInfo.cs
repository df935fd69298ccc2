namespace Quarn.VectorArt;

/// <summary>What a bundle knows of a drawing without building it.</summary>
/// <param name="Name">Without bundle and ".svg": "apple", or "fire.2" for a frame.</param>
/// <param name="Min">The lower left corner of the box around it, in world units.</param>
public sealed record DrawingInfo(string Name, Vector2 Min, Vector2 Max, int ShapeCount)
{
    public uint Filename32 { get; } = Crc32.Of(Name);

    public Vector2 Size => Max - Min;

    /// <summary>The depth from the drawing's first shape, at z 0, to its last and nearest.</summary>
    public float Thickness => Math.Max(0, ShapeCount - 1) * SVGHardwareSettings.ZOffset;
}
