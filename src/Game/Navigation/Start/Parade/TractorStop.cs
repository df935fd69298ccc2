namespace Quarn.Navigation;

/// <summary>Where the parade's tractor halts: to harvest a plant or, if there is none, to unload.</summary>
public sealed class TractorStop : Component
{
    [Authored] public ParadeCrop? Grower;

    /// <summary>Where the load is tipped.</summary>
    [Authored] public Node? Heap;
}
