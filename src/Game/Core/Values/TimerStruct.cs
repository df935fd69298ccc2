namespace Quarn.Core;

/// <summary>Ticks at most once in each interval of game time. Keep it in a field that is not readonly.</summary>
public struct TimerStruct(float interval)
{
    float lastTickTime;

    public bool HasTicked()
    {
        if (Game.Time.Now - lastTickTime < interval) return false;

        Restart();
        return true;
    }

    /// <summary>Puts off the next tick for a whole interval.</summary>
    public void Restart() => lastTickTime = Game.Time.Now;
}
