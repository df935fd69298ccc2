namespace Quarn.Gifts;

/// <summary>A speech bubble that grows to the right with its words, until both margins are the same.</summary>
public sealed class GiftBubble : Component, ILateUpdate
{
    /// <summary>The bubble's drawing and its text: children with no scale of their own, the drawing at the pivot.</summary>
    [Authored] public NineSliceSVGMesh NineSlicer = null!;

    [Authored] public TextRenderer Text = null!;
    [Authored] public CollisionArea? TouchArea;

    string? fittedTo;

    public void LateUpdate(float dt)
    {
        if (Text.Text == fittedTo) return;

        fittedTo = Text.Text;
        var (drawn, words) = (NineSlicer.Shown.Mesh!.Bounds.Rect, Text.LocalRect);
        var margin = Text.Node.LocalX + words.Min.X - drawn.Min.X;
        var fitted = new Rect(drawn.Min, drawn.Max with { X = drawn.Min.X + words.Width + 2f * margin });
        NineSlicer.ResizeMeshLocal(fitted);
        TouchArea?.BoxTestRect = fitted;
    }
}
