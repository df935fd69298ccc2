/*
 * Rewrites saved files as older or unreadable ones and checks what the next start makes of them.
 * The constructor leaves saved files for both places and quits; a test then stamps them through
 * OldFiles.Make, or writes one by hand, and starts again. Upgraded worlds are judged by file
 * versions, the migration note and the cup's state, refused files by their single error, which
 * TakeErrors must collect before Dispose would fail the test on it.
 */
namespace Quarn.Tests;

/// <summary>The cup was left at x 3, and the files are then written again as an older game would have.</summary>
public sealed class OlderFileTests : IDisposable
{
    readonly SavedWorld world = new();

    public OlderFileTests()
    {
        world.Put("Cup", null, 3, 0);
        // Enter saves the kitchen with the moved cup before it loads the garden.
        world.Enter("Garden");
        world.Quit();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void One_old_file_has_all_old_files_rewritten_and_is_noted_once()
    {
        OldFiles.Make(world.Data, "Kitchen", 20, tail: [1, 2, 3]);
        OldFiles.Make(world.Data, "Garden", 20);
        world.Author(SavedWorld.Kitchen.Replace("Jug:", "Vase:"));

        world.Start("Kitchen");
        OvraSerialization.Instance.WaitUntilWritten();
        // Only the kitchen was entered, yet the garden's file must be at 21 too.
        Assert.Equal((21, 21), (OldFiles.VersionOf(world.Data, "Kitchen"), OldFiles.VersionOf(world.Data, "Garden")));
        Assert.True(OvraSaveMigration.DidMigrationThisPlaySession);

        world.Start("Kitchen");
        Assert.Equal((3f, true, false), (world["Cup"].Node.X, SavedWorld.Has("Vase"), SavedWorld.Has("Jug")));
        // The note outlasts the restart, while the flag covers only the session that migrated.
        Assert.Equal(("20 -> 21", false), (OvraSaveMigration.GetMigrationInfo(), OvraSaveMigration.DidMigrationThisPlaySession));

        world.Quit();
        OldFiles.Make(world.Data, "Garden", 13);
        world.Start("Garden");
        Assert.Equal("20 -> 21;13 -> 21", OvraSaveMigration.GetMigrationInfo());
    }

    [Fact]
    public void A_newer_version_without_a_checksum_is_taken_for_damage()
    {
        // Unlike the whole newer files in NewerWorldTests, this one must not stop the start: it
        // costs an error and an event.
        OldFiles.Make(world.Data, "Kitchen", 22);
        world.Start();
        Assert.Contains("Unsupported version 22", Assert.Single(world.TakeErrors()));
        Assert.Equal("Error while reading scene Kitchen", Assert.Single(world.Host.Events).Parameters["Description"]);
    }

    [Fact]
    public void An_old_file_under_another_name_is_not_believed()
    {
        OldFiles.Make(world.Data, "Kitchen", 20);
        world.Data.Write("active_state/Garden.dat", world.Data.Read("active_state/Kitchen.dat"));
        world.Start("Garden");
        Assert.False(SavedWorld.Has("Cup"));
        Assert.Contains("another scene", Assert.Single(world.TakeErrors()));
    }

    [Fact]
    public void A_version_0_item_takes_what_it_lacks_from_its_shipped_record_and_its_hashed_ids_are_found()
    {
        world.Author(SavedWorld.Kitchen.Replace("at: [1, -3]", "at: [1, -3], Item: { GoUpsideDown: true }"));
        world.Start();
        var (cup, seed) = (world["Cup"].Id, new IDcomponent("Garden", 7));
        world.Quit();
        world.Data.Write("active_state/Kitchen.dat", SaveDataWriter.ToBytes(WriteCup, version: 0));

        world.Start();
        var item = (Item)world["Cup"];
        // Each value has its own source: 5, 6 comes from the file, GoUpsideDown from the shipped
        // record, and the seed's ID from the hash stored in its place.
        Assert.Equal((new(5, 6), true, seed), (item.Node.Position2D, item.GoUpsideDown, item.GrownFromSeedID));

        // The order and width of these writes are the version 0 layout; one value more or less
        // would shift all that follows.
        void WriteCup(SaveDataWriter writer)
        {
            Ints(1, new SerializableItem().GetUniqueID());
            new ItemPartRecords().Exchange(writer);
            Ints(-1, -1); // No spawner, no index.
            Bytes(1, 1, 0);
            Ints(LegacyIdHashes.GetLegacyIDHashCode(seed));
            Bytes(0);
            Ints(-1, 0, 0); // No holder; the authored position.
            Bytes(1);
            Ints(0, 0, 0, 0, 0, 0, -1, -1, 0); // Order, load, angle, parts, the position that does not count, no parent, angle.
            writer.WriteFloat(5);
            writer.WriteFloat(6);
            new SerializableSaveState { IDComponent = cup, CurrentScene = "Kitchen" }.Exchange(writer);
            Ints(0);

            void Ints(params int[] values) => Array.ForEach(values, writer.WriteInt);
            void Bytes(params byte[] values) => Array.ForEach(values, writer.WriteByte);
        }
    }
}
