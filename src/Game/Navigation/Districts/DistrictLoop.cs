namespace Quarn.Navigation;

/// <summary>Which of a district's repetitions on the endless strip to scroll to.</summary>
public enum LoopSelection { Current = 0, Closest = 1, Left = 2, Right = 3 }

/// <summary>
/// Index arithmetic for a strip that repeats after <see cref="Count"/> districts. A looped index keeps counting across laps.
/// </summary>
public readonly record struct DistrictLoop(int Count)
{
    public int Unlooped(int loopedIndex) => (loopedIndex % Count + Count) % Count;

    /// <summary>The looped index at which to find a district, seen from another looped index.</summary>
    public float Find(float index, float from, LoopSelection selection)
    {
        var way = Maths.Repeat(index, Count) - Maths.Repeat(from, Count);
        var laps = selection switch
        {
            LoopSelection.Right when way < 0f => 1,
            LoopSelection.Left when way > 0f => -1,
            LoopSelection.Closest when MathF.Abs(way) > Count / 2f => -MathF.Sign(way),
            _ => 0,
        };
        return from + way + laps * Count;
    }
}
