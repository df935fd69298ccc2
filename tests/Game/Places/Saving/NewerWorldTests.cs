/*
 * Checks that a game which finds saves newer than itself refuses to start and leaves them
 * untouched. The constructor plays once as version 2 and quits, so each test works on files at
 * rest. AssertIsLeftAsItIs wraps a failing start between two dumps of the data folder, and the
 * last test makes sure that mere damage does not cause the same refusal.
 */
namespace Quarn.Tests;

/// <summary>The cup was moved from x 1 to 3 in the product's version 2.</summary>
public sealed class NewerWorldTests : IDisposable
{
    const string Kitchen = "active_state/Kitchen.dat";

    readonly SavedWorld world = new();

    public NewerWorldTests()
    {
        world.SetVersion(2);
        world.Start();
        world.Put("Cup", null, 3, 0);
        world.Quit();
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_older_product_leaves_the_world_as_it_is_for_the_newer_one(bool wasCutShort)
    {
        if (wasCutShort)
        {
            // Imitates a save stopped after its commit mark but before the new meta data took its
            // final name.
            world.Data.Move(FilePaths.SaveMetaData, $"{FilePaths.SaveMetaData}.new");
            world.Data.Write(StateIO.CommitFile, []);
        }
        world.SetVersion(1);
        AssertIsLeftAsItIs();

        world.SetVersion(2);
        world.Start();
        Assert.Equal(3, world["Cup"].Node.X);
    }

    [Theory]
    [InlineData(FilePaths.SaveMetaData, nameof(GlobalSaveMetaData))]
    [InlineData(Kitchen, "Kitchen")]
    public void One_whole_file_of_a_newer_format_is_enough(string name, string title)
    {
        var newer = SaveDataWriter.ToBytes(_ => { }, SaveDataWriter.CurrentVersion + 1);
        world.Data.Write(name, RecordTable.Append(newer, title, records: []));
        AssertIsLeftAsItIs();
    }

    [Theory]
    [InlineData(FilePaths.SaveMetaData)]
    [InlineData(Kitchen)]
    public void No_single_damaged_byte_passes_for_a_newer_version(string name)
    {
        var bytes = world.Data.Read(name);
        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i]++; // Also raises the format's version, and the product's.
            world.Data.Write(name, bytes);
            // Starting is the whole check: a NewerWorldException, or any other, would fail the
            // test.
            using (new Game(new(TestGame.Shipped, world.Data))) { }
            bytes[i]--;
        }
    }

    void AssertIsLeftAsItIs()
    {
        var before = Files();
        Assert.Throws<NewerWorldException>(() => world.Start());
        Assert.Equal(before, Files());
    }

    /// <summary>
    /// Names and full contents go into the dump, so an added, removed or changed file shows.
    /// </summary>
    List<string> Files() => [.. world.Data.List().Select(name => $"{name}: {Convert.ToHexString(world.Data.Read(name))}")];
}
