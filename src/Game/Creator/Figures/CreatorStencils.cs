namespace Quarn.Creator;

/// <summary>How the creator shares the stencil. Each value is the test that a picture inside that frame must pass.</summary>
public static class CreatorStencils
{
    /// <summary>The bit of the palette's list, which is the scene's only <see cref="ViewMask"/>.</summary>
    public const int PaletteBit = 128;

    const int ButtonBits = 31;

    public static Stencil Dice => new(StencilUse.Masked, Reference: 32, ReadMask: 32);

    public static Stencil DragCopy => new(StencilUse.Masked, Reference: 64, ReadMask: 64);

    /// <summary>Inside the list and this button. Two buttons with one number are too far apart to be seen together.</summary>
    public static Stencil GetCompositeStencilReference(int index) =>
        new(StencilUse.Masked, Reference: PaletteBit + index % ButtonBits + 1, ReadMask: PaletteBit + ButtonBits);
}
