/*
 * Checks what survives when a world begins anew, be it through ResetController, a higher product
 * version or a request in the preferences, and how a file that joins the world's save is kept in
 * step with it. The constructor saves a moved cup and a changed sticker text, so the cup's x and
 * the text tell afterwards which world was loaded. StickerAlbum is the joined file: its setter
 * marks it changed, TakeChanges hands out its bytes, and the remaining methods set what the next
 * read gives.
 */
using System.Text;

namespace Quarn.Tests;

/// <summary>The cup was moved from x 1 to 3, and an album that has joined the save holds a sticker.</summary>
public sealed class ResetTests : IDisposable
{
    readonly SavedWorld world = new();

    public ResetTests()
    {
        world.Put("Cup", null, 3, 0);
        Album.Text = "sticker in play";
        world.Enter("Garden");
    }

    static StickerAlbum Album => Game.State<StickerAlbum>();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_reset_brings_day_the_favourites_and_no_place_files_and_keeps_the_counter_and_the_joined_file()
    {
        world.Start("Garden"); // The album is not in use when the reset comes.
        var (controller, heard) = (new ResetController(new()), new List<string>());
        controller.OnPromptActiveStateChanged += isActive => heard.Add($"prompt {isActive}");
        controller.OnWorldReset += () => heard.Add("reset");
        var lastId = OvraSerialization.Instance.GetNewInstantiatedID();
        Sun.SetIsDay(false);
        SidewalkCategory.Instance.Current = CategoryID.Babies;
        Game.Preferences.Set(StartUpSteps.ShowResetButtonKey, 1);

        controller.ShowPrompt();
        controller.ResetWorld();
        controller.DismissPrompt();
        Assert.Equal(["prompt True", "reset", "prompt False"], heard);
        Assert.Equal((true, CategoryID.Favourite), (Sun.IsDay, SidewalkCategory.Instance.Current));
        Assert.Equal((0, "Reset"), (Game.Preferences.GetInt(StartUpSteps.ShowResetButtonKey), world.Host.Events[^1].Name));
        Assert.Empty(world.Data.List(FilePaths.ActiveStates));

        world.Start();
        // ResetWithWorld strips " in play" from the text, so "sticker" means reset but not
        // deleted; the authored cup stands at 1.
        Assert.Equal((1f, "sticker"), (world["Cup"].Node.X, Album.Text));
        Assert.Equal(lastId + 1, OvraSerialization.Instance.GetNewInstantiatedID());
    }

    [Fact]
    public void A_new_version_begins_anew_once_and_the_old_world_can_be_put_back()
    {
        world.SetVersion(2);
        world.Start();
        Assert.Equal((1f, "sticker"), (world["Cup"].Node.X, Album.Text));

        // The last good copy of the meta data is no witness: here it would name the old version.
        world.Put("Cup", null, 5, 0);
        world.Quit();
        var old = world.Data.List(FilePaths.PutAside);
        world.Data.Move(old.Single(name => name.EndsWith("data.dat")), FilePaths.SaveMetaData + StateIO.LastGoodEnding);
        world.Data.Delete(FilePaths.SaveMetaData);
        world.Start();
        // Each x marks a world: 3 the old one, 1 the authored one and 5 the new version's. Seeing
        // 5 here means no second reset took place.
        Assert.Equal(5f, world["Cup"].Node.X);

        world.Quit();
        // The old kitchen file was only put aside, so moving it back brings the cup at 3.
        world.Data.Move(old.Single(name => name.EndsWith("Kitchen.dat")), FilePaths.ActiveStatePathForScene("Kitchen"));
        world.Start();
        Assert.Equal(3f, world["Cup"].Node.X);
    }

    [Fact]
    public void Preferences_that_say_the_version_never_ran_cost_nothing()
    {
        // The files on disk outweigh the preference: with them present, a 0 must not cause a
        // reset.
        Game.Preferences.Set(StartUpSteps.HasRunKey + PlaysetPlugin.WorldKey, 0);
        world.Start();
        Assert.Equal((3f, "sticker in play"), (world["Cup"].Node.X, Album.Text));
    }

    [Fact]
    public void A_requested_reset_also_puts_the_joined_files_aside()
    {
        Game.Preferences.Set(StartUpSteps.ResetRequestedKey, 1);
        world.Start();
        // Empty, not "sticker": here the album loses its file instead of being reset.
        Assert.Equal((1f, ""), (world["Cup"].Node.X, Album.Text));
        Assert.False(world.Data.Exists(Album.FilePath));
        Assert.Contains(world.Data.List(FilePaths.PutAside), name => name.EndsWith(Album.FilePath));
    }

    [Theory]
    [InlineData(true, "cut short")]
    [InlineData(false, "sticker in play")]
    public void A_joined_file_of_a_save_that_was_cut_short_counts_only_with_the_commit_file(bool isCommitted, string found)
    {
        var path = Album.FilePath;
        world.Quit();
        world.Data.Write($"{path}.new", "cut short"u8);
        if (isCommitted) world.Data.Write(StateIO.CommitFile, []);

        world.Start();
        world.Start();
        Assert.Equal(found, Album.Text);
        Assert.False(world.Data.Exists($"{path}.new"));
    }

    [Theory]
    [InlineData("Kitchen", "sticker in play")]
    [InlineData(SceneLoader.EmptyTitle, "new")]
    public void A_joined_file_is_saved_by_itself_only_outside_places(string scene, string onDisk)
    {
        world.Enter(scene);
        Album.Text = "new";
        OvraSerialization.Instance.SaveOutsidePlaces();
        OvraSerialization.Instance.WaitUntilWritten();
        Assert.Equal(onDisk, Encoding.UTF8.GetString(world.Data.Read(Album.FilePath)));
    }

    /// <summary>Joins every test's game, and writes nothing until it is given a text.</summary>
    sealed class StickerAlbum : ISavedWithWorld
    {
        /// <summary>
        /// Null means not read yet; an empty string is a valid text, so it does not cause another
        /// read.
        /// </summary>
        string? text;
        bool isChanged;

        public string FilePath => "albums/stickers.dat";

        public string Text
        {
            get => text ??= OvraSerialization.Instance.ReadFile(FilePath, Encoding.UTF8.GetString, "No stickers") ?? "";
            set
            {
                // Comparing with Text reads the file first if need be, and |= keeps an earlier
                // change when the same text is set again.
                isChanged |= value != Text;
                text = value;
            }
        }

        /// <summary>
        /// Reads and clears the flag in one atomic step, so a change is handed out once and a
        /// second call gives null.
        /// </summary>
        public byte[]? TakeChanges() => Interlocked.Exchange(ref isChanged, false) ? Encoding.UTF8.GetBytes(Text) : null;

        public void ResetWithWorld() => Text = Text.Replace(" in play", "");

        /// <summary>
        /// Writes the fields directly, so forgetting does not count as a change to save.
        /// </summary>
        public void Forget() => (text, isChanged) = ("", false);

        public void ReadAgain() => (text, isChanged) = (null, false);
    }
}
