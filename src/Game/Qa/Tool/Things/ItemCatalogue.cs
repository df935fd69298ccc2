using Quarn.Gifts;

namespace Quarn.Qa;

/// <summary>All that the tool can spawn, in the order of the names, with a cursor and a filter for the items.</summary>
public sealed class ItemCatalogue
{
    int currentItem;

    /// <summary>Without gifts: there is only one of each, and the gift store knows where.</summary>
    public List<Template> Items { get; } =
        TemplatesWhere(root => root.Get<Item>() is { Drag.Enabled: true } && root.Get<GiftBehaviour>() is null);

    /// <summary>Without the bodies of avatars, which are nobody until the child has made them.</summary>
    public List<Template> Characters { get; } = TemplatesWhere(root => root.Get<Character>() is { IsUserCreated: false });

    public ItemType Filter { get; private set; }

    public Template Current => Items[currentItem];

    public void ToggleFilter() => Filter = Filter == ItemType.GlassLikeSound ? ItemType.None : Filter + 1;

    /// <summary>Moves the cursor to the next match, forwards with 1 and backwards with -1. Null if nothing matches.</summary>
    public Template? Move(int direction, ItemType filter) => Move(direction, item => Matches(item, filter));

    /// <inheritdoc cref="Move(int, ItemType)"/>
    public Template? Move(int direction, Predicate<Template> matches)
    {
        for (var tries = 0; tries < Items.Count; tries++)
        {
            currentItem = (currentItem + direction + Items.Count) % Items.Count;
            if (matches(Current)) return Current;
        }
        return null;
    }

    /// <summary>Goes to the item of that name, or else to the next with the text in its name.</summary>
    public void GoToNamed(string text) => _ = Move(1, item => item.Name.Equals(text, StringComparison.OrdinalIgnoreCase))
        ?? Move(1, item => item.Name.Contains(text, StringComparison.OrdinalIgnoreCase));

    /// <summary>Null if nothing matches.</summary>
    public Template? GetRandomItem(ItemType filter) =>
        Items.FindAll(item => Matches(item, filter)) is [_, ..] matching ? Game.Random.Pick(matching) : null;

    static bool Matches(Template item, ItemType filter) => item.Root.Need<Item>().IsItemOfType(filter);

    static List<Template> TemplatesWhere(Predicate<Node> holds) =>
        [.. Game.Content.Templates.Where(one => holds(one.Root)).OrderBy(one => one.Name, StringComparer.Ordinal)];
}
