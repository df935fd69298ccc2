using static Quarn.Characters.LegAnimator;

namespace Quarn.Characters;

/// <summary>Both legs of a character, or none.</summary>
public sealed class Legs : VornComponent
{
    [Authored] public LegAnimator? Left, Right;

    public LegStateEnum State { get; private set; }

    /// <param name="direction">Where the bed has its head, or where the skis point.</param>
    public void Animate(LegStateEnum state, DirectionX direction = DirectionX.None)
    {
        State = state;
        Left?.Animate(state, direction);
        Right?.Animate(state, direction);
        ((Character)Owner).Arms.Pose();
    }

    /// <summary>If the ground is a pair of skis, the legs take the skiing pose and turn with the direction of the drag.</summary>
    public void StepOnto(ComponentContainer ground)
    {
        if (SkisOf(ground) is not { } item) return;

        item.Drag.OnChangedHorizontalDirection += Turn;
        var pointsLeft = item.ScaleComponent.Mirrored && item.Drag.MirrorInDragDirection != Draggable.MirrorDirection.OnMoveLeft;
        Animate(LegStateEnum.Skiing, pointsLeft ? DirectionX.Left : DirectionX.Right);
    }

    public void StepOff(ComponentContainer ground) => SkisOf(ground)?.Drag.OnChangedHorizontalDirection -= Turn;

    static Item? SkisOf(ComponentContainer ground) =>
        ground is WorldSurface { OwnerItem: { } item } && item.HasTag(Tag.FlipRightLeg) ? item : null;

    void Turn(Draggable.HorizontalDirection heading)
    {
        if (State == LegStateEnum.Skiing)
            Animate(State, heading == Draggable.HorizontalDirection.Left ? DirectionX.Left : DirectionX.Right);
    }
}
