using System.Diagnostics;

namespace Quarn.Tests.Qa;

/// <summary>Every script is only worth as much as the robot's readiness to say no.</summary>
public sealed class RobotTests
{
    const string Picnic = """
        Place: { is: "Play scene", right: 24, start: 12 }
        Table: { is: "Kitchen table", at: [8, -4.6] }
        Apple: { is: "Red apple", at: [14, -5] }
        """;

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

    [Fact]
    public void The_same_play_gives_the_same_world_in_a_second_game_of_one_process()
    {
        Assert.Equal(Play(), Play());

        static string Play()
        {
            using var game = new TestGame();
            game.Robot.Play("goto \"Home\"");
            var before = Inspection.State().ToJsonString();
            game.Robot.Play("monkey 30");
            var after = Inspection.State().ToJsonString();
            Assert.NotEqual(before, after);
            return after;
        }
    }

    [Theory]
    [InlineData("expect place \"Start\"", 0)]
    [InlineData("expect \"Unicorn\" exists", 1)]
    public void The_program_tells_by_its_exit_code_how_the_script_went(string script, int exitCode)
    {
        using var temporary = new TemporaryFolder();
        var file = Path.Join(temporary.Folder.Location, "script.robot");
        File.WriteAllText(file, script);
        var program = Path.Join(TestGame.Project.Root, "out/dotnet/bin/Desktop/release/Quarn.Desktop.dll");

        var start = new ProcessStartInfo("dotnet", [program, "--headless", "--robot", file]) { RedirectStandardError = true };
        using var process = Process.Start(start)!;
        var said = process.StandardError.ReadToEnd();
        process.WaitForExit();
        Assert.True(exitCode == process.ExitCode, $"It ended with {process.ExitCode}: {said}");
    }
}
