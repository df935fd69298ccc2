namespace Quarn.Tests;

static class PropScene
{
    /// <summary>A loaded place from x -10 to 10 with these things in it, past its first quiet moments.</summary>
    public static TestGame With(string things)
    {
        var game = TestGame.In($"Place: {{ is: \"Play scene\", left: -11, right: 11 }}\n{things}");
        game.Step(Clock.StepsPerSecond);
        return game;
    }
}
