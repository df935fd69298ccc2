namespace Quarn.Ui;

/// <summary>Stretches a button of three drawings around its text. Their pivots lie at their left ends, half way up.</summary>
public sealed class HorizontallyScalableButton : Component, IUpdate, IChecksContent
{
    [Authored] public VornTextView TextView = null!;

    /// <summary>Each on a child of the button, which may be scaled. The middle is stretched from its unscaled width.</summary>
    [Authored] public SVGMeshComponent LeftGraphic = null!, CenterGraphic = null!, RightGraphic = null!;

    [Authored] public bool AddLeftMeshWidthToLeftMargin;
    [Authored] public bool AddRightMeshWidthToRightMargin;
    [Authored] public float LeftMargin;
    [Authored] public float RightMargin;
    [Authored] public float MinWidth;

    public VornButton Button => field ??= Node.Need<VornButton>();

    public void CheckContent(Action<string> complain)
    {
        if (TextView is null || LeftGraphic is null || CenterGraphic is null || RightGraphic is null)
            complain("A HorizontallyScalableButton needs its TextView and all three graphics.");
    }

    public void SetText(string text)
    {
        TextView.Text = text;
        Relayout();
    }

    /// <summary>Null keeps that part. From now on the button is at least as wide as the three side by side.</summary>
    public void SetMeshes(Drawing? left, Drawing? center, Drawing? right)
    {
        LeftGraphic.Drawing = left ?? LeftGraphic.Drawing;
        CenterGraphic.Drawing = center ?? CenterGraphic.Drawing;
        RightGraphic.Drawing = right ?? RightGraphic.Drawing;
        MinWidth = WidthOf(LeftGraphic) + DrawnSizeOf(CenterGraphic).X + WidthOf(RightGraphic);
        Relayout();
    }

    public void Relayout()
    {
        TextView.UpdateTextComponent();
        var (text, center) = (TextView.TextMesh.LocalRect.Size, DrawnSizeOf(CenterGraphic));
        var (leftCap, rightCap) = (WidthOf(LeftGraphic), WidthOf(RightGraphic));
        var left = LeftMargin + (AddLeftMeshWidthToLeftMargin ? leftCap : 0f);
        var right = RightMargin + (AddRightMeshWidthToRightMargin ? rightCap : 0f);
        var width = MathF.Max(left + text.X + right, MathF.Max(MinWidth, leftCap + rightCap));

        Button.Size = new(width, center.Y * MathF.Abs(CenterGraphic.Node.LocalScaleY));
        TextView.Size = text;
        TextView.Anchor = TextAnchor.MiddleCenter;
        TextView.SetUIPositionX((left - right) / 2f);

        var start = TextAnchor.MiddleLeft.PointOf(Button.Rect.LocalRect);
        LeftGraphic.Node.LocalXY = start;
        CenterGraphic.Node.LocalXY = start + new Vector2(leftCap, 0f);
        RightGraphic.Node.LocalXY = start + new Vector2(width - rightCap, 0f);
        if (center.X > 0f) CenterGraphic.Node.LocalScaleX = (width - leftCap - rightCap) / center.X;
    }

    // The text changes with the language, and a layout group changes the button's anchor.
    public void Update(float dt) => Relayout();

    protected override void Start()
    {
        Button.FindRootView().RelayoutRecursively();
        Relayout();
    }

    static Vector2 DrawnSizeOf(Renderer graphic) => graphic.Mesh?.Bounds.Size.XY ?? default;

    static float WidthOf(Renderer cap) => DrawnSizeOf(cap).X * MathF.Abs(cap.Node.LocalScaleX);
}
