/*
 * Damages, swaps, blocks or withholds the files of a saved world and checks what the next start
 * makes of them. The constructor leaves two generations of the kitchen on disk, and the positions
 * tell which one was read: 3 and 14 are the newest file, 2 and 13 the last good copy, 1 and 12 the
 * authored scene. Tests call Quit before they touch files, so that the state in play is written
 * first. Errors are collected by the world and fetched with TakeErrors.
 */
namespace Quarn.Tests;

/// <summary>The cup was saved at x 1, as authored, then at 2, then at 3; the jug with it at 12, 13, 14.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    const string Kitchen = "active_state/Kitchen.dat";
    const string Garden = "active_state/Garden.dat";
    const string Cache = $"active_state/{PlaysetPlugin.CacheSceneTitle}.dat";

    /// <summary>
    /// xUnit creates the class anew for each test case, so each starts from its own freshly saved
    /// world.
    /// </summary>
    readonly SavedWorld world = new();

    public DamagedSaveTests()
    {
        // The start after 2 and 13 makes a first save, and quitting after 3 and 14 makes a second,
        // which turns the first into the last good copy.
        foreach (var x in (int[])[2, 3])
        {
            world.Put("Cup", null, x, 0);
            world.Put("Jug", null, x + 11, 0);
            if (x == 2) world.Start();
        }
        world.Quit();
    }

    (float Cup, float Jug) Places => (world["Cup"].Node.X, world["Jug"].Node.X);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_damaged_record_is_taken_from_the_last_good_copy_and_costs_no_other()
    {
        var bytes = world.Data.Read(Kitchen);
        // The cup is recognised by its saved x of 3; the jug is at 14 by then.
        var cup = SceneFile.Read(bytes, "Kitchen").Records
            .FindIndex(record => record is SerializableBaseCC { LocalPosition.X: 3 });
        // Flipping a single bit is sure to change the byte while the file keeps its length, so the
        // table still points at the right places.
        bytes[RecordTable.Of(bytes, "Kitchen")!.Place(cup) + 9] ^= 4;
        world.Data.Write(Kitchen, bytes);

        world.Start();
        // The cup comes from the last good copy and the jug from the newest file, so just the
        // damaged record fell back.
        Assert.Equal((2, 14), Places);
        Assert.Contains($"record {cup} is damaged", Assert.Single(world.TakeErrors()));
        Assert.Equal(bytes, world.Data.Read(Assert.Single(world.Data.List(FilePaths.PutAside))));
    }

    [Theory]
    [InlineData("version")]
    [InlineData("palette")]
    [InlineData("table")]
    [InlineData("cut")]
    [InlineData("zeros")]
    public void A_damaged_head_or_table_brings_the_last_good_copy(string where)
    {
        var bytes = world.Data.Read(Kitchen);
        // The cut drops the last 40 bytes and the zeros keep the length; the other cases flip the
        // lowest bit at the start, at byte 13 or 20 bytes before the end.
        if (where == "cut") bytes = bytes[..^40];
        else if (where == "zeros") Array.Clear(bytes);
        else bytes[where switch { "version" => 0, "palette" => 13, _ => bytes.Length - 20 }] ^= 1;
        world.Data.Write(Kitchen, bytes);

        world.Start();
        // The jug at 13 shows that the whole file fell back, unlike with a single damaged record.
        Assert.Equal((2, 13), Places);
        Assert.Contains("put aside", Assert.Single(world.TakeErrors()));
        Assert.Equal(bytes, world.Data.Read(Assert.Single(world.Data.List(FilePaths.PutAside))));
    }

    [Fact]
    public void A_file_without_a_table_is_read_as_it_is()
    {
        var bytes = world.Data.Read(Kitchen);
        // Ends the file four bytes after the records, which leaves out the table behind them.
        world.Data.Write(Kitchen, bytes.AsSpan(0, RecordTable.Of(bytes, "Kitchen")!.RecordsEnd + sizeof(uint)));
        world.Start();
        Assert.Equal((3, 14), Places);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_place_that_falls_back_leaves_out_what_has_moved_on(bool hasLastGoodCopy)
    {
        world.Start("Garden");
        MoveToGarden(x: 3);
        world.Quit();
        world.Data.Write(Kitchen, "rubbish"u8);
        if (!hasLastGoodCopy) world.Data.Delete(Kitchen + StateIO.LastGoodEnding);

        world.Start();
        // The last good copy still has the cup at 3 and the authored scene has it at 1, but it
        // lives in the garden now and must not appear twice.
        Assert.False(SavedWorld.Has("Cup"));
        Assert.Equal(hasLastGoodCopy ? 14 : 12, world["Jug"].Node.X);
        world.Enter("Garden");
        Assert.True(SavedWorld.Has("Cup"));
        Assert.Single(world.TakeErrors());
    }

    /// <summary>
    /// The stray file has the cup at 4. Without a commit file it is ignored and 3 stands; with one
    /// it counts, even if the old file has already been renamed and the new one has not yet taken
    /// its name.
    /// </summary>
    [Theory]
    [InlineData(false, false, 3)]
    [InlineData(true, false, 4)]
    [InlineData(true, true, 4)]
    public void A_save_that_was_cut_short_counts_only_with_its_commit_file(bool isCommitted, bool isHalfRenamed, float cup)
    {
        world.Data.Write($"{Kitchen}.new", WithCupAt(4));
        if (isCommitted) world.Data.Write(StateIO.CommitFile, []);
        if (isHalfRenamed) world.Data.Move(Kitchen, Kitchen + StateIO.LastGoodEnding);

        // The garden's save must not take the stray file along.
        world.Start("Garden");
        world.Start("Kitchen");
        Assert.Equal(cup, Places.Cup);
    }

    [Theory]
    [InlineData("Garden")]
    [InlineData(SceneLoader.EmptyTitle)] // Like the map, it saves nothing of its own.
    public void What_could_not_be_written_goes_with_the_next_save_or_with_quitting(string next)
    {
        world.Start();
        world.Put("Cup", null, 4, 0);
        WhileTheDiskIsFull(() => world.Enter(next));

        world.Start();
        Assert.Equal((4, 14), Places);
    }

    [Fact]
    public void A_world_that_is_begun_again_on_a_full_disk_does_not_come_back()
    {
        world.Start("Garden");
        WhileTheDiskIsFull(() => OvraSerialization.Instance.DestroyWorldData());
        world.Enter("Kitchen");
        // These are the authored positions; 3 and 14 would mean that the old world had come back
        // from disk.
        Assert.Equal((1, 12), Places);
    }

    [Theory]
    [InlineData(Kitchen + StateIO.LastGoodEnding)]
    [InlineData(Kitchen + ".new")]
    [InlineData(Kitchen)]
    [InlineData(StateIO.CommitFile)]
    [InlineData(FilePaths.SaveMetaData)]
    public void A_folder_in_the_place_of_a_file_is_put_aside_and_saving_goes_on(string name)
    {
        // A file and a folder cannot share a name, so the file goes before the write below creates
        // a folder there.
        world.Data.Delete(name);
        world.Data.Write($"{name}/in the way", [1]);
        world.Start();
        world.Put("Cup", null, 4, 0);

        world.Start();
        Assert.Equal(4, Places.Cup);
        Assert.EndsWith("/in the way", Assert.Single(world.Data.List(FilePaths.PutAside)));
    }

    /// <summary>
    /// In the last case both swapped files belong to the kitchen, so the older one under the main
    /// name counts and the cup stands at 2.
    /// </summary>
    [Theory]
    [InlineData(Garden, 3)]
    [InlineData("active_state/SideWalk.dat", 3)]
    [InlineData(Kitchen + StateIO.LastGoodEnding, 2)]
    public void Files_that_have_changed_names_neither_wipe_a_place_nor_double_a_thing(string other, float cup)
    {
        world.Start("Garden");
        world.Quit();
        // A place that was never saved has no file to swap, so an empty one is written for it.
        world.Data.Write(other, world.Data.TryRead(other) ?? new SceneFile().ToBytes(PlaysetPlugin.SideWalkTitle));
        world.Data.Move(Kitchen, "swap");
        world.Data.Move(other, Kitchen);
        world.Data.Move("swap", other);

        world.Start("Garden");
        Assert.Equal("Bench", Assert.Single(SavedWorld.Things).Node.Name);
        world.Start();
        Assert.Equal(cup, Places.Cup);
        // Assert.All passes on an empty list, so a swap that raises no error is accepted too.
        Assert.All(world.TakeErrors(), error => Assert.Contains("another scene", error));
    }

    [Fact]
    public void The_newest_view_is_found_under_another_name_although_nothing_else_is_in_its_file()
    {
        // Two rounds give the two generations different views, so finding 5 would mean that the
        // older one was taken.
        foreach (var x in (int[])[5, 6])
        {
            world.Start();
            Game.MainCamera!.Node.X = x;
            world.Quit();
        }
        world.Data.Move(Cache, "swap");
        world.Data.Move(Kitchen, Cache);
        world.Data.Move("swap", Kitchen);

        world.Start();
        Assert.Equal(6, Game.MainCamera!.Node.X);
        Assert.Equal(3, Places.Cup);
        Assert.All(world.TakeErrors(), error => Assert.Contains("another scene", error));
    }

    [Fact]
    public void A_place_has_a_last_good_copy_from_its_first_save()
    {
        world.Start("Garden");
        world.Put("Bench", null, 5, 0);
        world.Quit();
        // The garden was saved with the bench at 5 just once, so its position can now come from
        // the last good copy alone.
        world.Data.Delete(Garden);
        world.Start("Garden");
        Assert.Equal(5, world["Bench"].Node.X);
    }

    [Fact]
    public void An_older_copy_under_the_right_name_leaves_out_what_has_moved_on()
    {
        // Read while the cup is still in the kitchen, so writing it back later gives an undamaged
        // file that is out of date.
        var older = world.Data.Read(Kitchen);
        world.Start("Garden");
        MoveToGarden(x: 3);
        world.Quit();
        world.Data.Write(Kitchen, older);

        world.Start();
        Assert.False(SavedWorld.Has("Cup"));
    }

    [Fact]
    public void A_thing_made_in_play_outlives_its_damaged_record_and_one_that_was_eaten_stays_away()
    {
        world.Start();
        var kept = Game.Content.Template("Test cup").SpawnUnique(new(7, 0)).Need<Item>().Id;
        var eaten = Game.Content.Template("Test cup").SpawnUnique(new(8, 0)).Need<Item>().Id;
        world.Start();
        // Trashed only after a start has saved it, so the last good copy still holds a record that
        // must not bring it back.
        PlaysetSceneSaveUtils.TrashID(eaten);
        world.Quit();
        var bytes = world.Data.Read(Kitchen);
        var index = SceneFile.Read(bytes, "Kitchen").Records.FindIndex(record => record.Id == kept);
        bytes[RecordTable.Of(bytes, "Kitchen")!.Place(index)] ^= 4;
        world.Data.Write(Kitchen, bytes);

        world.Start();
        Assert.Equal(7, OvraSerialization.Instance.FindInPlay(kept)?.Node.X);
        Assert.Null(OvraSerialization.Instance.FindInPlay(eaten));
        Assert.Single(world.TakeErrors());
    }

    [Theory]
    [InlineData(Kitchen)]
    [InlineData(Kitchen + StateIO.LastGoodEnding)]
    public void A_file_that_cannot_be_renamed_ends_nobodys_saving(string name)
    {
        world.Start();
        world.Data.ReadOnly.Add(name);
        foreach (var x in (int[])[4, 5, 6])
        {
            // Renaming fails in the rounds for 4 and 5 and works again for 6; each start must show
            // the newest position either way.
            if (x == 6) world.Data.ReadOnly.Clear();
            world.Put("Cup", null, x, 0);
            world.Start();
            Assert.Equal(x, Places.Cup);
        }
    }

    [Fact]
    public void A_file_that_another_program_holds_for_a_moment_is_waited_for()
    {
        var held = Hold(Kitchen);
        // Fires once, after 300 milliseconds, on another thread while Start is waiting. The last
        // good copy would give 2 and 13, so 3 and 14 prove that the file was waited for.
        using var release = new System.Threading.Timer(_ => held.Dispose(), null, dueTime: 300, period: Timeout.Infinite);
        world.Start();
        Assert.Equal((3, 14), Places);
    }

    [Fact]
    public void A_file_that_is_held_for_too_long_is_never_written_over_and_what_was_made_comes_back()
    {
        world.Start();
        var made = Game.Content.Template("Test cup").SpawnUnique(new(7, 0)).Need<Item>().Id;
        world.Quit();
        using (Hold(Kitchen)) world.Start();
        Assert.Equal((3, 14), Places); // From the last good copy.
        // The last good copy was written before this cup was made, so it is absent until the held
        // file can be read again.
        Assert.Null(OvraSerialization.Instance.FindInPlay(made));
        Assert.Single(world.TakeErrors());
        world.Put("Cup", null, 4, 0);

        // The second start shows that the cup found again was also written back.
        for (var start = 0; start < 2; start++)
        {
            world.Start();
            Assert.Equal((4, 14), Places);
            Assert.Equal(7, OvraSerialization.Instance.FindInPlay(made)?.Node.X);
        }
        PlaysetSceneSaveUtils.TrashID(made);
        world.Start();
        Assert.Null(OvraSerialization.Instance.FindInPlay(made));
    }

    [Fact]
    public void A_place_that_fell_back_is_not_written_with_what_has_moved_on()
    {
        world.Start("Garden");
        MoveToGarden(x: 3);
        world.Quit();
        world.Data.Write(Kitchen, "rubbish"u8);

        // The kitchen's last good copy loses the jug, and so is written, without the kitchen ever being asked for.
        world.Start("Garden");
        // Quitting turned the file with 3 and 14 into the last good copy, so the jug is found
        // there at 14.
        var jug = SceneFile.Read(world.Data.Read(Kitchen + StateIO.LastGoodEnding), "Kitchen").Records
            .Single(record => record is SerializableBaseCC { LocalPosition.X: 14 });
        jug.Header.CurrentScene = "Garden";
        world.Records.File(jug);

        world.Start("Kitchen");
        Assert.False(SavedWorld.Has("Cup"));
        Assert.Single(world.TakeErrors());
    }

    FileStream Hold(string name) =>
        File.Open(Path.Join(world.Data.Location, name), FileMode.Open, FileAccess.Read, FileShare.None);

    /// <summary>
    /// Moves the saved record, not the object in play. Single throws unless exactly one kitchen
    /// record has this x.
    /// </summary>
    void MoveToGarden(float x)
    {
        var thing = world.Records["Kitchen"].Records.OfType<SerializableBaseCC>().Single(record => record.LocalPosition.X == x);
        world.Records.Move(thing, "Garden", default);
    }

    /// <summary>
    /// Waits for earlier writes first, so that they do not fail, and again inside the block, so
    /// that the new write does. A folder in place of the commit file stops the save, and exactly
    /// one error must result.
    /// </summary>
    void WhileTheDiskIsFull(Action work)
    {
        OvraSerialization.Instance.WaitUntilWritten();
        using (TemporaryFolder.Block(world.Data, StateIO.CommitFile))
        {
            work();
            OvraSerialization.Instance.WaitUntilWritten();
        }
        Assert.Contains("Saving the world", Assert.Single(world.TakeErrors()));
    }

    /// <summary>
    /// Builds the bytes of a valid later save from the current kitchen file, which stays as it is
    /// on disk.
    /// </summary>
    byte[] WithCupAt(float x)
    {
        var file = SceneFile.Read(world.Data.Read(Kitchen), "Kitchen");
        file.Records.OfType<SerializableBaseCC>().Single(cup => cup.LocalPosition.X == 3).LocalPosition = new(x, 0);
        return file.ToBytes("Kitchen");
    }
}
