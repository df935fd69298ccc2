namespace Quarn.Objects;

// Things change parents only through these calls: surfaces, hands and boxes learn what they hold from the events.
public sealed partial class DepthSort
{
    readonly List<ComponentContainer> parentsToTell = [];

    /// <summary>A thing is being attached to this one; raised at once.</summary>
    public event AttachDelegate? OnAttachPre;

    /// <summary>A thing was attached to this one; raised at the end of the step, if it is still there.</summary>
    public event AttachDelegate? OnAttachPost;

    public event AttachDelegate? OnDetachPre;

    public event AttachDelegate? OnDetachPost;

    /// <summary>A thing was attached to something that is attached to this one: a cup on a plate on this table.</summary>
    public event AttachDelegate? OnAttachedToChildPost;

    public event AttachDelegate? OnDetachedFromChildPre;

    /// <summary>What it is attached to.</summary>
    public ComponentContainer? ParentCC { get; private set; }

    public bool IsAttached => ParentCC is not null;

    /// <summary>The root of the group that it is attached to; none while it is free.</summary>
    public DepthSort? CurrentBaseSorter => IsAttached ? GetBasiestDepthSort() : null;

    /// <summary>What it has just left, until that has been told.</summary>
    public ComponentContainer? PrevParentCC => parentsToTell.Count > 0 ? parentsToTell[^1] : null;

    /// <summary>All base objects that are attached anywhere below it.</summary>
    public List<ComponentContainer> AttachedBases { get; } = [];

    /// <summary>Its place among its parent's children when it was saved; -1 when unknown.</summary>
    public int SiblingIndex { get; set; } = -1;

    /// <summary>What it sorts under in place of its parent: the back of a chair, for the arm of who sits in it.</summary>
    public ComponentContainer? OverrideSortParent { get; private set; }

    internal List<DepthSort> OverrideSortChildren { get; } = [];

    /// <summary>Makes it a child of the node, where it stands, after detaching it from where it was.</summary>
    /// <param name="processLater">Tell of it after this step's detachments, not before.</param>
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
        holder.DepthSorting.OnAttachPre?.Invoke(Owner);
        if (ParentCC != holder) return; // The holder passed it on.

        SortInHierarchy = holder.DepthSorting.SortKidsInto;
        SiblingOrder.Place(this, holder.DepthSorting);
        CalculateBaseThickness();
        SceneDepthHandler.Instance.AddToPendingAttach(this, processLater);
    }

    /// <summary>Makes it free, where it stands. Ask for <see cref="Sort()"/> when it then moves.</summary>
    public void DetachFromParentDepthSorter()
    {
        if (ParentCC is not { } holder || !Owner.Exists()) return;

        holder.DepthSorting.OnDetachPre?.Invoke(Owner);
        TellHoldersFurtherUp(static above => above.OnDetachedFromChildPre);
        if (ParentCC != holder) return; // A listener has moved it already.

        TellBasesAbove(isThere: false);
        CalculateBaseThickness();
        Node.SetParent(null);
        ParentCC = null;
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
        adopter.DepthSorting.Restack();
    }

    public void DetachOverrideSortParent()
    {
        if (OverrideSortParent?.DepthSorting is not { } adopter) return;

        adopter.OverrideSortChildren.Remove(this);
        OverrideSortParent = null;
        adopter.Restack();
        Restack();
    }

    public bool HasAdoptedChildren() => OverrideSortChildren.Count > 0;

    /// <summary>Its owner is going: nobody may go on counting it.</summary>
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
        // Taken off and put back in one step: a late word of the leaving would empty the seat under the sitter.
        if (ParentCC is { } same && parentsToTell.Remove(same)) ReportLeaving(same);
        if (ParentCC is not { } holder) return;

        holder.DepthSorting.OnAttachPost?.Invoke(Owner);
        TellHoldersFurtherUp(static above => above.OnAttachedToChildPost);
        if (ParentCC == holder) Owner.OnAttachTo(holder);
    }

    internal void ReportDetachments()
    {
        // Whatever it leaves while these are told waits for the next step.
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

    void TellBasesAbove(bool isThere)
    {
        for (var node = Node.Parent; ComponentContainer.GetBaseObjectForTransform(node) is { } above; node = above.Node.Parent)
        {
            var bases = above.DepthSorting.AttachedBases;
            Note(bases, Owner, isThere);
            foreach (var carried in AttachedBases) Note(bases, carried, isThere);
        }

        static void Note(List<ComponentContainer> bases, ComponentContainer thing, bool isThere)
        {
            if (!isThere) bases.Remove(thing);
            else if (!bases.Contains(thing)) bases.Add(thing);
        }
    }

    void Restack()
    {
        CalculateBaseThickness();
        Sort();
    }
}
