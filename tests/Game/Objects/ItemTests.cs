namespace Quarn.Tests;

public sealed class ItemTests
{
    [Theory]
    [InlineData(true, 0.28f, 0.1f, false, true)]
    [InlineData(true, 0.4f, 0f, false, false)]
    [InlineData(true, 0.15f, 0.5f, false, false)]
    [InlineData(true, 0.02f, 0f, true, false)]
    [InlineData(false, 0.16f, 0.1f, false, true)]
    [InlineData(false, 0.55f, 0f, false, true)]
    [InlineData(false, 0.65f, 0f, false, false)]
    public void A_still_press_is_a_tap_until_the_lift_unless_it_is_cancelled(
        bool movable, float seconds, float slip, bool isCancelled, bool isTap)
    {
        using var room = new Room($"Box: {{ is: \"Toy box\", movable: {(movable ? "true" : "false")}, at: [0, -5] }}");
        room.Down(0f, -4.5f);
        room.Move(slip, -4.5f);
        room.Play.Session.Wait(seconds - Clock.StepSeconds);
        if (isCancelled) Game.World.Input.FingerCancelled(1);
        room.Up();

        Assert.Equal(isTap, room.Play.Get<Item>("Box").Tappable.IsOn);
    }

    [Fact]
    public void The_state_of_every_part_survives_a_restart()
    {
        const string Parts = """
            Stew: {
              is: Thing, drawing: "Playset/pie"
              Item: {
                SpawnerComponent: { Enabled: true, NumberOfObjects: 4 }
                CookableComponent: { Enabled: true }, LiquidHolder: { Enabled: true }
                Combine: { Enabled: true }, Trashable: { Enabled: true }, Seed: { Enabled: true }
                ClothingComponent: { Enabled: true }
              }
            }
            """;
        using var game = TestGame.In("""Place: { is: "Play scene", right: 22 }, Stew: { is: Stew, at: [5, -5] }""", Parts);
        var (stew, someId) = (game.Get<Item>("Stew"), new IDcomponent("Elsewhere", 7));
        stew.SpawnerComponent.NumberOfObjects = 3;
        stew.SpawnerComponent.SpawnedItemIndices = [2, 5];
        stew.SpawnerComponent.SpawnedItemIDs = stew.Seed.ProduceHashes = [someId];
        stew.CookableComponent.CurCookState = Cookable.CookStates.Medium;
        stew.Combine.IsSliced = true;
        stew.LiquidHolder.LiquidComponent.FizzAmount = 4;
        stew.LiquidHolder.LiquidComponent.LiquidColor = new(1f, 0f, 1f, 1f);
        stew.Trashable.FoodSecondary = new(0.1f, 0.2f, 0.3f, 1f);
        stew.ClothingComponent.ClothesTag = Clothing.ClothesTagEnum.IceSkates;
        stew.DispensedComponent.TouchedOnce = true;
        stew.GrownFromSeedID = someId;
        stew.GoUpsideDown = true;
        var before = StateOf(stew);

        game.Session.Restart();
        Game.Scenes.Load("Test");
        game.Step();

        Assert.Equal(before, StateOf(game.Get<Item>("Stew")));
        Assert.Equal(180f, game.Find("Stew").Angle);

        static object[] StateOf(Item item) =>
        [
            item.SpawnerComponent.NumberOfObjects, item.SpawnerComponent.SpawnedItemIndices, item.SpawnerComponent.SpawnedItemIDs,
            item.Seed.ProduceHashes, item.CookableComponent.CurCookState, item.Combine.IsSliced,
            item.LiquidHolder.LiquidComponent.FizzAmount,
            item.LiquidHolder.LiquidComponent.LiquidColor, item.Trashable.FoodSecondary, item.ClothingComponent.ClothesTag,
            item.DispensedComponent.TouchedOnce, item.GrownFromSeedID!,
        ];
    }

    [Fact]
    public void The_parts_take_the_room_that_the_file_format_gives_them()
    {
        // Light, spawner, toggle, steps, cooking, liquid, slice, frame, crumbs, facing, seed, clothes, dispensed.
        int[] sizes = [1, 16, 2, 4, 4, 27, 1, 4, 32, 1, 4, 6, 2];
        Assert.Equal(
            sizes.Sum(), SaveDataWriter.ToBytes(new ItemPartRecords().Exchange).Length - SaveDataWriter.ToBytes(_ => { }).Length);
    }

    [Theory]
    [InlineData(false, 90f, false)]
    [InlineData(true, 0f, true)]
    public void On_a_shelf_it_stands_upright_and_takes_nothing_unless_it_holds_something(
        bool isFilled, float angle, bool takesThings)
    {
        using var game = TestGame.In(
            """
            Place: { is: "Play scene", left: -11, right: 11 }
            Shelf: { is: "Long shelf" }
            Dish: { is: Dish, at: [-5, -5] }
            Egg: { is: Egg, at: [5, -5] }
            """,
            """Dish: { is: "Picnic basket", shelfTilt: 90 }""");
        var dish = game.Get<Item>("Dish");
        if (isFilled) game.Robot.Play("drag \"Egg\" \"Dish\"\nexpect \"Egg\" in \"Dish\"");

        game.Robot.Play("drag \"Dish\" \"Shelf\"\nexpect \"Dish\" on \"Shelf\"");

        Assert.Equal((angle, takesThings), (dish.Node.Angle, dish.MyContainers[0].IsEnabled));
    }

    [Theory]
    [InlineData(ItemAnimator.StateEnum.Held, false, false, true)]
    [InlineData(ItemAnimator.StateEnum.Hanging, false, false, false)]
    [InlineData(ItemAnimator.StateEnum.Hanging, true, true, true)]
    public void A_pose_switches_containers_and_surfaces(
        ItemAnimator.StateEnum pose, bool allowsContent, bool takesThings, bool hasSurface)
    {
        using var game = TestGame.In(
            """Place: { is: "Play scene", right: 22 }, Bag: { is: Bag, at: [5, -5] }""",
            """
            Bag: {
              is: "Animated thing", frames: "Playset/duck"
              children: {
                Body: {
                  ItemAnimator: {}, children: { Inside: { is: Inside, rim: 1, width: 1 }, Top: { is: Surface
                  height: 1, width: 1 } }
                }
              }
            }
            """);
        var bag = game.Get<Item>("Bag");
        bag.Animator!.ContentAllowedWhileHanging = allowsContent;

        bag.Animator.Animate(pose);
        Assert.Equal((takesThings, hasSurface), (bag.MyContainers[0].IsEnabled, game.Find("Top").Active));

        game.Robot.Play("drag \"Bag\" world 7 -5");
        Assert.Equal(
            (ItemAnimator.StateEnum.Default, true, true),
            (bag.Animator.State, bag.MyContainers[0].IsEnabled, game.Find("Top").Active));
    }

    [Theory]
    [InlineData("Center", 0f, 1f, true)]
    [InlineData("Center", 0f, 0f, false)]
    [InlineData("Center", 0.5f, 1f, false)]
    [InlineData("Corners", 0f, 1f, false)]
    [InlineData("Corners", 0.5f, 1f, true)]
    public void A_blocker_hides_what_lies_behind_it_by_middle_or_corners(string test, float x, float depth, bool isHidden)
    {
        using var game = TestGame.In(FormattableString.Invariant($$"""
            Post: {
              CollisionArea: { BoxTestRect: [[-0.1, -1], [0.1, 1]] }
              SceneObject: { DepthSorting: { SortingType: None }, Blocker: { BlockerArea: ".", TestType: {{test}} } }
            }
            Foot: { at: [{{x}}, 0], CollisionArea: {} }
            """));
        var foot = game.Get<CollisionArea>("Foot");

        Assert.Equal(isHidden, SceneBlocker.DoesOverlapWithSceneBlockers(foot, depth));
        Assert.False(SceneBlocker.DoesOverlapWithSceneBlockers(foot, depth, excludeHierarchy: game.Find("Post")));
    }
}
