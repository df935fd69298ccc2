namespace Quarn.Qa;

/// <summary>Piles things up, to try the depth sorter and the saves with more than a child would.</summary>
public static class Heaps
{
    const float HeightOverCarrier = 5f;

    /// <summary>One item is put into a free hand, with all other loose items attached to it.</summary>
    public static void PutAllItemsOnOneCharacter()
    {
        var items = InScene.DraggableItems.FindAll(CanJoinHeap);
        var hand = InScene.Characters.SelectMany(character => Things.PartsOf<Hand>(character.Node))
            .FirstOrDefault(hand => hand.IsVacant);
        if (items is not [var carrier, .. var load]) Log.Error($"{PlaysetPlugin.CurrentSceneName} has no items in it!");
        else if (hand is null) Log.Warning("Nobody has a free hand.");
        else
        {
            carrier.Detach();
            foreach (var item in load)
            {
                item.Detach();
                item.AttachTo(carrier.Node);
                item.Node.Position2D = carrier.Node.Position2D + new Vector2(0f, HeightOverCarrier);
            }
            carrier.AttachTo(hand.Node);
        }
    }

    /// <summary>Spawns pairs of ever narrower items in one spot, and lets each second one attach to what it finds.</summary>
    public static void StackObjects(int pairs)
    {
        var maxWidth = float.PositiveInfinity;
        Template? narrowest = null;
        for (var i = 0; i < 2 * pairs; i++)
        {
            narrowest = Game.State<ItemCatalogue>().Move(1, template => WidthOf(template) < maxWidth) ?? narrowest;
            if (narrowest is null) return;

            maxWidth = WidthOf(narrowest);
            var item = (Item)Spawning.Drop(narrowest, Spawning.GetSpawnPosition())!;
            if (i % 2 == 1) Spawning.AtEndOfFrame(item, () => item.Attachable.Attach());
        }
    }

    static bool CanJoinHeap(Item item) => item is { IsTransferableBetweenLocationsThroughCharacter: true, IsInTheAir: false }
        && item.Node.Parent?.GetInParents<Item>() is null
        && item.Node.GetInChildren<Character>() is null;

    static float WidthOf(Template template) =>
        template.Root.GetInChildren<BoxCollider>(includeInactive: true)?.Size.X ?? float.PositiveInfinity;
}
