/*
 * Yields goals at the hat, mask and clothing spots of characters who are awake and whose face is
 * in view. Goal builds them alike: the thing must be an item that passes the given test, and it
 * has arrived once its holder is that very spot.
 */
namespace Quarn.Qa;

/// <summary>For the drop trial: the hair of a bare head, the eyes, and the chest.</summary>
sealed class WearGoals : IDropGoals
{
    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var person in Character.AllInScene.Where(person => !person.Sleep.IsAsleep).ToList())
        {
            var (hats, masks, clothes) = (person.HatSpot, person.MaskSpot, person.MyClothingSpot);
            // The mask spot answers for all three, so a covered face rules out the hat and clothes
            // goals too.
            if (!Reach.IsInView(masks.Node, masks.Node.Position2D)) continue;

            if (hats.CurrentHat is null) yield return Goal("hat", hats, item => item.Attachable.AttachToHead);
            yield return Goal("mask", masks, item => item.Attachable.AttachToFace && item.Attachable.HasAllowingTagSet(masks));
            yield return Goal("clothes", clothes, item => !item.HasContent && clothes.Accepts(item.ClothingComponent));
        }
    }

    static DropGoal Goal(string kind, ComponentContainer spot, Func<Item, bool> suits) =>
        new(kind, spot.Node, spot.Node.Position2D, thing => thing is Item item && suits(item))
        {
            IsReachedBy = thing => thing.Holder == spot,
        };
}
