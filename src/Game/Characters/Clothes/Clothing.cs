namespace Quarn.Characters;

/// <summary>Makes an item a set of clothes: folded at rest, unfolded in the hand, and put on whoever it is let go on.</summary>
public sealed class Clothing : VornComponent
{
    public enum ClothesTagEnum { None, Skeleton, Pregnant, CodeUnlock, GlowInTheDark, HideLegs, IceSkates }

    [Authored] public bool Enabled;

    /// <summary>The drawings that the clothes put on a wearer.</summary>
    [Authored] public CharacterFeatureClothesAsset? Outfit;

    [Reported] public bool IsWorn { get; set; }

    /// <summary>The outfit's tag, unless the item was given another.</summary>
    public ClothesTagEnum ClothesTag
    {
        get => field == ClothesTagEnum.None && Outfit is not null ? Outfit.ClothesTag : field;
        set;
    }

    public bool ForBabies => Outfit is { ForBabies: true };

    Item Item => (Item)Owner;

    public void Start()
    {
        if (!Enabled || Outfit is null) return;

        if (Item.MyContainers.Count == 0) Log.Error($"{Node.Name} is missing it's Container Component!");
        if (ClothesTag == ClothesTagEnum.GlowInTheDark)
            Item.ScaleComponent.ScaleTransform?.GetOrAdd<GlowInTheDark>().SetGlow(true);
    }

    public void UnFold()
    {
        if (Enabled && !Item.HasContent) Pose(ItemAnimator.StateEnum.Held);
    }

    public void Fold()
    {
        if (Enabled) Pose(ItemAnimator.StateEnum.Default);
    }

    /// <summary>Somebody who is too big or too small for the clothes finds them at the feet.</summary>
    /// <returns>Whether they were held to anybody.</returns>
    public bool Dress()
    {
        if (!Enabled || Item.HasContent || FindWearer() is not { } spot) return false;
        if (AttachTargets.IsMeantForAHolder(Item.Attachable, rival: spot.Node.Position2D)) return false;

        if (spot.Accepts(this)) spot.PutOn(Item);
        else spot.DropAtFeet(Item);
        return true;
    }

    void Pose(ItemAnimator.StateEnum pose)
    {
        if (Item.Animator is { } animator && animator.State != pose) animator.Animate(pose);
    }

    /// <summary>Of the spots that these clothes touch, rather one that they fit, then the frontmost, then the last.</summary>
    ClothingSpot? FindWearer()
    {
        ClothingSpot? front = null;
        foreach (var spot in ClothingSpot.AllClothingSpots)
        {
            if (!spot.Notices(this) || !Item.Attachable.Touches(spot.ClothingArea)) continue;
            if (front is null || IsBetter(spot, front)) front = spot;
        }
        return front;
    }

    bool IsBetter(ClothingSpot spot, ClothingSpot other) =>
        spot.Accepts(this) == other.Accepts(this) ? spot.Node.Z <= other.Node.Z : spot.Accepts(this);
}
