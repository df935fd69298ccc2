namespace Quarn.Core;

/// <summary>Decides which of the parsers under a new finger get it.</summary>
public sealed class TouchContest
{
    /// <summary>On what is drawn as an opening, but lets nobody touch what is seen behind it.</summary>
    public const string GlassTag = "Glass";

    const float AboutAsNear = 0.01f;

    const float RoomAround = 0.15f; // So near the drawing of a biscuit, worm or crown, a finger still means that.
    const float MuchThinner = 0.6f; // Than what is behind it.

    float nearestSquared;
    float lowest;

    internal List<TouchInputParser> Winners { get; } = [];

    /// <summary>The loose thing that is seen under the finger, if it or a part of it has won.</summary>
    internal TouchInputParser? Whole { get; private set; }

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
        Whole = null;
        nearestSquared = lowest = float.PositiveInfinity;
    }

    /// <summary>Leaves the finger to what is seen under it, where something else only has its area before that.</summary>
    internal void LeaveToWhatIsSeen(Touch touch)
    {
        for (var i = Winners.Count - 1; i >= 0 && Winners.Count > 1; i--)
        {
            var parser = Winners[i];
            if (Winners.Exists(thing => Leaves(parser, thing, touch))) Winners.RemoveAt(i);
        }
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

    /// <summary>Finds <see cref="Whole"/>, which the finger carries if it moves.</summary>
    internal void FindWhole(Touch touch)
    {
        Whole = Winners is [var part, ..]
            && part.Node.GetInParents<PlaysetObject>() is { Drag.Enabled: true, TouchParser: { HoldsFinger: false } whole }
            && whole.Node.IsDrawnAt(part.WorldPointOf(touch)) // A boat's hauler is touched in the air, too.
                ? whole
                : null;
    }

    bool Leaves(TouchInputParser parser, TouchInputParser seen, Touch touch)
    {
        if (!(IsLoose(seen) || (IsButtonBehind(parser, seen) && !IsHidden(seen, touch))) || IsShield(parser)) return false;
        if (parser.Node.IsWithin(seen.Node) && !IsLoose(parser)) return false; // A button on it.

        var point = parser.WorldPointOf(touch);
        if (!seen.Node.IsDrawnAt(point)) return false;

        // What takes the touches may be painted on something that it is part of.
        return IsLoose(parser) && !seen.Node.IsWithin(parser.Node)
            ? !parser.Node.IsDrawnAt(point, within: HasRoomAround(parser, seen) ? RoomAround : 0f)
            : parser.Depth < seen.Depth && !seen.TouchBusy
                && !parser.Node.Root.IsDrawnAt(point, nearerThan: seen.Node.Z, except: seen.Node);
    }

    // A lamp behind somebody's head takes no touches from their glasses.
    bool IsHidden(TouchInputParser prop, Touch touch) => Winners.Exists(thing =>
        IsLoose(thing) && thing.Depth < prop.Depth && thing.Node.IsDrawnAt(thing.WorldPointOf(touch)));

    static bool IsLoose(TouchInputParser parser) => parser.Node.Get<PlaysetObject>() is { Drag.Enabled: true };

    // A much wider prop leaves small things before it all of their areas.
    static bool IsButtonBehind(TouchInputParser parser, TouchInputParser prop) =>
        prop.Node.Get<PlaysetObject>() is null && MuchThinner * WidthOf(prop) < WidthOf(parser);

    // The screen's buttons are everywhere, and have no drawing of their own.
    static bool IsShield(TouchInputParser parser) =>
        parser.Node.Tag == GlassTag || parser.GetActiveArea() is { TestType: AreaTestType.None };

    // Of two snowballs, each is lifted just where it is seen, and so is a teddy beside a small button.
    static bool HasRoomAround(TouchInputParser parser, TouchInputParser behind) =>
        parser.Node.IsWithin(behind.Node) || (IsLoose(behind)
            ? ThicknessOf(parser) < MuchThinner * ThicknessOf(behind)
            : WidthOf(parser) <= WidthOf(behind));

    static float ThicknessOf(TouchInputParser parser) =>
        parser.Node.Get<CollisionArea>()?.GetLocalSize() is { } body ? MathF.Min(body.X, body.Y) : 0f;

    static float WidthOf(TouchInputParser parser) => parser.GetActiveArea() is { TestType: not AreaTestType.None } area
        ? area.WorldRect.Width
        : float.PositiveInfinity; // What takes the touches everywhere, such as the sky of the map.
}
