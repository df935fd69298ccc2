namespace Quarn.Core;

/// <summary>Ticks at most once in each interval of game time. Keep it in a field that is not readonly.</summary>
public struct TimerStruct(float interval)
{
    float lastTickTime;

    public bool HasTicked()
    {
        if (Game.Time.Now - lastTickTime < interval) return false;

        lastTickTime = Game.Time.Now;
        return true;
    }
}
