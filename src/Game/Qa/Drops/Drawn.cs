namespace Quarn.Qa;

/// <summary>What a child can see of a place, judged by the triangles that are drawn.</summary>
public static class Drawn
{
    /// <summary>Whether nothing is drawn in front of the place at this spot, except by the thing that it is part of.</summary>
    /// <param name="room">So far to each side must be clear too.</param>
    public static bool IsClear(Node place, Vector2 spot, float room = 0f)
    {
        var (owner, side) = (Things.OwnerOf(place), new Vector2(room, 0f));
        return !InFrontOf(place).Any(renderer =>
            (Covers(renderer, spot) || Covers(renderer, spot - side) || Covers(renderer, spot + side))
            && (Things.OwnerOf(renderer.Node) != owner || IsDoor(renderer.Node) || SceneBlocker.Hides(spot, place.Z)));
    }

    /// <summary>Whether no other thing covers the place at this spot. What lies in it or on it does not count.</summary>
    public static bool IsInView(Node place, Vector2 spot) =>
        !InFrontOf(place).Any(renderer => Covers(renderer, spot) && !renderer.Node.IsWithin(Things.OwnerOf(place)));

    /// <summary>The point of a node's own drawing that is farthest from another.</summary>
    public static Vector2? TipOf(Node part, Vector2 from) => part.Get<Renderer>()?.Mesh is { Vertices: [_, ..] corners }
        ? corners.Select(corner => part.PointToWorld(corner.XY)).MaxBy(corner => Vector2.Distance(corner, from))
        : null;

    static IEnumerable<Renderer> InFrontOf(Node place) =>
        Game.State<Shown>().Renderers.Where(renderer => renderer.Node.Z < place.Z);

    static bool IsDoor(Node node) =>
        node.Get<EffectObject>() is { Tappable.Blocker.BlockerArea: not null } or { Blocker.BlockerArea: not null }
        || node.Get<SceneObject>()?.Blocker.BlockerArea is not null;

    static bool Covers(Renderer renderer, Vector2 spot)
    {
        var box = new Rect(renderer.Bounds.Min.XY, renderer.Bounds.Max.XY);
        if (!box.Contains(spot) || renderer.Mesh is not { } mesh) return false;

        var point = renderer.Node.PointToLocal(spot);
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            var (ab, bc, ca) = (Vector2.Cross(a, b), Vector2.Cross(b, c), Vector2.Cross(c, a));
            if ((ab > 0f && bc > 0f && ca > 0f) || (ab < 0f && bc < 0f && ca < 0f)) return true;
        }
        return false;

        Vector2 Corner(int index) => mesh.Vertices[mesh.Indices[index]].XY - point;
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
            renderer is { IsLive: true, IsSolid: true, Color.A: > 0f } && renderer.Node.Get<ContactShadow>() is null;
    }
}
