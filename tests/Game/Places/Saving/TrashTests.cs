/*
 * Checks where things end up after being destroyed in play through OvraDestroyer or trashed by ID
 * through PlaysetSceneSaveUtils, which also reaches closed places. A test sets up a small world or
 * the shipped one and removes something; many then look again after a further visit or restart,
 * since much comes back only when its place loads. SavedWorld serves where exact records count,
 * Household and TestGame where gravity, people or shipped places matter. Where Records.Cache is
 * expected to be empty, no record may be left over from the removal.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class TrashTests
{
    /// <summary>
    /// The jar begins with 3 objects, the number the spawner tests expect to get back.
    /// </summary>
    const string Jar = """
        "Test jar": { is: "Test cup", Item: { SpawnerComponent: { Enabled: true, NumberOfObjects: 3 } } }
        "Test seed": { is: "Test cup", Item: { Seed: { Enabled: true } } }
        """;

    static WorldRecords Records => OvraSerialization.Instance.Records;

    [Theory]
    [InlineData("Tray", false)]
    [InlineData("Tray", true)]
    [InlineData("Cupboard", true)]
    public void An_authored_thing_and_its_load_are_back_once_and_as_authored_and_a_spawned_one_is_not(string name, bool restarts)
    {
        using var world = new SavedWorld();
        // Sorting the lines drops their front-to-back order, so things are compared one by one and
        // not by depth.
        var authored = SavedWorld.Picture().Order();
        world.Put(name, null, 8, 1);
        // The cup becomes part of the load and holds a spawned cup itself, so authored and spawned
        // things go together.
        world.Put("Cup", name == "Tray" ? "Spoon/Inside" : "Lower", 8, 2);
        var spawned = Game.Content.Template("Test cup").SpawnUnique().Need<Item>();
        spawned.AttachTo(world["Cup/Inside"].Node);
        OvraDestroyer.Destroy(world[name]);
        OvraSerialization.Instance.SaveWorld(isPause: true); // The doomed nodes are still there.
        world.Step();
        Assert.False(SavedWorld.Has(name) || SavedWorld.Has("Cup"));

        for (var visit = 0; visit < 2; visit++)
        {
            if (restarts) world.Start();
            else world.Enter("Kitchen");
            Assert.Equal(authored, SavedWorld.Picture().Order());
            Assert.Empty(Records.Cache.Records);
        }
    }

    [Fact]
    public void What_was_taken_off_since_the_last_save_stays_when_its_tray_goes()
    {
        using var world = new SavedWorld();
        world.Put("Spoon", null, 6, -1);
        // No save lies between taking the spoon off and trashing the tray; trashing must go by
        // what is in play, not by saved records.
        PlaysetSceneSaveUtils.TrashID(world["Tray"].Id);
        world.Start();
        Assert.Equal(new(6, -1), world["Spoon"].Node.Position2D);
        Assert.Empty(world["Tray"].DepthSorting.AttachedBases);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_thing_in_a_closed_place_goes_with_its_load_also_across_a_restart(bool findInAllScenes)
    {
        using var world = new SavedWorld();
        var authored = SavedWorld.Picture().Order();
        var made = Game.Content.Template("Test cup").SpawnUnique(new(7, -3)).Need<Item>();
        world.Put("Cup", $"{made.Node.Name}/Inside", 7, -2);
        world.Enter("Garden");
        PlaysetSceneSaveUtils.TrashID(made.Id, findInAllScenes);
        // Searching all scenes deals with the record at once; otherwise the ID waits in
        // RemotelyTrashedIDs until its place loads, here after a restart.
        Assert.Equal(findInAllScenes, Records.MetaData.RemotelyTrashedIDs.Count == 0);

        world.Start();
        Assert.Equal(authored, SavedWorld.Picture().Order());
        Assert.Empty(Records.MetaData.RemotelyTrashedIDs);
    }

    [Fact]
    public void What_is_destroyed_while_the_next_scene_loads_keeps_its_record()
    {
        using var home = new Household("", """Apple: { is: "Red apple", at: [17, -5] }""");
        home.Do("drag 'Apple' world 10 -5; wait 1");
        OvraSerialization.Instance.SaveWorld(isPause: false);
        LoadingManager.Load("Park");
        // The apple goes after the save and while the park is loading, so its destruction must not
        // reach the saved record.
        OvraDestroyer.Destroy(Thing("Apple"));
        home.Do("wait 0.1; goto 'House'; expect 'Apple' at 10 -5");
    }

    [Fact]
    public void A_thing_whose_tray_was_carried_off_comes_back_at_its_authored_spot_and_lands()
    {
        using var home = new Household("", """
            Tray: { is: Pan, at: [5, -4.4] }
            Apple: { is: "Red apple", under: "/Tray/Body/Top" }
            """);
        var (tray, x) = ((SerializableBaseCC)Thing("Tray").MySICC!, Thing("Apple").Node.X);
        home.Do("discard 'Apple'; goto 'Start'");
        // With the tray's record in the park, the apple's authored holder is missing when the
        // house loads, and the apple must fall to the floor below its old spot.
        Records.Move(tray, "Park", new(15f, Floor));
        home.Do("goto 'House'; expect 'Tray' missing; expect 'Apple' on 'Floor'");
        Assert.Equal(x, Thing("Apple").Node.X, 0.1f);
    }

    /// <summary>
    /// On a table, the floor, a hook and a magnet, in a box, and upright on a shelf. A copy fills just the spot of what has gone.
    /// </summary>
    [Theory]
    [InlineData("Radio", "Table/Body/Top")]
    [InlineData("Teddy", null)]
    [InlineData("Umbrella", "Rail/Body/Left hook")]
    [InlineData("Ball gown", "Rail/Body/Left hook")]
    [InlineData("Heart magnet", "Fridge/Body/Door/Magnets/Top left")]
    [InlineData("Pear", "Bowl/Body/Inside")]
    [InlineData("Green story", "Shelf/Body/Board")]
    public void What_comes_back_and_what_was_put_into_its_spot_are_both_in_sight(string template, string? under)
    {
        using var home = new Household("", $$"""
            Table: { is: "Kitchen table", at: [5, -4.4] }
            Rail: { is: "Coat rail", at: [10, -0.5] }
            Fridge: { is: Fridge, at: [14, -4] }
            Bowl: { is: "Fruit bowl", at: [18, -5] }
            Shelf: { is: "Long shelf", at: [5, 2] }
            Thing: { is: "{{template}}", {{(under is null ? "at: [8, -5]" : $"under: \"/{under}\"")}} }
            """);
        var thing = Thing("Thing");
        // Noted before the destruction so that the copy can take the same position, holder and
        // place among its siblings.
        var (place, holder, index) = (thing.Node.Position2D, thing.Holder, thing.Node.SiblingIndex);
        OvraDestroyer.Destroy(thing);
        home.Play.Step();
        var copy = Game.Content.Template(template).SpawnUnique(place).Need<Item>();
        if (holder is not null) copy.AttachTo(holder.Node, siblingIndex: index);

        home.Do("wait 1; goto 'Park'; goto 'House'; wait 1");
        // The two may overlap, but at least a third of each must stay visible.
        Assert.All(new[] { "Thing", template }, name => Assert.InRange(Drawn.ShareInView(Things.Find(name)), 0.33f, 1f));
        // Whatever does not sit on a hook must not keep the hanging pose.
        Assert.True(Thing("Thing") is { Holder: Hook } or { Animator: null or { State: not ItemAnimator.StateEnum.Hanging } });
        home.Do("expect everything rests");
    }

    [Fact]
    public void An_opened_present_is_back_with_what_was_in_it_and_not_before()
    {
        using var home = new Household("", """
            Present: { is: Present, at: [4, -5] }
            Pear: { is: Pear, under: "/Present", active: false }
            """);
        home.Do("tap 'Present'; expect 'Pear' on 'Floor'; drag 'Pear' world 9 -5; goto 'Park'; goto 'House'");
        // The present stays away while its pear lies about; only discarding the pear brings both
        // back, the pear hidden again.
        home.Do("expect 'Present' missing; expect 'Pear' at 9 -5; discard 'Pear'; restart; goto 'House'");
        home.Do("expect 'Pear' state Active false; tap 'Present'; expect 'Pear' on 'Floor'");
    }

    [Fact]
    public void People_outlast_their_seat_on_the_floor_or_from_a_closed_place_on_the_sidewalk()
    {
        using var home = new Household(Person("Mina", 5f, -3.4f) + Person("Otto", 15f, -3.4f), """
            Chair: { is: "Red chair", at: [5, -4.3] }
            Other: { is: "Red chair", at: [15, -4.3] }
            """);
        var (otto, other) = (home["Otto"].Id, Thing("Other").Id);
        home.Do("expect 'Mina' on 'Chair'; expect 'Otto' on 'Other'; discard 'Chair'; expect 'Mina' on 'Floor'; goto 'Park'");
        // The house is closed now: Mina's chair went in play and dropped her to the floor, while
        // Otto, with his chair trashed from here, has to move to the sidewalk.
        PlaysetSceneSaveUtils.TrashID(other);
        home.Do("goto 'House'; expect 'Mina' on 'Floor'; expect 'Chair' exists; expect 'Otto' missing");
        Assert.Equal(PlaysetPlugin.SideWalkTitle, Records.Sidewalk.Find(otto)!.Header.CurrentScene);
    }

    [Fact]
    public void Minas_teddy_lies_in_the_storage_once_at_every_visit_and_nowhere_else()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Home\"");
        var teddy = Things.Find("Mina/Teddy").Need<Item>().Id;
        PlaysetSceneSaveUtils.TrashID(teddy);
        foreach (var way in (string[])["", "", "restart"])
        {
            game.Robot.Play($"{way}\ngoto \"WorldStorage\"\nexpect \"Teddy\" on \"Lost property\"");
            Assert.True(RecycleContainerSurface.Heap.Contains(Assert.Single(Things.Named("Teddy")).LocalXY));
            Assert.InRange(Things.Find("Teddy").X - Game.MainCamera!.Node.X, -4f, 4f);
            Assert.Empty(Records.Cache.Records);
        }
        game.Robot.Play("goto \"Home\"");
        Assert.Null(OvraSerialization.Instance.FindInPlay(teddy));
    }

    [Theory]
    [InlineData("Mina", false)]
    [InlineData("Pip", true)]
    public void A_wearer_whose_clothes_record_is_gone_gets_one_new_outfit_of_the_right_age(string name, bool isBaby)
    {
        using var home = new Household(Person(name, 5f));
        var clothes = WornBy(home[name]).Id;
        home.Do("goto 'Start'");
        // Removes the clothes' record but not the wearer's, so the next load meets somebody who
        // lacks an outfit.
        Records.Remove(clothes);
        OvraSerialization.Instance.SaveOutsidePlaces();

        foreach (var way in (string[])["", "restart", ""])
        {
            home.Do($"{way}; goto 'House'");
            var worn = WornBy(home[name]);
            // Instantiated tells a newly made outfit from the authored one, and ForBabies that it
            // suits the wearer's age.
            Assert.Equal((true, isBaby), (worn.MySaveState.Instantiated, worn.ClothingComponent.ForBabies));
        }

        // The lost clothes themselves wait for the storage.
        Assert.False(Assert.IsType<SerializableItem>(Records.Cache.Find(clothes)).IsWorn);
    }

    [Fact]
    public void Clothes_that_were_thrown_away_while_worn_lie_in_the_storage_to_be_taken()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Home\"");
        var clothes = WornBy(Things.Find("Mina").Need<Character>()).Id;
        game.Robot.Play("goto \"WorldStorage\"");
        PlaysetSceneSaveUtils.TrashID(clothes);
        game.Robot.Play("goto \"WorldStorage\"");

        var name = OvraSerialization.Instance.FindInPlay(clothes)!.Node.AuthoredName;
        game.Robot.Play($"drag \"{name}\" world 6 -5\nexpect \"{name}\" on \"Floor\"");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_spawner_in_play_takes_its_thing_back_at_once(bool throughDestroyer)
    {
        using var world = WithJar(out var jar);
        var cookie = HandOut(jar, "Test cup");
        // Both ways of destroying must count: HandOut lowered 3 to 2, and the next step brings it
        // back to 3 and empties the ID list.
        if (throughDestroyer) OvraDestroyer.Destroy(cookie);
        else cookie.Node.Destroy();
        world.Step();
        Assert.Equal((3, 0), (jar.NumberOfObjects, jar.SpawnedItemIDs.Count));
        Assert.Empty(Records.Cache.Records);
    }

    [Fact]
    public void A_binned_spawner_comes_back_and_counts_in_what_was_binned_after_it()
    {
        using var world = WithJar(out var jar);
        var cookie = HandOut(jar, "Test cup");
        // The jar goes first, so the cookie has no spawner in play to go back to and must count in
        // the one that returns.
        OvraDestroyer.Destroy(jar.Owner);
        OvraDestroyer.Destroy(cookie);
        world.Step();

        world.Start();
        Assert.Equal(3, ((Item)world["Jar"]).SpawnerComponent.NumberOfObjects);
        Assert.Empty(Records.Cache.Records);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_seed_comes_back_once_with_the_last_of_its_produce(bool inOneStep)
    {
        using var world = WithJar(out var bag);
        var seed = HandOut(bag, "Test seed");
        Item[] fruit = [.. Enumerable.Range(0, 2).Select(_ => Game.Content.Template("Test cup").SpawnUnique().Need<Item>())];
        // Links seed and fruit both ways, as the return of the seed depends on knowing when its
        // last fruit has gone.
        seed.Seed.ProduceHashes = [.. fruit.Select(each => each.Id)];
        foreach (var each in fruit) each.GrownFromSeedID = seed.Id;

        foreach (var eaten in fruit.Prepend(seed))
        {
            // Checked before each of the three removals: the bag stays at 2 after the seed and the
            // first fruit, and only the second fruit raises it to 3.
            Assert.Equal(2, bag.NumberOfObjects);
            OvraDestroyer.Destroy(eaten);
            if (!inOneStep) world.Step();
        }
        world.Step();
        Assert.Equal((3, 0), (bag.NumberOfObjects, bag.SpawnedItemIDs.Count));
        Assert.Empty(Records.Cache.Records);
        Assert.Empty(world.Host.Events);
    }

    [Fact]
    public void Produce_whose_seed_is_nowhere_is_reported()
    {
        using var world = new SavedWorld();
        var fruit = Game.Content.Template("Test cup").SpawnUnique().Need<Item>();
        // Nothing in this world has that ID, so the search for the seed must end in an event.
        fruit.GrownFromSeedID = new(IDcomponent.Instantiated, 999);
        OvraDestroyer.Destroy(fruit);
        world.Step();
        Assert.Equal("Missing seed", Assert.Single(world.Host.Events).Parameters["Title"]);
    }

    [Fact]
    public void A_template_hears_once_that_its_thing_was_thrown_away_in_a_closed_place()
    {
        const string Gift = """ "Test gift": { is: "Test cup", TrashListener: {} }""";
        using var world = new SavedWorld(templates: $"{SavedWorld.Templates}\n{Gift}");
        var gift = Game.Content.Template("Test gift").SpawnUnique().Need<Item>().Id;
        world.Enter("Garden");
        PlaysetSceneSaveUtils.TrashID(gift, findInAllScenes: true);
        // The gift itself is out of play, so the listener on the template's root is the one that
        // hears of it.
        Assert.Equal(1, Game.Content.Template("Test gift").Root.Need<TrashListener>().Resets);
    }

    [Fact]
    public void A_member_of_the_cast_who_is_trashed_and_copied_anew_is_there_once_as_authored_and_dressed()
    {
        using var home = new Household(Person("Mina", 5f));
        var mina = home["Mina"].Id;
        home.Do("drag 'Mina' world 12 -5; goto 'Start'");
        // Trashing comes before the copying, or it would take the fresh copy as well; the null
        // beside Mina's ID must do no harm.
        PlaysetSceneSaveUtils.TrashIDs([mina, null]);
        PlaysetSceneSaveUtils.CopySICCHierarchyFromOriginalScene(mina);
        OvraSerialization.Instance.SaveOutsidePlaces();

        home.Do("restart; goto 'House'; expect 'Mina' at 5 -5");
        Assert.True(WornBy(Assert.Single(Things.Named("Mina")).Need<Character>()).ClothingComponent.IsWorn);
    }

    /// <summary>
    /// Includes inactive items and insists on exactly one, so every use also checks for doubled or
    /// missing clothes.
    /// </summary>
    static Item WornBy(Character person) =>
        Assert.Single(person.MyClothingSpot.Node.GetAllInChildren<Item>(includeInactive: true));

    /// <summary>
    /// The caller disposes the world; after another start the jar has to be looked up again, as the
    /// out value belongs to the game before.
    /// </summary>
    static SavedWorld WithJar(out ObjectSpawner jar)
    {
        var world = new SavedWorld("""Jar: { is: "Test jar" }""", SavedWorld.Templates + "\n" + Jar);
        jar = ((Item)world["Jar"]).SpawnerComponent;
        return world;
    }

    /// <summary>
    /// Does by hand what a handed-out item leaves behind: a link each way and a count lowered by
    /// one.
    /// </summary>
    static Item HandOut(ObjectSpawner spawner, string template)
    {
        var item = Game.Content.Template(template).SpawnUnique().Need<Item>();
        item.SpawnedFrom = spawner;
        spawner.SpawnedItemIDs = [.. spawner.SpawnedItemIDs, item.Id];
        spawner.NumberOfObjects--;
        return item;
    }

    sealed class TrashListener : Component, IResetsWhenTrashed
    {
        public int Resets { get; private set; }

        public void Reset() => Resets++;
    }
}
