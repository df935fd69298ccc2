namespace Quarn.Objects;

// PENDING(depth)
sealed class OwnThickness
{
    public Slab Measure(DepthSort sorter) => new Slab(-0.2f, 0f).WithSize(0.2f + DepthSort.Padding);
}
