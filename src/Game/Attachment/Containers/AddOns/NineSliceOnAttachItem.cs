namespace Quarn.Attachment;

/// <summary>Fits the item beside it around a thing that is attached to it, and shows a picture of that: a block of ice.</summary>
public sealed class NineSliceOnAttachItem : Component
{
    const float Flat = 0.01f;

    [Authored] public NineSliceSVGMesh[] SlicersToScale = [];

    /// <summary>A part of the item that holds the picture and nothing else.</summary>
    [Authored] public ComponentContainer VisualCopyParent = null!;

    [Authored] public CollisionArea DynamicCollisionArea = null!;

    /// <summary>Added to the thing's width and to its height.</summary>
    [Authored] public float Margin;

    // Never unsubscribed: the item may be loaded inside a shut box.
    protected override void Created() => Node.Need<Item>().DepthSorting.OnAttachPost += FitAround;

    void FitAround(ComponentContainer attached)
    {
        // Measured with the item upright and unmirrored, so that a load gives the same fit as the first time.
        using var turned = new Trial(Node);
        using var scaled = new Trial(VisualCopyParent.Node.Parent!);
        Node.Angle = 0f;
        VisualCopyParent.Node.Parent!.LocalScale = Vector3.One;
        attached.Node.Angle = 0f;
        if (attached.Node.DrawnBounds() is not { } drawn) return;

        var margin = Margin * MathF.Abs(Node.Scale.Y); // Whoever holds the block may be drawn smaller.
        var box = Rect.Around(drawn.Rect.Center, drawn.Rect.Size + new Vector2(margin));
        foreach (var slicer in SlicersToScale) slicer.ResizeMesh(box);
        DynamicCollisionArea.SetSizeToBounds(new(box.Min.WithZ(0f), box.Max.WithZ(0f)));
        attached.DepthSorting.Sort(); // By the block's new foot.
        ShowPictureOf(attached.Node);
    }

    void ShowPictureOf(Node thing)
    {
        var picture = VisualCopyParent.Node;
        while (picture.Children.Count > 0) picture.Children[0].DestroyAtOnce();

        var depth = picture.LocalZ;
        picture.LocalScaleZ = 1f;
        picture.Z = thing.Z;
        picture.MakeVisualCopy(thing);
        picture.LocalZ = depth;
        picture.LocalScaleZ = Flat;
        VisualCopyParent.Restack();
    }
}
