/*
 * Measures the renderer on the sorter's node whenever GroupStacker stacks the group. Measuring an
 * SVG drawing also subscribes to its mesh changes. When a later mesh exceeds the depth reserved
 * here, the whole group is queued for stacking again.
 */
namespace Quarn.Objects;

/// <summary>How deep one container's own picture is, over all frames of its animation.</summary>
sealed class OwnThickness(DepthSort sorter)
{
    const float SpriteThickness = 0.1f;

    SVGMeshComponent? watched;
    MeshAnimationAsset? measuredAnimation;
    float thickestFrame;
    float allowedFor;

    public Slab Measure()
    {
        var slab = Unpadded();
        // Unpadded has already run, so a drawing with an overridden size is still watched.
        var size = sorter.OverrideThicknessWithPathCount is var shapes and not -1 ? shapes * SVGRuntime.ZOffset : slab.Size;
        return slab.WithSize(size + DepthSort.Padding);
    }

    Slab Unpadded()
    {
        switch (sorter.Node.Get<Renderer>())
        {
            case SVGMeshComponent drawn:
                Watch(drawn);
                // With a drawing of 0.2 and frames up to 0.5, 0.5 is reserved, so playing the
                // animation requests no restacking.
                allowedFor = MathF.Max(drawn.Drawing?.Info.Thickness ?? 0f, ThickestFrame());
                return new(-allowedFor, 0f);
            case SpriteRenderer:
                return default(Slab).WithSize(SpriteThickness);
            case MeshRenderer { Mesh: { } mesh }:
                return Slab.Of(mesh.Bounds);
            default:
                return default;
        }
    }

    float ThickestFrame()
    {
        var animation = sorter.Node.Get<MeshAnimator>()?.Animation;
        // Frames are measured again only when the animation asset changes.
        if (animation == measuredAnimation) return thickestFrame;

        measuredAnimation = animation;
        thickestFrame = 0f;
        if (animation is null) return 0f;
        if (animation.Frames.Count == 0)
            Log.Error($"{animation.Name} has zero frames! This will break depthsorting (should fix that...) and other things!");

        foreach (var frame in animation.Frames) thickestFrame = MathF.Max(thickestFrame, frame?.Info.Thickness ?? 0f);
        return thickestFrame;
    }

    void Watch(SVGMeshComponent drawn)
    {
        // Measure runs at every stacking and would otherwise subscribe MakeRoom again each time.
        if (watched == drawn) return;

        watched = drawn;
        drawn.OnMeshChange += MakeRoom;
    }

    // Restacks the group when the drawing has become thicker, or it would poke through what is stacked in front.
    void MakeRoom()
    {
        // A null drawing makes the comparison false; a thinner one keeps its spare room until the
        // next stacking.
        if (watched?.Drawing?.Info.Thickness > allowedFor && sorter.Node.ActiveInTree) sorter.CalculateBaseThickness();
    }
}
