namespace Quarn.Objects;

// Things change parents only through these calls: surfaces, hands and boxes learn what they hold from the events.
public sealed partial class DepthSort
{
    readonly List<ComponentContainer> parentsToTell = [];

    /// <summary>Raised at once when a thing is attached to this one.</summary>
    public event AttachDelegate? OnAttachPre;

    /// <summary>Raised at the end of the step in which a thing was attached to this one, if it is still there.</summary>
    public event AttachDelegate? OnAttachPost;

    public event AttachDelegate? OnDetachPre;

    public event AttachDelegate? OnDetachPost;

    /// <summary>
    /// Raised when a thing was attached to something that is attached to this one: a cup on a plate on this table.
    /// </summary>
    public event AttachDelegate? OnAttachedToChildPost;

    public event AttachDelegate? OnDetachedFromChildPre;

    /// <summary>The container that the owner is attached to.</summary>
    public ComponentContainer? ParentCC { get; private set; }

    public bool IsAttached => ParentCC is not null;

    /// <summary>The root of the group that the owner is attached to; null while it is free.</summary>
    public DepthSort? CurrentBaseSorter => IsAttached ? GetRootDepthSort() : null;

    /// <summary>The container that the owner has just left, until the detachment has been reported.</summary>
    public ComponentContainer? PrevParentCC => parentsToTell.Count > 0 ? parentsToTell[^1] : null;

    /// <summary>All base objects that are attached anywhere below the owner.</summary>
    public List<ComponentContainer> AttachedBases { get; } = [];

    /// <summary>The owner's saved index among its parent's children; -1 when unknown.</summary>
    public int SiblingIndex { get; set; } = -1;

    /// <summary>
    /// The container that the owner is sorted under instead of its parent, such as a chair's back for a sitter's arm.
    /// </summary>
    public ComponentContainer? OverrideSortParent { get; private set; }

    internal List<DepthSort> OverrideSortChildren { get; } = [];

    /// <summary>Detaches the owner and makes it a child of the node, leaving it where it is.</summary>
    /// <param name="processLater">Reports the attachment after this step's detachments, not before.</param>
    /// <param name="siblingIndex">Its place among the children; -1 leaves that to the parent.</param>
    public void AttachToParentDepthSorter(Node? parent, bool processLater = false, int siblingIndex = -1)
    {
        if (!Owner.Exists() || (parent is not null && !parent.Exists())) return;
        if (parent is not null && parent.IsWithin(Node))
            throw new InvalidOperationException($"{Node.Path} cannot be attached to {parent.Path}, which it holds.");

        DetachFromParentDepthSorter();
        Node.SetParent(parent);
        if (parent is null) return;
        if (siblingIndex >= 0) Node.SiblingIndex = siblingIndex;
        if (GetParent()!.Get<ComponentContainer>() is not { } holder) return;

        ParentCC = holder;
        ForceToFront = false;
        BaseNode.CurrentBTree?.Remove(BaseNode);
        TellBasesAbove(isThere: true);
        StampCarrier();
        holder.DepthSorting.OnAttachPre?.Invoke(Owner);
        if (ParentCC != holder) return; // A listener has attached the thing elsewhere.

        SortInHierarchy = holder.DepthSorting.SortKidsInto;
        SiblingOrder.Place(this, holder.DepthSorting);
        CalculateBaseThickness();
        SceneDepthHandler.Instance.AddToPendingAttach(this, processLater);
    }

    /// <summary>Detaches the owner, leaving it where it is. Call <see cref="Sort()"/> if it then moves.</summary>
    public void DetachFromParentDepthSorter()
    {
        if (ParentCC is not { } holder || !Owner.Exists()) return;

        StampCarrier();
        holder.DepthSorting.OnDetachPre?.Invoke(Owner);
        TellHoldersFurtherUp(static above => above.OnDetachedFromChildPre);
        if (ParentCC != holder) return; // A listener has moved the thing already.

        TellBasesAbove(isThere: false);
        CalculateBaseThickness();
        Node.SetParent(null);
        ParentCC = null;
        SiblingIndex = -1; // Its number among the holder's things means nothing among the groups.
        SetupDepth();

        if (!parentsToTell.Contains(holder)) parentsToTell.Add(holder);
        SceneDepthHandler.Instance.AddToPendingDetach(this);
    }

    public void AttachToOverrideSortParent(Node? overrideSortParent)
    {
        if (!overrideSortParent.Exists()) return;
        if (overrideSortParent.Get<ComponentContainer>() is not { } adopter)
        {
            Log.Error("Trying to set override parent that doesn't have depth sort");
            return;
        }

        DetachOverrideSortParent();
        OverrideSortParent = adopter;
        adopter.DepthSorting.OverrideSortChildren.Add(this);
        adopter.DepthSorting.RestackAndSort();
    }

    public void DetachOverrideSortParent()
    {
        if (OverrideSortParent?.DepthSorting is not { } adopter) return;

        adopter.OverrideSortChildren.Remove(this);
        OverrideSortParent = null;
        adopter.RestackAndSort();
        RestackAndSort();
    }

    public bool HasAdoptedChildren() => OverrideSortChildren.Count > 0;

    /// <summary>Takes the owner, which is being removed, out of all lists.</summary>
    public void Cleanup()
    {
        BaseNode.CurrentBTree?.Remove(BaseNode);
        if (IsAttached && !Owner.World.Scenes.IsUnloading) TellBasesAbove(isThere: false);

        OverrideSortParent?.DepthSorting.OverrideSortChildren.Remove(this);
        foreach (var adopted in OverrideSortChildren) adopted.OverrideSortParent = null;
        OverrideSortChildren.Clear();
    }

    internal void ReportAttachment()
    {
        // Detached and attached again in one step: report the detachment first, or it would empty the seat under the sitter.
        if (ParentCC is { } same && parentsToTell.Remove(same)) ReportLeaving(same);
        if (ParentCC is not { } holder) return;

        holder.DepthSorting.OnAttachPost?.Invoke(Owner);
        TellHoldersFurtherUp(static above => above.OnAttachedToChildPost);
        if (ParentCC == holder) Owner.OnAttachTo(holder);
    }

    internal void ReportDetachments()
    {
        // Detachments that listeners cause now are reported in the next step.
        for (var left = parentsToTell.Count; left > 0 && parentsToTell.Count > 0; left--)
        {
            var holder = parentsToTell[0];
            try
            {
                ReportLeaving(holder);
            }
            finally
            {
                parentsToTell.Remove(holder);
            }
        }
    }

    void ReportLeaving(ComponentContainer holder)
    {
        if (!holder.Exists()) return;

        holder.DepthSorting.OnDetachPost?.Invoke(Owner);
        Owner.OnDetachFrom(holder);
    }

    void TellHoldersFurtherUp(Func<DepthSort, AttachDelegate?> listenersOf)
    {
        for (var carrier = GetParentBaseDepthSort(); carrier?.ParentCC is { } holder; carrier = carrier.GetParentBaseDepthSort())
            listenersOf(holder.DepthSorting)?.Invoke(Owner);
    }

    // Giving somebody a hat, or filling the bag that they hold, counts as playing with them.
    void StampCarrier()
    {
        if (!Owner.IsLoading && Node.Parent?.GetInParents<Character>() is { LoadedThis: LoadType.LOADED } carrier)
            carrier.SetLastPlayedWithNow();
    }

    void TellBasesAbove(bool isThere)
    {
        foreach (var carrier in Owner.GetAllParentBaseObjects())
        {
            var bases = carrier.DepthSorting.AttachedBases;
            Note(bases, Owner, isThere);
            foreach (var carried in AttachedBases) Note(bases, carried, isThere);
        }

        static void Note(List<ComponentContainer> bases, ComponentContainer thing, bool isThere)
        {
            if (!isThere) bases.Remove(thing);
            else if (!bases.Contains(thing)) bases.Add(thing);
        }
    }

    void RestackAndSort()
    {
        CalculateBaseThickness();
        Sort();
    }
}
