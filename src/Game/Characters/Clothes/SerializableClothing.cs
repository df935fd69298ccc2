/*
 * Carries a clothing component's state between an item, a save file and a component being loaded.
 */
namespace Quarn.Characters;

/// <summary>The clothing part of an item's record.</summary>
public readonly record struct SerializableClothing(bool IsClothing, bool IsWorn, Clothing.ClothesTagEnum ClothesTag)
{
    public static SerializableClothing Of(Item item)
    {
        var clothes = item.ClothingComponent;
        // Outside play the node tree decides: an item counts as worn when its parent holds a
        // ClothingSpot, and without a parent it does not.
        var isWorn = Game.World.IsPlaying ? clothes.IsWorn : item.Node.Parent?.Get<ClothingSpot>() is not null;
        return new(clothes.Enabled, isWorn, clothes.ClothesTag);
    }

    public SerializableClothing Exchange(SaveData file) =>
        new(file.Bool(IsClothing), file.Bool(IsWorn), file.Enum(ClothesTag));

    public void Load(Clothing clothes) => (clothes.IsWorn, clothes.ClothesTag) = (IsWorn, ClothesTag);
}
