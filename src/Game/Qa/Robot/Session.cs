namespace Quarn.Qa;

/// <summary>A game that is stepped by hand and can be ended and begun again on the same saved data.</summary>
public sealed class Session(Platform platform) : IDisposable
{
    Game game = new(platform);

    public void Launch() => game.Launch();

    public void Step() => game.Step();

    /// <summary>False when it did not come true in time.</summary>
    public bool StepUntil(Func<bool> holds, float seconds)
    {
        for (var steps = 0; steps < seconds * Clock.StepsPerSecond && !holds(); steps++) Step();
        return holds();
    }

    public void Dispose() => game.Dispose();
}
