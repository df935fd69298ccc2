namespace Quarn.Objects;

/// <summary>Does all that the depth sorters of a scene asked for, once a step, after everything has moved.</summary>
[MadeByCode]
public sealed class SceneDepthHandler : Component, ILateUpdate
{
    const float RoomBeforeFirstGroup = 10f; // Depth kept free for effects that fly in front of everything.
    const float GapBehindDragged = 1f;
    const float RoomBehindLastGroup = 5f;

    /// <summary>False for a scene that sets its things' z by itself.</summary>
    [Authored] public bool IsSortZEnabled = true;

    /// <summary>The camera's far plane follows the last group.</summary>
    public bool ShouldAdjustFarPlane;

    readonly GroupStacker stacker = new();
    readonly DepthQueue thicknesses, sorts;
    readonly DepthQueue attachments = new(sorter => sorter.ReportAttachment());
    readonly DepthQueue detachments = new(sorter => sorter.ReportDetachments());
    readonly DepthQueue laterAttachments = new(sorter => sorter.ReportAttachment());
    readonly DepthQueue[] queues;
    bool isDisabled;
    bool shouldUpdateZ;

    public SceneDepthHandler()
    {
        thicknesses = new(Stack);
        sorts = new(root => shouldUpdateZ |= BaseDepthHandlers.Sort(root.BaseNode));
        queues = [thicknesses, sorts, attachments, detachments, laterAttachments];
    }

    /// <summary>The scene's handler, which is made if the scene has none.</summary>
    public static SceneDepthHandler Instance
    {
        get
        {
            var known = Game.State<Known>();
            return known.Handler = known.Handler.OrNull()
                ?? Game.Scenes.Find<SceneDepthHandler>()
                ?? Game.World.CreateNode("_scene_depth_handler").Add<SceneDepthHandler>();
        }
    }

    /// <summary>The z of the front face of the nearest group.</summary>
    public static float NearestDepth => (Game.MainCamera is { } camera ? camera.Node.Z + camera.Near : 0f) + RoomBeforeFirstGroup;

    /// <summary>The roots of all groups, the nearest first.</summary>
    public BTree<DepthSort> BaseDepthHandlers { get; } = new(root => root.GetTheY(), ComesBefore);

    /// <summary>Some request is still waiting.</summary>
    public bool IsDirty => !isDisabled && Array.Exists(queues, static queue => !queue.IsEmpty);

    protected override int StepOrder => StepOrders.Depth;

    public void AddToPendingThickness(DepthSort root) => Request(thicknesses, root.Tickets.Thickness);

    public void AddToPendingSort(DepthSort root) => Request(sorts, root.Tickets.Sort);

    public void AddToPendingAttach(DepthSort sorter, bool later) =>
        Request(later ? laterAttachments : attachments, later ? sorter.Tickets.AttachLater : sorter.Tickets.Attach);

    public void AddToPendingDetach(DepthSort sorter) => Request(detachments, sorter.Tickets.Detach);

    /// <summary>Drops new requests. Those already waiting run after <see cref="Enable"/>.</summary>
    public void Disable() => isDisabled = true;

    public void Enable() => isDisabled = false;

    /// <summary>Tells each group its place in the depth order, which it may get back later.</summary>
    public void NumberGroups()
    {
        var place = 0;
        for (var node = BaseDepthHandlers.First; node is not null; node = node.Next, place++)
            node.Value.SiblingIndex = node.Value.ForceToFront ? -1 : place; // What a finger holds has no place yet.
    }

    public void LateUpdate(float dt)
    {
        if (isDisabled) return;

        foreach (var queue in queues) queue.Run();
        if (IsSortZEnabled && shouldUpdateZ) PlaceGroups();
    }

    // Empties the queues: pooled things outlive the scene, and must be free to join the next scene's.
    protected override void Removed()
    {
        foreach (var queue in queues) queue.Clear();
        BaseDepthHandlers.Clear();
    }

    // Things at one height, such as a pool's water line, keep their order when they are loaded or put back. Of what is new there,
    // a rug lies on top.
    static bool ComesBefore(DepthSort one, DepthSort other) =>
        one.SiblingIndex >= 0 ? one.SiblingIndex < other.SiblingIndex : one.Owner is Item { IsRug: true };

    void Request(DepthQueue queue, QuickListNode<DepthSort> ticket)
    {
        if (!isDisabled) queue.Add(ticket);
    }

    void Stack(DepthSort root)
    {
        if (!root.IsInBaseDepthHandlers()) return;

        stacker.Stack(root);
        shouldUpdateZ = true;
    }

    void PlaceGroups()
    {
        shouldUpdateZ = false;
        var depth = NearestDepth;
        for (var node = BaseDepthHandlers.First; node is not null; node = node.Next)
        {
            var root = node.Value;
            var slab = root.Thickness * root.Node.Scale.Z;
            root.Node.Z = depth - slab.Front;
            depth += slab.Size + (root.ForceToFront ? GapBehindDragged : 0f);
        }

        // The far plane only ever moves back, because backdrops stand behind the last group.
        if (ShouldAdjustFarPlane && Game.MainCamera is { } camera)
            camera.Far = MathF.Max(camera.Far, depth - camera.Node.Z + RoomBehindLastGroup);
    }

    sealed class Known
    {
        public SceneDepthHandler? Handler;
    }
}
