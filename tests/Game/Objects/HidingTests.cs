/*
 * Checks where things come to rest after they are let go, and which of them is drawn in front,
 * where the smaller Z is nearer the viewer. Apart from the last test, a scene is built from text,
 * things are dropped or dragged in it, and the outcome is read from Node.Z and Node.Y or from
 * Drawn.ShareInView, the share of a drawing left uncovered. Room is driven by direct Drop calls,
 * while Household runs a script whose expect steps check as well. The last test lets random play
 * run in a whole place and asks CanBeReached about what is left.
 */
namespace Quarn.Tests;

/// <summary>What is let go behind something bigger must come out in front of it.</summary>
public sealed class HidingTests
{
    /// <summary>
    /// The blank line at the end leaves a line break after the sofa, so that tests can append an
    /// entry of their own with a plus.
    /// </summary>
    const string Furnished = """
        Brick: { is: Brick, at: [-20, -5] }
        Rug: { is: "Pink rug", at: [10, -5.5] }
        Sofa: { is: "Big sofa", at: [-10, -5] }

        """;

    /// <summary>
    /// The first pair of numbers is where the sofa is dropped, the second where the brick is. In
    /// the first row the sofa stands at y -5 and the brick is let go at y 3, well behind it.
    /// </summary>
    [Theory]
    [InlineData("on the floor", 0f, -5f, 0f, 3f)]
    [InlineData("at the back edge", 0f, 3f, 0f, 3f)]
    [InlineData("at the front edge", 0f, -9f, 0f, -9f)]
    [InlineData("at the end of the place", 40f, -5f, 40f, -4.5f)]
    [InlineData("on a rug", 10f, -5.3f, 10f, -5f)]
    [InlineData("on a rug, from the floor behind it", 10f, -5.3f, 10f, -4.4f)]
    public void A_thing_comes_out_in_front_of_a_sofa(string where, float sofaX, float sofaY, float x, float y)
    {
        using var room = new Room(Furnished);
        // The sofa has to be in place before the brick falls, since it is what the brick must find
        // in its way.
        var (sofa, brick) = (room.Drop("Sofa", sofaX, sofaY), room["Brick"]);
        brick.WorldCollisionDetector.ModifyLayermask(false, false, LayerFlags.Chair);

        room.Drop("Brick", x, y);

        // The brick ends level with the sofa to within 0.01 and still has the smaller Z, so the
        // order of the two cannot come from Y alone.
        Assert.True(brick.Node.Z < sofa.Node.Z, where);
        Assert.Equal(sofa.Node.Y, brick.Node.Y, 0.01f);
    }

    [Fact]
    public void It_goes_on_when_it_would_come_out_behind_the_next_thing()
    {
        // The trunk stands 0.6 before the sofa at the same x. A brick let go at -4.45 would come
        // out of hiding from the sofa at -5, but there the trunk would cover it, so it must go on
        // to -5.6.
        using var room = new Room(Furnished + """
            Trunk: { is: Brick, at: [-10, -5.6], CollisionArea: { BoxTestRect: [[-1, 0], [1, 1]] } }
            """);

        Assert.Equal(-5.6f, room.Drop("Brick", -10f, -4.45f).Node.Y, 0.01f);
    }

    [Theory]
    [InlineData("Big sofa")]
    [InlineData("Red chair")]
    public void What_is_let_go_on_a_sitter_with_full_hands_comes_out_at_their_feet(string seat)
    {
        // With two dollar signs only the doubled braces are filled in, and the single ones stay
        // part of the scene text.
        using var home = new Household(Household.Person("Mina", 3f), $$"""
            Seat: { is: "{{seat}}", at: [10, -4.3] }
            Left: { is: Teddy, at: [14, -5] }
            Right: { is: Teddy, at: [15, -5] }
            Ball: { is: Teddy, at: [16, -5] }
            """);
        // Two teddies fill both hands, so that the ball, which comes third, can be neither taken
        // nor left on the seat.
        home.Do("drag 'Mina' 'Seat'; expect 'Mina' on 'Seat'; drag 'Left' 'Mina'; drag 'Right' 'Mina'");
        home.Do("drag 'Ball' 'Mina'; expect everything rests; expect 'Ball' not on 'Seat'");

        Assert.True(Household.Thing("Ball").Node.Z < home["Mina"].Node.Z);
    }

    /// <summary>
    /// The place is spliced into the gnome's entry and the deed opens the script. In the first row
    /// the cat is put on the seat where the gnome already is, in the second the bag is laid just
    /// before the gnome on the floor.
    /// </summary>
    [Theory]
    [InlineData("under: \"/Toadstool/Body/Seat\"", "drag 'Cat' 'Toadstool'", "Cat")]
    [InlineData("at: [5, -4.6]", "drag 'Bag' world 5 -5.2", "Bag")]
    public void A_toy_comes_out_before_the_pet_or_sleeping_bag_that_covers_it(string place, string deed, string cover)
    {
        using var home = new Household("", $$"""
            Toadstool: { is: Toadstool, at: [9, -4.5] }
            Gnome: { is: Gnome, {{place}} }
            Cat: { is: Cat, at: [14, -5] }
            Bag: { is: "Starry sleeping bag", at: [17, -4.4] }
            """);
        home.Do($"{deed}; expect everything rests; wait 1");

        // Both shares are needed: the toy must come out, but not by burying the thing that covered
        // it.
        Assert.InRange(Drawn.ShareInView(Things.Find("Gnome")), 0.6f, 1f);
        Assert.InRange(Drawn.ShareInView(Things.Find(cover)), 0.6f, 1f);
    }

    [Fact]
    public void A_rug_stays_under_a_sleeping_bag_and_its_toys_come_out()
    {
        using var home = new Household("", """
            Rug: { is: "Blue rug", at: [5, -5.1] }
            Gnome: { is: Gnome, under: "/Rug/Body/Pile" }
            Bag: { is: "Starry sleeping bag", at: [14, -4.4] }
            """);
        // The bag lands only 0.2 beside the middle of the rug. The last step demands that the rug
        // has not moved, so it is the gnome alone that has to give way.
        home.Do("drag 'Bag' world 5.2 -5; expect everything rests; wait 1; expect 'Rug' at 5 -5.1");

        Assert.InRange(Drawn.ShareInView(Things.Find("Gnome")), 0.6f, 1f);
    }

    [Theory]
    [InlineData("Toy box", 8.3f, -6.3f, -5.7f)] // Below the floor.
    [InlineData("Big sofa", 12.5f, -5.2f, -5.2f)]
    public void Furniture_that_only_its_end_is_over_a_rug_does_not_leap_onto_it(string furniture, float x, float y, float landsAt)
    {
        // The furniture is let go 1.7 left or 2.5 right of the rug's middle, so that only an end
        // of it reaches over the rug.
        using var home = new Household("", $$"""
            Rug: { is: "Pink rug", at: [10, -5.3] }
            Thing: { is: "{{furniture}}", at: [3, -5] }
            """);
        // The invariant format keeps a point in the decimals on machines whose culture writes a
        // comma, which the script could not be relied on to read.
        home.Do(FormattableString.Invariant(
            $"drag 'Thing' world {x} {y}; expect everything rests; expect 'Thing' at {x} {landsAt}"));
    }

    [Fact]
    public void A_cup_goes_onto_the_tray_before_the_spoon_in_a_babys_hand()
    {
        using var home = new Household(Household.Person("Pip", 10f), """
            "High chair": { is: "High chair", at: [10, -4.4] }
            Spoon: { is: Spoon, at: [14, -5] }
            Cup: { is: "Red cup", at: [15, -5] }
            """);
        // Pip must sit in the chair and hold the spoon before the cup comes, or the tray would
        // have no rival for it.
        home.Do("drag 'Pip' 'High chair/Seat'; drag 'Spoon' 'Pip'");
        home.Do("drag 'Cup' 'High chair/Tray'; expect 'Cup' on 'High chair/Tray'");
    }

    [Theory]
    [InlineData("Red chair", "Ball", "Teddy")]
    [InlineData("Wrapping table", "Pear", "Plum", "Teddy", "Ball")] // Wrapped, a pear is as large as a ball.
    public void Things_on_one_seat_or_wrapping_table_are_all_seen(string furniture, params string[] things)
    {
        using var home = new Household("", $$"""
            Furniture: { is: "{{furniture}}", at: [10, -4.3] }
            Ball: { is: "Beach ball", at: [4, -5] }
            Teddy: { is: Teddy, at: [5, -5] }
            Pear: { is: Pear, at: [6, -5] }
            Plum: { is: Pear, at: [7, -5] }
            """);
        // All are let go at the very same spot, one after the other, so they would cover each
        // other if nothing moved them apart.
        foreach (var thing in things) home.Do($"drag '{thing}' world 10 -2; wait 1.5");

        // A thing held by another item, as a wrapped one is, is measured by its holder's drawing.
        // Where the holder is no Item, the cast gives null and the thing itself is measured.
        foreach (var thing in things.Select(Household.Thing))
            Assert.InRange(Drawn.ShareInView((thing.Holder as Item ?? thing).Node), 0.35f, 1f);
    }

    [Theory]
    [InlineData("a screen over its table", "Red chair", """Hider: { is: Ultrasound, at: [7.4, -4] }""")]
    [InlineData("what fills a tray on a table", "Beach ball", """
        Table: { is: "Kitchen table", at: [10, -4.3] }
        Tray: { is: "Green lunch tray", under: "/Table/Body/Top" }
        Hider: { is: Milk, under: "/Tray/Body/Top", at: [-0.4, 0] }
        Milk: { is: Milk, under: "/Tray/Body/Top", at: [0.4, 0] }
        """)]
    public void Nothing_is_lost_behind(string what, string thing, string furniture)
    {
        // Each row's furniture must contain an entry named Hider, as the thing and the hider are
        // both looked up by name at the end.
        using var home = new Household("", $$"""
            {{furniture}}
            Thing: { is: "{{thing}}", at: [3, -5] }
            """);
        home.Do("drag 'Thing' world 10 -1.9; wait 2");

        Assert.True(Drawn.ShareInView(Things.Find("Thing")) > 0.5f, what);
        Assert.True(Drawn.ShareInView(Things.Find("Hider")) > 0.5f, what);
    }

    [Theory]
    [InlineData("Pink rug", -5.3f, -5.2f)]
    [InlineData("Pink rug", -4.3f, -5.6f)] // From behind.
    [InlineData("Pink rug", -5.3f, -5.7f)] // At the front of the floor.
    [InlineData("Bath mat", -5.3f, -5.7f)] // So shallow that no other rug comes to lie before it there.
    public void Toys_stay_in_sight_where_a_rug_is_spread_over_another(string old, float from, float y)
    {
        // The toys are children of the rugs and travel with them. With the new rug at x 10.2 its
        // toy is near 10.4, while the old one is near 9.3.
        using var home = new Household("", FormattableString.Invariant($$"""
            Old: { is: "{{old}}", at: [10, {{y}}] }
            "Old toy": { is: "Blue block", under: "/Old/Body/Pile", at: [-0.7, 0.1] }
            New: { is: "Pink rug", at: [3, -5.2] }
            "New toy": { is: "Red block", under: "/New/Body/Pile", at: [0.2, 0.1] }
            """));
        home.Do(FormattableString.Invariant($"drag 'New' world 10.2 {from}; wait 1.5"));

        // One line demands two outcomes: over the pink rug the new one must lie in front, over the
        // bath mat it must not.
        Assert.Equal(old == "Pink rug", Things.Find("New").Z < Things.Find("Old").Z);
        Assert.All(["Old toy", "New toy"], toy => Assert.True(Drawn.ShareInView(Things.Find(toy)) > 0.7f, toy));
    }

    [Theory]
    [InlineData(-0.5f)]
    [InlineData(0f)] // In the gap.
    public void Fixed_things_hide_together_what_is_wider_than_each(float x)
    {
        using var room = new Room("""
            Left: { is: Brick, movable: false, at: [-0.55, -5] }
            Right: { is: Brick, movable: false, at: [0.55, -5] }
            Tray: { is: "Wooden tray", at: [9, -5] }
            """);

        // The bricks stand 0.55 to either side of x 0. A tray dropped there is covered only in
        // part by each, so it comes forward to their line at -5 only if their covers are counted
        // together.
        Assert.Equal(-5f, room.Drop("Tray", x, 3f).Node.Y, 0.01f);
    }

    [Theory]
    [InlineData("the rug itself", """is: Rug, drawing: "Home/sandpit", width: 6, depth: 1.25, at: [0, -5.45]""")]
    [InlineData("its load", "is: Brick, at: [1.5, -4.8]")]
    public void A_rug_comes_out_in_front_of_a_fixed_thing_that_would_bury(string what, string fixture)
    {
        using var room = new Room(Furnished + $$"""Fixture: { {{fixture}}, movable: false }""");
        // The brick is laid 1.5 right of the rug's middle at x 10. When the rug is dropped at x 0
        // with its load, the brick comes to x 1.5, just where the fixture stands.
        if (what == "its load") room.Drop("Brick", 11.5f, -5.3f);

        Assert.True(room.Drop("Rug", 0f, 3f).Node.Z < room["Fixture"].Node.Z, what);
    }

    [Theory]
    [InlineData("Egg", "Teddy")]
    [InlineData("Teddy", "Egg")]
    public void On_a_table_the_smaller_thing_stands_in_front(string first, string second)
    {
        using var room = WithTable();
        // Both go to the same spot, and the rows swap their order, so size must decide and not
        // which came last.
        room.Drop(first, 0f, 3f);
        room.Drop(second, 0f, 3f);

        Assert.True(room["Egg"].Node.Z < room["Teddy"].Node.Z);
    }

    [Fact]
    public void Of_two_alike_on_a_table_the_newer_stands_in_front_and_a_little_beside()
    {
        using var room = WithTable();
        var old = room.Drop("Egg", 0f, 3f).Node;
        var newer = room.Drop("Other egg", 0f, 3f).Node;

        // The share proves that the newer egg moved aside, and the tolerance of 0.8 that it did
        // not go far.
        Assert.True(newer.Z < old.Z);
        Assert.True(Drawn.ShareInView(old) > 0.3f);
        Assert.Equal(old.X, newer.X, 0.8f);
    }

    [Theory]
    [InlineData("at: [10, -5]", "at: [10.2, -5]")]
    [InlineData("under: \"/Table/Body/Top\"", "under: \"/Table/Body/Top\", at: [0.2, 0]")]
    public void What_is_lifted_and_hardly_moved_stays_before_and_behind_the_same_things(string place, string beside)
    {
        using var home = new Household("", $$"""
            Table: { is: "Kitchen table", at: [4, -4.3] }
            Teddy: { is: Teddy, {{place}} }
            Bunny: { is: Bunny, {{beside}} }
            """);
        var (teddy, bunny) = (Things.Find("Teddy"), Things.Find("Bunny"));
        // Which of the two is in front is not laid down here. The order found at the start is what
        // each lift must keep.
        var isTeddyInFront = teddy.Z < bunny.Z;

        // The teddy is lifted again after the bunny, so that a lift is also tried once both have
        // been let go by hand.
        foreach (var thing in new[] { teddy, bunny, teddy })
        {
            // The foot is read anew each round because earlier lifts may have shifted it. The step
            // of 0.05 is small beside the 0.2 between the two.
            var foot = Things.FootOf(thing) + new Vector2(0.05f);
            home.Do(FormattableString.Invariant(
                $"down 1 '{thing.Name}'; wait 0.5; move 1 world {foot.X} {foot.Y}; up 1; wait 1"));
            Assert.Equal(isTeddyInFront, teddy.Z < bunny.Z);
        }
    }

    [Fact]
    public void What_is_put_back_is_not_lost_behind_what_another_finger_has_put_there()
    {
        using var home = new Household("", """
            Table: { is: "Kitchen table", at: [8, -4.3] }
            Pear: { is: Pear, under: "/Table/Body/Top" }
            Teddy: { is: Teddy, at: [4, -5] }
            """);
        // Finger 1 holds the pear up while the teddy is dropped on the table, so the pear returns
        // to a spot that was free when it left.
        home.Do("down 1 'Pear'; wait 0.5; drag 'Teddy' world 8 -1.8; wait 1; up 1; wait 1; expect 'Pear' on 'Table'");

        Assert.InRange(Drawn.ShareInView(Things.Find("Pear")), 0.7f, 1f);
    }

    [Fact]
    public void After_ten_minutes_of_small_children_all_things_rest_within_reach()
    {
        using var game = new TestGame();
        // The wait after the random play gives things still falling time to settle before the
        // check that all rest.
        game.Robot.Play("goto \"Yard\"\nmonkey 600\nwait 5\nexpect everything rests");

        // The pattern is also met when there is no Character among the parents, so only what
        // belongs to someone on the side walk is left out.
        var inPlace = Item.AllItemsInScene.Where(item => item.Node.GetInParents<Character>() is not { IsOnSideWalk: true });
        Assert.All(inPlace.Where(item => item.Drag.Enabled), item =>
            Assert.True(CanBeReached(item), $"{item.Node} is lost: {Whereabouts.Describe(item.Node)}"));
    }

    /// <summary>
    /// The loose things start 22 to 26 left of x 0, where the tests drop them, so they are out of
    /// the way until then.
    /// </summary>
    static Room WithTable() => new("""
        Table: { is: Ledge }
        Egg: { is: Egg, at: [-22, -5] }
        "Other egg": { is: Egg, at: [-24, -5] }
        Teddy: { is: Teddy, at: [-26, -5] }
        """);

    /// <summary>Some spot of it can be scrolled into view, and is behind nothing that cannot be moved aside.</summary>
    static bool CanBeReached(Item item)
    {
        var range = ScrollingBackground.GetInstance()!.Range;
        var place = new Rect(new(range.LeftMostTouchX, -6f), new(range.RightMostTouchX, 6f));
        var box = item.TouchParser!.CBArea!.WorldRect;
        // Only what cannot be dragged and has a smaller Z counts as a cover. The list is made
        // once, as up to nine spots are held against it.
        var covers = Item.AllItemsInScene.Where(other => !other.Drag.Enabled && other.Node.Z < item.Node.Z).ToList();
        float[] shares = [0.1f, 0.5f, 0.9f];

        // The shares give a grid of three by three spots inside the box. For a box 2 wide that
        // starts at x 4 they lie at x 4.2, 5 and 5.8. One spot within the place and under no cover
        // is enough.
        return shares.SelectMany(x => shares.Select(y => box.Min + box.Size * new Vector2(x, y)))
            .Any(spot => place.Contains(spot) && !covers.Exists(cover => cover.TouchParser!.CBArea!.Contains(spot)));
    }
}
