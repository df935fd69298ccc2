/*
 * Builds an overlay of outlines and labels under one new node in the game's world and hands that
 * node to the caller. Draw makes a fresh instance and runs the parts that the flags ask for; they
 * share the root node and the list of label boxes. The ruler comes before the names, so its
 * numbers claim their places first and names move out of their way.
 */
namespace Quarn.Qa;

/// <summary>What a picture of a place shows on top of it.</summary>
[Flags]
public enum Marks { None = 0, Surfaces = 1, Touches = 2, Names = 4, Ruler = 8 }

/// <summary>Draws over a place what a player never sees: surfaces, touch areas, names and coordinates.</summary>
sealed class Markings
{
    const float LineWidth = 0.04f;
    const float LetterSize = 0.24f;
    const int CircleCorners = 24;
    const int LineLayer = 1000, LabelLayer = 1001, LetterLayer = 1002;

    static readonly Color SurfaceColor = Color.Parse("#00A63C"), SeatColor = Color.Parse("#FF7A00");
    static readonly Color DraggedColor = Color.Parse("#0060FF"), TappedColor = Color.Parse("#E000C8");
    static readonly Color Ink = Color.Parse("#3B2545"), Paper = Color.White with { A = 0.75f };

    readonly Node root = Game.World.CreateNode("Markings");
    readonly List<Rect> labels = [];

    /// <returns>The node that holds them all.</returns>
    public static Node Draw(Marks marks, Camera camera)
    {
        var markings = new Markings();
        if (marks.HasFlag(Marks.Ruler)) markings.DrawRuler(camera.WorldRect);
        if (marks.HasFlag(Marks.Surfaces)) markings.DrawSurfaces();
        if (marks.HasFlag(Marks.Touches)) markings.DrawTouchAreas();
        if (marks.HasFlag(Marks.Names)) markings.DrawNames();
        return markings.root;
    }

    static IEnumerable<T> Live<T>() where T : Component => Game.Scenes.FindAll<T>().Where(component => component.IsLive);

    /// <summary>
    /// A radius area becomes a polygon with a corner every 15 degrees, any other its rectangle. The
    /// corners go round in order, as Outline joins each to the next, and are turned into world
    /// points last, so that the node's own placement shapes the outline.
    /// </summary>
    static Vector2[] OutlineOf(CollisionArea area)
    {
        var box = area.LocalRect;
        var circle = area.RadiusTestCircle;
        Vector2[] corners = area.TestType == AreaTestType.Radius
            ? [.. Enumerable.Range(0, CircleCorners)
                .Select(corner => circle.Center + Vector2.UnitX.Turned(360f * corner / CircleCorners) * circle.Radius)]
            : [box.Min, box.BottomRight, box.Max, new(box.Min.X, box.Max.Y)];
        return Array.ConvertAll(corners, area.Node.PointToWorld);
    }

    void DrawRuler(Rect view)
    {
        // The numbers along x run over the whole background if there is one, even beyond the
        // camera's view; those along y keep to the view.
        var range = ScrollingBackground.GetInstance()?.TouchArea.WorldRect ?? view;
        // Adding 0f turns a negative zero into a plain one: a range from -0.5 starts at -0, which
        // would be written as "-0".
        for (var x = MathF.Ceiling(range.Min.X); x < range.Max.X; x++) Label($"{x + 0f}", new(x, view.Min.Y + LetterSize));
        for (var y = MathF.Floor(view.Min.Y) + 1f; y < view.Max.Y; y++) Label($"{y}", new(range.Min.X + LetterSize, y));
    }

    void DrawSurfaces()
    {
        foreach (var surface in Live<WorldSurface>().Select(surface => surface.SurfaceCollider).Where(top => top.HasCollider))
            Outline(surface.Collider.Corners, surface.IsSeat || surface.Type == SurfaceType.Bed ? SeatColor : SurfaceColor);
    }

    void DrawTouchAreas()
    {
        foreach (var parser in Live<TouchInputParser>().Where(parser => parser.Node.Get<ScrollingBackground>() is null))
        {
            if (parser.GetActiveArea() is { TestType: not AreaTestType.None } area)
                Outline(OutlineOf(area), Things.CanBeDragged(parser.Node) ? DraggedColor : TappedColor);
        }
    }

    void DrawNames()
    {
        foreach (var thing in Live<ComponentContainer>().Where(thing => thing.IsBaseObject))
            if (thing is not ScrollingBackground) Label(thing.Node.AuthoredName, Things.BoxOf(thing.Node).Center);
    }

    void Outline(ReadOnlySpan<Vector2> corners, Color color)
    {
        // The remainder joins the last corner to the first, which closes the shape.
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            // The quad is made around the origin, then moved and turned. A side from (0, 0) to (0,
            // 2) becomes 2.04 long, centred on (0, 1) and turned by 90 degrees; the extra line
            // width fills the corners where two sides meet.
            var line = Fill(Rect.Around(Vector2.Zero, new(Vector2.Distance(from, to) + LineWidth, LineWidth)), color, LineLayer);
            line.Position2D = (from + to) / 2f;
            line.Angle = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        }
    }

    /// <summary>A label that would cover an earlier one moves up until it is free.</summary>
    void Label(string text, Vector2 middle)
    {
        var letters = root.CreateChild(text).Add(new TextRenderer
        {
            Text = text,
            Style = new() { CharacterSize = LetterSize },
            Color = Ink,
            SortingLayer = LetterLayer,
        });
        // The letters must exist by now, as their bounds give the size of the label. The box then
        // climbs in steps of 0.06 until it overlaps no earlier one.
        var box = Rect.Around(middle, letters.Bounds.Size.XY);
        while (labels.Exists(box.Overlaps)) box = Rect.Around(box.Center + new Vector2(0f, LetterSize / 4f), box.Size);

        // Added only after the search, since a box already in the list would overlap itself and
        // the loop would not end.
        labels.Add(box);
        letters.Node.Position2D = box.Center;
        Fill(box, Paper, LabelLayer);
    }

    Node Fill(Rect rect, Color color, int layer) => root.CreateChild("Mark")
        .Add(new MeshRenderer { Mesh = Mesh.Quad(rect, Material.SeeThrough), Color = color, SortingLayer = layer }).Node;
}
