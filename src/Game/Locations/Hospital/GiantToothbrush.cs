namespace Quarn.Locations;

/// <summary>Makes the item on its node a brush for any <see cref="BigMouthPuzzle"/>.</summary>
public sealed class GiantToothbrush : Component
{
    /// <summary>The bristles.</summary>
    [Authored] public CollisionArea BrushArea = null!;

    Item item = null!;

    // The drag itself lasts until the brush has landed, and a falling brush must not clean the teeth that it passes.
    public bool IsDragged => item.Drag.IsDragging && item.IsBeingTouched;

    protected override void Created() => item = Node.Need<Item>();

    protected override void TurnedOn() => BigMouthPuzzle.AddBrushArea(this);

    protected override void TurnedOff() => BigMouthPuzzle.RemoveBrushArea(this);
}
