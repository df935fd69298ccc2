namespace Quarn.Attachment;

/// <summary>
/// Joins dropped food with the food below: to a dish if there is a recipe, else to a <see cref="SliceStack"/>.
/// The ingredients stay as inactive children of the dish or slice, and so go back where they came from when it is eaten.
/// </summary>
public sealed class Combineable : VornComponent, IChecksContent
{
    public enum SlicePart { Top, Bottom }

    [Authored] public bool Enabled;
    [Authored] public CombineIDEnum CombineID = CombineIDEnum.None;

    /// <summary>The area that must touch the other food when this food is let go.</summary>
    [Authored] public CollisionArea? CombineArea;

    /// <summary>What other food must touch, if not <see cref="CombineArea"/>.</summary>
    [Authored] public CollisionArea? AlternativeCombineArea;

    /// <summary>The food becomes its bottom slice in a pan or pot, as an egg does.</summary>
    [Authored] public bool SliceInCookingContainer;

    [Authored] public bool IsSliced;

    /// <summary>The item holds a stack of slices.</summary>
    [Authored] public bool IsSliceCombo;

    [Authored] public Template? BottomSliceTemplateReference;

    /// <summary>What the food becomes on top of other food, if not its bottom slice: the lid of a bun.</summary>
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

    public void CheckContent(Action<string> complain)
    {
        if (Enabled && !CanBeStacked && CombinationTable.AllCombinations.Any(recipe => recipe.Needs(CombineID)))
            complain($"Recipes need {CombineID}, so this food needs a slice, or dropped on the other food it makes no dish.");
    }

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

        var holder = Item.Holder;
        var slice = Slice(SlicePart.Bottom);
        slice.AttachTo(holder?.Node);
        FoodPoof.Plain(slice);
        return true;
    }

    /// <summary>Makes a slice in the food's place, colours and browning. A slice is not cut again.</summary>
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

    /// <summary>Takes a slice off its stack, when the child takes hold of the slice.</summary>
    public void DetachSlice() => SliceCombo?.Combine.Stack!.TakeOff(Item);

    /// <summary>The whole foods that went into this dish, slice or stack.</summary>
    public List<Item> GetAllDeactivatedChildItems() =>
        Node.GetAllInChildren<Item>(includeInactive: true).FindAll(item => !item.Node.Active);

    /// <summary>Puts a thing where this food was: on its surface, in its pot or in its hand.</summary>
    internal void GivePlaceTo(Item successor)
    {
        var holder = Item.Holder;
        var place = Node.Position2D;
        successor.Detach();
        Item.Detach();
        successor.Node.Position2D = place;
        successor.Node.LocalAngle = 0f;

        if (Item.IsInTheAir || Item.IsInWater) successor.BoxCastDown();
        else if (holder is not null) successor.AttachTo(holder.Node);
        else successor.DepthSorting.Sort();
        successor.CookableComponent.OnMove(); // The place may be over a fire.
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
        && Node.GetInParents<CropGrower>() is null
        && Item.Holder is not (Container { AllowsCombining: false } or WorldSurface { AllowFoodCombining: false })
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
        Item.AttachTo(food.Node);
        Node.LocalXY = Vector2.Zero;
        Node.Active = false;
    }
}
