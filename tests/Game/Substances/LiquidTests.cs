/*
 * Checks how liquids mix, pour, boil, react and are drunk. The first two tests work on bare Liquid
 * objects; the rest place vessels in a Household, move them by script and read their
 * LiquidContainer. Holder looks the container up by name at each call, so it must be called again
 * after a restart, when the scene has new objects. Where timing matters, the tests count game
 * steps or wait for a condition with a limit. Some put liquid in or take it out directly, to start
 * from a state that would take long to play.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class LiquidTests
{
    /// <summary>
    /// The jug starts with one measure of red and the potion with an amount of 3. Lips is a bare
    /// collision area, there for a test to use as a mouth.
    /// </summary>
    const string Kitchen = """
        Stove: { is: Stove, at: [3, -3.7] }
        Sink: { is: "Sink counter", at: [6, -3.7] }
        Cup: { is: "Red cup", at: [12, -5.5] }
        Jug: { is: Jug, at: [15, -5.5], Item: { LiquidHolder: { LiquidComponent: { LiquidColor: "#FF0000", ClearAmount: 1 } } } }
        Potion: { is: "Smoking potion", at: [8, -5.5], Item: { LiquidHolder: { LiquidComponent: { ClearAmount: 3 } } } }
        Lips: { at: [10.5, -1], CollisionArea: { BoxTestRect: [[-0.2, -0.2], [0.2, 0.2]] } }
        Milk: { is: Milk, at: [18, -5.5] }
        """;

    static readonly Color Red = new(1f, 0f, 0f), Blue = new(0f, 0f, 1f);

    static LiquidContainer Holder(string name) => Thing(name).LiquidHolder;

    [Fact]
    public void Colours_average_and_the_same_liquid_twice_changes_nothing()
    {
        var (cup, juice) = (new Liquid(), new Liquid { LiquidColor = Red, ClearAmount = 1, CombineID = CombineIDEnum.Tomato });
        cup.Add(juice);
        // The second helping is the same liquid, so the amount stays 1 and does not become 2.
        cup.Add(juice);
        Assert.Equal((Red, 1, CombineIDEnum.Tomato), (cup.LiquidColor, cup.AllAmount, cup.CombineID));

        cup.Add(new() { LiquidColor = Blue, FizzAmount = 2, CombineID = CombineIDEnum.Milk });
        // Colours average evenly, whatever the amounts: red at 1 and blue at 2 still give (0.5, 0,
        // 0.5). Amounts add up to 3, and two different CombineIDs leave None.
        Assert.Equal((new Color(0.5f, 0f, 0.5f), 3, CombineIDEnum.None), (cup.LiquidColor, cup.AllAmount, cup.CombineID));
    }

    [Fact]
    public void A_source_hands_out_each_of_its_colours_and_keeps_its_own()
    {
        using var game = new TestGame();
        var source = new Liquid { LiquidColor = Red, ExtraColors = [Blue, Color.White], ClearAmount = 1 };
        // Fifty cups give each of the three colours, red, blue and white, ample chance to turn up.
        // The source must still be red afterwards, so handing out a colour may not change it.
        var poured = Enumerable.Range(0, 50).Select(_ => new Liquid()).ToList();
        poured.ForEach(cup => cup.Add(source));
        Assert.Equal((3, Red), (poured.DistinctBy(cup => cup.LiquidColor).Count(), source.LiquidColor));
    }

    /// <summary>
    /// The jug is held to the right of the cup at 12, or mirrored to its left. The mirrored tilt of
    /// 315 degrees is the same 45 degrees turned the other way.
    /// </summary>
    [Theory]
    [InlineData(false, 12.8f, 45f)]
    [InlineData(true, 11.2f, 315f)]
    public void A_jug_pours_when_it_has_been_tilted_over_a_cup_without_a_break(bool isMirrored, float x, float angle)
    {
        using var home = new Household("", Kitchen);
        var jug = Thing("Jug");
        home.Do($"down 1 'Jug'; move 1 world {x} -2 0.3");
        if (isMirrored) MirrorInHand(Thing("Jug"));
        // The jug is over the cup twice for 0.3 seconds with a lift between. The cup must still be
        // empty, so the two stays do not add up.
        home.Do($"move 1 world {x} -4.5 0.05; wait 0.3; move 1 world {x} -2 0.05; move 1 world {x} -4.5 0.05; wait 0.3");
        Assert.False(Holder("Cup").Filled);

        // The jug stays where it is, and from the second arrival the unbroken time is now enough.
        home.Play.WaitUntil("the cup is filled", () => Holder("Cup").Filled, seconds: 0.5f);
        Assert.Equal(angle, jug.ScaleComponent.ScaleTransform!.Angle, 0.5f);
        Assert.Equal((false, Red), (jug.LiquidHolder.Filled, Holder("Cup").LiquidComponent.LiquidColor));

        home.Do("wait 0.3");
        Assert.Equal(angle, jug.ScaleComponent.ScaleTransform.Angle, 0.5f); // Still, while the stream runs.

        home.Do("up 1; wait 1");
        // The angle may come to rest just below 360 as well as at 0, so the shortest difference is
        // compared instead of the raw value.
        Assert.Equal(0f, Maths.DeltaAngle(0f, jug.ScaleComponent.ScaleTransform.Angle), 0.01f);
    }

    [Fact]
    public void A_jug_that_is_let_go_over_the_cup_it_has_filled_stands_beside_it()
    {
        using var home = new Household("", Kitchen);
        // The jug is released right above the cup, where it would otherwise land on top of it.
        home.Do("down 1 'Jug'; move 1 'Cup'; wait 2; up 1; expect 'Cup' state Filled true; expect everything rests");
        home.Do("expect 'Jug' not on 'Cup'; expect 'Jug' on 'Floor'");
    }

    [Fact]
    public void A_dragged_character_pours_from_its_hand()
    {
        using var home = new Household(Person("Mina", 20f), Kitchen);
        home.Do("drag 'Milk' 'Mina/LeftHand'; wait 0.5; down 1 'Mina'; move 1 world 16 -3 0.3");
        // Which way the milk faces depends on the hand, and each facing has its own pouring area.
        var spout = Thing("Milk").ScaleComponent.Mirrored ? Holder("Milk").PouringAreaMirrored : Holder("Milk").PouringArea;
        // The cup is brought to the spout instead of the spout to the cup: its position is set 0.7
        // below the centre of the pouring area.
        Thing("Cup").Node.Position2D = spout!.GetWorldCenter() - new Vector2(0f, 0.7f);
        home.Do("expect 'Cup' state Filled true; expect 'Milk' state Filled true");
    }

    [Fact]
    public void A_held_cup_runs_a_tap_for_a_moment_but_a_tapped_one_stays_on()
    {
        using var home = new Household("", Kitchen);
        const string holdUnder = "down 1 'Cup'; move 1 world 6.15 -1.6 0.3; move 1 world 12 -5 0.1; up 1";
        home.Do($"{holdUnder}; expect 'Cup' state Filled true");
        // The cup has already been taken away, so the tap is still running on its own for a
        // moment.
        Assert.True(home.Play.Get<LiquidSource>("Tap").IsTurnedOn);

        // A run started by a held cup does not survive the restart. The tap that follows switches
        // it on for good, which the second restart must keep.
        home.Do("restart; goto 'House'; expect 'Sink/Tap' state IsTurnedOn false; tap 'Sink/Tap'; restart; goto 'House'");
        // Holding a cup under a tap that was switched on by hand must not turn it off afterwards.
        home.Do($"{holdUnder}; wait 2; expect 'Sink/Tap' state IsTurnedOn true");
    }

    [Fact]
    public void A_tap_that_is_switched_on_fills_the_cup_that_stands_below_but_not_at_every_visit()
    {
        using var home = new Household("", Kitchen);
        // The cup is put below the tap through the tree and its position, without a drag, and a
        // tap that is off must leave it empty.
        Thing("Cup").AttachTo(home.Play.Find("Sink/Body/Top"));
        Thing("Cup").Node.Position2D = new(6.15f, -1.7f);
        home.Do("wait 1; expect 'Cup' state Filled false; tap 'Sink/Tap'; expect 'Cup' state Filled true");

        Holder("Cup").LiquidComponent.Add(Holder("Jug").LiquidComponent);
        home.Do("restart; goto 'House'; wait 1; expect 'Sink/Tap' state IsTurnedOn true");
        // The jug's one measure brought the amount to 2. It must still be 2 although the tap is
        // running above the cup when the scene loads.
        Assert.Equal(2, Holder("Cup").LiquidComponent.AllAmount);
    }

    [Fact]
    public void A_potion_reacts_after_its_boil_time_however_often_it_is_heated_and_never_once_taken_off()
    {
        using var home = new Household("", Kitchen);
        home.Do("drag 'Potion' 'Stove/Top'; wait 1");
        var (hob, potion) = (home.Play.Get<WorldSurface>("Stove/Body/Top"), Holder("Potion"));
        hob.TurnOnCooking(true);
        home.Play.Step(60);
        // Turning on a hob that is already on, halfway through, must do no harm.
        hob.TurnOnCooking(true);
        home.Play.Step(60);
        hob.TurnOnCooking(false);
        home.Play.Step(200);
        // After 120 steps of heat and 200 without, the potion is still full and quiet: heat that
        // stops too early leads to nothing later.
        Assert.Equal((true, false), (potion.Filled, potion.LiquidComponent.IsReacting));

        // Counts inactive nodes too, so that anything the reaction adds and leaves behind shows up
        // in the last assertion.
        var nodes = Thing("Potion").Node.Walk(includeInactive: true).Count();
        hob.TurnOnCooking(true);
        // The 120 steps heated before do not count. After 133 new steps the potion only boils with
        // its sound, and by 137 it reacts.
        home.Play.Step(133);
        Assert.Equal((false, true), (potion.LiquidComponent.IsReacting, hob.OnLiquidHolderSound.IsPlaying));
        home.Play.Step(4);
        Assert.True(potion.LiquidComponent.IsReacting);
        // A liquid that is reacting is refused by another vessel.
        Assert.False(Holder("Cup").AddLiquid(potion.LiquidComponent));

        home.Play.Step(200);
        Assert.Equal((false, false), (potion.Filled, hob.OnLiquidHolderSound.IsPlaying));
        Assert.Equal(nodes, Thing("Potion").Node.Walk(includeInactive: true).Count());
    }

    [Fact]
    public void A_potion_that_boiled_away_is_full_at_the_next_visit_but_what_was_poured_into_it_stays()
    {
        using var home = new Household("", Kitchen);
        home.Do("tap 'Stove/Knobs'; drag 'Potion' 'Stove/Top'; expect 'Potion' state Filled false");
        // The potion is full again and stays full on the stove for four seconds. It is then lifted
        // off and put back before it boils away a second time.
        home.Do("restart; goto 'House'; wait 4; expect 'Potion' state Filled true; expect 'Potion' on 'Stove'");
        home.Do("drag 'Potion' world 8 -5.5; drag 'Potion' 'Stove/Top'; expect 'Potion' state Filled false");

        Holder("Potion").AddLiquid(Holder("Jug").LiquidComponent);
        home.Do("drag 'Potion' world 8 -5.5; restart; goto 'House'");
        // Red is the jug's colour, so the refill at a new visit did not replace what had been
        // poured in.
        Assert.Equal(Red, Holder("Potion").LiquidComponent.LiquidColor);
    }

    [Fact]
    public void A_pour_ends_a_reaction_and_the_new_liquid_boils_in_its_turn()
    {
        using var home = new Household("", Kitchen);
        home.Do("tap 'Stove/Knobs'; drag 'Potion' 'Stove/Top'; expect 'Potion' state IsReacting true");
        var potion = Holder("Potion");
        potion.AddLiquid(Holder("Jug").LiquidComponent);
        home.Play.Step(120);
        var liquid = potion.LiquidComponent;
        // The jug's liquid replaces the potion instead of mixing with it: the amount is 1, not 3 +
        // 1, and the colour is pure red.
        Assert.Equal((Red, 1, false), (liquid.LiquidColor, liquid.AllAmount, liquid.ContainsScience));
        // The new liquid is still on the hot hob, so it boils away as well.
        home.Do("expect 'Potion' state Filled false");
    }

    [Theory]
    [InlineData("Juice", -0.4f, 0f)]
    [InlineData("Juice", 0.4f, 0f)]
    [InlineData("Juice", 0f, -0.7f)] // Only the rim reaches the lips.
    [InlineData("Jug", 0f, 0f)]
    [InlineData("Bowl", 0f, 0f)] // Cherries lie in it, so it cannot be tilted.
    public void A_mouth_drinks_from_any_part_of_a_vessel(string vessel, float x, float y)
    {
        using var home = new Household("", Kitchen + """
            Juice: { is: Juice, at: [20, -5.5] }
            Bowl: {
              is: "Blue bowl", at: [16, -5.5]
              Item: { LiquidHolder: { LiquidComponent: { LiquidColor: "#FF0000", ClearAmount: 1 } } }
              children: { Body: { children: { Top: { children: { Cherries: { is: Cherries } } } } } }
            }
            """);
        var lips = home.Play.Get<CollisionArea>("Lips");
        lips.Node.Position2D = new(10.5f, 0f);
        var drinker = new Drinker(lips);
        // The test's own drinker is registered so that the vessels can find its mouth area; the
        // lips were moved to (10.5, 0) first.
        IDrinker.All.Add(drinker);
        // X and Y shift the vessel from the centre of the lips, so the cases bring its left,
        // right, upper or middle part to the mouth.
        home.Do(FormattableString.Invariant(
            $"down 1 '{vessel}'; move 1 world {10.5f + x} {y} 0.3; expect '{vessel}' state Filled false"));
        // Exactly one entry means that emptying the vessel reported one drink, not one for each
        // step at the mouth.
        Assert.Single(drinker.Drunk);
    }

    [Fact]
    public void A_cup_with_something_in_it_is_poured_out_too()
    {
        using var home = new Household("", Kitchen);
        home.Do("drag 'Jug' world 15 -5.5");
        var cherries = Game.Content.Template("Cherries").Instantiate().Need<Item>();
        // The cherries are attached to the cup's container directly, so the cup is occupied before
        // it is filled and lifted.
        cherries.AttachTo(Thing("Cup").MyContainers[0].Node);
        Holder("Cup").AddLiquid(Holder("Jug").LiquidComponent);
        // The jug has to be empty, or its being filled at the end would prove nothing.
        Holder("Jug").Empty();
        home.Do("down 1 'Cup'; move 1 world 15.6 -3.8 0.5; expect 'Jug' state Filled true; expect 'Cup' state Filled false");
    }

    [Theory]
    [InlineData("Pip")]
    [InlineData("Mina")]
    [InlineData("Bruno")]
    public void Who_is_carried_about_spares_the_cup_in_its_hand(string name)
    {
        using var home = new Household(Person(name, 10f), Kitchen + """Juice: { is: Juice, at: [20, -5.5] }""");
        var carry = $"down 1 '{name}'; move 1 0.5 0.5 0.5; move 1 0.6 0.4 3; up 1";
        home.Do($"drag 'Juice' '{name}'; {carry}; expect 'Juice' state Filled true");
        // The same carrying is tried twice: with the juice given to the character as a whole, then
        // with it put into the left hand.
        home.Do($"drag 'Juice' world 20 -5; drag 'Juice' '{name}/LeftHand'; {carry}; expect 'Juice' state Filled true");
    }

    [Fact]
    public void A_jar_keeps_its_water_while_it_holds_a_creature_also_after_a_restart()
    {
        using var home = new Household("", """Jar: { is: "Fishing jar", at: [10, -5] }""");
        var water = new Liquid { LiquidColor = Blue, ClearAmount = 1 };
        Holder("Jar").FillAndFish(water, [Game.Content.Template("Duck")]);
        home.Do("wait 0.1; restart; goto 'House'; expect 'Duck' exists");
        Holder("Jar").Empty();
        // The duck is still in the jar after the restart, so Empty must leave the water where it
        // is.
        Assert.True(Holder("Jar").Filled);

        // Called on a jar that already holds a creature, the same method empties it: duck and
        // water both go.
        Holder("Jar").FillAndFish(water, [Game.Content.Template("Duck")]);
        home.Do("expect 'Duck' missing; expect 'Jar' state Filled false");
    }

    static void MirrorInHand(Item item)
    {
        item.Drag.MirrorInDragDirection = Draggable.MirrorDirection.OnMoveLeft; // Or the drag turns it back.
        item.ScaleComponent.Mirror(true);
    }

    /// <summary>
    /// Stands in for a mouth without a character, and notes the colour of each drink in order.
    /// </summary>
    sealed record Drinker(CollisionArea MouthArea) : IDrinker
    {
        public List<Color> Drunk { get; } = [];

        public void ReactToDrinking(Liquid liquid) => Drunk.Add(liquid.LiquidColor);
    }
}
