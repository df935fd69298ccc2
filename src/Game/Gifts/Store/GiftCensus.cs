namespace Quarn.Gifts;

/// <summary>
/// Tells the store which gifts and contents are really in the world. The two agree unless a file of either was lost or damaged;
/// then a gift would be made twice, or never again.
/// </summary>
static class GiftCensus
{
    /// <summary>The first census of a run reads every saved place.</summary>
    public static void Take()
    {
        var store = GiftSerializationManager.Instance;
        if (store.SaveData.Gifts.Count == 0) return;

        var present = TemplatesInTheWorld();
        store.ResetAll();
        foreach (var gift in GiftLibrary.Instance.Gifts.Where(gift => store.Holds(gift.Name)))
        {
            if (present.Contains(gift.Template.Guid)) store.MarkGiftAsActive(gift.Name);
            foreach (var (index, content) in gift.ContainerGiftContents.Index())
                if (present.Contains(content.Template.Guid)) store.MarkSubGiftAsActive(gift.Name, index);
        }
    }

    // What was made since the last save is in play, but has no filed record yet.
    static HashSet<string?> TemplatesInTheWorld()
    {
        var world = OvraSerialization.Instance;
        return
        [
            .. world.Records.AllInTheWorld().OfType<SerializableItem>().Select(record => record.Header.TemplateGUID),
            .. world.ComponentContainersInPlay.Values.OfType<Item>().Select(item => item.MySaveState.TemplateGUID),
        ];
    }
}
