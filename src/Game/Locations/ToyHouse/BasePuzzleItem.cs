namespace Quarn.Locations;

/// <summary>Marks an item as one half of a pair, and has the toy house check whoever holds it.</summary>
public sealed class BasePuzzleItem : Component
{
    /// <summary>The first eight are each the primary item of a pair.</summary>
    public enum ID
    {
        Key, Wheel, Sail, Paper, Sock, Wool, Tin, Cone,
        Cog, Block, Nutshell, String, Button, Needles, Spring, Star,
    }

    [Authored] public ID ItemID;

    Character? listenerCharacter;

    bool IsPrimaryItemInPair => ItemID < ID.Cog;

    protected override void Created()
    {
        var item = Node.Need<Item>();
        item.OnAttachedTo += ItemAttachedTo;
        item.OnDetachedTo += _ => ClearCharacterListener();
    }

    protected override void Removed() => ClearCharacterListener();

    void ItemAttachedTo(ComponentContainer place)
    {
        if (place is not Hand || PlufPuzzleScene.ActiveScene is not { } scene) return;
        if (Node.GetInParents<Character>() is not { } holder) return;

        scene.TryParseCharacter(holder);
        if (IsPrimaryItemInPair) SetupCharacterListener(holder);
    }

    // Somebody who took the pair on the shelf is checked again when put down in the house.
    void SetupCharacterListener(Character holder)
    {
        ClearCharacterListener();
        listenerCharacter = holder;
        holder.OnAttachedTo += HoldingCharacterMoved;
        holder.OnObjectLandedOnSurface += HoldingCharacterMoved;
    }

    void ClearCharacterListener()
    {
        listenerCharacter?.OnAttachedTo -= HoldingCharacterMoved;
        listenerCharacter?.OnObjectLandedOnSurface -= HoldingCharacterMoved;
        listenerCharacter = null;
    }

    void HoldingCharacterMoved(ComponentContainer place)
    {
        if (PlufPuzzleScene.ActiveScene is { } scene) scene.TryParseCharacter(listenerCharacter!);
        else ClearCharacterListener();
    }
}
