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

    /// <summary>Air around every drawing, so that neighbours never share a depth.</summary>
    public const float Padding = 0.025f;

    [Authored] public SortType SortingType = SortType.Internal;
    [Authored] public SortOrder SortInHierarchy = SortOrder.AheadParent;

    /// <summary>The order that things get when they are attached to this one.</summary>
    [Authored] public SortOrder SortKidsInto = SortOrder.AheadParent;

    [Authored] public SortBasesBy SortAttachedBasesBy;

    /// <summary>Its bottom edge is where the thing stands. A base object that names none takes its node's first.</summary>
    [Authored] public CollisionArea? SortArea;

    /// <summary>It hides a dropped thing already when it covers one end of it, not only its middle.</summary>
    [Authored] public bool NeverPartlyInFront;

    /// <summary>Makes it as thick as a drawing of so many shapes; -1 measures its drawings.</summary>
    [Authored] public int OverrideThicknessWithPathCount = -1;

    float? futureY;

    public DepthSort()
    {
        BaseNode = new(this);
        Tickets = new(this);
        Own = new(this);
    }

    /// <summary>Nearest of all, whatever its height: the dragged thing. Counts from the next <see cref="Sort()"/>.</summary>
    public bool ForceToFront { get; set; }

    /// <summary>Its own depth and that of all stacked into it, as of the last stacking.</summary>
    public Slab Thickness { get; internal set; }

    internal BTreeNode<DepthSort> BaseNode { get; }

    internal DepthTickets Tickets { get; }

    internal OwnThickness Own { get; }

    /// <summary>Where stacking put it: this far from the anchor, in the anchor's space.</summary>
    internal (DepthSort Anchor, float Z) Stacked { get; set; }

    internal bool IsBase => SortingType == SortType.Base;

    internal bool GrowsForward => SortInHierarchy is SortOrder.AheadParent or SortOrder.Front;

    /// <summary>Whether a wider thing in front of this depth would hide the area's foot. Adds the areas that do.</summary>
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

    /// <summary>Whatever no load and no spawn has sorted in by now sorts itself in.</summary>
    public void Start()
    {
        if (!IsAttached && !IsInBaseDepthHandlers()) SetupDepth();
    }

    /// <summary>Sorts a base object in as it stands: attached to the container above it, or else free.</summary>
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

    /// <summary>Sorts its group by where it stands now.</summary>
    public void Sort() => SortAt(null);

    /// <summary>Sorts it by the world height that it is falling or sliding to.</summary>
    public void Sort(float futureY) => SortAt(float.IsFinite(futureY) ? futureY : null);

    /// <summary>Stacks its group anew: after a part was switched on, changed its order or got another drawing.</summary>
    public void CalculateBaseThickness()
    {
        if (GetBasiestDepthSort() is { } root) SceneDepthHandler.Instance.AddToPendingThickness(root);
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

        var angles = Node.LocalAngles;
        if (Owner.RestingAngle is { } resting) Node.LocalAngle = resting;
        var foot = SortArea.Exists() ? SortArea.GetBottomWorldPoint().Y : Node.Y;
        Node.LocalAngles = angles;

        // Rounded, or things along one edge would be ordered by rounding errors, and differently after a load.
        return MathF.Round(foot + (futureY - Node.Y ?? 0f), 3);
    }

    /// <summary>Once it has come to rest, the height that it was bound for would go stale when its holder moves.</summary>
    internal void ForgetFutureYAtRest()
    {
        if (!Owner.Falling) futureY = null;
    }

    public float GetFutureYPos() => futureY ?? float.PositiveInfinity;

    /// <summary>The node that it sorts under.</summary>
    public Node? GetParent() => OverrideSortParent?.Node ?? Node.Parent;

    public DepthSort? GetParentBaseDepthSort()
    {
        var above = GetParent()?.GetInParents<ComponentContainer>()?.DepthSorting;
        return above is null || above.IsBase ? above : above.GetParentBaseDepthSort();
    }

    /// <summary>The root of its group.</summary>
    public DepthSort? GetBasiestDepthSort()
    {
        if (GetParentBaseDepthSort() is { } above) return above.GetBasiestDepthSort();
        if (IsBase) return this;

        Log.Error($"couldn't find base depth sorter of {Node.Name}");
        return null;
    }

    void SortAt(float? y)
    {
        futureY = y;
        if (GetBasiestDepthSort() is { } root) SceneDepthHandler.Instance.AddToPendingSort(root);
    }
}
