/*
 * Measures each base object laid out in a place and files at most one complaint for it. A thing
 * carried by another base object is judged against its holder; any other must first lie inside the
 * place, and only then is it asked whether something bears it. The helpers return null when they
 * find nothing wrong or do not apply, which lets the next one have its turn.
 */
namespace Quarn.Places;

/// <summary>Things stand inside the place, and what a child can take rests on something.</summary>
sealed class StandingCheck : IPlaceCheck
{
    /// <summary>
    /// Slack on each side of a surface: a pivot 0.1 above the floor still stands on it, one 0.2
    /// above does not.
    /// </summary>
    const float Touching = 0.15f;
    const float BesideCarrier = 1f;

    public void Check(CheckedPlace place)
    {
        var grounds = place.All<Collider>();
        foreach (var thing in place.LaidOut<ComponentContainer>().Where(thing => thing.IsBaseObject))
        {
            var carrier = ComponentContainer.GetBaseObjectForTransform(thing.Node.Parent);
            var mistake = carrier is not null
                ? CheckCarried(thing, carrier)
                : CheckInside(thing, place) ?? CheckFree(thing, place, grounds);
            // HintFor may give an empty string, which leaves a space at the end of the message.
            if (mistake is not null) place.Complain(thing.Node, mistake.TrimEnd());
        }
    }

    static string? CheckInside(ComponentContainer thing, CheckedPlace place)
    {
        if (place is not { Extent: { } extent, Camera: { } camera }) return null;

        // A camera that climbs shows other heights further on.
        var view = place.Scrolling!.CameraPosYCurve is null ? camera.WorldRect : extent;
        // Sideways the whole extent counts, but in height only what the camera shows, unless it
        // climbs.
        var seen = new Rect(new(extent.Min.X, view.Min.Y), new(extent.Max.X, view.Max.Y));
        var at = thing.Node.Position2D;
        if (thing.Node.Get<Collider>()?.Bounds.Width is { } width && width > extent.Width + 2f * Touching)
            return $"It is {width:0.#} wide, and the place only {extent.Width:0.#}. {Units.Hint}";

        // What is fixed may reach in from outside, and what is switched off may wait there.
        var isInside = seen.Contains(at) || !thing.Node.ActiveInTree || (!IsLoose(thing) && BoxOf(thing).Overlaps(seen));
        if (isInside) return null;

        // In a view 10 high, a y of 60 gives 6, which is over the limit of 5 and brings the hint.
        return $"At {Show(at)} it is outside the place, which reaches from {Show(seen.Min)} to {Show(seen.Max)}. "
            + Units.HintFor(MathF.Abs(at.Y / seen.Height));
    }

    static string? CheckFree(ComponentContainer thing, CheckedPlace place, List<Collider> grounds)
    {
        if (place.Extent is null || !MustRest(thing) || !thing.Node.ActiveInTree) return null;

        // Colliders within the thing's own node are passed over, or it could count as standing on
        // itself.
        var isBorne = grounds.Exists(ground => !ground.Node.IsWithin(thing.Node) && StandsOn(thing, ground));
        return isBorne ? null : $"At {Show(thing.Node.Position2D)} it hangs in mid-air. "
            + "Put its foot on the floor, put it \"under\" a surface, or fix it with movable: false.";
    }

    static string? CheckCarried(ComponentContainer thing, ComponentContainer carrier)
    {
        if (!MustRest(thing)) return null;

        var holder = thing.Node.Parent!;
        var at = thing.Node.LocalPosition.XY;
        // A surface must bear the thing as a floor would. Any other holder only needs its box,
        // widened by 1, to overlap the thing's.
        var isThere = holder.Get<WorldSurface>() is not null && holder.Get<Collider>() is { } surface
            ? StandsOn(thing, surface)
            : Grown(BoxOf(holder.Get<Hook>() ?? holder.Get<Magnet>() ?? carrier), BesideCarrier).Overlaps(BoxOf(thing));
        return isThere ? null : $"It goes under {holder.Path}, but at {Show(at)} it is not there. "
            + $"Its \"at\" counts from that node, so [0, 0] is a good start. {Units.HintFor(at.Length() / 10f)}";
    }

    static bool IsLoose(ComponentContainer thing) => thing is PlaysetObject { Drag.Enabled: true };

    // People find their seat or floor by themselves.
    static bool MustRest(ComponentContainer thing) => IsLoose(thing) && thing is not IPerson
        && thing is PlaysetObject { FallOnStart: false, WorldCollisionDetector.GroundCollisionBox: not null };

    // By its pivot, or by the bottom of its ground box where that lies elsewhere.
    static bool StandsOn(ComponentContainer thing, Collider surface)
    {
        var top = Grown(surface.Bounds, Touching);
        // The cast holds because both callers have asked MustRest first, which accepts nothing but
        // a PlaysetObject.
        var box = ((PlaysetObject)thing).Footprint;
        return top.Contains(thing.Node.Position2D) || top.Contains(box.Center with { Y = box.Min.Y });
    }

    static Rect BoxOf(ComponentContainer thing)
    {
        // Starting from a box of no size at the pivot, a thing without collision areas is still
        // judged by where it stands.
        var box = Rect.Around(thing.Node.Position2D, Vector2.Zero);
        foreach (var area in thing.Node.Components.OfType<CollisionArea>()) box = box.Including(area.WorldRect);
        return box;
    }

    static Rect Grown(Rect box, float margin) => new(box.Min - new Vector2(margin), box.Max + new Vector2(margin));

    static string Show(Vector2 point) => $"[{point.X:0.##}, {point.Y:0.##}]";
}
