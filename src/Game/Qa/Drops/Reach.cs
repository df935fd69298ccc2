namespace Quarn.Qa;

/// <summary>What a finger can aim at, judged by what is drawn there and by who takes the touch.</summary>
public static class Reach
{
    const float LeastInView = 0.3f;

    /// <summary>Whether nothing is drawn in front of the place at this spot, except by the thing that it is part of.</summary>
    /// <param name="room">So far to each side must be clear too.</param>
    public static bool IsClear(Node place, Vector2 spot, float room = 0f)
    {
        var owner = Things.OwnerOf(place);
        var side = new Vector2(room, 0f);
        return !InFrontOf(place).Any(renderer =>
            (renderer.Covers(spot) || renderer.Covers(spot - side) || renderer.Covers(spot + side))
            && (Things.OwnerOf(renderer.Node) != owner || IsDoor(renderer.Node) || SceneBlocker.Hides(spot, place.Z)));
    }

    /// <summary>Whether no other thing covers the place at this spot. What lies in it or on it does not count.</summary>
    public static bool IsInView(Node place, Vector2 spot) =>
        !InFrontOf(place).Any(renderer => renderer.Covers(spot) && !renderer.Node.IsWithin(Things.OwnerOf(place)));

    /// <summary>
    /// Who gets a touch in the middle of what is seen of a thing, if neither the thing itself does nor what lies on it.
    /// </summary>
    public static Node? TakerOfTouches(Node thing)
    {
        var sight = Drawn.Look(thing, Drawn.Renderers);
        if (sight.Seen is not [_, ..] seen) return sight.Hider;

        var middle = seen.Aggregate((sum, spot) => sum + spot) / seen.Count;
        var aim = Aim.Camera.WorldToScreen(seen.MinBy(spot => Vector2.DistanceSquared(spot, middle)));
        var takers = TouchParserManager.Instance.WinnersAt(aim).Select(winner => winner.Node).ToList();
        return takers.Exists(taker => taker.IsWithin(thing)) ? null : takers.FirstOrDefault(thing.Root);
    }

    /// <summary>
    /// Who takes the touches on what is seen of a thing, if neither the thing nor what lies on it gets half of them. Null also
    /// for a thing that is hardly seen, is shut away behind a door or glass, or lies jumbled with others in a box.
    /// </summary>
    public static Node? ThiefOfTouches(Node thing)
    {
        var sight = Drawn.Look(thing, Drawn.Renderers);
        if (sight.ShareInView < LeastInView) return null;

        var reachable = 0;
        List<Node> thieves = [];
        foreach (var spot in sight.Seen)
        {
            var winners = TouchParserManager.Instance.WinnersAt(Aim.Camera.WorldToScreen(spot));
            var takers = winners.Select(winner => winner.Node).ToList();
            if (takers is not [var taker, ..] || taker.Scene != thing.Scene) continue; // A button of the screen.
            if (SceneBlocker.Hides(spot, thing.Z) || IsGlass(taker, spot)) continue;

            reachable++;
            if (!takers.Exists(node => node.IsWithin(thing) || AreInOneBox(node, thing))) thieves.Add(taker);
        }
        return 2 * thieves.Count > reachable ? thieves.CountBy(thief => thief).MaxBy(thief => thief.Value).Key : null;
    }

    static IEnumerable<Renderer> InFrontOf(Node place) => Drawn.Renderers.Where(renderer => renderer.Node.Z < place.Z);

    static bool AreInOneBox(Node one, Node other) => one.Parent == other.Parent && one.Parent?.Get<Container>() is not null;

    static bool IsGlass(Node taker, Vector2 spot) => taker.Tag == TouchContest.GlassTag
        || Drawn.Renderers.Exists(renderer =>
            renderer.Node.IsWithin(taker) && renderer.Covers(spot) && !renderer.Covers(spot, throughGlass: true));

    static bool IsDoor(Node node) =>
        node.Get<EffectObject>() is { Tappable.Blocker.BlockerArea: not null } or { Blocker.BlockerArea: not null }
        || node.Get<SceneObject>()?.Blocker.BlockerArea is not null;
}
