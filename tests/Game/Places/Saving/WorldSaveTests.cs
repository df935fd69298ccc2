/*
 * Checks that the state of a place survives leaving it and restarting the game. The tests change
 * things in play, their records or the authored content through SavedWorld, then load again with
 * Enter, which changes place within a run, or Start, which begins a new one. Where everything must
 * stay alike, they compare a picture taken before with one taken after. Records are edited while
 * their place is out of play, so that the next load begins from the edited values.
 */
namespace Quarn.Tests;

public sealed class WorldSaveTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of this class for each test case, so no case sees what another
    /// has saved.
    /// </summary>
    readonly SavedWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_place_is_first_found_as_authored_with_travelling_things_made_from_their_records()
    {
        Assert.Equal(["Cup", "Cupboard", "Jug", "Mug", "Spoon", "Stool", "Tray"],
            SavedWorld.Things.Select(thing => thing.Node.Name).Order());
        Assert.Equal(new(12, -2), world["Jug"].Node.Position2D);
        Assert.Null(world["Jug"].Node.Parent);
        Assert.Equal((world["Upper"], new(-2.5f, 2), 20f),
            (world["Mug"].Holder, world["Mug"].Node.Position2D, world["Mug"].Node.Angle));
        Assert.Equal([world["Spoon"]], world["Tray"].DepthSorting.AttachedBases);
        Assert.All(SavedWorld.Things, thing => Assert.Equal(LoadType.LOADED, thing.LoadedThis));
    }

    [Fact]
    public void All_is_there_again_after_leaving_and_after_a_restart()
    {
        var made = Game.Content.Template("Test tray").SpawnUnique(new(7, -3));
        // The three stand only 0.1 apart at one height, so their order cannot be worked out from
        // height; the cup is then given another index among its siblings, which has to come back
        // too.
        world.Put("Cup", "Lower", -3, 0.2f);
        world.Put("Jug", "Lower", -3.1f, 0.2f);
        world.Put("Mug", "Lower", -3.2f, 0.2f);
        world.Put("Stool", null, 4, -3);
        world["Cup"].Node.SiblingIndex = -1;
        world["Cup"].Restack();
        // The inner spoon now bears a name that suggests another template, so a load that went by
        // names would make the wrong thing.
        made.Find("Inside/Spoon")!.Name = "Test cup(Clone)";
        Game.MainCamera!.Node.X = 5f;
        world.Step();
        var before = SavedWorld.Picture();

        world.Enter("Garden");
        world.Enter("Kitchen");
        Assert.Equal(before, SavedWorld.Picture());

        world.Start();
        Assert.Equal(before, SavedWorld.Picture());
        Assert.Equal(5f, Game.MainCamera.Node.X);
    }

    [Fact]
    public void Saving_changes_nothing_and_every_save_takes_the_newest_state()
    {
        var before = SavedWorld.Picture();
        OvraSerialization.Instance.SaveWorld(isPause: true);
        world.Step(2);
        Assert.Equal(before, SavedWorld.Picture());

        // These changes come after a save has already been made, so the restart must write the
        // state anew and not rely on the earlier one.
        world.Put("Cup", null, 0, 0);
        world["Jug"].Node.Active = false;
        world.Start();
        Assert.Equal(Vector2.Zero, world["Cup"].Node.Position2D);
        Assert.False(world["Jug"].Node.Active);
    }

    [Fact]
    public void Things_that_fell_to_one_height_keep_their_order()
    {
        (string, float)[] drops = [("Tray", 7.3f), ("Jug", 30.1f), ("Stool", 0.7f), ("Cup", 12.9f)];
        // Each thing is sorted for its landing height while still at its starting one, and only
        // then set down. All four end at y -3.85, so after a restart their height says nothing
        // about who is in front; that has to come from what was saved.
        foreach (var (name, from) in drops)
        {
            world[name].Node.Y = from;
            world[name].DepthSorting.Sort(-3.85f);
            world.Step();
            world[name].Node.Y = -3.85f;
        }
        var before = SavedWorld.Picture();

        world.Start();
        Assert.Equal(before, SavedWorld.Picture());
    }

    [Fact]
    public void A_thing_in_mid_air_is_saved_where_it_will_land()
    {
        world["Cup"].Falling = true;
        // The cup has not arrived yet, so the record must take this destination and not the
        // present position.
        world["Cup"].Destination = (new(1, -5), 0f);
        world.Start();
        Assert.Equal(new(1, -5), world["Cup"].Node.Position2D);
    }

    [Fact]
    public void A_record_moved_to_another_place_stands_there_and_only_there()
    {
        var tray = (SerializableBaseCC)world["Tray"].MySICC!;
        world.Enter("Garden");
        // Only the tray's record is moved, yet the spoon inside must go along: with the tray at
        // (2, -1) it is expected 0.25 to the right and 0.5 higher, at (2.25, -0.5).
        world.Records.Move(tray, "Garden", new(2, -1));

        world.Start("Kitchen");
        Assert.False(SavedWorld.Has("Tray") || SavedWorld.Has("Spoon"));
        world.Start("Garden");
        Assert.Equal(new(2.25f, -0.5f), world["Tray/Inside/Spoon"].Node.Position2D);
    }

    [Fact]
    public void A_thing_that_a_character_has_put_down_is_filed_with_its_place_again()
    {
        world["Cup"].MySaveState.SideWalkCategory = CategoryID.Kids;
        world.Put("Cup", "Lower", -3, 0);
        // Kept because the cup is not in play in Garden, where the records can be searched only by
        // id.
        var id = world["Cup"].Id;

        world.Start("Garden");
        Assert.False(SavedWorld.Has("Cup"));
        Assert.Null(world.Records.Sidewalk.Find(id));
        Assert.NotNull(world.Records["Kitchen"].Find(id));
        world.Enter("Kitchen");
        Assert.Equal(world["Lower"], world["Cup"].Holder);
    }

    [Fact]
    public void A_place_whose_load_broke_off_is_left_without_being_saved()
    {
        world.Put("Cup", null, 6, -1);
        world.Start("Garden");
        Game.Scenes.Load("Kitchen");
        Game.Scenes.LoadPending();
        world["Stool"].Node.X = 0f; // Built, but the load has not run.
        // This save must leave Kitchen's records alone. If it wrote the half-loaded place, the
        // stool would come back at 0 instead of 11, and the cup would lose the 6 it was given
        // before.
        OvraSerialization.Instance.SaveWorld(isPause: false);

        world.Start();
        Assert.Equal((6, 11), (world["Cup"].Node.X, world["Stool"].Node.X));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_id_is_given_twice_even_when_the_preferences_are_lost(bool isMetaDataLostToo)
    {
        var first = Game.Content.Template("Test cup").SpawnUnique().Need<Item>().Id;
        world.Quit();
        // Names with a slash stay, so the ids already given must be recovered from what is left.
        // Both cases expect the same next number.
        foreach (var name in world.Data.List().Where(name => !name.Contains('/'))) world.Data.Delete(name);
        if (isMetaDataLostToo) world.Data.Delete(FilePaths.MetaData);

        world.Start("Garden");
        Assert.Equal(first.SceneID + 2, OvraSerialization.Instance.GetNewInstantiatedID());
    }

    [Fact]
    public void With_changed_content_what_is_new_appears_what_is_gone_is_left_out_and_the_rest_stays()
    {
        // The cup's holder disappears with the renaming of Jug, so the cup must end up loose near
        // x 12. The mug's holder stays, but its template gains a part ahead of Inside, so finding
        // the holder by its position among the parts would give Handle.
        world.Put("Cup", "Jug/Inside", 12, -1.5f);
        world.Put("Mug", "Spoon/Inside", 4.25f, -2);
        world.Author(
            SavedWorld.Kitchen.Replace("Jug:", "Vase:") + """Shelf: { is: "Test cupboard", at: [20, 0] }""",
            SavedWorld.Templates.Replace("Inside: { at", "Handle: { ComponentContainer: {} }, Inside: { at"));
        world.Start();

        Assert.True(SavedWorld.Has("Vase") && SavedWorld.Has("Shelf"));
        Assert.False(SavedWorld.Has("Jug"));
        Assert.Equal(world["Spoon/Inside"], world["Mug"].Holder);
        Assert.False(world["Cup"].DepthSorting.IsAttached);
        Assert.InRange(world["Cup"].Node.X, 11.5f, 12.5f);
    }

    [Fact]
    public void A_thing_that_its_author_puts_under_another_is_still_the_one_that_the_child_moved()
    {
        world.Put("Mug", null, 6, -1);
        world.Put("Cup", "Mug/Inside", 6, -0.5f);
        var before = SavedWorld.Picture();
        // This gives the mug, authored under Upper, a new authored parent. The child had already
        // set it down at (6, -1) with the cup inside, and that must outweigh the new content.
        world.Author(SavedWorld.Kitchen.Replace("/Cupboard/Upper", "/Tray/Inside"));
        world.Start();
        Assert.Equal(before, SavedWorld.Picture());
    }

    [Fact]
    public void A_thing_made_in_play_keeps_its_load_in_the_same_part_when_its_template_gains_another()
    {
        const string box = """
            "Test box": { is: "Test cup", children: { Hold: { at: [0, 1], Container: {}, CollisionArea: {}, BoxCollider: {} } } }
            """;
        world.Author(SavedWorld.Kitchen, SavedWorld.Templates + box);
        world.Start();
        Game.Content.Template("Test box").SpawnUnique(new(7, -3));
        world.Put("Cup", "Hold", 7, -2);
        // Knob comes before Hold, so the cup would land in the wrong part if its holder were
        // remembered by order alone.
        world.Author(SavedWorld.Kitchen, SavedWorld.Templates + box.Replace("Hold:", "Knob: { ComponentContainer: {} }, Hold:"));
        world.Start();
        Assert.Equal(world["Hold"], world["Cup"].Holder);
    }

    [Fact]
    public void A_thing_made_in_play_is_set_free_when_whoever_held_it_is_gone()
    {
        var cup = (SerializableItem)Game.Content.Template("Test cup").SpawnUnique(new(7, -3)).Need<Item>().MySICC!;
        world.Enter("Garden");
        // No thing has this id, so the load finds neither holder nor parent and must still put the
        // cup into play.
        cup.HoldingCharacter = cup.ParentBaseID = cup.ParentID = new(PlaysetPlugin.SideWalkTitle, 99_999);
        world.Enter("Kitchen");
        Assert.NotNull(OvraSerialization.Instance.FindInPlay(cup.Id));
    }

    [Fact]
    public void A_thing_that_changes_its_kind_or_learns_to_travel_keeps_its_place()
    {
        world.Put("Stool", "Lower", -3, 0.25f);
        world.Author(SavedWorld.Kitchen.Replace("Test fixture", "Test cup"));
        world.Start();

        Assert.IsType<Item>(world["Lower/Stool"]);
        Assert.Equal(new(-3, 0.25f), world["Stool"].Node.Position2D);
    }

    [Fact]
    public void Records_that_carry_each_other_in_a_ring_still_load()
    {
        var (cup, jug) = ((SerializableBaseCC)world["Cup"].MySICC!, (SerializableBaseCC)world["Jug"].MySICC!);
        world.Enter("Garden");
        (cup.ParentID, cup.ParentBaseID, jug.ParentID, jug.ParentBaseID) = (jug.Id, jug.Id, cup.Id, cup.Id);
        world.Enter("Kitchen");

        // One link of the ring has to give way: exactly one of the two is attached, and the other
        // stands free. Both attached or both loose would fail.
        Assert.NotEqual(world["Cup"].DepthSorting.IsAttached, world["Jug"].DepthSorting.IsAttached);
    }
}
