namespace Quarn.Core;

/// <summary>Progress for routines that yield once for each element. It ends at exactly 1.</summary>
public static class RoutineUtils
{
    public static IEnumerable<float> ZeroToOne(float duration)
    {
        for (var elapsed = Game.Time.Delta; elapsed < duration; elapsed += Game.Time.Delta) yield return elapsed / duration;
        yield return 1f;
    }

    /// <summary>The progress of two durations that begin together, until the longer one ends.</summary>
    public static IEnumerable<(float First, float Second)> ZeroToOne(float first, float second)
    {
        for (var elapsed = Game.Time.Delta; elapsed < MathF.Max(first, second); elapsed += Game.Time.Delta)
            yield return (Maths.Clamp01(elapsed / first), Maths.Clamp01(elapsed / second));
        yield return (1f, 1f);
    }
}
