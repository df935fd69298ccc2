/*
 * Offers each mouth in view, unless it is on the bottom, as a goal for drinking vessels. Success
 * is judged by the mouth's own drink event, not by where the vessel ends up: a drop counts if the
 * tally has risen since the goal was made.
 */
namespace Quarn.Qa;

/// <summary>For the drop trial: every mouth in view, with full cups, jugs and bowls, some of which hold food too.</summary>
sealed class DrinkGoals : IDropGoals
{
    const float SecondsHeld = 3f; // What has only just been filled is not drunk at once.

    static readonly Liquid Drink = new() { LiquidColor = new(0.97f, 0.65f, 0.25f), ClearAmount = 1 };

    /// <summary>
    /// Kept between searches, so that each mouth is subscribed to once.
    /// </summary>
    readonly Dictionary<Mouth, int> drinks = [];

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var mouth in Mouth.AllMouths)
        {
            if (!Reach.IsInView(mouth.Node, mouth.Node.Position2D) || Immersion.IsOnTheBottom(mouth.Node)) continue;

            // TryAdd is true only for a new mouth. Subscribing at every search would count one
            // drink several times.
            if (drinks.TryAdd(mouth, 0)) mouth.OnDrink += _ => drinks[mouth]++;
            var drinksBefore = drinks[mouth];
            var withFood = chance.Value < 0.5f;
            yield return new("drink", mouth.Node, mouth.Node.Position2D, IsVessel)
            {
                SecondsHeld = SecondsHeld,
                Prepare = thing => Fill((Item)thing, withFood),
                IsReachedBy = _ => drinks[mouth] > drinksBefore,
            };
        }
    }

    /// <summary>
    /// Only items pass, which the cast in Prepare relies on. An empty vessel will do if it takes
    /// liquid, as Fill runs before the lift.
    /// </summary>
    static bool IsVessel(PlaysetObject thing) =>
        thing is Item { LiquidHolder: { Enabled: true, Drinkable: true } vessel, IsInWater: false }
        && (vessel.Filled || vessel.TakesLiquid);

    static void Fill(Item vessel, bool withFood)
    {
        if (!vessel.LiquidHolder.Filled) vessel.LiquidHolder.AddLiquid(Drink);
        if (!withFood) return;
        // Without an enabled, empty container inside, the vessel goes with drink alone.
        if (vessel.MyContainers.Find(inside => inside is { IsEnabled: true, HasContent: false }) is not { } inside) return;

        var rings = Game.Content.Template("Cereal rings").SpawnUnique(vessel.Node.Position2D).Need<Item>();
        rings.AttachTo(inside.Node);
    }
}
