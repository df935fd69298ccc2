using static Quarn.Attachment.Combineable;

namespace Quarn.Attachment;

/// <summary>
/// A sandwich. The bottom slice is a child of the combo's body and each further slice a child of the one below, so the
/// tree is all that has to be saved. A finger on the top slice takes that off; one lower down takes the whole.
/// </summary>
public sealed class SliceStack(Item combo)
{
    const float Overlap = 0.05f;
    const float TouchMargin = 0.15f;
    const float TouchBelow = 0.45f;

    /// <summary>From the bottom up.</summary>
    public List<Item> Slices
    {
        get
        {
            List<Item> slices = [];
            for (var slice = SliceOn(Body); slice is not null; slice = SliceOn(slice.Node)) slices.Add(slice);
            return slices;
        }
    }

    [Reported] public int SliceCount => Slices.Count;

    public bool IsBeingTouched => Slices.Exists(slice => slice.IsBeingTouched);

    Node Body => combo.ScaleComponent.ScaleTransform!;

    /// <summary>Stacks a food, a slice or a whole stack on another.</summary>
    /// <returns>The lowest of the slices that were added.</returns>
    internal static Item Pile(Item food, Item onto)
    {
        var stack = onto.Combine.Stack ?? Begin(onto);
        var added = food.Combine.Stack?.Slices[0] ?? food.Combine.Slice(SlicePart.Top);
        stack.Add(added); // The further slices of a stack come along, as children of this one.
        if (food.Combine.IsSliceCombo) OvraDestroyer.Destroy(food);

        stack.CalculateAreasAndDepthSort();
        FoodPoof.InColorsOf(added);
        return added;
    }

    internal void TakeOff(Item top)
    {
        top.Detach();
        Release(top);
        CalculateAreasAndDepthSort();
    }

    /// <summary>Fits the combo to its slices. A combo of fewer than two slices dissolves.</summary>
    internal void CalculateAreasAndDepthSort()
    {
        var slices = Slices;
        if (slices.Count < 2)
        {
            Dissolve(slices);
            return;
        }

        foreach (var slice in slices)
        {
            slice.TouchParser?.On = slice == slices[^1];
            slice.TouchParser?.ActivateAlternativeArea(); // The usual one, a fingertip high, would cover the whole stack.
            slice.CookableComponent.IsCooking = combo.CookableComponent.IsCooking;
        }

        FitAreas(halfWidth: slices.Max(slice => BoxOf(slice).Width) / 2f, topFoot: slices.Sum(slice => slice.Node.LocalXY.Y));
        combo.Trashable.FoodPrimary = slices[0].Trashable.FoodPrimary;
        combo.Trashable.FoodSecondary = slices[0].Trashable.FoodSecondary;
        combo.Trashable.Cashable = slices.Exists(slice => slice.Trashable.Cashable);
        combo.Trashable.Edible = slices.Exists(slice => slice.IsEdible);
        combo.Restack();
    }

    static SliceStack Begin(Item food)
    {
        var combo = SharedTemplateReferences.GetSharedInstance().StaticSliceComboTemplateReference!.SpawnUnique().Need<Item>();
        food.Combine.GivePlaceTo(combo);
        combo.Combine.Stack!.Add(food.Combine.Slice(SlicePart.Bottom));
        return combo.Combine.Stack;
    }

    static Item? SliceOn(Node below) =>
        below.Children.Select(child => child.Get<Item>()).FirstOrDefault(item => item.Exists() && item.Combine.IsSliced);

    static Rect BoxOf(Item slice) => slice.WorldCollisionDetector.GroundCollisionBox!.LocalRect;

    void Add(Item slice)
    {
        var below = Slices.LastOrDefault();
        slice.StopAllRoutinesAndCleanDelegates();
        slice.AttachTo(below?.Node ?? Body);
        slice.Node.LocalXY = new(0f, below is null ? 0f : BoxOf(below).Max.Y - Overlap);
        slice.Node.LocalAngle = slice.SurfaceRotation = 0f;
        slice.Node.LocalScale = Vector3.One;
    }

    void FitAreas(float halfWidth, float topFoot)
    {
        var height = topFoot + BoxOf(Slices[^1]).Max.Y;
        combo.WorldCollisionDetector.GroundCollisionBox!.BoxTestRect = new(new(-halfWidth, 0f), new(halfWidth, height));
        combo.TouchParser!.CBArea!.BoxTestRect =
            new(new(-halfWidth - TouchMargin, -TouchBelow), new(halfWidth + TouchMargin, topFoot));
        combo.Combine.AlternativeCombineArea!.Node.LocalXY = new(0f, topFoot);
    }

    static void Release(Item slice)
    {
        slice.TouchParser?.On = true;
        slice.TouchParser?.ActivateDefaultTouchArea();
    }

    void Dissolve(List<Item> slices)
    {
        if (slices is [var last])
        {
            Release(last);
            combo.Combine.GivePlaceTo(last);
        }
        OvraDestroyer.Destroy(combo);
    }
}
