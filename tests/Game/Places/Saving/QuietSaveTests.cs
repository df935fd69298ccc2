/*
 * Tests the save made after a minute without touch, and what a crash right after it would leave.
 * Play and the wash test run a game on the data folder and copy its files to afterCrash while that
 * game is still running, so nothing saved on closing gets in. A second game then starts on the
 * copy and is checked against the first. CommitCount tells how many saves have been made.
 */
namespace Quarn.Tests;

/// <summary>The save that comes when nobody has touched the place for a minute.</summary>
public sealed class QuietSaveTests : IDisposable
{
    const int Minute = 60 * Clock.StepsPerSecond;

    readonly TemporaryFolder data = new(), afterCrash = new();

    public void Dispose()
    {
        data.Dispose();
        afterCrash.Dispose();
    }

    [Theory]
    [InlineData("Home", 5)]
    [InlineData("MallFashion", 7)]
    [InlineData("FoodFactory", 3)]
    [InlineData("Bank", 1)]
    public void All_that_was_there_outlasts_a_crash_and_play_does_not_notice(string place, int seconds)
    {
        // Both plays must end with the same picture, so the save itself may move nothing.
        var undisturbed = Play(place, seconds, out _, savesInQuiet: false);
        Assert.Equal(undisturbed, Play(place, seconds, out var things));

        using var game = Start(afterCrash);
        game.Robot.Play($"goto \"{place}\"\nwait 2");
        // Only losses count: things that the later game has in addition do not fail the test.
        Assert.Empty(things.Except(Things()));
    }

    [Fact]
    public void A_wash_goes_on_and_after_a_crash_the_machine_stands_open_with_its_load()
    {
        using (var game = Start(data))
        {
            // The 65 seconds outlast the quiet minute, so the save falls while the machine is
            // still shaking.
            game.Robot.Play("""
                goto "MallFashion"
                tap "Washing machine"
                wait 65
                expect "Washing machine" state IsShaking true
                """);
            CopySavedFiles();
        }

        using var next = Start(afterCrash);
        next.Robot.Play("""
            goto "MallFashion"
            expect "Washing machine" state IsShaking false
            drag "Dotty sock" world 20 -4
            wait 1
            expect "Dotty sock" not in "Washing machine"
            tap "Washing machine"
            expect "Washing machine" state IsShaking true
            """);
    }

    [Fact]
    public void It_waits_for_a_minute_without_a_finger_and_comes_once()
    {
        using var game = Start(data);
        game.Robot.Play("""
            goto "Home"
            down 1 "Teddy"
            wait 62
            up 1
            """);
        var before = Saves;
        // 58 seconds after the finger went up there is no save yet; 4 more make 62 and bring one,
        // and two further minutes add none.
        game.Step(Minute - 2 * Clock.StepsPerSecond);
        Assert.Equal(before, Saves);

        game.Step(4 * Clock.StepsPerSecond);
        Assert.Equal(before + 1, Saves);
        game.Step(2 * Minute);
        Assert.Equal(before + 1, Saves);
    }

    static int Saves => OvraSerialization.Instance.Records.CommitCount;

    static TestGame Start(TemporaryFolder folder) => new((platform, _) => platform with { Data = folder.Folder });

    static HashSet<string> Things() =>
        [.. OvraSerialization.Instance.ComponentContainersInPlay.Keys.Select(id => $"{id}")];

    void CopySavedFiles()
    {
        OvraSerialization.Instance.WaitUntilWritten();
        foreach (var file in data.Folder.List()) afterCrash.Folder.Write(file, data.Folder.Read(file));
    }

    /// <summary>Lets all machines run, and copies the saved files as they are a minute later.</summary>
    /// <returns>Where everything is then.</returns>
    string[] Play(string place, int seconds, out HashSet<string> things, bool savesInQuiet = true)
    {
        // The two plays are compared, so the second must not inherit saves of the first.
        data.Folder.Delete("");
        using var game = Start(data);
        game.Robot.Play($"goto \"{place}\"\nrummage\nwait {seconds}");
        // Turning the handler off gives the undisturbed run for comparison.
        if (!savesInQuiet) LoadWorldHandler.Current!.On = false;
        game.Step(Minute + 5 * Clock.StepsPerSecond);

        Assert.Equal(savesInQuiet ? 1 : 0, Saves);
        CopySavedFiles();
        things = Things();
        return
        [
            .. SavedWorld.Things.Select(thing =>
                $"{thing.Node.Path} {thing.Node.Position2D} {thing.Node.Angle} {thing.Node.Active}"),
        ];
    }
}
