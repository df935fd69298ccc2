namespace Quarn.Qa;

/// <summary>Where a thing is, judged from the tree and the geometry rather than from the thing's own state.</summary>
public static class Whereabouts
{
    const float Touching = 0.15f;

    public static bool IsAtRest(Node thing) =>
        thing.Get<ComponentContainer>() is not { Falling: true } && !Things.IsDragged(thing);

    /// <summary>
    /// Whether the thing is attached to the other, or stands free with its foot on one of the other's surfaces.
    /// </summary>
    public static bool RestsOn(Node thing, Node other)
    {
        if (!IsAtRest(thing) || IsInHand(thing)) return false;

        return CarrierOf(thing) is null
            ? Things.PartsOf<Collider>(other).Any(surface => Bears(surface, thing))
            : IsCarriedBy(thing, other);
    }

    public static bool LiesIn(Node thing, Node other) => IsAtRest(thing) && IsInContainer(thing) && IsCarriedBy(thing, other);

    public static bool IsHeldBy(Node thing, Node other) => IsAtRest(thing) && IsInHand(thing) && IsCarriedBy(thing, other);

    /// <summary>Whether the thing is carried by something, or stands on a surface.</summary>
    public static bool IsSupported(Node thing) =>
        IsAtRest(thing) && (CarrierOf(thing) is not null || Game.World.Colliders.All.Any(surface => Bears(surface, thing)));

    public static string Describe(Node thing)
    {
        var where = !IsAtRest(thing) ? "under way"
            : CarrierOf(thing) is not null ? $"with {thing.Parent}"
            : Game.World.Colliders.All.FirstOrDefault(surface => Bears(surface, thing)) is { } ground ? $"on {ground.Node}"
            : "in the air";
        return $"it is {where} at {thing.X:0.##} {thing.Y:0.##}";
    }

    static ComponentContainer? CarrierOf(Node thing) => thing.Parent?.GetInParents<ComponentContainer>();

    static bool IsCarriedBy(Node thing, Node other) =>
        thing.Parent is { } parent && parent.IsWithin(other)
        && (Things.OwnerOf(parent) == Things.OwnerOf(other) || IsInContainer(thing));

    static bool IsInContainer(Node thing) => thing.Parent?.GetInParents<ComponentContainer>() is Container;

    static bool IsInHand(Node thing) => thing.Parent?.Get<Hand>() is not null;

    static bool Bears(Collider surface, Node thing)
    {
        var box = thing.Get<PlaysetObject>()?.WorldCollisionDetector.GroundCollisionBox?.WorldRect ?? Things.BoxOf(thing);
        var bounds = surface.Bounds;
        var foot = new Rect(box.Min - new Vector2(0f, Touching), new(box.Max.X, box.Min.Y + Touching));
        return !surface.Node.IsWithin(thing) && bounds.Overlaps(foot);
    }
}
