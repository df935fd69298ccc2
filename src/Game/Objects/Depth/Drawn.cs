namespace Quarn.Objects;

/// <summary>What a child can see of a place, judged by the triangles that are drawn.</summary>
public static class Drawn
{
    const int GridSteps = 16;

    /// <summary>All of the open place that hides what is behind it.</summary>
    internal static List<Renderer> Renderers => Game.State<Shown>().Renderers;

    /// <summary>
    /// How much of a thing's or a part's drawing can be seen, from 0 to 1.
    /// What lies on it or in it hides nothing, nor does glass.
    /// </summary>
    /// <param name="without">Judges as if this were gone.</param>
    public static float ShareInView(Node thing, Node? without = null) =>
        Look(thing, without is null ? Renderers : Renderers.FindAll(renderer => !renderer.Node.IsWithin(without))).ShareInView;

    /// <summary>What covers the most of a thing.</summary>
    public static Node? HiderOf(Node thing) => Look(thing, Renderers).Hider;

    /// <param name="behind">Nothing else counts as hiding the thing.</param>
    internal static Sight Look(Node thing, List<Renderer> behind)
    {
        var drawn = 0;
        List<Vector2> seen = [];
        List<Node> hiders = [];
        var owner = ComponentContainer.GetBaseObjectForTransform(thing);
        var dream = thing.Get<Character>()?.Sleep.SleepBubble; // Nobody reaches for it.
        var whole = Renderers.FindAll(renderer =>
            renderer.Node.IsWithin(thing) && (dream is null || !renderer.Node.IsWithin(dream)));
        var own = whole.FindAll(renderer => ComponentContainer.GetBaseObjectForTransform(renderer.Node) == owner);
        if (own.Count == 0) own = whole; // A stack is drawn by what lies in it.
        if (own.Count == 0) return new(drawn, seen, hiders);

        var box = own.Select(renderer => renderer.Bounds.Rect).Aggregate((all, next) => all.Including(next));
        var others = behind.FindAll(renderer =>
            renderer.Bounds.Rect.Overlaps(box) && !renderer.Node.IsWithin(owner?.Node ?? thing.Root));
        for (var i = 0; i < GridSteps * GridSteps; i++)
        {
            var spot = box.Min + box.Size * new Vector2(i % GridSteps + 0.5f, i / GridSteps + 0.5f) / GridSteps;
            if (own.Where(part => part.Covers(spot)).MinBy(part => part.Node.Z) is not { Node.Z: var z }) continue;

            drawn++;
            if (others.Find(other => other.Node.Z < z && other.Covers(spot, throughGlass: true)) is { Node: var cover })
                hiders.Add(ComponentContainer.GetBaseObjectForTransform(cover)?.Node ?? cover);
            else seen.Add(spot);
        }
        return new(drawn, seen, hiders);
    }

    /// <summary>On a grid over a thing: at how many points it is drawn, where it is seen, and what covers the others.</summary>
    internal readonly record struct Sight(int Drawn, List<Vector2> Seen, List<Node> Hiders)
    {
        public float ShareInView => Drawn > 0 ? (float)Seen.Count / Drawn : 0f;

        public Node? Hider => Hiders is [] ? null : Hiders.CountBy(hider => hider).MaxBy(hider => hider.Value).Key;
    }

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
