/*
 * Checks everything that hands out things: tapped spawners, boxes and bags that pour while they
 * are held, and dispensers that show the next thing ready to be taken. The robot plays taps and
 * drags in a household, and the tests then compare the stock left, the things given and where
 * these ended up. Many restart the game in between, because stock and the link between a thing and
 * its spawner must survive saving. Names are looked up again after a restart, as the old objects
 * are gone by then.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class SpawnerTests
{
    const string Restart = "restart; goto 'House'";

    static ObjectSpawner Spawner(string name) => Thing(name).SpawnerComponent;

    /// <summary>
    /// Lists what the spawner gave and what still exists, by template and sorted, so the result
    /// does not hang on random order; doubles stay in the list.
    /// </summary>
    static string[] GivenBy(string name) =>
    [
        .. Item.AllItemsInScene.Where(item => item.SpawnedFrom == Spawner(name)).Select(item => item.GetTemplate()!.Name).Order(),
    ];

    [Fact]
    public void Unique_things_come_once_each_and_a_binned_one_comes_again()
    {
        using var home = new Household("", """Dip: { is: "Lucky dip", at: [5, -4.5] }""");
        // Five taps in all, one of them after a restart, for three unique things: the surplus taps
        // must give nothing, and what was given must be remembered.
        home.Do($"repeat 4; tap 'Dip'; wait 0.5; end; {Restart}; tap 'Dip'; wait 0.5");
        Assert.Equal(["Drum", "Duck", "Toy robot"], GivenBy("Dip"));

        // The drum is the only thing missing, so the next tap can bring nothing else.
        home.Do("discard 'Drum'; expect 'Drum' missing; tap 'Dip'; expect 'Drum' exists; expect everything rests");
    }

    [Fact]
    public void What_is_binned_in_another_place_comes_back_to_every_outlet()
    {
        using var home = new Household(Person("Mina", 15f), """Machine: { is: "Ice-cream machine", at: [5, -4] }""");
        home.Do("tap 'Machine/Flavour'; wait 0.5; tap 'Left outlet'; wait 0.5; tap 'Right outlet'; wait 1");
        Assert.Equal(["Vanilla soft ice", "Vanilla soft ice"], [.. GivenBy("Left outlet"), .. GivenBy("Right outlet")]);
        // One ice from each outlet lowers both counts to 4.
        Assert.Equal((4, 4), Stock());

        // The number is noted now because the outlet is not there to ask once the robot is in the
        // park.
        var ice = Spawner("Left outlet").SpawnedItemIDs[0];
        home.Do("goto 'Park'");
        PlaysetSceneSaveUtils.TrashID(ice);
        // The first restart credits the binned ice to both outlets; the second shows that it is
        // not credited again.
        home.Do($"{Restart}; {Restart}");
        Assert.Equal((5, 5), Stock());
        // No record may stay behind once the ice has been counted back in.
        Assert.Empty(OvraSerialization.Instance.Records.Cache.Records);

        home.Do("repeat 2; tap 'Machine/Flavour'; wait 0.5; end; tap 'Left outlet'; expect 'Strawberry soft ice' exists");

        static (int, int) Stock() => (Spawner("Left outlet").RemainingSpawnCount, Spawner("Right outlet").RemainingSpawnCount);
    }

    [Fact]
    public void A_box_tips_over_a_basket_and_gives_one_thing_each_pour_until_it_is_empty()
    {
        using var home = new Household("", """
            Box: { is: Cereal, at: [5, -5.5] }
            Basket: { is: "Picnic basket", at: [10, -5.5] }
            """);
        Spawner("Box").SetNumberOfObjects(3);
        // The box is carried over the basket first and then lowered slowly, still held, since it
        // pours only while somebody holds it there.
        home.Do("down 1 'Box'; move 1 world 10.5 -2 0.3; move 1 world 10.5 -4 0.02");
        home.Play.WaitUntil("the first is poured", () => Spawner("Box").RemainingSpawnCount == 2, seconds: 0.5f);
        Assert.Equal(45f, Thing("Box").ScaleComponent.ScaleTransform!.Angle, 3f);
        // About a third of a second later the count is unchanged, so pours come one at a time with
        // a pause between them.
        home.Play.Step(22);
        Assert.Equal(2, Spawner("Box").RemainingSpawnCount);

        Spawner("Box").Delay = 1f; // The pour takes the last one while this tap waits.
        // When this delayed spawn falls due the stock is empty, so it must give nothing: the count
        // ends at 0 and the basket at 3.
        Spawner("Box").SpawnObject();
        home.Do("wait 2; up 1; wait 1");
        Assert.Equal((0, 3), (Spawner("Box").RemainingSpawnCount, Thing("Basket").MyContainers[0].Contents.Count));
        Assert.Equal(0f, Thing("Box").ScaleComponent.ScaleTransform!.LocalAngle);
    }

    [Fact]
    public void A_jar_that_is_lifted_right_after_a_tap_still_gives()
    {
        using var home = new Household("", """Jar: { is: "Cookie jar", at: [5, -5.5] }""");
        // The drag follows the tap without a wait, so the cookie is still due when the jar starts
        // to move.
        home.Do("tap 'Jar'; drag 'Jar' world 9 -5 0.2; expect 'Cookie' exists; expect everything rests");
    }

    [Fact]
    public void A_box_that_pours_from_a_hand_rights_itself_when_its_holder_is_put_down()
    {
        using var home = new Household(Person("Mina", 15f), """
            Box: { is: Cereal, at: [5, -5.5] }
            Bowl: { is: "Blue bowl", at: [8, -5.5] }
            """);
        home.Do("drag 'Box' 'Mina/LeftHand'; wait 0.5; down 1 'Mina'; move 1 world 12 -3 0.3");
        var (spawner, scale) = (Spawner("Box"), Thing("Box").ScaleComponent);
        // A box in a hand may be mirrored, and then its stream falls on the other side.
        var stream = scale.Mirrored ? spawner.ContainerDetectionAreaMirrored : spawner.ContainerDetectionArea;
        // Where the stream ends up depends on hand and holder, so the bowl is brought to it, half
        // a unit below its centre.
        Thing("Bowl").Node.Position2D = stream!.GetWorldCenter() - new Vector2(0f, 0.5f);
        home.Do("expect 'Cereal rings' in 'Bowl'; up 1; wait 1");
        // Compared as a difference of angles, so a full turn counts as upright too.
        Assert.Equal(0f, Maths.DeltaAngle(0f, scale.ScaleTransform!.LocalAngle), 0.01f);
    }

    [Fact]
    public void A_seed_bag_fills_all_growers_below_it_and_nothing_else()
    {
        // The detection area reaches 2 to each side, and the planters stand 1.4 left and right of
        // where the bag is held; the bowl between them is in reach but grows nothing.
        using var home = new Household("", """
            Bag: { is: Bag, at: [5, -5.5] }
            Left: { is: Planter, at: [8.6, -5.5] }
            Bowl: { is: "Red bowl", at: [10, -5.5] }
            Right: { is: Planter, at: [11.4, -5.5] }
            """, """
            Bag: {
              is: "Corn seeds", Item: { SpawnerComponent: { FillAllContainersInArea: true } }
              children: { Stream: { CollisionArea: { BoxTestRect: [[-2, -1.5], [2, 0]] } } }
            }
            """);
        home.Do("down 1 'Bag'; move 1 world 10 -2 0.3; move 1 world 10 -4 0.02; wait 0.5");
        Assert.Equal((true, false, true), (Thing("Left").HasContent, Thing("Bowl").HasContent, Thing("Right").HasContent));
    }

    [Fact]
    public void A_bag_that_gives_its_last_seed_rattles_over_the_next_grower()
    {
        using var home = new Household("", """
            Bag: { is: Bag, at: [5, -5.5] }
            Left: { is: Planter, at: [8.6, -5.5] }
            Right: { is: Planter, at: [11.4, -5.5] }
            """, """
            Bag: {
              is: "Corn seeds", Item: { SpawnerComponent: { FillAllContainersInArea: true, NumberOfObjects: 1 } }
              children: { Stream: { CollisionArea: { BoxTestRect: [[-2, -1.5], [2, 0]] } } }
            }
            """);
        home.Do("down 1 'Bag'; move 1 world 10 -2 0.3; move 1 world 10 -4 0.02");
        home.Play.WaitUntil("the bag is empty", () => Spawner("Bag").RemainingSpawnCount == 0, seconds: 1f);
        // The rattle comes only when the bag turns to the next grower, one step after the last
        // seed has left.
        home.Play.Step();
        // Exactly one planter is filled; which one is left open.
        Assert.True(Thing("Left").HasContent != Thing("Right").HasContent);
        Assert.Contains(AudioManager.AllActiveParams, sound => sound.Clip == Spawner("Bag").EmptySpawnAudio.AudioClips[0]);
    }

    [Fact]
    public void A_full_basket_shakes_under_a_box_that_would_pour()
    {
        using var home = new Household("", """
            Box: { is: Cereal, at: [5, -5.5] }
            Basket: { is: "Picnic basket", at: [10, -5.5], holds: 1 }
            Pear: { is: Pear, under: "/Basket/Body/Inside", at: [0, 0.3] }
            """);
        home.Do("down 1 'Box'; move 1 world 10.5 -2 0.3; move 1 world 10.5 -4 0.02; wait 0.3");
        // The pear takes the only place, and its lock shows that the basket is shaking.
        Assert.True(Thing("Pear").TouchParser!.TouchBusy);
        home.Do("up 1; wait 2");
        // After the box is let go the pear is free again and the stock stands at 6, as nothing
        // could be poured.
        Assert.Equal((false, 6), (Thing("Pear").TouchParser!.TouchBusy, Spawner("Box").RemainingSpawnCount));
    }

    [Fact]
    public void An_extended_spawner_hands_out_presents_in_order_into_a_basket()
    {
        // The link puts what the dip gives into the basket and in a fixed order, and the wrapper
        // hides it in a present until that is tapped.
        using var home = new Household("", """
            Dip: {
              is: "Lucky dip", at: [5, -4.5]
              Item: { SpawnerComponent: { WrapperObjectTemplateReferences: "Dotty present" } }
            }
            Basket: { is: "Picnic basket", at: [9, -5], movable: false }
            Link: {
              ObjectSpawnerExtender: { ItemExtendee: "/Dip", OrderedSpawning: true, AttachToContainer: "/Basket/Body/Inside" }
            }
            """);
        home.Do($"tap 'Dip'; expect 'Dotty present' in 'Basket'; {Restart}; tap 'Dotty present'");
        // The duck comes first in that order; once it is discarded, all three things are in stock
        // again.
        home.Do("expect 'Duck' state Active true; discard 'Duck'; expect 'Dip' state RemainingSpawnCount 3");
    }

    [Fact]
    public void An_ordered_dispenser_offers_its_last_thing_elsewhere_until_another_comes_back()
    {
        // The stand is at (5, 0): its usual offer hangs at (5, -0.5), and the last thing moves to
        // the node Last at (7, 0) while the sign is hidden.
        using var home = new Household("", """
            Stand: {
              is: "Wall dispenser", drawing: "Playset/doughnut-chute", gives: [Pear, "Full cup"], count: 2
              offers: [0, -0.5], at: [5, 0]
              children: {
                Body: {
                  children: {
                    Stock: {
                      Dispenser: { IsOrderedDispenser: true, LastItemDispenseTransform: "../Last", HideThisOnLastItem: "../Sign" }
                    }
                    Last: { at: [2, 0], ComponentContainer: {} }
                    Sign: {}
                  }
                }
              }
            }
            """, """
            "Full cup": {
              is: "Red cup", RotatingDispensedContainerFix: {}
              children: { Body: { children: { Top: { children: { Cherries: { is: Cherries } } } } } }
            }
            """);
        home.Do("drag 'Pear' world 12 -5; expect 'Full cup' at 7 0; expect 'Stand/Sign' state Active false");
        // The discarded pear refills the stock, so the cup is no longer the last thing and goes
        // back to the usual place, with the sign shown again.
        home.Do("expect 'Full cup/Top' state Active false; discard 'Pear'; expect 'Full cup' at 5 -0.5");
        // The cup's top with the cherries is inactive while it is on offer; taking the cup out
        // brings them back.
        home.Do("expect 'Stand/Sign' state Active true; drag 'Full cup' world 12 -5; expect 'Cherries' in 'Full cup'");
    }

    [Fact]
    public void A_coconut_yields_at_every_fourth_tap()
    {
        using var home = new Household("", "Coconut: { is: Coconut, at: [5, -5.5] }");
        // Numbers of halves after each tap: one comes at the fourth and one at the eighth, and the
        // ninth starts counting afresh.
        foreach (var halves in new[] { 0, 0, 0, 1, 1, 1, 1, 2, 2 })
        {
            home.Do("tap 'Coconut'; wait 0.4");
            Assert.Equal(halves, GivenBy("Coconut").Length);
        }
    }

    [Fact]
    public void A_dispenser_offers_a_lifeless_cup_until_it_is_empty_and_again_when_one_comes_back()
    {
        using var home = new Household("", """
            Cups: { is: "Cup dispenser", at: [5, -1], count: 2 }
            Pear: { is: Cherries, at: [9, -5.5] }
            """);
        // The node called Pear holds cherries; a cup that is still on offer must refuse them, as
        // it refuses liquid below.
        home.Do($"{Restart}; drag 'Pear' 'Paper cup'; expect 'Pear' not in 'Paper cup'");
        var first = Thing("Paper cup");
        Assert.False(first.LiquidHolder.AddLiquid(new() { ClearAmount = 1 }));

        home.Do("drag 'Paper cup' world 15 -5; wait 0.5");
        Assert.True(first.LiquidHolder.AddLiquid(new() { ClearAmount = 1 }));
        // The next cup on offer has the same name, so the first is renamed to keep the robot's
        // commands clear.
        first.Node.Name = "First";
        home.Do("drag 'Paper cup' world 12 -5; wait 0.5; tap 'Cups/Empty'");
        // Both cups are out, so nothing is offered, and a tap on the empty dispenser makes it
        // shake.
        Assert.Null(Offered());
        Assert.True(home.Play.Get<ShakeBehaviour>("Cups/Body/Empty").IsShaking);

        home.Do($"discard 'First'; wait 0.1; {Restart}");
        // Two cups carry the name now: the one taken second and the new one on offer.
        Assert.Equal((true, 2), (Offered()!.DispensedComponent.IsWaiting, Things.Named("Paper cup").Count()));
        Assert.False(home.Play.Find("Cups/Body/Empty").Active);

        Item? Offered() => home.Play.Find("Stock").GetInChildren<Item>();
    }

    [Fact]
    public void A_basket_that_crosses_two_chutes_within_a_second_gets_one_thing()
    {
        using var home = new Household("", """
            Left: { is: "Doughnut chute", at: [6, -1] }
            Right: { is: "Doughnut chute", at: [8, -1] }
            Basket: { is: "Picnic basket", at: [3, -5.5] }
            """);
        // The basket passes both chutes, at 6 and 8, within the 0.6 seconds of this move; the
        // second must hold back although the basket has room.
        home.Do("down 1 'Basket'; move 1 world 3 -3 0.2; move 1 world 11 -3 0.6; up 1; wait 1");
        Assert.Single(Thing("Basket").MyContainers[0].Contents);
    }

    [Fact]
    public void A_pile_sinks_a_step_for_each_thing_and_one_more_for_the_last()
    {
        using var home = new Household("", """
            Rack: {
              is: "Hay rack", at: [10, -4.5]
              children: { Heap: { children: { Stock: { AreaDispenser: { StartPosition: [0, 1], MaxOffset: [0, -1] } } } } }
            }
            """);
        // The pile has already sunk by 0.25 before the first pull, and it ends at 1.25, a step
        // below its full offset of 1.
        foreach (var sunk in new[] { 0.25f, 0.5f, 0.75f, 1f, 1.25f })
        {
            Assert.Equal(1f - sunk, home.Play.Find("Heap").LocalXY.Y, 0.001f);
            // The restart comes before each pull, so the height must follow from the saved stock
            // and not from the moves made so far.
            home.Do($"{Restart}; down 1 0.44 0.85; move 1 0.1 0.85 0.3; up 1; wait 0.5");
        }
    }
}
