/*
 * Packs a set of layer numbers into one int, bit n for layer n, so that a cast tests a collider's
 * layer with a single AND.
 */
namespace Quarn.Engine;

/// <summary>Some of the 32 layers. Content writes their numbers: [8, 14].</summary>
public readonly record struct LayerMask(int Bits)
{
    public static LayerMask All => new(~0);

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        // Layers 8 and 14 give 0x4100. Numbers run from 0 to 31, since a shift uses only the low
        // five bits.
        var bits = 0;
        foreach (var layer in layers) bits |= 1 << layer;
        return new(bits);
    }

    public bool Has(int layer) => (Bits & (1 << layer)) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);

    public static LayerMask operator &(LayerMask a, LayerMask b) => new(a.Bits & b.Bits);

    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
