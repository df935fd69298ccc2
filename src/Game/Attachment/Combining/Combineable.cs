namespace Quarn.Attachment;

/// <summary>
/// Food that joins the food it is dropped on: to a dish if there is a recipe, else to a <see cref="SliceStack"/>.
/// What went into a dish or a slice lives on inside it, inactive, so that it returns to its place when that is eaten.
/// </summary>
public sealed class Combineable : VornComponent
{
    public enum SlicePart { Top, Bottom }

    [Authored] public bool Enabled;
    [Authored] public CombineIDEnum CombineID = CombineIDEnum.None;

    /// <summary>Must touch the other food when this one is let go.</summary>
    [Authored] public CollisionArea? CombineArea;

    /// <summary>What other food must touch, if not <see cref="CombineArea"/>.</summary>
    [Authored] public CollisionArea? AlternativeCombineArea;

    /// <summary>It becomes its bottom slice in a pan or pot: an egg.</summary>
    [Authored] public bool SliceInCookingContainer;

    [Authored] public bool IsSliced;

    /// <summary>The item holds a stack of slices.</summary>
    [Authored] public bool IsSliceCombo;

    [Authored] public Template? BottomSliceTemplateReference;

    /// <summary>What it becomes on top of other food, if not its bottom slice: the lid of a bun.</summary>
    [Authored] public Template? TopSliceTemplateReference;

    public bool CanBeStacked => IsSliceCombo || IsSliced || BottomSliceTemplateReference is not null;

    /// <summary>The slices of a combo; null for any other food.</summary>
    public SliceStack? Stack { get; private set; }

    /// <summary>The combo that this slice is a part of.</summary>
    public Item? SliceCombo => IsSliced && Node.Parent?.GetInParents<Item>() is { } below && IsStackedOn(below)
        ? below.Combine.IsSliceCombo ? below : below.Combine.SliceCombo
        : null;

    Item Item => (Item)Owner;

    static List<Combineable> AllCombineables => Game.State<List<Combineable>>();

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (IsSliceCombo) Stack = new(Item);
    }

    public void Enable()
    {
        if (Enabled) AllCombineables.Add(this);
    }

    public void Start() => Stack?.CalculateAreasAndDepthSort();

    public void Disable() => AllCombineables.Remove(this);

    public bool Combine() => CombineAndReturn() is not null;

    /// <returns>The dish, or the lowest of the slices that were added; null when nothing combined.</returns>
    public Item? CombineAndReturn()
    {
        if (!Enabled || !CanBeStacked || Item.HasContent || FindTarget() is not { } target) return null;
        if (target.HasContent || target.IsBeingTouched || target.IsInTheAir) return null;
        if (target.Combine.Stack is { IsBeingTouched: true }) return null;

        if (CombinationTable.GetResult(Item, target) is { } recipe) return MakeDish(recipe, target);
        return target.Combine.CanBeStacked ? SliceStack.Pile(Item, onto: target) : null;
    }

    /// <summary>Replaces the whole food by its bottom slice, where it is.</summary>
    public bool JustSliceIt()
    {
        if (!Enabled || IsSliceCombo || IsSliced || Item.HasContent) return false;
        if (BottomSliceTemplateReference is null)
        {
            Log.Error("Tried to slice a single food item without a bottom slice template! D:");
            return false;
        }

        var holder = Item.DepthSorting.ParentCC;
        var slice = Slice(SlicePart.Bottom);
        slice.DepthSorting.AttachToParentDepthSorter(holder?.Node);
        FoodPoof.Plain(slice);
        return true;
    }

    /// <summary>Cuts it where it is: the slice has its colours and its browning. A slice is its own slice.</summary>
    public Item Slice(SlicePart part)
    {
        if (IsSliced) return Item;

        var template = (part == SlicePart.Top ? TopSliceTemplateReference : null) ?? BottomSliceTemplateReference!;
        var slice = template.SpawnUnique(Node.Position2D).Need<Item>();
        slice.Combine.IsSliced = true;
        slice.Trashable.FoodPrimary = Item.Trashable.FoodPrimary;
        slice.Trashable.FoodSecondary = Item.Trashable.FoodSecondary;
        if (slice.CookableComponent.Enabled) slice.CookableComponent.SetCookState(Item.CookableComponent.CurCookState);
        HideIn(slice);
        return slice;
    }

    /// <summary>The child has taken hold of it: a slice leaves its stack.</summary>
    public void DetachSlice() => SliceCombo?.Combine.Stack!.TakeOff(Item);

    /// <summary>The whole foods that went into it.</summary>
    public List<Item> GetAllDeactivatedChildItems() =>
        Node.GetAllInChildren<Item>(includeInactive: true).FindAll(item => !item.Node.Active);

    /// <summary>Puts a thing where this food was: on its surface, in its pot or in its hand.</summary>
    internal void GivePlaceTo(Item successor)
    {
        var holder = Item.DepthSorting.ParentCC;
        var place = Node.Position2D;
        successor.DepthSorting.DetachFromParentDepthSorter();
        Item.DepthSorting.DetachFromParentDepthSorter();
        successor.Node.Position2D = place;
        successor.Node.LocalAngle = 0f;

        if (Item.IsInTheAir || Item.IsInWater) successor.BoxCastDown();
        else if (holder is not null) successor.DepthSorting.AttachToParentDepthSorter(holder.Node);
        else successor.DepthSorting.Sort();
    }

    bool IsStackedOn(Item below) =>
        Node.Parent == (below.Combine.IsSliceCombo ? below.ScaleComponent.ScaleTransform : below.Node);

    Item? FindTarget()
    {
        Item? front = null;
        foreach (var other in AllCombineables)
        {
            if (other == this || CombineArea?.Touches(other.AlternativeCombineArea ?? other.CombineArea) != true) continue;
            if (other.IsOpenToCombining && (front is null || other.Node.Z <= front.Node.Z)) front = other.Item;
        }
        return front;
    }

    bool IsOpenToCombining =>
        SliceCombo is null
        && Item is { IsInWater: false, DispensedComponent.IsWaiting: false }
        && Item.DepthSorting.ParentCC is not (Container { AllowsCombining: false } or WorldSurface { AllowFoodCombining: false })
        && !SceneBlocker.DoesOverlapWithSceneBlockers(Item.WorldCollisionDetector.GroundCollisionBox!, Node.Z, Node);

    Item MakeDish(Template recipe, Item target)
    {
        var dish = recipe.SpawnUnique(target.Node.Position2D).Need<Item>();
        dish.PublicStart();
        target.Combine.GivePlaceTo(dish);
        HideIn(dish);
        target.Combine.HideIn(dish);
        FoodPoof.Plain(dish);
        return dish;
    }

    void HideIn(Item food)
    {
        Item.DepthSorting.AttachToParentDepthSorter(food.Node);
        Node.LocalXY = Vector2.Zero;
        Node.Active = false;
    }
}
