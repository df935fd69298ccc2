/*
 * Makes every kind of giver in a place hand out its things, then checks that each can be seen and
 * picked up. The tests note which items exist or bring their own, run the machine for a while, and
 * pass the new items to AssertInView. Use does this for machines that have to be fed first. LookAt
 * comes before the check, because visibility is measured in the camera's view. Each test has its
 * own game, since xUnit creates the class anew for each.
 */
namespace Quarn.Tests;

/// <summary>A child believes what it sees: what a jar, player, belt or table gives must not hide what it gave before.</summary>
public sealed class HandoutTests : IDisposable
{
    const int UsualTurns = 5, TurnsOfACreelOrOven = 1;
    /// <summary>
    /// The share of a thing that must be visible; the lower one is for the framer, whose many
    /// pictures crowd one floor.
    /// </summary>
    const float LeastSeen = 1f / 3f, LeastSeenOnFullFloor = 0.15f;

    readonly TestGame game = new();

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Places))]
    public void Each_thing_that_is_handed_out_can_be_seen_and_taken(string place)
    {
        game.Robot.Play($"goto \"{place}\"");

        // What a claw machine holds, only its claw gets.
        var givers = Item.AllItemsInScene.Where(item =>
            item.SpawnerComponent.Enabled && item.Node.GetInParents<AmusementParkClawMachine>() is null);
        // The list is fixed first because spawning adds items to the scene. The filter after it
        // runs lazily, so a giver that has vanished during an earlier turn is skipped.
        foreach (var giver in givers.ToList().Where(giver => giver.IsLive))
        {
            // Taken anew for each giver, so that it answers only for its own things.
            var (spawner, before) = (giver.SpawnerComponent, Item.AllItemsInScene.ToHashSet());
            LookAt(giver.Node);
            var givesAgain = spawner is { AttachToSurface: null, AttachToContainer: null }; // Others do once they are empty.
            for (var turns = givesAgain ? UsualTurns : TurnsOfACreelOrOven; turns > 0; turns--)
            {
                spawner.SpawnObject();
                // The next turn must not start while the last is still going on; the pause after
                // it lets the thing land.
                game.Session.StepUntil(() => !spawner.IsSpawning, 5f);
                game.Session.Wait(0.8f);
            }
            AssertInView(giver, Item.AllItemsInScene.Where(item => item.IsLive && !before.Contains(item)));
        }

        foreach (var dispenser in Game.Scenes.FindAll<Dispenser>())
        {
            LookAt(dispenser.Node);
            AssertInView(dispenser, Item.AllItemsInScene.Where(item =>
                item is { IsLive: true, DispensedComponent.IsWaiting: true } && item.Node.IsWithin(dispenser.Node)));
        }
        foreach (var player in Game.Scenes.FindAll<DiscSpot>())
            Use(player, Item.AllItemsInScene.Where(item => item.Attachable.AttachToTv),
                disc => disc.AttachTo(player.Node));
        foreach (var table in Game.Scenes.FindAll<WrappingSpot>())
            Use(table, Shopping(3), thing => ((IAttachTarget)table).Take(thing.Attachable));
        foreach (var belt in Game.Scenes.FindAll<MoveToDestinationAnimator>())
        {
            // Clears the belt, so that its own goods don't hide the test's. The array is a copy,
            // as destroying a thing changes the list.
            foreach (var thing in belt.Surface.AttachedThings.ToArray()) OvraDestroyer.Destroy(thing);
            Use(belt, Shopping(3), thing => Put(thing, belt.Surface));
        }
    }

    [Theory]
    [InlineData(-1f)]
    [InlineData(1f)]
    public void What_is_given_at_the_edge_of_the_screen_lands_in_the_picture(float side)
    {
        game.Robot.Play("goto \"SkiSlope\"");
        var (heap, place) = (game.Get<Item>("Snowballs"), ScrollingBackground.GetInstance()!);
        // Puts the heap half a unit inside the picture's edge, at the left for -1 and at the right
        // for 1. In a view 20 wide and with -1, the camera goes 9.5 to the right of the heap,
        // unless the scene's end stops it.
        place.SetCameraPosClampedToScene(heap.Node.X - side * (place.View.Width / 2f - 0.5f), Game.MainCamera!.Node.Y);
        var before = Item.AllItemsInScene.ToHashSet();
        for (var turn = 0; turn < UsualTurns; turn++)
        {
            heap.SpawnerComponent.SpawnObject();
            game.Session.Wait(1.5f);
        }

        var given = Item.AllItemsInScene.Where(item => !before.Contains(item)).ToList();
        // Counted first, so a snowball that was never made or has vanished can't pass unseen.
        Assert.Equal(UsualTurns, given.Count);
        Assert.All(given, ball => Assert.True(place.View.Contains(ball.Node.Position2D), Whereabouts.Describe(ball.Node)));
        AssertInView(heap, given);
    }

    [Fact]
    public void All_pictures_that_the_framer_holds_can_be_seen_on_the_floor_before_it()
    {
        game.Robot.Play("goto \"School\"");
        var (framer, before) = (game.Get<Item>("Framer"), Item.AllItemsInScene.ToHashSet());
        game.Robot.Play("repeat 12\ntap \"Framer\"\nwait 4\nend");
        AssertInView(framer, Item.AllItemsInScene.Where(item => !before.Contains(item)), LeastSeenOnFullFloor);
    }

    [Fact]
    public void All_that_the_claw_wins_can_be_seen()
    {
        game.Robot.Play("goto \"Fairground\"");
        var claw = game.Get<AmusementParkClawMachine>("Claw machine");
        // Copied before the first win, since the basket empties as the claw works.
        var capsules = claw.ItemsBasket.Contents.OfType<Item>().ToArray();
        foreach (var capsule in capsules)
        {
            // Moves the capsule under the claw, so that each grab wins.
            capsule.Node.X = claw.GrabbedItemContainer.Node.X;
            game.Robot.Play("tap \"Grab button\"");
            // Relies on the tap having already taken the claw out of Idle; otherwise the wait
            // would end at once.
            game.WaitUntil("it is won", () => claw.State == AmusementParkClawMachine.EState.Idle);
        }
        AssertInView(claw, capsules);
    }

    [Fact]
    public void All_that_the_factory_makes_can_be_seen()
    {
        // The tomato that waits there is removed, so that the machine makes products only from the
        // five below.
        game.Robot.Play("goto \"FoodFactory\"\ndiscard \"Waiting tomato\"");
        var products = new List<Item>();
        foreach (var tomato in Shopping(UsualTurns, "Tomato"))
        {
            tomato.Node.Position2D = Things.Find("Jumbo/Zone").Position2D;
            tomato.BoxCastDown();
            game.Robot.Play("wait 1\ntap \"Jumbo/Make\"\nwait 9");
            // The tomato ends up inside its product, so the product is found as its nearest
            // parent. First throws if the machine hasn't taken the tomato.
            products.Add((Item)tomato.GetAllParentBaseObjects().First());
        }
        game.Session.Wait(5f); // The last one rides out of the machine.
        AssertInView(game.Get<FoodProductMachine>("Jumbo"), products);
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void What_anybody_is_given_in_an_untouched_place_can_be_seen_in_their_hand(string place)
    {
        game.Robot.Play($"goto \"{place}\"");
        foreach (var person in Game.Scenes.FindAll<Character>())
        {
            // Only people with a free hand can be given a cup.
            if (person is not { IsLive: true, Arms.VacantHand: { } hand }) continue;

            var cup = Game.Content.Template("Red cup").SpawnUnique(default).Need<Item>();
            LookAt(person.Node);
            ((IAttachTarget)hand).Take(cup.Attachable);
            game.Session.Wait(0.5f);
            var seen = Drawn.ShareInView(cup.Node);
            Assert.True(seen >= LeastSeen, $"Only {seen:P0} is seen of a cup in the hand of {person.Node.Path}.");
            // Being seen isn't enough: something in front may still catch the touches meant for
            // the cup.
            var thief = Reach.ThiefOfTouches(cup.Node);
            Assert.True(thief is null, $"{thief?.Path} takes most touches on a cup in the hand of {person.Node.Path}.");
            // Taken away again, so that it can't cover the cup of the next person.
            OvraDestroyer.Destroy(cup);
        }
    }

    static void LookAt(Node node) =>
        ScrollingBackground.GetInstance()!.SetCameraPosClampedToScene(node.X, Game.MainCamera!.Node.Y);

    static List<Item> Shopping(int count, string template = "Red apple") =>
        [.. Enumerable.Range(0, count).Select(_ => Game.Content.Template(template).SpawnUnique(default).Need<Item>())];

    /// <summary>
    /// Lays the thing just above the belt, half a unit from its left end, and then moves it onto
    /// the belt's collider.
    /// </summary>
    static void Put(Item thing, WorldSurface belt)
    {
        var top = belt.SurfaceCollider.Collider.Bounds;
        thing.Node.Position2D = new(top.Min.X + 0.5f, top.Max.Y + 0.1f);
        thing.MoveToCollider(top.Max, belt.SurfaceCollider);
    }

    /// <summary>
    /// Fails with a list of all things that show too little of themselves or whose touches go to
    /// something else. The sequence is often a lazy query, so it is evaluated here, after the giver
    /// has done its work, and an empty one passes.
    /// </summary>
    static void AssertInView(ComponentContainer giver, IEnumerable<Item> given, float leastSeen = LeastSeen)
    {
        var lost = given.Select(item => item.Node)
            .Where(thing => Drawn.ShareInView(thing) < leastSeen || Reach.TakerOfTouches(thing) is not null)
            .Select(thing => $"{thing.AuthoredName}, {Drawn.ShareInView(thing):P0} in view: {Whereabouts.Describe(thing)}")
            .ToList();
        Assert.True(
            lost.Count == 0, $"{giver.Node.Path} gave things that are hidden or can't be taken.\n{string.Join('\n', lost)}");
    }

    /// <summary>
    /// Feeds the things in one by one, two seconds apart, and gives the machine five more to
    /// finish. The list is fixed beforehand, because the query may find other things once the
    /// machine has worked.
    /// </summary>
    void Use(ComponentContainer machine, IEnumerable<Item> things, Action<Item> putIn)
    {
        LookAt(machine.Node);
        var all = things.ToList();
        foreach (var thing in all)
        {
            putIn(thing);
            game.Session.Wait(2f);
        }
        game.Session.Wait(5f);

        // A wrapped thing is hidden on purpose, so the item that holds it is judged instead; a
        // thing that no item holds is judged itself.
        var presents = all.Select(thing => thing.Holder as Item ?? thing);
        AssertInView(machine, presents.Where(thing => thing.Holder != machine)); // Not the disc that plays.
    }
}
