namespace Quarn.Places;

/// <summary>Marks the surface in the storage on which characters' things turn up after they were thrown away.</summary>
public sealed class RecycleContainerSurface : Component, IChecksContent
{
    /// <summary>The area in which those things lie, in the surface's own space.</summary>
    public static readonly Rect Heap = new(new(86.5f, -2.05f), new(92.5f, -0.95f));

    public static RecycleContainerSurface? GetInstance() => OnePerScene<RecycleContainerSurface>.Find();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<WorldSurface>() is not { DepthSorting.SortingType: not DepthSort.SortType.None })
            complain("A RecycleContainerSurface needs a WorldSurface on its node, to which things can attach.");
    }

    /// <summary>Changes the record so that its thing is loaded on this surface.</summary>
    internal void Receive(SerializableBaseCC thing)
    {
        thing.SetParent(Node.Need<WorldSurface>());
        thing.LocalPosition = Game.Random.PointIn(Heap);
        thing.ZRot = 0f;
        thing.IsActive = true;
        thing.SerializableDepthSort.SiblingIndex = -1; // The surface sorts it in by its height.
    }

    protected override void Created()
    {
        if (GetInstance() != this) Log.Error("An instance of RecycleContainerSurface already exists!");
    }
}
