namespace Quarn.Engine;

/// <summary>A rectangle around its node that keeps its place in the rectangle above it: its parent's, or the canvas's.</summary>
/// <remarks>The node's own position is its offset from the anchor, in content too; so tweens and clips may move it.</remarks>
public sealed class AnchoredRect : Component
{
    Vector2 around;

    public event Action? SizeChanged;

    /// <summary>In the rectangle above: 0 0 is its lower left, 1 1 its upper right.</summary>
    [Authored]
    public Vector2 Anchor { get; set { field = value; LayOut(); } } = new(0.5f);

    /// <summary>How much of the width and height of the rectangle above it takes: 1 1 fills it.</summary>
    [Authored]
    public Vector2 Stretch { get; set { field = value; LayOut(); } }

    /// <summary>Its size, on top of what it has by stretching.</summary>
    [Authored]
    public Vector2 Size { get; set { field = value; LayOut(); } }

    /// <summary>From the anchor to its middle.</summary>
    public Vector2 AnchoredPosition
    {
        get => Node.LocalPosition.XY - AnchorPoint;
        set => Node.LocalPosition = new(value + AnchorPoint, Node.LocalPosition.Z);
    }

    /// <summary>In its node's space.</summary>
    public Rect Rect { get; private set; }

    public Rect WorldRect => Rect.Transformed(Node.ToWorld);

    // Counted as authored so that a copy of a live node, whose position holds it already, is not moved by it again.
    [Authored] Vector2 AnchorPoint { get; set; }

    public bool Contains(Vector2 worldPoint) => WorldRect.Contains(worldPoint) && Rect.Contains(Node.PointToLocal(worldPoint));

    /// <summary>Lays out the rectangles below a node that has this size.</summary>
    internal static void LayOutBelow(Node node, Vector2 size)
    {
        foreach (var child in node.Children)
        {
            if (!child.Active) continue;

            if (child.Get<AnchoredRect>() is { } rect) rect.LayOutIn(size);
            else LayOutBelow(child, size);
        }
    }

    protected internal override void TurnedOn()
    {
        var above = Node.Parent?.GetInParents<AnchoredRect>()?.Rect.Size ?? Node.GetInParents<Canvas>()?.Size;
        LayOutIn(above ?? Vector2.Zero);
    }

    void LayOut()
    {
        if (IsLive) LayOutIn(around);
    }

    void LayOutIn(Vector2 above)
    {
        around = above;
        var anchorPoint = (Anchor - new Vector2(0.5f)) * above;
        if (anchorPoint != AnchorPoint) Node.LocalPosition += (anchorPoint - AnchorPoint).WithZ(0f);
        AnchorPoint = anchorPoint;

        var before = Rect;
        Rect = Rect.Around(Vector2.Zero, Vector2.Max(Stretch * above + Size, Vector2.Zero));
        LayOutBelow(Node, Rect.Size);
        if (Rect != before) Guarded.Raise(SizeChanged, "changing a rectangle's size");
    }
}
