namespace Quarn.Engine;

/// <summary>The batches of effects that are over, for the next effects of the same shapes. A new one takes 100 KB.</summary>
sealed class SpareBatches
{
    readonly Dictionary<Mesh, Stack<ParticleBatch>> spares = [];

    public ParticleBatch Take(Mesh shape) =>
        spares.TryGetValue(shape, out var ofShape) && ofShape.TryPop(out var spare) ? spare : new(shape);

    public void Return(ParticleBatch batch)
    {
        if (!spares.TryGetValue(batch.Shape, out var ofShape)) spares[batch.Shape] = ofShape = [];
        ofShape.Push(batch);
    }

    public void Clear() => spares.Clear();
}
