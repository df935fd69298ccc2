/*
 * Checks what the game records about itself for error reports, and how it sends that without
 * giving away folders or failing in turn. Most tests run in a SavedWorld, whose host collects the
 * crash details and events, and whose Start begins the game again on the same data. That is how
 * they see what outlives a run: the last exception and the notes. Errors that a test provokes are
 * fetched with TakeErrors and counted.
 */
namespace Quarn.Tests;

public sealed class DiagnosticsTests
{
    /// <summary>
    /// Both trails have five slots, which begin empty. Of six scenes the first, A, drops out, and
    /// the empty scene loaded last takes no slot. The tap falls on the Cup, which lies at the
    /// middle of the view, and is listed under F although another scene is loaded by the time it is
    /// read.
    /// </summary>
    [Fact]
    public void A_report_carries_the_last_five_scenes_and_touches()
    {
        string[] titles = ["A", "B", "C", "D", "E", "F"];
        const string Scene = """
            Camera: { at: [0, 0, -10], Camera: {} }
            Shelf: { children: { Cup: {
              CollisionArea: { BoxTestRect: [[-1, -1], [1, 1]] }, TouchInputParser: { CBArea: "." }
            } } }
            """;
        using var game = new TestGame([.. titles.Select(title => ($"scenes/{title}.quarn", Scene))]);
        GameManager.Instance.StartUp();
        Assert.Equal("Last fives scenes loaded: \n, , , , \nIs currently loading scene: NO\n", LogTrail.GetLastScenesLoaded());

        foreach (var title in titles.Append(SceneLoader.EmptyTitle))
        {
            Game.Scenes.Load(title);
            game.Step(2);
            if (title == "F") game.Robot.Play("tap 0.5 0.5");
        }
        Assert.Contains("\nB, C, D, E, F\n", LogTrail.GenerateMessage());
        Assert.Equal("Last fives objects touched \n\n\n\n\nF -> Shelf/Cup\n", LogTrail.GetLastObjectsTouched());
    }

    [Fact]
    public void Of_two_exceptions_the_second_is_reported_at_the_next_start_once_and_without_paths()
    {
        using var world = new SavedWorld();
        Log.Warning("Low on jam");
        Assert.Empty(world.Host.CrashDetails);

        Log.Exception(new IOException("First"), "Spreading");
        // A real failed read is used because its exception was thrown and names the file that it
        // missed. It replaces "First" as the crash to be reported, while the plain error after it
        // leaves it in place.
        Log.Exception(Record.Exception(() => world.Data.Read("no jam.txt")), "Spreading");
        Log.Error("Crumbs");
        Assert.Equal(3 * 3, world.Host.CrashDetails.Count);
        Game.Preferences.Flush(); // Waits for the file, which is written beside play.
        Assert.Contains("jam.txt", new Preferences(world.Data).GetText(StartUpSteps.CrashKey));

        world.Start();
        // The second start must add no event, or Assert.Single below fails: a crash is forgotten
        // once it has been reported.
        world.Start();
        var crash = Assert.Single(world.Host.Events);
        var reason = $"{crash.Parameters["reason"]}";
        Assert.Equal(
            ("[In App]-App Crashed", true, false), (crash.Name, reason.Contains("jam.txt"), reason.Contains("First")));
        Assert.All(world.Host.CrashDetails.Append(reason), text =>
            Assert.False(text.Contains(Path.GetFileName(world.Data.Location)) || text.Contains(TestGame.Project.Root), text));
        Assert.Equal(3, world.TakeErrors().Length);
    }

    /// <summary>
    /// A path to a file shrinks to the file's name, even with blanks in its folders, and the path
    /// of a folder alone shrinks to nothing. A path of nodes in a scene has slashes as well but
    /// must come through whole.
    /// </summary>
    [Theory]
    [InlineData("at Jam() in /home/jo/src/Jam.cs:line 3", "at Jam() in Jam.cs:line 3")]
    [InlineData(@"No 'C:\Users\Jo Ann\Quarn\Home.dat' here", "No 'Home.dat' here")]
    [InlineData("Access to '/home/jo' is denied", "Access to '' is denied")]
    [InlineData("Root/Shelf/Cup(Clone)/Body/Top fell", "Root/Shelf/Cup(Clone)/Body/Top fell")]
    public void An_event_has_its_eight_parameters_and_names_no_folder(string message, string reported)
    {
        using var world = new SavedWorld();
        ErrorHandlingUtils.SendDiagnosticsEvent("Read File Failed", message);
        var (name, parameters) = Assert.Single(world.Host.Events);
        Assert.Equal(
            "[In App]-Diagnostic: Title, Description, Error Message, Stack Trace, Time spent, Migration Info, "
            + "Last Loaded Scenes, Last Touched Objects",
            $"{name}: {string.Join(", ", parameters.Keys)}");
        Assert.Equal(["Read File Failed", reported, "", ""], parameters.Values.Take(4));
    }

    [Fact]
    public void A_report_that_fails_neither_throws_nor_reports_itself()
    {
        using var world = new SavedWorld();
        // The host logs an error while it is being told of one, which would go round forever if
        // that error were reported too, and then it throws. The narrow range of errors below shows
        // that neither happens.
        world.Host.OnReport = () =>
        {
            Log.Error("The host is ill");
            throw new InvalidOperationException();
        };
        Log.Error("Crumbs");
        ErrorHandlingUtils.SendDiagnosticsEvent("Missing seed", "");
        Assert.InRange(world.TakeErrors().Length, 3, 4);
    }

    [Fact]
    public void Notes_are_kept_once_each_and_twenty_at_most_and_go_with_the_world_save()
    {
        using var world = new SavedWorld();
        // Broken JSON must neither stop the start nor be overwritten by it.
        Game.Preferences.Set("diagnostics", "[{");
        world.Start();
        Assert.Equal("[{", Game.Preferences.GetText("diagnostics"));

        // 21 is saved twice. Had the repeat taken a slot of its own, 2 would have been pushed out
        // as 1 was; instead 2 to 21 remain, oldest first.
        foreach (var note in Enumerable.Range(1, 21).Append(21)) Diagnostics.SaveDiagnosticsString("cup", $"{note}");
        Diagnostics.SaveDiagnosticsString("old/cup", "1");
        world.Start();
        Diagnostics.RemoveLegacyDiagnosticPaths("old/");
        Assert.False(Diagnostics.TryGetDiagnosticsString("old/cup", out _));
        Assert.True(Diagnostics.TryGetDiagnosticsString("cup", out var notes));
        Assert.Equal(Enumerable.Range(2, 20).Select(note => $"{note}"), notes);
    }

    [Fact]
    public void The_crash_hunter_tells_how_a_thing_came_to_the_sidewalk_that_cannot_be_loaded()
    {
        using var world = new SavedWorld();
        var (cupboard, ids) = (world["Cupboard"].Node, new[] { world["Mug"].Id });
        var hunter = cupboard.Add<InstantiatedItemInSidewalkCrashHunter>();
        hunter.OnSaveHierarchyDebug("Kitchen", cupboard, ids);
        Assert.Equal("Lost\n DIAGNOSTICS UNAVAILABLE", Crash());

        hunter.OnSaveHierarchyDebug(PlaysetPlugin.SideWalkTitle, cupboard, ids);
        // In this verbatim string \n is a backslash and an n, not a line break: the hierarchy
        // stands in the message in escaped form. Each level is indented by one more blank.
        Assert.Contains(@"Object Hierarchy:\nCupboard (this)\n Upper\n  Mug\n", Crash());

        string Crash() => Assert.Throws<InvalidDataException>(() => hunter.OnLoadHierarchyCrash("Lost")).Message;
    }
}
