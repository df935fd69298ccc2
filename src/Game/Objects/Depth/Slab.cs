namespace Quarn.Objects;

/// <summary>A stretch of depth in a node's own space. Smaller z is nearer, so the front is the lower number.</summary>
public readonly record struct Slab(float Front, float Back)
{
    public float Size => Back - Front;

    public static Slab Of(Bounds bounds) => new(bounds.Min.Z, bounds.Max.Z);

    public static Slab operator *(Slab slab, float scale) => new(slab.Front * MathF.Abs(scale), slab.Back * MathF.Abs(scale));

    /// <summary>A slab of this size around the same middle.</summary>
    public Slab WithSize(float size) => new((Front + Back - size) / 2f, (Front + Back + size) / 2f);
}
