/*
 * Names the catalogue's filters and tests an item against one of them by reading its components,
 * its attachment flags or its audio type.
 */
namespace Quarn.Qa;

/// <summary>The filters of the tool's item catalogue.</summary>
public enum ItemType
{
    /// <summary>
    /// The order matters: ItemCatalogue.ToggleFilter adds one and returns to None after
    /// GlassLikeSound. A new value must therefore stand between these two, without a gap in the
    /// numbers.
    /// </summary>
    None, Cookable, Hats, Edible, Clothing, Pet, Tappable, Colourable, Liquidable, Wrappable, Mask,
    HeavySound, LightSound, SoftSound, NoSound, WetSound, Saddle, GlassLikeSound,
}

/// <summary>
/// Types are no partition: an item can be both Edible and Cookable and match either filter. None
/// falls to the default case and matches every item that does not start wrapped.
/// </summary>
static class ItemTypes
{
    /// <summary>An item that starts wrapped is of no type.</summary>
    public static bool IsItemOfType(this Item item, ItemType type) => item.StartWrappedTemplateReference is null && type switch
    {
        ItemType.Cookable => item.CookableComponent.Enabled,
        ItemType.Hats => item.Attachable.AttachToHead,
        ItemType.Edible => item.IsEdible,
        ItemType.Clothing => item.ClothingComponent.Enabled,
        ItemType.Pet => item.IsPet,
        ItemType.Tappable => item.Tappable.IsEnabled,
        ItemType.Colourable => item.HairDyeComponent.Enabled,
        ItemType.Liquidable => item.LiquidHolder.Enabled,
        ItemType.Wrappable => item.WrappingComponent.Enabled,
        ItemType.Mask => item.Attachable.AttachToFace,
        ItemType.HeavySound => item.AudioType == AudioTypeEnum.Hard,
        ItemType.LightSound => item.AudioType == AudioTypeEnum.Light,
        ItemType.SoftSound => item.AudioType == AudioTypeEnum.Soft,
        ItemType.NoSound => item.AudioType == AudioTypeEnum.None,
        ItemType.WetSound => item.AudioType == AudioTypeEnum.Wet,
        ItemType.Saddle => item.Attachable.AttachToSaddleSpot,
        ItemType.GlassLikeSound => item.AudioType == AudioTypeEnum.GlassLike,
        _ => true,
    };
}
