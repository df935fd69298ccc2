namespace Quarn.Objects;

/// <summary>
/// Gives a thing its z. A free base object and all that hangs on it form a group; groups stand behind each other by the
/// height of their feet, each as thick as it needs. Requests return at once; the <see cref="SceneDepthHandler"/> does the work.
/// </summary>
public sealed partial class DepthSort : VornComponent
{
    /// <summary>None: nothing attaches to it. Internal: a part of the base object above. Base: can stand by itself.</summary>
    public enum SortType { None = 0, Internal = 1, Base = 2 }

    /// <summary>Right behind or ahead of the parent, or in front or at the back of the whole base object.</summary>
    public enum SortOrder { BehindParent = 0, AheadParent = 1, Front = 2, Back = 3 }

    /// <summary>Normal: the newest is outermost. Height: the lowest is in front, as on a counter.</summary>
    public enum SortBasesBy { Normal = 0, Height = 1 }

    /// <summary>Depth added to every drawing, so that neighbours never share a z.</summary>
    public const float Padding = 0.025f;

    [Authored] public SortType SortingType = SortType.Internal;
    [Authored] public SortOrder SortInHierarchy = SortOrder.AheadParent;

    /// <summary>The order that things get when they are attached to this one.</summary>
    [Authored] public SortOrder SortKidsInto = SortOrder.AheadParent;

    [Authored] public SortBasesBy SortAttachedBasesBy;

    /// <summary>
    /// The area whose bottom edge is where the thing stands. A base object defaults to the first area on its node.
    /// </summary>
    [Authored] public CollisionArea? SortArea;

    /// <summary>
    /// The owner counts as hiding a dropped thing when it covers either end of it, not only when it covers its middle.
    /// </summary>
    [Authored] public bool NeverPartlyInFront;

    /// <summary>Makes the owner as thick as a drawing with this many shapes; -1 measures its drawings.</summary>
    [Authored] public int OverrideThicknessWithPathCount = -1;

    float? futureY;

    /// <summary>
    /// Sorts the owner in front of everything, as for a dragged thing. Takes effect at the next <see cref="Sort()"/>.
    /// </summary>
    public bool ForceToFront { get; set; }

    /// <summary>The depth of the owner and of everything stacked into it, as of the last stacking.</summary>
    public Slab Thickness { get; internal set; }

    internal BTreeNode<DepthSort> BaseNode => field ??= new(this);

    internal DepthTickets Tickets => field ??= new(this);

    internal OwnThickness Own => field ??= new(this);

    /// <summary>Where stacking put the owner: this far from the anchor, in the anchor's space.</summary>
    internal (DepthSort Anchor, float Z) Stacked { get; set; }

    internal bool IsBase => SortingType == SortType.Base;

    internal bool GrowsForward => SortInHierarchy is SortOrder.AheadParent or SortOrder.Front;

    /// <summary>
    /// Whether a wider thing in front of this depth would hide the area's foot. The hiding areas are added to the collection.
    /// </summary>
    public static bool SmallerThanOtherObject(CollisionArea area, float depth, ICollection<CollisionArea>? hiders = null) =>
        new HiddenBehind(area, depth).Test(hiders);

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (!IsBase) return;

        SortArea ??= Node.Get<CollisionArea>();
        if (SortArea is null)
            Log.Error($"{owner.Node.Name}'s DepthSorting is missing it's sorting area! This is now a required component");
    }

    /// <summary>Adds the owner to the depth order, unless a load or a spawn has done so.</summary>
    public void Start()
    {
        if (!IsAttached && !IsInBaseDepthHandlers()) SetupDepth();
    }

    /// <summary>Adds a base object to the depth order: attached to the container above it, or else free.</summary>
    public void SetupDepth()
    {
        if (!IsBase) return;

        if (Node.Parent?.Get<ComponentContainer>() is not { } parent)
        {
            OverrideAddToBaseDepthHandlers();
            CalculateBaseThickness();
        }
        else if (ParentCC != parent) AttachToParentDepthSorter(parent.Node);
    }

    /// <summary>Sorts the owner's group by where it stands now.</summary>
    public void Sort() => SortAt(null);

    /// <summary>Sorts the owner by the world height that it is falling or sliding to.</summary>
    public void Sort(float futureY) => SortAt(float.IsFinite(futureY) ? futureY : null);

    /// <summary>
    /// Stacks the owner's group again. Call it after a part was activated, changed its order or got another drawing.
    /// </summary>
    public void CalculateBaseThickness()
    {
        if (GetRootDepthSort() is { } root) SceneDepthHandler.Instance.AddToPendingThickness(root);
    }

    public void ChangeSortArea(CollisionArea newArea)
    {
        SortArea = newArea;
        CalculateBaseThickness();
    }

    public void UpdateInternalHierarchy(SortOrder newSortOrder)
    {
        SortInHierarchy = newSortOrder;
        CalculateBaseThickness();
    }

    public void OverrideAddToBaseDepthHandlers() => SceneDepthHandler.Instance.BaseDepthHandlers.Add(BaseNode);

    public bool IsInBaseDepthHandlers() => BaseNode.CurrentBTree is not null;

    /// <summary>The height that groups are ordered by; lower is in front.</summary>
    public float GetTheY()
    {
        if (ForceToFront) return float.NegativeInfinity;
        if (Owner is PlaysetObject { IsInWater: true } bather) return MathF.Round(bather.Water.SortHeight, 3);

        var angles = Node.LocalAngles;
        if (Owner.RestingAngle is { } resting) Node.LocalAngle = resting;
        var foot = SortArea.Exists() ? SortArea.GetBottomWorldPoint().Y : Node.Y;
        Node.LocalAngles = angles;

        // Rounded, or things along one edge would be ordered by rounding errors, and differently after a load.
        return MathF.Round(foot + (futureY - Node.Y ?? 0f), 3);
    }

    /// <summary>Forgets the height of a finished fall, which would be wrong once the owner's holder moves.</summary>
    internal void ForgetFutureYAtRest()
    {
        if (!Owner.Falling) futureY = null;
    }

    public float GetFutureYPos() => futureY ?? float.PositiveInfinity;

    /// <summary>The node that the owner is sorted under.</summary>
    public Node? GetParent() => OverrideSortParent?.Node ?? Node.Parent;

    public DepthSort? GetParentBaseDepthSort()
    {
        var above = GetParent()?.GetInParents<ComponentContainer>()?.DepthSorting;
        return above is null || above.IsBase ? above : above.GetParentBaseDepthSort();
    }

    /// <summary>The root of the owner's group.</summary>
    public DepthSort? GetRootDepthSort()
    {
        if (GetParentBaseDepthSort() is { } above) return above.GetRootDepthSort();
        if (IsBase) return this;

        Log.Error($"couldn't find base depth sorter of {Node.Name}");
        return null;
    }

    void SortAt(float? y)
    {
        futureY = y;
        if (GetRootDepthSort() is { } root) SceneDepthHandler.Instance.AddToPendingSort(root);
    }
}
