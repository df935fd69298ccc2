namespace Quarn.Substances;

/// <summary>A blob of slime that takes the shape of where it is: loose, in a jar for slime, or on a face.</summary>
public sealed class SlimeItem : Item
{
    public enum ShapeEnum { Normal, Contained, SmearedOnFace }

    static readonly Tag Slime = new("Slime");

    [Authored] public ShapeEnum InitializeWithShape;
    [Authored] public Node NormalGraphics = null!, ContainedGraphics = null!, SmearedOnFaceGraphics = null!;
    [Authored] public CollisionArea NormalArea = null!, ContainedArea = null!, SmearedOnFaceArea = null!;

    /// <summary>The area in use. It takes the size of the present shape's area.</summary>
    [Authored] public CollisionArea DynamicallySetArea = null!;

    [Reported] public ShapeEnum Shape { get; private set; }

    public void ChangeShape(ShapeEnum shape)
    {
        DynamicallySetArea.Values = shape switch
        {
            ShapeEnum.Normal => NormalArea.Values,
            ShapeEnum.Contained => ContainedArea.Values,
            ShapeEnum.SmearedOnFace => SmearedOnFaceArea.Values,
            _ => throw new ArgumentOutOfRangeException(nameof(shape), shape, null),
        };
        Shape = shape;
        NormalGraphics.SetActiveAndRestack(shape == ShapeEnum.Normal);
        ContainedGraphics.SetActiveAndRestack(shape == ShapeEnum.Contained);
        SmearedOnFaceGraphics.SetActiveAndRestack(shape == ShapeEnum.SmearedOnFace);
    }

    public override void OnAttachTo(ComponentContainer parent)
    {
        base.OnAttachTo(parent);
        ChangeShape(ShapeGivenBy(parent) ?? Shape);
    }

    public override void OnDetachFrom(ComponentContainer parent)
    {
        base.OnDetachFrom(parent);
        ChangeShape(ShapeEnum.Normal);
    }

    protected override void Start()
    {
        base.Start();
        ChangeShape(ShapeGivenBy(Holder) ?? InitializeWithShape); // A load attaches it before it starts.
    }

    static ShapeEnum? ShapeGivenBy(ComponentContainer? holder) =>
        holder is MaskSpot ? ShapeEnum.SmearedOnFace
        : holder?.AcceptableTagsBehaviour?.AcceptableTags.Contains(Slime) == true ? ShapeEnum.Contained
        : null;
}
