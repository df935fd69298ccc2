namespace Quarn.Core;

/// <summary>Decides which of the receivers under one new finger get it.</summary>
public sealed class TouchContest
{
    const float AboutAsNear = 0.01f;

    float nearestSquared;
    float lowest;

    internal List<TouchInputParser> Winners { get; } = [];

    public void Enter(TouchInputParser candidate) => Winners.Add(candidate);

    /// <summary>A round area passes only when the finger is nearer its centre than that of every round one before it.</summary>
    public bool PassesAsCircle(float distanceSquared, bool containsFinger)
    {
        var passes = (containsFinger && distanceSquared <= nearestSquared)
            || MathF.Abs(nearestSquared - distanceSquared) < AboutAsNear;
        if (passes) nearestSquared = distanceSquared;
        return passes;
    }

    /// <summary>Passes when none that was asked by height before stands lower.</summary>
    public bool PassesByHeight(float y)
    {
        if (y > lowest) return false;

        lowest = y;
        return true;
    }

    internal void Begin()
    {
        Winners.Clear();
        nearestSquared = lowest = float.PositiveInfinity;
    }

    /// <summary>Leaves the nearest, and behind a tap-only one the nearest that drags. Of equals the first stays.</summary>
    internal void FilterWinners()
    {
        var (front, frontOfDragging) = (float.MaxValue, float.MaxValue);
        for (var i = 0; i < Winners.Count; i++)
        {
            var (depth, drags) = (Winners[i].Depth, !Winners[i].IsTapOnly);
            if (depth == front || (drags && depth == frontOfDragging)) Winners.RemoveAt(i--);
            if (drags) frontOfDragging = MathF.Min(frontOfDragging, depth);
            front = MathF.Min(front, depth);
        }

        for (var i = Winners.Count - 1; i >= 0; i--)
            if (Winners[i].Depth > (Winners[i].IsTapOnly ? front : frontOfDragging)) Winners.RemoveAt(i);
    }
}
