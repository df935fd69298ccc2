namespace Quarn.Core;

public enum AreaTestType { None = 0, Radius = 1, Box = 2 }

/// <summary>A box or a circle in its node's own space, used for all touch and overlap tests.</summary>
public sealed partial class CollisionArea : Component
{
    public static readonly Rect UsualBox = Rect.Around(Vector2.Zero, Vector2.One);

    [Authored] public AreaTestType TestType = AreaTestType.Box;
    [Authored] public Rect BoxTestRect = UsualBox;
    [Authored] public Circle RadiusTestCircle = new(Vector2.Zero, 0.5f);

    /// <summary>Tells several areas of one node apart.</summary>
    [Authored] public string AreaName = "CollisionArea";

    /// <summary>The whole shape at once, to keep it or to give it to another area.</summary>
    public CollisionAreaValues Values
    {
        get => new(BoxTestRect, RadiusTestCircle, TestType);
        set => (BoxTestRect, RadiusTestCircle, TestType) = value;
    }

    /// <summary>The box, or the square around the circle, in the node's own space.</summary>
    public Rect LocalRect => TestType switch
    {
        AreaTestType.Box => BoxTestRect,
        AreaTestType.Radius => Rect.Around(RadiusTestCircle.Center, new(2f * RadiusTestCircle.Radius)),
        _ => default,
    };

    /// <summary>
    /// Whether the area contains a world point. Tested in the node's space, so an unevenly scaled circle is an ellipse.
    /// </summary>
    public bool Contains(Vector2 worldPoint)
    {
        if (!this.Exists() || Node.Scale.X * Node.Scale.Y == 0f) return false;

        var local = Node.PointToLocal(worldPoint);
        return TestType switch
        {
            AreaTestType.Box => BoxTestRect.Contains(local),
            AreaTestType.Radius => RadiusTestCircle.Contains(local),
            _ => false,
        };
    }

    public bool Touches(CollisionArea? other) => this.Exists() && other.Exists() && AreaOverlap.Test(this, other);

    public Vector2 GetLocalSize() => LocalRect.Size;

    public float GetWidth() => LocalRect.Width;

    public float GetHeight() => LocalRect.Height;

    /// <summary>The centre in the node's own space.</summary>
    public Vector2 GetTransformOffset() => LocalRect.Center;

    public void SetWidth(float width) => Resize(new(width, BoxTestRect.Height), width / 2f);

    public void SetHeight(float height) => Resize(new(BoxTestRect.Width, height), height / 2f);

    /// <summary>A box keeps its lower left corner. A circle takes the larger side as its radius, not half of it.</summary>
    public void SetSize(float width, float height) => Resize(new(width, height), MathF.Max(width, height));

    /// <summary>Makes the box cover these world bounds, whichever shape is tested.</summary>
    public void SetSizeToBounds(Bounds bounds)
    {
        var corner = Node.PointToLocal(bounds.Min.XY);
        BoxTestRect = new Rect(corner, corner).Including(corner + bounds.Size.XY / Node.Scale.XY);
    }

    public void CloneFrom(CollisionArea other)
    {
        Values = other.Values;
        AreaName = other.AreaName;
    }

    void Resize(Vector2 boxSize, float radius)
    {
        if (TestType == AreaTestType.Box) BoxTestRect = BoxTestRect with { Max = BoxTestRect.Min + boxSize };
        if (TestType == AreaTestType.Radius) RadiusTestCircle = RadiusTestCircle with { Radius = radius };
    }
}
