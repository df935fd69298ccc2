namespace Quarn.Behaviours;

/// <summary>Rolls a cat clock's eyes with its tail. At night they watch whatever is dragged near.</summary>
public sealed class CatClockEyes : Component, ILateUpdate
{
    [Authored] public PingPongRotator Tail = null!;

    /// <summary>Looks straight ahead at the local place (0, 0).</summary>
    [Authored] public Node Eyes = null!;

    /// <summary>The square of the distance from which a dragged thing is noticed.</summary>
    [Authored] public float TouchRange = 1f;

    [Authored] public float MovementRange = 1f;

    public void LateUpdate(float dt)
    {
        var withTail = new Vector2(Maths.Lerp(-MovementRange, MovementRange, Tail.GetPingPongedValue()), 0f);
        Eyes.LocalXY = !Sun.IsDay && Draggable.TryGetClosestDraggableInfo(Node.Position2D, out var squared, out var direction)
            ? Maths.Lerp(direction * MovementRange, withTail, squared / TouchRange)
            : withTail;
    }
}
