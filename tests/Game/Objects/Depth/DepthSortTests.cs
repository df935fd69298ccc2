namespace Quarn.Tests;

public sealed class DepthSortTests
{
    public const string Templates = """
        "Test part": { takes: { order: AheadParent }, ComponentContainer: { DepthSorting: { SortInHierarchy: $order } } }
        "Test whole": {
          takes: { width: 1, shy: false }
          ComponentContainer: { DepthSorting: { SortingType: Base, NeverPartlyInFront: $shy } }
          CollisionArea: { BoxTestRect: { Min: [(-$width / 2), 0], Max: [($width / 2), 1] } }
        }
        """;

    public static string FrontToBack() =>
        string.Join(' ', Game.Scenes.FindAll<ComponentContainer>().OrderBy(thing => thing.Node.Z)
            .Select(thing => thing.Node.Name));

    [Fact]
    public void Groups_stand_in_touching_slabs_by_the_height_of_their_feet()
    {
        using var game = TestGame.In("""
            Camera: { at: [0, 0, -10], Camera: { Near: 0.3, Far: 12 } }
            High: { is: "Test whole", at: [0, 2], ComponentContainer: { DepthSorting: { OverrideThicknessWithPathCount: 3 } } }
            Low: { is: "Test whole", at: [0, 1] }
            """, Templates);
        var (low, high) = (DepthSort.Padding, 3 * SVGRuntime.ZOffset + DepthSort.Padding);

        Assert.Equal(0.3f + low / 2, game.Find("Low").Z, 4);
        Assert.Equal(0.3f + low + high / 2, game.Find("High").Z, 4);

        SceneDepthHandler.Instance.ShouldAdjustFarPlane = true;
        Game.MainCamera!.Far = 11f;
        Sorter(game, "High").ForceToFront = true;
        Sorter(game, "High").Sort();
        game.Step();
        Assert.Equal(0.3f + high + 1 + low / 2, game.Find("Low").Z, 4);
        Assert.Equal(10.3f + high + 1 + low + 5, Game.MainCamera!.Far, 4);
    }

    [Fact]
    public void A_falling_thing_sorts_by_where_it_will_land_and_equals_never_swap()
    {
        using var game = TestGame.In("""
            A: { is: "Test whole" }, B: { is: "Test whole" }, Falling: { is: "Test whole", at: [0, 5] }
            """, Templates);

        Sorter(game, "Falling").Sort(-1f);
        Sorter(game, "A").Sort();
        game.Step();
        Assert.Equal("Falling A B", FrontToBack());

        Sorter(game, "Falling").Sort();
        game.Step();
        Assert.Equal("A B Falling", FrontToBack());
    }

    [Fact]
    public void Parts_stack_around_their_parents_and_fronts_and_backs_around_their_whole()
    {
        using var game = TestGame.In("""
            Near: { is: "Test whole", at: [0, -1] }
            Body: { is: "Test whole", children: {
              Arm: { is: "Test part", order: BehindParent, children: {
                Hand: { is: "Test part", order: Front, children: { Ring: { is: "Test part" } } }
                Sleeve: { is: "Test part" }
              } }
              Head: { is: "Test part", children: { Hair: { is: "Test part", order: Back }, Nose: { is: "Test part" } } }
              Bag: { is: "Test whole", children: { Strap: { is: "Test part", order: Back } } }
              Hidden: { is: "Test part", active: false }
            } }
            Far: { is: "Test whole", at: [0, 1] }
            """, Templates);

        Assert.Equal("Near Ring Hand Bag Strap Nose Head Body Sleeve Arm Hair Far", FrontToBack());
        Assert.Equal(10 * DepthSort.Padding, Sorter(game, "Body").Thickness.Size, 4);
    }

    [Fact]
    public void An_adopted_limb_sorts_under_the_seat_until_it_is_given_back()
    {
        using var game = TestGame.In("""
            Chair: { is: "Test whole", children: {
              Rest: { is: "Test part", order: BehindParent }
              Sitter: { is: "Test whole", children: { Arm: { is: "Test part", children: { Hand: { is: "Test part" } } } } }
            } }
            """, Templates);

        Sorter(game, "Arm").AttachToOverrideSortParent(game.Find("Rest"));
        game.Step();
        Assert.Equal("Sitter Chair Hand Arm Rest", FrontToBack());

        Sorter(game, "Arm").DetachOverrideSortParent();
        game.Step();
        Assert.Equal("Hand Arm Sitter Chair Rest", FrontToBack());
    }

    [Fact]
    public void A_group_is_as_thick_as_its_thickest_frame_and_makes_room_for_a_thicker_drawing()
    {
        using var game = TestGame.In("""
            Jack: { is: "Test whole", MeshAnimator: { Animation: "Playset/jack-in-the-box" } }
            Fruit: { is: "Test whole", SvgMeshInterface: {} }
            """, Templates);
        var thickest = game.Get<MeshAnimator>("Jack").Animation!.Frames.Max(frame => frame!.Info.Thickness);
        Assert.Equal(thickest + DepthSort.Padding, Sorter(game, "Jack").Thickness.Size, 4);

        var grapes = game.Get<SvgMeshInterface>("Fruit");
        grapes.Drawing = Drawing.Named("Playset/grapes");
        game.Step();
        Assert.True(grapes.Bounds.Min.Z > game.Get<SvgMeshInterface>("Jack").Bounds.Max.Z);
    }

    [Theory]
    [InlineData("at: [0, -0.5], width: 2", true)]
    [InlineData("at: [0, -0.5], width: 0.9", false)]
    [InlineData("at: [0, 0.5], width: 2", false)]
    [InlineData("at: [1.2, -0.5], width: 2", false)]
    [InlineData("at: [1.2, -0.5], width: 2, shy: true", true)]
    public void Only_a_wider_thing_in_front_hides_a_foot(string other, bool hides)
    {
        using var game = TestGame.In($$"""Toy: { is: "Test whole" }, Other: { is: "Test whole", {{other}} }""", Templates);
        var hiders = new List<CollisionArea>();

        Assert.Equal(hides, DepthSort.SmallerThanOtherObject(game.Get<CollisionArea>("Toy"), game.Find("Toy").Z, hiders));
        Assert.Equal(hides ? [game.Get<CollisionArea>("Other")] : [], hiders);
    }

    [Fact]
    public void Dragging_a_loaded_thing_through_a_crowd_makes_no_garbage()
    {
        var crowd = Enumerable.Range(0, 100).Select(i => $$"""Toy{{i}}: { is: "Test whole", at: [0, {{i}}] }""");
        using var game = TestGame.In(string.Join('\n', crowd) + """
            Tray: { is: "Test whole", children: {
              Rim: { is: "Test part", order: Front, children: { Dot: { is: "Test part", order: Back } } }
            } }
            """, Templates);
        var (tray, handler) = (Sorter(game, "Tray"), SceneDepthHandler.Instance);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var y = 0; y < 100; y++)
        {
            tray.Node.Y = y;
            tray.Sort();
            tray.CalculateBaseThickness();
            handler.LateUpdate(0f);
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void The_tree_keeps_its_order_through_any_coming_and_going()
    {
        var (random, keys, expected) = (new Random(1), new float[40], new List<int>());
        var tree = new BTree<int>(i => keys[i]);
        var nodes = Enumerable.Range(0, keys.Length).Select(i => new BTreeNode<int>(i)).ToArray();
        for (var round = 0; round < 2000; round++)
        {
            var i = random.Next(keys.Length);
            if (expected.Remove(i)) tree.Remove(nodes[i]);
            else
            {
                keys[i] = random.Next(-4, 4);
                tree.Add(nodes[i]);
                expected.Add(i);
            }

            var walked = new List<int>();
            for (var node = tree.First; node is not null; node = node.Next) walked.Add(node.Value);
            Assert.Equal(expected.OrderBy(index => keys[index]), walked);
            Assert.Equal(expected.Count, tree.Count);
        }
    }

    [Fact]
    public void A_quick_list_sorts_by_falling_size_and_keeps_its_last_node()
    {
        var list = new QuickList<string>();
        QuickListNode<string>[] nodes =
            [new("3") { Size = 3 }, new("1") { Size = 1 }, new("2") { Size = 2 }, new("new 2") { Size = 2 }];
        foreach (var node in nodes) list.SortAdd(node);
        list.Add(nodes[1]);
        Assert.Equal(("3", "new 2", "1"), (list.FirstNode!.Value, list.FirstNode.Next!.Value, list.LastNode!.Value));

        list.Remove(nodes[1]);
        Assert.Equal("2", list.LastNode!.Value);
        list.Clear();
        Assert.All(nodes, node => Assert.Null(node.CurrentList));
    }

    static DepthSort Sorter(TestGame game, string name) => game.Get<ComponentContainer>(name).DepthSorting;
}
