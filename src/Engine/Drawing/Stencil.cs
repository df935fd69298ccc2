namespace Quarn.Engine;

/// <summary>A renderer's part in masking. All writers of a camera are drawn before its readers.</summary>
public readonly record struct Stencil(
    [property: Authored] StencilUse Use,
    [property: Authored] int Reference = 1,
    [property: Authored] int ReadMask = 255,
    [property: Authored] int WriteMask = 255)
{
    public Stencil() : this(StencilUse.None) { }
}

public enum StencilUse
{
    None,

    /// <summary>Shows nothing, and marks its area with the reference, in the bits of the write mask.</summary>
    Writes,

    /// <summary>Shows only where the mark equals the reference, in the bits of the read mask.</summary>
    Masked,
}
