namespace Quarn.Engine;

/// <summary>How triangles are filled. It is shared and never changes; what differs by node is on the renderer.</summary>
/// <param name="Texture">Multiplies the vertex colours.</param>
/// <param name="IsRadial">The texture is one row, read by the length of the UV: a round gradient.</param>
public sealed record Material(Blend Blend, Texture? Texture = null, bool IsRadial = false)
{
    public static Material Opaque { get; } = new(Blend.Opaque);

    public static Material SeeThrough { get; } = new(Blend.SeeThrough);
}

public enum Blend
{
    /// <summary>Ordered by the depth buffer.</summary>
    Opaque,

    /// <summary>Drawn after all that is opaque, from back to front.</summary>
    SeeThrough,

    /// <summary>Like see-through, but adds its colour: halos and sparks.</summary>
    Additive,
}
