namespace Quarn.Tests.Scripts;

/// <summary>
/// Plays every script of this folder without a window, from a first launch on, in a game that has been running for a week.
/// </summary>
public sealed class RobotScriptTests
{
    static readonly Folder Here = new(Path.Join(TestGame.Project.Root, "tests", "Robot"));

    public static TheoryData<string> Scripts => [.. Here.List().Where(name => name.EndsWith(".robot"))];

    [Theory]
    [MemberData(nameof(Scripts))]
    public void The_robot_plays(string script)
    {
        using var game = new TestGame((platform, _) => platform with { Age = TimeSpan.FromDays(7) });
        game.Session.Launch();
        game.Robot.Play(File.ReadAllText(Path.Join(Here.Location, script)), script);
    }
}
