/*
 * Checks the script language of the robot and the program that runs it. Scripts are played in a
 * small picnic world or a full game inside the test process, where a bad line shows as a
 * RobotException, or by the built desktop program in a process of its own, where it shows as an
 * exit code and text on the error stream.
 */
using System.Diagnostics;

namespace Quarn.Tests.Qa;

/// <summary>The robot must fail on lines that are untrue or senseless, or no script proves anything.</summary>
public sealed class RobotTests
{
    /// <summary>
    /// The rows below quote these places: the Apple lies on the floor at 14 -5, well away from the
    /// Table at 8.
    /// </summary>
    const string Picnic = """
        Place: { is: "Play scene", right: 24, start: 12 }
        Table: { is: "Kitchen table", at: [8, -4.6] }
        Apple: { is: "Red apple", at: [14, -5] }
        """;

    /// <summary>
    /// A complaint is a part of the message, so a row may check the line number, the reason or the
    /// suggested spelling. With "at 14.2 -5" the Apple is 0.2 away, which is already too far. After
    /// "down 1" the finger is never lifted, so the Apple is still under way.
    /// </summary>
    [Theory]
    [InlineData("expect \"Apple\" on \"Table\"", "No, it is on Place/Floor at 14 -5")]
    [InlineData("drag \"Apple\" \"Table\"\nwait 1\nexpect \"Apple\" not on \"Table\"", "line 3")]
    [InlineData("drag \"Apple\" \"Table\"\nexpect \"Apple\" in \"Table\"", "No, it is with Table")]
    [InlineData("down 1 \"Apple\"\nwait 1\nexpect \"Apple\" on \"Floor\"", "No, it is under way")]
    [InlineData("expect \"Apple\" held by \"Table\"", "No, it is on")]
    [InlineData("expect \"Apple\" at 14.2 -5", "No, it is on")]
    [InlineData("expect \"Apple\" state Falling true", "No, its Falling is false")]
    [InlineData("expect \"Apple\" state Fallng false", "Did you mean \"Falling\"?")]
    [InlineData("expect \"Apple\" not on \"Tabel\"", "Did you mean \"Table\"?")]
    [InlineData("expect \"Apple\" missing", "is there")]
    [InlineData("expect \"Pear\" exists", "there is none")]
    [InlineData("# Fine.\ndance", "line 2: dance: There is no command")]
    [InlineData("wait 1 2", "one word too many")]
    [InlineData("goto \"Home", "A quote is not closed")]
    [InlineData("key 999", "There is no key")]
    [InlineData("wait -1", "cannot be negative")]
    [InlineData("drag \"Apple\" \"Table\" -1", "cannot be negative")]
    [InlineData("repeat 1.5\nend", "whole number")]
    [InlineData("state /", "names no file")]
    [InlineData("down 11 0.5 0.5", "Fingers are 1 to 10")]
    [InlineData("up 1", "Finger 1 is not down")]
    [InlineData("repeat 2\nwait 1", "lacks its end")]
    [InlineData("shot picture.png", "Without a window there is no picture")]
    public void It_stops_at_a_line_that_is_untrue_or_makes_no_sense(string script, string complaint)
    {
        using var game = TestGame.In(Picnic);
        game.Step(10);

        Assert.Contains(complaint, Assert.Throws<RobotException>(() => game.Robot.Play(script)).Message);
    }

    /// <summary>
    /// The seconds are outer * (inner + 1), as the outer body waits once more after the inner loop:
    /// 2 * (3 + 1) = 8. A count of 0 skips the body, so 3 and 0 leave just the three outer waits.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 0)]
    [InlineData(3, 0, 3)]
    [InlineData(1, 1, 2)]
    [InlineData(2, 3, 8)]
    public void A_repeat_runs_its_body_as_often_as_it_says(int outer, int inner, int seconds)
    {
        using var game = TestGame.In(Picnic);
        var before = Game.Time.StepNumber;

        game.Robot.Play($"repeat {outer}\nrepeat {inner}\nwait 1\nend\nwait 1\nend");

        Assert.Equal(seconds * Clock.StepsPerSecond, Game.Time.StepNumber - before);
    }

    [Fact]
    public void The_same_play_gives_the_same_world_in_a_second_game_of_one_process()
    {
        // The first game is disposed of before the second begins, so static state that outlives a
        // game would make the two texts differ.
        Assert.Equal(Play(), Play());

        static string Play()
        {
            using var game = new TestGame();
            game.Robot.Play("goto \"Home\"");
            var before = Inspection.State().ToJsonString();
            game.Robot.Play("monkey 30");
            var after = Inspection.State().ToJsonString();
            // Without this check a monkey that does nothing would pass, since two untouched worlds
            // are equal as well.
            Assert.NotEqual(before, after);
            return after;
        }
    }

    /// <summary>
    /// An expectation that holds ends with 0 and one that fails with 1. A faulty command line has
    /// its own code, 2, in the test below.
    /// </summary>
    [Theory]
    [InlineData("expect place \"Start\"", 0)]
    [InlineData("expect \"Unicorn\" exists", 1)]
    public void The_program_tells_by_its_exit_code_how_the_script_went(string script, int exitCode)
    {
        using var temporary = new TemporaryFolder();
        var file = Path.Join(temporary.Folder.Location, "script.robot");
        File.WriteAllText(file, script);

        var (actual, said) = RunProgram("--headless", "--robot", file);

        // Assert.True is used for its message: it shows what the program wrote, which a bare
        // comparison of the codes would hide.
        Assert.True(exitCode == actual, $"It ended with {actual}: {said}");
    }

    /// <summary>
    /// In the last row the next word is itself an option, which must not be swallowed as the value
    /// of "--data".
    /// </summary>
    [Theory]
    [InlineData("--data", "")]
    [InlineData("--robot", "")]
    [InlineData("--data", "--seed")]
    public void An_option_without_a_value_is_refused_in_one_line(string option, string value)
    {
        var (exitCode, said) = RunProgram("--headless", "--monkey", "1", option, value);

        Assert.Equal(2, exitCode);
        // TrimEnd takes away the final line break, which would otherwise count as a second, empty
        // line.
        Assert.StartsWith($"{option} lacks a value", Assert.Single(said.TrimEnd().Split('\n')));
    }

    /// <summary>
    /// Runs the release build of the desktop program, which must have been built before. Arguments
    /// go as a list, so a path with spaces needs no quotes.
    /// </summary>
    static (int ExitCode, string Errors) RunProgram(params string[] arguments)
    {
        var program = Path.Join(TestGame.Project.Root, "out/dotnet/bin/Desktop/release/Quarn.Desktop.dll");
        var start = new ProcessStartInfo("dotnet", [program, .. arguments]) { RedirectStandardError = true };
        using var process = Process.Start(start)!;
        // Read to the end before waiting: a program that fills the pipe would block, and
        // WaitForExit would then never return. The exit code can be read only after the exit.
        var errors = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, errors);
    }
}
