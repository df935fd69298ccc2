namespace Quarn.Core;

/// <summary>Says yes at most once in each interval of game time. Keep it in a field that is not read-only.</summary>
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
