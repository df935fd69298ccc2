namespace Quarn.Engine;

/// <summary>A rectangle around its node that keeps its place in the rectangle above it: its parent's, or the canvas's.</summary>
/// <remarks>The node's own position is its offset from the anchor, in content too; so tweens and clips may move it.</remarks>
public sealed class AnchoredRect : Component
{
    Vector2 around;

    public event Action? SizeChanged;

    /// <summary>The anchor point in the parent rectangle: (0, 0) is its lower left, (1, 1) its upper right.</summary>
    [Authored]
    public Vector2 Anchor { get; set { field = value; LayOut(); } } = new(0.5f);

    /// <summary>The share of the parent rectangle's width and height that this one takes: (1, 1) fills it.</summary>
    [Authored]
    public Vector2 Stretch { get; set { field = value; LayOut(); } }

    /// <summary>The size that is added to the stretched size.</summary>
    [Authored]
    public Vector2 Size { get; set { field = value; LayOut(); } }

    /// <summary>The offset from the anchor to the rectangle's middle.</summary>
    public Vector2 AnchoredPosition
    {
        get => Node.LocalPosition.XY - AnchorPoint;
        set => Node.LocalPosition = new(value + AnchorPoint, Node.LocalPosition.Z);
    }

    /// <summary>The rectangle in its node's space.</summary>
    public Rect Rect { get; private set; }

    public Rect WorldRect => Rect.Transformed(Node.ToWorld);

    // The anchor's position, which the node's includes. [Authored] so that a copy of a live node is not moved by it again.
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
