namespace Quarn.Navigation;

/// <summary>A plant on the tractor's way. It only looks like a crop: a real one would make produce that is saved.</summary>
/// <remarks>The same fruits go round for ever: from the plant into the harvester, onto the heap, and back again.</remarks>
public sealed class ParadeCrop : Component
{
    const float SecondsToHop = 0.45f, SecondsBetweenLayers = 0.3f, SecondsOnHeap = 3.5f, SecondsToPop = 0.3f;
    const float HopHeight = 0.9f;
    const float HeapWidth = 1.1f, LayerHeight = 0.24f, LayerNarrowing = 0.28f;

    [Authored] public MeshAnimator Plant = null!;
    [Authored] public ComponentContainer[] Fruits = [];
    [Authored] public Template? OnCollectParticles;

    Vector2[] placesOnPlant = [];

    [Reported] public bool IsFullyGrown { get; private set; }

    /// <param name="layer">How many plants' fruits lie below these.</param>
    public void Harvest(Node hopper, int layer)
    {
        IsFullyGrown = false;
        OnCollectParticles?.BurstAt(Fruits[^1].Node.Position2D);
        Plant.Stop(0);
        HopOnto(hopper, layer);
    }

    /// <summary>Tips the fruits onto a heap, from which they vanish after a while. Then the plant grows again.</summary>
    public void Deliver(Node heap, int layer) => Run(DeliverAndRegrow(heap, layer));

    protected override void Start()
    {
        placesOnPlant = Array.ConvertAll(Fruits, fruit => fruit.Node.LocalXY);
        Run(Grow());
    }

    void HopOnto(Node heap, int layer)
    {
        var width = HeapWidth - layer * LayerNarrowing;
        for (var i = 0; i < Fruits.Length; i++)
        {
            Fruits[i].AttachTo(heap);
            Run(Hop(Fruits[i].Node, new(((i + 0.5f) / Fruits.Length - 0.5f) * width, layer * LayerHeight)));
        }
    }

    static IEnumerator<Wait> Hop(Node fruit, Vector2 to)
    {
        var from = fruit.LocalXY;
        for (var share = 0f; share < 1f; share += Game.Time.Delta / SecondsToHop)
        {
            fruit.LocalXY = Vector2.Lerp(from, to, share) + Vector2.UnitY * HopHeight * MathF.Sin(share * MathF.PI);
            yield return Wait.NextStep;
        }
        fruit.LocalXY = to;
    }

    IEnumerator<Wait> DeliverAndRegrow(Node heap, int layer)
    {
        yield return Wait.Seconds(layer * SecondsBetweenLayers);
        HopOnto(heap, layer);
        yield return Wait.Seconds(SecondsOnHeap - 2 * layer * SecondsBetweenLayers);
        foreach (var fruit in Fruits) fruit.Node.TweenScale(Vector3.UnitZ, SecondsToPop).With(Ease.BackIn);
        yield return Wait.Seconds(SecondsToPop);
        yield return Run(Grow());
    }

    IEnumerator<Wait> Grow()
    {
        foreach (var (fruit, place) in Fruits.Zip(placesOnPlant))
        {
            fruit.Node.StopTweens();
            fruit.Node.LocalScaleXY = Vector2.One;
            fruit.AttachTo(Node);
            fruit.Node.LocalXY = place;
            fruit.Node.LocalScaleXY = Vector2.Zero;
        }

        Plant.Play();
        yield return Wait.Until(() => !Plant.IsPlaying);
        foreach (var fruit in Fruits) fruit.Node.TweenScale(Vector3.One, SecondsToPop).With(Ease.BackOut);
        yield return Wait.Seconds(SecondsToPop);
        IsFullyGrown = true;
        Node.Need<ComponentContainer>().Restack();
    }
}
