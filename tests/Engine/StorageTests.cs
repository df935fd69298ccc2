/*
 * Checks that preferences survive restarts, failed writes and locked files, and that a folder
 * keeps its claims and its bounds. Each test works in a temporary folder of its own, and a new
 * Preferences on the same folder plays the part of the next launch.
 */
namespace Quarn.Tests.Engine;

public sealed class StorageTests : IDisposable
{
    readonly TemporaryFolder temporary = new();

    public void Dispose() => temporary.Dispose();

    [Fact]
    public void Preferences_come_back_after_a_flush_and_a_broken_file_costs_nothing_else()
    {
        var preferences = new Preferences(temporary.Folder);
        preferences.Set("launches", 3);
        preferences.Set("name", "Zoë \"Z\"");
        preferences.Flush();

        preferences = new(temporary.Folder);
        Assert.Equal((3, "Zoë \"Z\""), (preferences.GetInt("launches"), preferences.GetText("name")));
        // A text asked for as a number gives the fallback.
        Assert.Equal(7, preferences.GetInt("name", 7));

        // Unreadable content counts as no preferences at all, and the constructor does not throw.
        temporary.Folder.Write("preferences.json", "[{"u8);
        Assert.False(new Preferences(temporary.Folder).Has("launches"));
    }

    [Fact]
    public void Preferences_that_could_not_be_written_follow_at_the_next_flush()
    {
        var preferences = new Preferences(temporary.Folder);
        preferences.Set("launches", 3);
        using (TemporaryFolder.Block(temporary.Folder, "preferences.json")) preferences.Flush();
        Assert.False(temporary.Folder.Exists("preferences.json"));

        // The background flush may still be at work with 3 when the next one starts. The file has
        // to end up with 4 all the same.
        preferences.FlushInBackground();
        preferences.Set("launches", 4);
        preferences.Flush();
        Assert.Equal(4, new Preferences(temporary.Folder).GetInt("launches"));
    }

    [Fact]
    public void Preferences_that_another_program_holds_count_when_it_lets_go_and_are_not_written_over()
    {
        var preferences = new Preferences(temporary.Folder);
        preferences.Set("launches", 3);
        preferences.Flush();
        var file = Path.Join(temporary.Folder.Location, "preferences.json");
        using (File.Open(file, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            // The file cannot be read now, so the flush must fail rather than replace values it
            // has not seen.
            preferences = new(temporary.Folder);
            preferences.Set("music", 1);
            preferences.Flush();
            Assert.True(preferences.IsFailing);
        }
        // Once the file is free, the stored launches and the newly set music are joined.
        preferences.Flush();
        Assert.False(preferences.IsFailing);
        Assert.Equal((3, 1), (preferences.GetInt("launches"), preferences.GetInt("music")));
        Assert.Equal(3, new Preferences(temporary.Folder).GetInt("launches"));
    }

    [Fact]
    public void A_folder_is_claimed_by_one_at_a_time()
    {
        // The claim ends with the using block, so the folder can be claimed again below.
        using (temporary.Folder.Claim()) Assert.Throws<IOException>(temporary.Folder.Claim);
        using var again = temporary.Folder.Claim();
        Assert.NotNull(again);
    }

    /// <summary>
    /// The second name leads to a neighbour whose path also begins with "saves", so comparing the
    /// beginnings of the paths as text would not be enough.
    /// </summary>
    [Theory]
    [InlineData("../escaped")]
    [InlineData("../saves-of-another/file")]
    public void No_name_leads_out_of_a_folder(string name) =>
        Assert.Throws<ArgumentException>(() => temporary.Folder.Sub("saves").Write(name, [1]));
}
