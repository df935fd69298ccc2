namespace Quarn.Gifts;

/// <summary>A present that the server hands out. Its name is the id by which the server and the gift file know it.</summary>
public sealed class Gift : Asset, IChecksContent
{
    /// <summary>Chooses the wrappings, the sound of the claim and its film.</summary>
    public enum GiftRarity { Common = 0, Legendary = 1, Christmas = 2 }

    /// <summary>One content. Content writes [template, [x, y]], with the place counted in its container.</summary>
    public readonly record struct SubGiftInfo(
        [property: Authored] Template Template, [property: Authored] Vector2 OnResetLocalPosition);

    [Authored] public Template Template = null!;
    [Authored] public SubGiftInfo[] ContainerGiftContents = [];
    [Authored] public GiftRarity Rarity;

    /// <summary>Which of its rarity's wrappings it gets. A number outside the list leaves the choice to the library.</summary>
    [Authored] public int Wrapping = -1;

    [Authored] public Template? OptionalUniqueWrapping;

    public bool IsPet => Template.Root.Get<Pet>() is not null;

    public void CheckContent(Action<string> complain)
    {
        if (Template?.Root.Get<GiftBehaviour>()?.GiftID != Name)
            complain($"Its Template needs GiftBehaviour: {{ GiftID: {Name} }}.");

        foreach (var (index, content) in ContainerGiftContents.Index())
            if (content.Template.Root.Get<SubGiftBehaviour>() is not { } sub || sub.GiftID != Name || sub.SubGiftIndex != index)
                complain($"\"{content.Template}\" needs SubGiftBehaviour: {{ GiftID: {Name}, SubGiftIndex: {index} }}.");
    }
}
