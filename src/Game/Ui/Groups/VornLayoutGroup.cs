namespace Quarn.Ui;

/// <summary>Lines up the child views of its view. All its lengths are in that view's own units, so it may be scaled.</summary>
/// <remarks>A child's UI position only shifts it across the line.</remarks>
public abstract class VornLayoutGroup : Component, IChecksContent
{
    public enum SpacingType { Fixed = 0, Flexible = 1 }

    /// <summary>Where the children start. It becomes the anchor of each.</summary>
    [Authored] public TextAnchor ChildAlignment;

    /// <summary>A flexible gap spreads the children over the whole view.</summary>
    [Authored] public SpacingType Gaps;

    [Authored] public float Spacing;

    /// <summary>This padding also shifts a column sideways, whatever the alignment.</summary>
    [Authored] public float PaddingLeft;

    [Authored] public float PaddingRight;

    /// <summary>This padding also lifts a row, whatever the alignment.</summary>
    [Authored] public float PaddingBottom;

    [Authored] public float PaddingTop;

    public VornView View => field ??= Node.Need<VornView>();

    public abstract VornView.Axis Axis { get; }

    /// <summary>The children's widths and heights, added up at the last layout.</summary>
    protected Vector2 TotalChildSize { get; private set; }

    internal Vector2 Paddings => LowerPadding + UpperPadding;

    Vector2 LowerPadding => new(PaddingLeft, PaddingBottom);

    Vector2 UpperPadding => new(PaddingRight, PaddingTop);

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<VornView>() is null) complain($"A {GetType().Name} needs a view on the same node.");
    }

    public void Relayout() => AlignChildren();

    public float GetSpacing()
    {
        if (Gaps == SpacingType.Fixed) return Spacing;

        var gaps = View.GetChildViews().Count - 1;
        return gaps > 0 ? (View.Size - Paddings - TotalChildSize)[(int)Axis] / gaps : 0f;
    }

    protected virtual void AlignChildren()
    {
        TotalChildSize = Vector2.Zero;
        foreach (var child in View.GetChildViews())
        {
            if (child.Anchor != ChildAlignment)
            {
                child.Anchor = ChildAlignment;
                child.RelayoutRecursively(); // Its rectangle shifts around its node, and all in it must follow.
            }
            TotalChildSize += child.ScaledSize;
        }
        AlignFromAnchor(ChildAlignment);
    }

    /// <summary>The anchor's point of the view, and for each axis the way inward from there: 1, -1, or 0 in the middle.</summary>
    protected (Vector2 Point, Vector2 Direction) GetAnchorValues(TextAnchor anchor) => anchor.IsKnown
        ? (anchor.PointOf(View.Rect.LocalRect), Vector2.One - 2f * anchor.Normalized)
        : throw new ContentException("Invalid ChildAlignment", Node.Source);

    /// <summary>From an edge the children run inward; around the middle they run rightward or upward.</summary>
    protected virtual void AlignFromAnchor(TextAnchor anchor)
    {
        var (point, directions) = GetAnchorValues(anchor);
        var along = (int)Axis;
        var spacing = GetSpacing();
        var children = View.GetChildViews();
        var direction = directions[along];
        var covered = direction switch
        {
            > 0f => LowerPadding[along],
            < 0f => UpperPadding[along],
            _ => -(TotalChildSize[along] + spacing * (children.Count - 1)) / 2f,
        };

        foreach (var child in children)
        {
            var length = child.ScaledSize[along];
            var offset = direction == 0f ? covered + length / 2f : covered * direction;
            child.Node.LocalXY = point + (LowerPadding + child.GetUIPosition()).WithElement(along, offset);
            covered += length + spacing;
        }
    }
}

/// <summary>A row.</summary>
public class VornHorizontalLayoutGroup : VornLayoutGroup
{
    public override VornView.Axis Axis => VornView.Axis.X;
}

/// <summary>A column.</summary>
public class VornVerticalLayoutGroup : VornLayoutGroup
{
    public override VornView.Axis Axis => VornView.Axis.Y;
}
