namespace Quarn.Ui;

/// <summary>Makes its view as large as its child views together, plus the padding of its layout group.</summary>
public sealed class VornContentSizeFitter : Component, IChecksContent
{
    const float SmallestChangeSquared = 1e-6f;

    [Authored] public bool HorizontalFit;
    [Authored] public bool VerticalFit;

    VornView View => field ??= Node.Need<VornView>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<VornView>() is null) complain("A VornContentSizeFitter needs a view on the same node.");
    }

    /// <summary>True when the view's size changed. Without children a fitted side is 1 long.</summary>
    public bool Relayout()
    {
        if (!HorizontalFit && !VerticalFit) return false;

        var before = View.Size;
        var fitted = AroundChildren() is { } around ? around.Size + (View.LayoutGroup?.Paddings ?? default) : Vector2.One;
        View.Size = Vector2.Max(new(HorizontalFit ? fitted.X : before.X, VerticalFit ? fitted.Y : before.Y), Vector2.Zero);
        return Vector2.DistanceSquared(before, View.Size) > SmallestChangeSquared;
    }

    Rect? AroundChildren()
    {
        Rect? around = null;
        foreach (var child in View.GetChildViews())
        {
            var toParent = Matrix3x2.CreateScale(child.LayoutScale) * Matrix3x2.CreateTranslation(child.Node.LocalXY);
            var rect = child.Rect.LocalRect.Transformed(toParent);
            around = around?.Including(rect) ?? rect;
        }
        return around;
    }
}
