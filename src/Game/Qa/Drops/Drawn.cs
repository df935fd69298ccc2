namespace Quarn.Qa;

/// <summary>What a child can see of a place, judged by the triangles that are drawn.</summary>
public static class Drawn
{
    const int GridSteps = 16;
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
    /// How much of a thing's or a part's drawing can be seen, from 0 to 1.
    /// What lies on it or in it hides nothing, nor does glass.
    /// </summary>
    /// <param name="without">Judges as if this were gone.</param>
    public static float ShareInView(Node thing, Node? without = null) =>
        Look(thing, without) is { Drawn: > 0 } look ? (float)look.Seen.Count / look.Drawn : 0f;

    /// <summary>What covers the most of a thing.</summary>
    public static Node? HiderOf(Node thing) =>
        Look(thing).Hiders is [_, ..] hiders ? hiders.CountBy(hider => hider).MaxBy(hider => hider.Value).Key : null;

    /// <summary>
    /// Who gets a touch in the middle of what is seen of a thing, if neither the thing itself does nor what lies on it.
    /// </summary>
    public static Node? TakerOfTouches(Node thing)
    {
        if (Look(thing).Seen is not [_, ..] seen) return HiderOf(thing);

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
        if (Look(thing) is not { Drawn: > 0 } look || look.Seen.Count < LeastInView * look.Drawn) return null;

        var reachable = 0;
        List<Node> thieves = [];
        foreach (var spot in look.Seen)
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

    /// <summary>The point of a node's own drawing that is farthest from another.</summary>
    public static Vector2? TipOf(Node part, Vector2 from) => part.Get<Renderer>()?.Mesh is { Vertices: [_, ..] corners }
        ? corners.Select(corner => part.PointToWorld(corner.XY)).MaxBy(corner => Vector2.Distance(corner, from))
        : null;

    /// <summary>
    /// On a grid over the thing: how many points it is drawn at, those of them where it is seen, and what covers the others.
    /// </summary>
    static (int Drawn, List<Vector2> Seen, List<Node> Hiders) Look(Node thing, Node? without = null)
    {
        var drawn = 0;
        List<Vector2> seen = [];
        List<Node> hiders = [];
        var owner = Things.OwnerOf(thing);
        var dream = thing.Get<Character>()?.Sleep.SleepBubble; // Nobody reaches for it.
        var whole = Game.State<Shown>().Renderers.FindAll(renderer =>
            renderer.Node.IsWithin(thing) && (dream is null || !renderer.Node.IsWithin(dream)));
        var own = whole.FindAll(renderer => Things.OwnerOf(renderer.Node) == owner);
        if (own.Count == 0) own = whole; // A stack is drawn by what lies in it.
        if (own.Count == 0) return (drawn, seen, hiders);

        var box = own.Select(renderer => renderer.Bounds.Rect).Aggregate((all, next) => all.Including(next));
        var others = Game.State<Shown>().Renderers.FindAll(renderer =>
            renderer.Bounds.Rect.Overlaps(box) && !renderer.Node.IsWithin(owner)
            && (without is null || !renderer.Node.IsWithin(without)));
        for (var i = 0; i < GridSteps * GridSteps; i++)
        {
            var spot = box.Min + box.Size * new Vector2(i % GridSteps + 0.5f, i / GridSteps + 0.5f) / GridSteps;
            if (own.Where(part => part.Covers(spot)).MinBy(part => part.Node.Z) is not { Node.Z: var z }) continue;

            drawn++;
            if (others.Find(other => other.Node.Z < z && other.Covers(spot, throughGlass: true)) is { Node: var cover })
                hiders.Add(ComponentContainer.GetBaseObjectForTransform(cover)?.Node ?? cover);
            else seen.Add(spot);
        }
        return (drawn, seen, hiders);
    }

    static IEnumerable<Renderer> InFrontOf(Node place) =>
        Game.State<Shown>().Renderers.Where(renderer => renderer.Node.Z < place.Z);

    static bool AreInOneBox(Node one, Node other) => one.Parent == other.Parent && one.Parent?.Get<Container>() is not null;

    static bool IsGlass(Node taker, Vector2 spot) => taker.Tag == TouchContest.GlassTag
        || Game.State<Shown>().Renderers.Exists(renderer =>
            renderer.Node.IsWithin(taker) && renderer.Covers(spot) && !renderer.Covers(spot, throughGlass: true));

    static bool IsDoor(Node node) =>
        node.Get<EffectObject>() is { Tappable.Blocker.BlockerArea: not null } or { Blocker.BlockerArea: not null }
        || node.Get<SceneObject>()?.Blocker.BlockerArea is not null;

    /// <summary>Listed once a step, for hundreds of spots are asked about in one.</summary>
    sealed class Shown
    {
        int listedAt = -1;

        public List<Renderer> Renderers
        {
            get
            {
                if (listedAt == Game.Time.StepNumber) return field;

                listedAt = Game.Time.StepNumber;
                return field = [.. Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<Renderer>()).Where(Hides)];
            }
        } = [];

        static bool Hides(Renderer renderer) =>
            renderer is { IsLive: true, Mesh: not null, IsSolid: true, Color.A: > 0f, Stencil.Use: not StencilUse.Writes }
            && renderer.Node.Get<ContactShadow>() is null;
    }
}
