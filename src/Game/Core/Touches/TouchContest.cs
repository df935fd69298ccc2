namespace Quarn.Core;

/// <summary>Decides which of the parsers under a new finger get it.</summary>
public sealed class TouchContest
{
    const float AboutAsNear = 0.01f;
    const float SmallestGrip = 0.2f; // Around a thing's middle, or nobody could take a worm that lies before a jar.

    float nearestSquared;
    float lowest;

    internal List<TouchInputParser> Winners { get; } = [];

    public void Enter(TouchInputParser candidate) => Winners.Add(candidate);

    /// <summary>
    /// A round area passes only if the finger is at least as near its centre as to that of every round area tested before.
    /// </summary>
    public bool PassesAsCircle(float distanceSquared, bool containsFinger)
    {
        var passes = (containsFinger && distanceSquared <= nearestSquared)
            || MathF.Abs(nearestSquared - distanceSquared) < AboutAsNear;
        if (passes) nearestSquared = distanceSquared;
        return passes;
    }

    /// <summary>Passes unless a parser tested by height before stands lower.</summary>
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

    /// <summary>
    /// A loose thing takes touches from all around it, but leaves those to another that is drawn there.
    /// </summary>
    internal void LeaveToNeighbours(Touch touch)
    {
        for (var i = Winners.Count - 1; i >= 0 && Winners.Count > 1; i--)
            if (!Holds(Winners[i], touch) && Winners.Exists(other => IsApart(other, Winners[i]) && IsDrawnAt(other, touch)))
                Winners.RemoveAt(i);
    }

    /// <summary>
    /// Keeps the frontmost parser and, if that is tap-only, the frontmost other one too. Of two at the same depth the first
    /// stays.
    /// </summary>
    internal void FilterWinners()
    {
        var (front, frontOfDragging) = (float.MaxValue, float.MaxValue);
        for (var i = 0; i < Winners.Count; i++)
        {
            var depth = Winners[i].Depth;
            var drags = !Winners[i].IsTapOnly;
            if (depth == front || (drags && depth == frontOfDragging)) Winners.RemoveAt(i--);
            if (drags) frontOfDragging = MathF.Min(frontOfDragging, depth);
            front = MathF.Min(front, depth);
        }

        for (var i = Winners.Count - 1; i >= 0; i--)
            if (Winners[i].Depth > (Winners[i].IsTapOnly ? front : frontOfDragging)) Winners.RemoveAt(i);
    }

    // Beside a biscuit, its plate does not count as another thing.
    static bool IsApart(TouchInputParser one, TouchInputParser other) =>
        IsLoose(one) && IsLoose(other) && !one.Node.IsWithin(other.Node) && !other.Node.IsWithin(one.Node);

    static bool IsLoose(TouchInputParser parser) => parser.Node.Get<PlaysetObject>() is { Drag.Enabled: true };

    static bool Holds(TouchInputParser parser, Touch touch) =>
        Vector2.Distance(parser.GetActiveArea()!.GetWorldCenter(), parser.WorldPointOf(touch)) < SmallestGrip
        || IsDrawnAt(parser, touch);

    static bool IsDrawnAt(TouchInputParser parser, Touch touch) => parser.Node.IsDrawnAt(parser.WorldPointOf(touch));
}
