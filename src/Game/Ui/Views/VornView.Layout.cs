namespace Quarn.Ui;

// How a view's rectangle follows its parent, the screen and its drawing.
public partial class VornView
{
    public enum ScaleOption { None = 0, Proportional = 1, KeepMargins = 2, FitScreen = 3, FitRenderer = 4 }

    /// <summary>Which axis takes the other along. The other's own scale option is then ignored.</summary>
    public enum AspectKeepingOption { None = 0, HorizontalBased = 1, VerticalBased = 2 }

    /// <summary>Also the index into a vector.</summary>
    public enum Axis { X = 0, Y = 1 }

    const int MostFittingPasses = 10;

    [Authored] public ScaleOption HorizontalScaleOption;
    [Authored] public ScaleOption VerticalScaleOption;
    [Authored] public AspectKeepingOption AspectKeeping;

    /// <summary>A change of the parent's size scales its node, and leaves its rectangle alone.</summary>
    [Authored] public bool ScaleObjectWithParent;

    /// <summary>Scales its node until the renderer on it is as large as the rectangle was.</summary>
    [Authored] public bool ScaleRendererToCBArea;

    /// <summary>A renderer on another node, which is kept as large as the rectangle.</summary>
    [Authored] public Renderer? ScaleRendererToView;

    [Authored] public bool UseSafeAreaInsetsX;
    [Authored] public bool UseSafeAreaInsetsY;
    [Authored] public VornAspectOverride[] AspectOverrides = [];

    Vector2 previousParentViewSize;
    bool shouldIgnoreNextSizeDelta;

    /// <summary>In screen units.</summary>
    Rect UsableScreen
    {
        get
        {
            var safe = World.Screen.SafeArea;
            var isUsed = new Vector2(UseSafeAreaInsetsX ? 1f : 0f, UseSafeAreaInsetsY ? 1f : 0f);
            return new(safe.Min * isUsed, Vector2.Lerp(World.Screen.Size, safe.Max, isUsed));
        }
    }

    public Renderer? GetRenderer() => Node.Get<Renderer>();

    /// <summary>The next layout leaves its size alone, however the parent's has changed.</summary>
    public void OverrideNextSizeDelta() => shouldIgnoreNextSizeDelta = true;

    public void ApplyAspectOverrides()
    {
        if (AspectOverrides.Length == 0) return;

        var blend = VornAspectOverride.Blend(AspectOverrides, GetViewportCamera()?.Aspect ?? World.Screen.Aspect);
        Size = blend.Size;
        SetUIPosition(blend.UIPosition);
        OverrideNextSizeDelta();
    }

    public void RelayoutRecursively()
    {
        Relayout();
        var children = GetChildViews();
        for (var i = 0; i < children.Count; i++) children[i].RelayoutRecursively();
        LayoutGroup?.Relayout();

        var fitter = Node.Get<VornContentSizeFitter>();
        for (var pass = 0; pass < MostFittingPasses && fitter is { IsLive: true } && fitter.Relayout(); pass++)
        {
            Relayout();
            for (var i = 0; i < children.Count; i++) children[i].Relayout();
            LayoutGroup?.Relayout();
        }
        ChildrenLaidOut();
    }

    /// <summary>Sizes and places this view alone.</summary>
    public void Relayout()
    {
        if (!ShouldRelayout()) return;

        Resize(Axis.X);
        Resize(Axis.Y);
        shouldIgnoreNextSizeDelta = false;
        FitContent();
        FitToRenderer();
        if (ScaleRendererToCBArea && GetRenderer() is { } own) ScaleOwnRenderer(own);
        if (ScaleRendererToView.OrNull() is { } other && FactorToFill(other) is { } factor) other.Node.LocalScaleXY *= factor;
        Reposition();
    }

    public void FitScreen(Axis axis)
    {
        if (GetViewportCamera() is not { } camera) return;

        var before = Size[(int)axis];
        SetWorldLength(axis, (camera.HalfSize * 2f * UsableScreen.Size / World.Screen.Size)[(int)axis]);
        if (Leads(axis) && before > 0f) Size *= Vector2.One.WithElement(1 - (int)axis, Size[(int)axis] / before);
    }

    public void FitParent(Axis axis)
    {
        if (parentView is not null) SetWorldLength(axis, parentView.Rect.GetWorldSize()[(int)axis]);
    }

    protected virtual bool ShouldRelayout() => true;

    /// <summary>In each layout, once it has followed its parent and before it follows its renderer.</summary>
    protected virtual void FitContent() { }

    /// <summary>At the end of each layout, when all below it have their sizes.</summary>
    protected virtual void ChildrenLaidOut() { }

    void Reposition()
    {
        // The anchor point goes back onto the node, after a change of the anchor or of the area itself.
        var size = Size;
        if (!IsNearly(Rect.BoxTestRect.Min, -size * Anchor.Normalized)) Size = size;
        if (parentView?.LayoutGroup is null) Node.LocalXY = TransformUIToLocalPosition(uiPosition);
    }

    bool Leads(Axis axis) =>
        AspectKeeping == (axis == Axis.X ? AspectKeepingOption.HorizontalBased : AspectKeepingOption.VerticalBased);

    ScaleOption OptionOf(Axis axis) =>
        AspectKeeping != AspectKeepingOption.None && !Leads(axis) ? ScaleOption.None
        : axis == Axis.X ? HorizontalScaleOption : VerticalScaleOption;

    void Resize(Axis axis)
    {
        if (OptionOf(axis) == ScaleOption.FitScreen && (parentView is null || !shouldIgnoreNextSizeDelta)) FitScreen(axis);
        if (parentView is null) return;

        // A size that this view cannot follow, such as 0, is passed over: following it would lose its own for good.
        var (before, now) = (previousParentViewSize[(int)axis], parentView.Size[(int)axis]);
        if (shouldIgnoreNextSizeDelta || (now > 0f && !Maths.Nearly(before, now) && TryFollowParent(axis, before, now)))
            previousParentViewSize[(int)axis] = now;
    }

    bool TryFollowParent(Axis axis, float before, float now)
    {
        var moving = Leads(axis) ? Vector2.One : Vector2.Zero.WithElement((int)axis, 1f);
        switch (OptionOf(axis))
        {
            case ScaleOption.Proportional when before > 0f:
                var factor = Vector2.Lerp(Vector2.One, new(now / before), moving);
                if (ScaleObjectWithParent) Node.LocalScaleXY *= factor;
                else Size *= factor;
                uiPosition[(int)axis] *= now / before;
                return true;

            case ScaleOption.KeepMargins when ScaleObjectWithParent:
                var length = ScaledSize[(int)axis];
                if (length <= 0f || length + now - before <= 0f) return false;

                Node.LocalScaleXY *= Vector2.Lerp(Vector2.One, new((length + now - before) / length), moving);
                return true;

            case ScaleOption.KeepMargins:
                Size += moving * (now - before);
                return true;

            default:
                return true;
        }
    }

    void SetWorldLength(Axis axis, float length)
    {
        var scale = MathF.Abs(Node.Scale[(int)axis]);
        if (scale > 0f) Size = Size.WithElement((int)axis, length / scale);
    }

    void FitToRenderer()
    {
        var (fitsX, fitsY) = (OptionOf(Axis.X) == ScaleOption.FitRenderer, OptionOf(Axis.Y) == ScaleOption.FitRenderer);
        if (!(fitsX || fitsY) || GetRenderer() is not { } renderer) return;

        var drawn = renderer.Mesh?.Bounds.Size ?? default;
        Size = new(fitsX ? drawn.X : Size.X, fitsY ? drawn.Y : Size.Y);
    }

    void ScaleOwnRenderer(Renderer renderer)
    {
        if (AspectKeeping == AspectKeepingOption.VerticalBased || FactorToFill(renderer) is not { } factor) return;

        Node.LocalScaleXY *= AspectKeeping == AspectKeepingOption.HorizontalBased ? new(factor.X) : factor;
        Size = renderer.Mesh!.Bounds.Size.XY;
    }

    /// <summary>Null when the renderer fills the rectangle already, or when either has no extent.</summary>
    Vector2? FactorToFill(Renderer renderer)
    {
        var drawn = (renderer.Mesh?.Bounds.Size.XY ?? default) * Vector2.Abs(renderer.Node.Scale.XY);
        var factor = Rect.GetWorldSize() / drawn;
        return factor is { X: > 0f and < float.MaxValue, Y: > 0f and < float.MaxValue } && !IsNearly(factor, Vector2.One)
            ? factor
            : null;
    }

    static bool IsNearly(Vector2 a, Vector2 b) => Maths.Nearly(a.X, b.X) && Maths.Nearly(a.Y, b.Y);
}
