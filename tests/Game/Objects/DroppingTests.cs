/*
 * Checks where a thing comes to rest, what then holds it and how it moves on the way. The tests
 * build a Room from scene text and use Drop, which returns the thing once it lies still, or LetGo,
 * which returns while it is falling, so that Settle or a wait must follow before the result is
 * read. A thing on a top or board has that surface as its parent, and one on the floor has none.
 * In these rooms a resting foot on the floor lies between -4.2 at the back and -5.7 at the front.
 */
namespace Quarn.Tests;

public sealed class DroppingTests
{
    /// <summary>
    /// The line break at the end lets further scene text follow directly. At x = -20 the brick is
    /// well away from what stands around the origin.
    /// </summary>
    const string Brick = "Brick: { is: Brick, at: [-20, -5] }\n";
    const string Table = "Table: { is: Ledge, at: [0, 0] }";
    const string Box = """Box: { is: "Cardboard box", at: [31, -5] }""";

    // A floor that is 2 high on the left of x = 0 and 1 high on its right.
    const string Step = """
        Step: { at: [0, 0, 200], WorldSurface: { DepthSorting: { SortingType: None } }
          PolygonCollider: { Points: [[-5, -1], [-5, 2], [0, 2], [0, 1], [5, 1], [5, -1]] } }
        """;

    /// <summary>
    /// This covers x from -0.2 to 0.2 with its foot at -5. A brick let go at x = 0 would be hidden
    /// behind it and so ends at -5.001, just before that foot, while one at x = 1 is clear of it
    /// and stays on the table.
    /// </summary>
    const string Screen = """
        Screen: { CollisionArea: { BoxTestRect: [[-0.2, -5], [0.2, 1]] }
          SceneObject: { Blocker: { BlockerArea: "." }, DepthSorting: { SortingType: Base } } }
        """;

    /// <summary>
    /// The numbers are the point of letting go and then the expected resting place. The table's top
    /// is at 0: a brick at 2.4 is drawn in to 1.45, but at 2.6 it misses. A foot 0.2 inside the top
    /// stays as it is, one 0.8 inside is raised to -0.3, and one 1.2 below falls to the floor.
    /// Points outside the place are brought back to its nearest end.
    /// </summary>
    [Theory]
    [InlineData("from above", Table, 1f, 4f, 1f, 0f)]
    [InlineData("barely over the edge", Table, 2.4f, 4f, 1.45f, 0f)]
    [InlineData("past the edge", Table, 2.6f, 4f, 2.6f, -4.2f)]
    [InlineData("foot inside the top", Table, 0f, -0.2f, 0f, -0.2f)]
    [InlineData("middle inside the top", Table, 0f, -0.8f, 0f, -0.3f)]
    [InlineData("below the top", Table, 0f, -1.2f, 0f, -4.2f)]
    [InlineData("too narrow", "Table: { is: Ledge, width: 0.9 }", 0f, 4f, 0f, -4.2f)]
    [InlineData("too tall", "Table: { is: Ledge, WorldSurface: { SurfaceCollider: { Headroom: 0.9 } } }", 0f, 4f, 0f, -4.2f)]
    [InlineData("only for people", "Table: { is: Ledge, type: CharacterFloor }", 0f, 4f, 0f, -4.2f)]
    [InlineData("no items", "Table: { is: Ledge, WorldSurface: { AllowItems: false } }", 0f, 4f, 0f, -4.2f)]
    [InlineData("wants a tag", "Table: { is: Ledge, AcceptableTagsBehaviour: { AcceptableTags: [Paper] } }", 0f, 4f, 0f, -4.2f)]
    [InlineData("below the floor", Table, 0f, -9f, 0f, -5.7f)]
    [InlineData("left of the place", "", -40f, 0f, -26.575f, -4.2f)]
    [InlineData("right of and below the place", "", 40f, -20f, 26.575f, -5.7f)]
    [InlineData("outside, over a box that is too far down", Box, 31f, 9f, 28.825f, -4.2f)]
    [InlineData("over a step", Step, 0.2f, 4f, 0.2f, 1f)]
    [InlineData("half inside a step", Step, 0.2f, 1.5f, 0.2f, 1f)]
    [InlineData("behind scenery", Table + "\n" + Screen, 0f, 4f, 0f, -5.001f)]
    [InlineData("beside scenery", Table + "\n" + Screen, 1f, 4f, 1f, 0f)]
    [InlineData("on a tilted top", "Table: { is: Ledge, angle: 10 }", 1f, 4f, 1f, 0.088f)]
    public void A_thing_lands_where_a_child_expects(string what, string scene, float x, float y, float landsX, float landsY)
    {
        using var room = new Room(Brick + scene);

        // The case's name is compared along with the place, so that a failure says which case it
        // was.
        Assert.Equal((what, new Vector2(landsX, landsY)), (what, room.Drop("Brick", x, y).Node.Position2D.Rounded));
    }

    [Theory]
    [InlineData(3f, 0f)]
    [InlineData(-0.2f, -0.2f)]
    [InlineData(-3f, -0.6f)]
    public void What_is_sent_to_a_top_lands_on_it_whatever_the_point(float height, float landsAt)
    {
        using var room = new Room(Brick + Table);
        var brick = room["Brick"];
        brick.Node.Position2D = new(1f, 4f);
        // Here the collider is given and not searched for. A point above the top lands on its edge
        // at 0, one slightly inside is kept, and one 3 below is raised to about -0.6, although a
        // brick dropped that low would miss the table.
        brick.MoveToCollider(new(1f, height), room.Play.Get<WorldSurface>("Table").SurfaceCollider);
        room.Settle(brick);

        Assert.Equal(landsAt, brick.Node.Y, 0.1f);
    }

    [Fact]
    public void A_low_top_that_is_too_short_for_a_lying_book_leaves_it_to_the_floor()
    {
        using var room = new Room("""
            Book: { is: "Green story", at: [-20, -5] }
            Stool: { is: Ledge, width: 0.5, at: [0, -5], WorldSurface: { SurfaceCollider: { Reach: 0.4 } } }
            """);

        // The stool's top is at -5, lower than the back of the floor at -4.2, so a book resting at
        // -4.2 has been left to the floor.
        Assert.Equal(-4.2f, room.Drop("Book", 0.4f, 3f).Footprint.Min.Y, 0.01f);
    }

    [Fact]
    public void A_rug_does_not_hang_from_a_loft()
    {
        using var room = new Room("""
            Rug: { is: "Blue rug", at: [-20, -5] }
            Loft: { is: Table, drawing: "Playset/block-red", height: 4, width: 6, at: [0, -4.2]
              children: { Body: { children: { Top: { type: Normal } } } } }
            """);

        // The rug is let go above the loft, so having no parent means that it passed the top and
        // went to the floor.
        Assert.Null(room.Drop("Rug", 0f, 3f).Node.Parent);
    }

    [Fact]
    public void A_book_lies_within_a_mirrored_top()
    {
        using var room = new Room("""
            Book: { is: "Green story", at: [-20, -5] }
            Table: { is: Ledge, scale: [-1, 1] }
            """);

        // The book has to be drawn in from the edge. In a mirrored table a correction to the wrong
        // side would push it out beyond 2, and one that is too large would bring it below 1.
        Assert.InRange(room.Drop("Book", 1.9f, 3f).Footprint.Max.X, 1f, 2f);
    }

    [Fact]
    public void What_would_show_above_a_cupboard_door_with_its_load_goes_to_a_lower_board()
    {
        // Door: null takes the door out of the template, so that it is not in the way of the
        // drops.
        using var room = new Room("""
            Wardrobe: { is: Wardrobe, at: [0, -4.2], children: { Body: { children: { Door: null } } } }
            Tray: { is: "Wooden tray", at: [-20, -5] }
            Brick: { is: Brick, at: [-25, -5] }
            """);
        Assert.Equal("Third board", room.Drop("Tray", 0f, -0.6f).Node.Parent?.Name);

        // The tray goes back to the floor first, so that the brick can fall onto it. The same drop
        // then ends one board lower, because the load counts toward the height.
        room.Drop("Tray", -20f, -5f);
        room.Drop("Brick", -20f, 0f);

        Assert.Equal("Second board", room.Drop("Tray", 0f, -0.6f).Node.Parent?.Name);
    }

    [Fact]
    public void A_chair_does_not_fit_between_two_boards_but_a_cup_does()
    {
        using var room = new Room("""
            Rack: { is: "Cup rack", at: [0, 0] }
            Cup: { is: "Red cup", at: [-20, -5] }
            Chair: { is: "Green chair", at: [-25, -5] }
            """);

        // Both are let go at the same point, so the difference lies in the things themselves.
        Assert.Equal("Board", room.Drop("Cup", 0f, 0.5f).Node.Parent?.Name);
        Assert.Null(room.Drop("Chair", 0f, 0.5f).Node.Parent);
    }

    [Theory]
    [InlineData("Long shelf", "Green chair", null)]
    [InlineData("Long shelf", "Kitchen table", null)]
    [InlineData("Kitchen table", "Green chair", "Top")]
    public void Chairs_and_tables_stay_off_wall_shelves(string furniture, string thing, string? place)
    {
        using var room = new Room($$"""
            Furniture: { is: "{{furniture}}", at: [0, -1] }
            Thing: { is: "{{thing}}", at: [-20, -5] }
            """);

        Assert.Equal(place, room.Drop("Thing", 0f, 2f).Node.Parent?.Name);
    }

    [Fact]
    public void Of_two_tops_at_one_height_the_nearer_is_chosen()
    {
        using var room = new Room(Brick + """
            Far: { is: Ledge }
            Near: { is: Ledge, CollisionArea: { BoxTestRect: [[0, -1], [0.1, 0]] } }
            """);

        // Both tops are at the same height and place, so neither height nor distance to the brick
        // can decide.
        Assert.Equal("Near", room.Drop("Brick", 0f, 3f).Node.Parent?.Name);
    }

    [Fact]
    public void A_rug_takes_over_what_it_covers_but_not_the_rug_that_carries_it()
    {
        using var room = new Room(Brick + """
            Rug: { is: "Pink rug", at: [0, -5.5] }
            Mat: { is: "Blue rug", under: "/Rug/Body/Pile", at: [0, 0.1] }
            Fleece: { is: Fleece, at: [-25, -5.5] }
            """);
        room.Drop("Brick", 0f, -5f);

        // The fleece covers the brick on the mat. It must become the brick's holder while it lies
        // on the mat itself; taking over the mat as well would make the two carry each other.
        var fleece = room.Drop("Fleece", 0f, -5.3f);

        Assert.Equal("Mat", fleece.Holder?.GetBaseObject()?.Node.Name);
        Assert.Equal("Fleece", room["Brick"].Holder?.GetBaseObject()?.Node.Name);
    }

    [Fact]
    public void A_landing_is_told_once()
    {
        using var room = new Room(Brick + """Table: { is: Ledge, WorldSurface: { OnHitSurfaceSound: boing } }""");
        var landings = 0;
        // The listener is added before the drop and counts through the hop that follows the first
        // contact, which must not be told as a second landing.
        room["Brick"].OnObjectLandedOnSurface += _ => landings++;

        room.Drop("Brick", 0f, 3f);

        Assert.Equal(1, landings);
    }

    [Fact]
    public void Nothing_lands_on_itself_or_on_its_own_load()
    {
        using var room = new Room("""
            Rug: { is: "Blue rug", at: [0, -5.5] }
            Mat: { is: "Pink rug", under: "/Rug/Body/Pile", at: [0, 0.1] }
            """);

        // Both the rug and the mat that travels on it are right under the falling rug, and neither
        // may be chosen as its goal.
        Assert.Null(room.Drop("Rug", 3f, -5.5f).Node.Parent);
    }

    [Fact]
    public void A_thing_that_another_child_holds_hides_nothing()
    {
        using var room = new Room(Brick + """Sofa: { is: "Big sofa", at: [0, -5] }""");
        // There is no Up, so the sofa stays in the first finger's hand during the drop. The brick
        // may then lie at the back of the floor, where a standing sofa would cover it.
        room.Down(0f, -4f);
        room.Move(0f, -5.3f);

        Assert.Equal(-4.2f, room.Drop("Brick", 0f, 3f).Node.Y, 0.001f);
    }

    /// <summary>
    /// The speed is that of the impact and the hop its height above the table. The two middle cases
    /// expect the same result whether the tags are both on the table or shared between brick and
    /// table, so both sides count together. NoBounceSurface leaves the speed alone and takes away
    /// the hop.
    /// </summary>
    [Theory]
    [InlineData(60f, "", "", 50f, 1.375f)]
    [InlineData(0.1f, "", "", 3.92f, 0.25f)]
    [InlineData(3f, "", "Gravityx05, Gravityx02", 5.98f, 0.25f)]
    [InlineData(3f, "Gravityx05", "Gravityx02", 5.98f, 0.25f)]
    [InlineData(3f, "", "NoBounceSurface", 18.64f, 0f)]
    public void The_hop_grows_with_the_fall(float height, string own, string tags, float speed, float hop)
    {
        using var room = new Room($$"""
            Brick: { is: Brick, at: [9, -5], TagBehaviour: { Tags: [{{own}}] } }
            Table: { is: Ledge, TagBehaviour: { Tags: [{{tags}}] } }
            """);
        var brick = room.LetGo("Brick", 0f, height);
        // MovingToSurface becomes null at the first contact, while Falling stays true until the
        // hop is over. Measuring from here leaves the height of the fall itself out of the highest
        // point.
        room.Play.WaitUntil("it has landed", () => brick.Fall.MovingToSurface is null);

        var highest = 0f;
        room.Play.WaitUntil("it lies still", () =>
        {
            highest = MathF.Max(highest, brick.Node.Y);
            return !brick.Falling;
        });

        Assert.Equal(speed, brick.Fall.Speed, 0.5f);
        Assert.Equal(hop, highest, 0.01f);
    }

    [Fact]
    public void A_fall_follows_a_table_that_is_moved_meanwhile()
    {
        using var room = new Room(Brick + Table);
        var brick = room.LetGo("Brick", 1f, 5f);
        room.Play.Step(5);
        // The goal moves with the table: 1 + 6 gives 7 across and 0 - 1 gives -1 in height. The
        // five steps before make sure that the fall has already begun.
        room.Play.Find("Table").Position2D = new(6f, -1f);
        room.Settle(brick);

        Assert.Equal(new(7f, -1f), brick.Node.Position2D.Rounded);
    }

    [Theory]
    [InlineData(-1.5f, 2f)]
    [InlineData(1f, 1f)]
    public void Only_the_upper_part_of_a_slide_slides(float x, float endsAt)
    {
        using var room = new Room(Brick + """
            Slide: { is: Ledge, CollisionArea#2: { BoxTestRect: [[-2, 0], [2, 3]] }
              MovementCurve: { Constraints: ".:CollisionArea#2", Threshold: 0.5 } }
            """);

        // The area reaches from -2 to 2. At -1.5 the brick is an eighth of the way across, before
        // the threshold of 0.5, and slides to the far end at 2; at 1 it is three quarters across
        // and stays.
        Assert.Equal(endsAt, room.Drop("Brick", x, 5f).Node.X, 0.001f);
    }

    [Fact]
    public void All_who_slide_at_once_stop_at_the_end()
    {
        string[] names = ["A", "B", "C", "D"];
        using var room = new Room(string.Concat(names.Select(name => $"{name}: {{ is: Brick, at: [-20, -5] }}\n")) + """
            Slide: { is: Ledge, CollisionArea#2: { BoxTestRect: [[-2, 0], [2, 3]] }
              MovementCurve: { Constraints: ".:CollisionArea#2" } }
            """);

        // ToList lets go of all four before the first is waited for. Without it they would be
        // released one by one and would not slide together.
        var sliders = names.Select(name => room.LetGo(name, -1.5f, 5f)).ToList();
        sliders.ForEach(room.Settle);

        Assert.All(sliders, slider => Assert.Equal(2f, slider.Node.X, 0.001f));
    }

    [Fact]
    public void A_throw_of_twice_the_usual_length_takes_twice_its_time()
    {
        using var room = new Room(Brick);
        var (brick, began) = (room["Brick"], Game.Time.Now);
        brick.Motions.ArcToGoal(null, Vector3.Zero, new(3.3f, 0f), 0.5f, 0f, bounce: false, playSound: false, 0f);
        room.Settle(brick);

        // The throw is given 0.5 and must take 1, so the length of 3.3 has doubled its time.
        Assert.Equal(1f, Game.Time.Now - began, 0.04f);
        Assert.Equal(new(3.3f, 0f), brick.Node.Position2D);
    }

    [Fact]
    public void An_event_area_knows_who_landed_in_it_until_they_go()
    {
        using var room = new Room(Brick + "Goal: { at: [5, -4], CollisionArea: {}, EventAreaBase: {} }");
        var goal = room.Play.Get<EventAreaBase>("Goal");

        Assert.True(goal.ContainsObject(room.Drop("Brick", 5f, 0f)));
        Assert.False(goal.ContainsObject(room.Drop("Brick", 9f, 0f)));

        var brick = room.Drop("Brick", 5f, 0f);
        // A brick that is destroyed does not leave by being dropped elsewhere, so the area has to
        // forget it in another way. This comes last because the brick is gone afterwards.
        brick.Node.DestroyAtOnce();
        Assert.False(goal.ContainsObject(brick));
    }

    [Fact]
    public void A_heap_lies_in_the_order_of_its_feet()
    {
        var names = Enumerable.Range(0, 10).Select(i => $"B{i}").ToList();
        using var room = new Room(string.Concat(names.Select(name => $"{name}: {{ is: Brick, at: [-20, -5] }}\n")));
        // Since 7 and 10 share no factor, i * 7 % 10 gives 0, 7, 4, 1, 8, 5, 2, 9, 6, 3. The
        // bricks thus come in mixed order to ten different heights from -4.3 to -5.2, and sorting
        // by arrival would fail.
        foreach (var (i, name) in names.Index()) room.Drop(name, 0f, -4.3f - i * 7 % 10 * 0.1f);

        Assert.Equal(names.OrderBy(name => room[name].Node.Y), names.OrderBy(name => room[name].Node.Z));
    }

    [Fact]
    public void On_a_slope_it_stands_on_the_top_edge()
    {
        using var room = new Room(Brick + """
            Slope: { at: [0, 0, 200], PolygonCollider: { Points: [[-5, -3], [-5, 1], [5, -1], [5, -3]] }
              WorldSurface: { SurfaceCollider: { Type: Slope }, DepthSorting: { SortingType: None } } }
            """);
        var place = room.Drop("Brick", 2f, 4f).Node.Position2D;

        Assert.InRange(place.X, 1.5f, 2.5f);
        // The top edge runs from (-5, 1) to (5, -1), so its height is -0.2 times x, for example
        // -0.4 at x = 2.
        Assert.Equal(-0.2f * place.X, place.Y, 0.01f);
    }

    [Theory]
    [InlineData(false, 1f)]
    [InlineData(true, -1f)]
    public void A_turn_around_a_pivot_ends_with_the_pivot_on_the_parent(bool isMirrored, float side)
    {
        using var room = new Room(Brick + "Table: { is: Ledge, at: [3, 0], angle: 10 }");
        // The brick must lie on the table first, because the turn brings the pivot to the origin
        // of its parent, here (3, 0).
        var brick = room.Drop("Brick", 4f, 2f);
        brick.ScaleComponent.Mirror(isMirrored);

        brick.Motions.MoveToPivotAndRotate(90f, pivot: new(0.5f, 1f));
        room.Settle(brick);

        Assert.Equal(90f, brick.Node.Angle, 0.01f);
        // Mirroring turns the brick's drawing and not its node, so the test has to change the sign
        // of the pivot's x itself.
        Assert.Equal(new(3f, 0f), brick.Node.PointToWorld(new Vector2(side * 0.5f, 1f)).Rounded);
    }

    [Fact]
    public void What_falls_onto_a_table_that_is_put_away_lies_on_it_when_it_comes_back()
    {
        using var room = new Room(Brick + Table);
        var brick = room.LetGo("Brick", 1f, 5f);
        room.Play.Step(5);

        // The table goes and comes back while the brick is in the air. The brick must keep its
        // goal and also finish the landing, which the cleared MovingToSurface shows.
        room.Play.Find("Table").Active = false;
        room.Play.Find("Table").Active = true;
        room.Settle(brick);

        Assert.Equal(new(1f, 0f), brick.Node.Position2D.Rounded);
        Assert.Null(brick.Fall.MovingToSurface);
    }

    [Fact]
    public void On_a_rug_that_was_moved_the_lower_thing_is_still_in_front()
    {
        using var room = new Room(Brick + """Twin: { is: Brick, at: [-22, -5] }, Rug: { is: "Pink rug", at: [0, -5.6] }""");
        var twin = room.Drop("Twin", 0f, -5.2f);
        room.Drop("Rug", 0f, -5f);

        // The rug went up by 0.6 and took the twin from about -5.2 to -4.6. The brick at -4.8 is
        // therefore the lower one and must be nearer, but it would be sorted behind if the twin's
        // old height still counted.
        Assert.True(room.Drop("Brick", 0.8f, -4.8f).Node.Z < twin.Node.Z);
    }
}
