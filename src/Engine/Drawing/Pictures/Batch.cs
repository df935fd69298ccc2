namespace Quarn.Engine;

/// <summary>One draw call: one run of a mesh, at one place or at several.</summary>
/// <param name="Styled">Whose palette, stencil, water line, texture offset and lamps it needs; null for most.</param>
/// <param name="ClearsDepth">It begins a sorting layer or order, which lies over all before it.</param>
public record struct Batch(
    Mesh Mesh, Submesh Submesh, Stroke Stroke, Renderer? Styled, bool ClearsDepth, int FirstInstance, int InstanceCount)
{
    /// <summary>As many as fit in the uniform block that every graphics card supports.</summary>
    public const int MaxInstances = 256;
}

/// <summary>How a batch is blended with what is drawn already.</summary>
public enum Stroke
{
    /// <summary>Only marks the stencil.</summary>
    Mask,

    /// <summary>Only writes its depth.</summary>
    Hole,

    Opaque,

    /// <summary>Opaque shapes with an alpha: blended, but each still hides those behind it.</summary>
    Fading,

    SeeThrough,

    Additive,
}

/// <summary>One renderer's values, laid out as the shader reads them.</summary>
/// <param name="Axes">Where the mesh's x and y axes point in the world.</param>
/// <param name="Place">World x and y; depth from 0 (near plane) to 1 (far plane); depth for one unit of the mesh's z.</param>
/// <param name="Light">Red, green and blue of the light, and the fade to white.</param>
public readonly record struct Instance(Vector4 Axes, Vector4 Place, Vector4 Color, Vector4 Light);
