namespace Quarn.Objects;

/// <summary>All that a finger could meet around a thing which needs room, and how much they would hide of each other.</summary>
sealed class Crowd
{
    const float Larger = 1.5f; // A thing so much larger stands behind on a table, and is still seen when it is half hidden.
    const float HalfHidden = 0.5f, MiddleHidden = 0.6f, MiddleShare = 0.25f;
    const float SameHeight = 0.01f;

    readonly PlaysetObject thing;
    readonly Shape shape; // Around the thing's pivot.
    readonly List<Neighbour> neighbours = [];

    public Crowd(PlaysetObject thing, float reach)
    {
        this.thing = thing;
        using (new Trial(thing.Node))
        {
            thing.Node.LocalAngle = thing.SurfaceRotation;
            shape = Shape.Of(thing, thing.TouchParser).MovedBy(-thing.Node.Position2D);
        }
        foreach (var parser in TouchParserManager.Instance.AllParsers)
            if (parser.OverrideCamera is null && parser.GetActiveArea() is not null) Note(parser.Node, parser);
        for (var root = SceneDepthHandler.Instance.BaseDepthHandlers.First; root is not null; root = root.Next)
            if (root.Value.Node.Get<TouchInputParser>() is null) Note(root.Value.Node, null);

        void Note(Node node, TouchInputParser? parser)
        {
            if (MathF.Abs(node.X - thing.Node.X) < 2f * reach && !node.IsWithin(thing.Node)) Add(node, parser);
        }
    }

    /// <summary>Whether the thing and its neighbours could all be seen and taken if it stood where it is placed now.</summary>
    /// <param name="hidden">So much of the thing may be covered, as a share,</param>
    /// <param name="hiding">and so much of each neighbour.</param>
    /// <param name="isMeant">The spot was chosen for this table, whose own parts then don't count.</param>
    public bool HasRoom(WorldSurface ground, float hidden, float hiding, bool isMeant = false)
    {
        var (mine, covered) = (shape.MovedBy(thing.Node.Position2D), 0f);
        var table = ground.DepthSorting.SortingType == DepthSort.SortType.None ? null : ground.DepthSorting.GetBasiestDepthSort();
        var height = table?.GetTheY() ?? thing.WorldCollisionDetector.Footprint.Min.Y;
        foreach (var other in neighbours)
        {
            if (!mine.Grip.Overlaps(other.Shape.Grip) || ground.Node.IsWithin(other.Owner.Node)) continue;

            var isAtTable = table is not null && other.Root == table;
            if (isMeant && isAtTable && !other.IsLoose) continue;

            var (isBefore, isBehind) = isAtTable
                ? Compare(other, ground, mine)
                : (other.Height < height + SameHeight, other.Height > height - SameHeight);
            if (isBefore) covered += ShareOf(mine.Drawing, under: other.Shape.Grip);
            if (covered > hidden) return false;
            if (isBehind && other.IsLoose && WouldBury(other, mine, hiding)) return false;
        }
        return true;
    }

    bool WouldBury(Neighbour other, Shape mine, float hiding)
    {
        var share = ShareOf(other.Shape.Drawing, under: mine.Grip);
        return IsLarger(other.Shape, mine)
            ? share > MathF.Max(hiding, HalfHidden)
            : share > 0f && share + CoveredShareOf(other) > hiding;
    }

    static bool IsLarger(Shape one, Shape other) => one.Size > Larger * other.Size;

    /// <summary>Whether another thing on or at the same table may stand before this one, and whether behind it.</summary>
    static (bool IsBefore, bool IsBehind) Compare(Neighbour other, WorldSurface top, Shape mine)
    {
        var isBeside = other.Owner.Node.Parent == top.Node;
        return isBeside
            ? (!IsLarger(other.Shape, mine), true)
            : (other.Owner.Node.Z < top.Node.Z, other.Owner.Node.Z > top.Node.Z);
    }

    // What covers the middle takes most touches, however little it hides.
    static float ShareOf(Rect drawing, Rect under)
    {
        var size = Vector2.Min(drawing.Max, under.Max) - Vector2.Max(drawing.Min, under.Min);
        if (size is not { X: > 0f, Y: > 0f }) return 0f;

        var share = size.X * size.Y / (drawing.Width * drawing.Height);
        return under.Overlaps(Rect.Around(drawing.Center, MiddleShare * drawing.Size)) ? MathF.Max(share, MiddleHidden) : share;
    }

    float CoveredShareOf(Neighbour one)
    {
        var share = 0f;
        foreach (var other in neighbours)
            if (other.IsLoose && other.Owner.Node.Z < one.Owner.Node.Z && !other.Owner.Node.IsWithin(one.Owner.Node))
                share += ShareOf(one.Shape.Drawing, under: other.Shape.Drawing);
        return share;
    }

    void Add(Node node, TouchInputParser? parser)
    {
        if (node.GetInParents<ComponentContainer>() is not { } owner) return;
        if (owner is ScrollingBackground or PlaysetObject { HoldStart: true }) return;
        if (owner.DepthSorting.GetBasiestDepthSort() is not { } root) return;

        var way = owner is { Falling: true, Destination: var (goal, _) }
            ? (owner.Node.Parent?.PointToWorld(goal) ?? goal) - owner.Node.Position2D
            : Vector2.Zero;
        neighbours.Add(new(owner, root, root.GetTheY(), Shape.Of(owner, parser).MovedBy(way)));
    }

    readonly record struct Neighbour(ComponentContainer Owner, DepthSort Root, float Height, Shape Shape)
    {
        public bool IsLoose => Owner is PlaysetObject { Drag.Enabled: true };
    }

    /// <param name="Drawing">What is seen of a thing, with its load.</param>
    /// <param name="Grip">The same with the area in which it takes touches.</param>
    readonly record struct Shape(Rect Drawing, Rect Grip)
    {
        public float Size => Drawing.Width * Drawing.Height;

        public static Shape Of(ComponentContainer thing, TouchInputParser? parser)
        {
            var grip = parser?.GetActiveArea()?.WorldRect;
            var body = (thing as PlaysetObject)?.ScaleComponent.ScaleTransform ?? thing.Node; // Without the shadow.
            var drawing = body.DrawnBounds()?.Rect ?? grip ?? Rect.Around(thing.Node.Position2D, Vector2.One);
            return new(drawing, grip is { } area ? drawing.Including(area) : drawing);
        }

        public Shape MovedBy(Vector2 way) =>
            new(new(Drawing.Min + way, Drawing.Max + way), new(Grip.Min + way, Grip.Max + way));
    }
}
