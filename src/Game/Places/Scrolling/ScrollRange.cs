namespace Quarn.Places;

/// <summary>The limits for the view and for dropped things. Measured once: they do not follow areas that move.</summary>
public sealed class ScrollRange(CollisionArea touchArea, CollisionArea clampArea)
{
    readonly Rect seen = touchArea.WorldRect, clamped = clampArea.WorldRect;

    public CollisionArea TouchArea => touchArea;

    public CollisionArea ClampArea => clampArea;

    public float CenterX => seen.Center.X;

    public float LeftMostTouchX => seen.Min.X;

    public float RightMostTouchX => seen.Max.X;

    public float LeftMostClampX => clamped.Min.X;

    public float RightMostClampX => clamped.Max.X;

    /// <summary>The nearest x at which a view of this width shows nothing beyond the given extent.</summary>
    public static float KeepInside(Rect extent, float x, float viewWidth) =>
        x < extent.Min.X + viewWidth / 2f ? extent.Min.X + viewWidth / 2f : MathF.Min(x, extent.Max.X - viewWidth / 2f);

    public float KeepInside(float x, float viewWidth) => KeepInside(seen, x, viewWidth);

    /// <summary>0 with the view at the left end, 1 at the right end.</summary>
    public float ScrolledShare(Rect view) => seen.Width > view.Width ? (view.Min.X - seen.Min.X) / (seen.Width - view.Width) : 0f;

    /// <summary>0 for the left end of the place, 1 for its right end.</summary>
    public float ShareAt(float x) => (x - seen.Min.X) / seen.Width;
}
