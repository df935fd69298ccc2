namespace Quarn.Locations;

/// <summary>Chooses where on a slope's last edge a skier stops, so that skiers line up and do not pile up.</summary>
static class RunOut
{
    const float Stride = 0.25f;
    const float Gap = 0.4f; // A run ends about this far short of its stop.
    const float DepthOfLane = 0.8f;

    /// <returns>The free x that is nearest to <paramref name="end"/>, or any x if none is free.</returns>
    public static float ChooseStop(SkiSlope slope, SkiingObject skier, Vector2 end)
    {
        var room = MathF.Abs(end.X - skier.Foot.X);
        for (var back = 0f; back < room; back += Stride)
        {
            var stop = end with { X = end.X - back * slope.SlopeDirection };
            if (IsFree(slope, skier.Thing, stop)) return stop.X;
        }
        return float.Lerp(skier.Foot.X, end.X, Game.Random.Range(0.3f, 1f));
    }

    static bool IsFree(SkiSlope slope, PlaysetObject thing, Vector2 stop)
    {
        foreach (var other in slope.Skiers)
            if (other.StopX is { } x && IsTooNear(other.Thing, x)) return false;
        foreach (var item in Item.AllItemsInScene)
            if (IsParkedInTheWay(item)) return false;
        foreach (var person in Character.AllInScene)
            if (IsParkedInTheWay(person)) return false;
        return true;

        bool IsParkedInTheWay(PlaysetObject other) =>
            other.HasTag(Tag.CanUseSkiSlope) && other.Node.Parent is null && IsTooNear(other, other.Node.X)
            && MathF.Abs(other.UprightFootprint.Min.Y - stop.Y) < DepthOfLane;

        bool IsTooNear(PlaysetObject other, float x) => MathF.Abs(x - stop.X) < (WidthOf(thing) + WidthOf(other)) / 2f + Gap;
    }

    static float WidthOf(PlaysetObject thing) => thing.UprightFootprint.Width;
}
