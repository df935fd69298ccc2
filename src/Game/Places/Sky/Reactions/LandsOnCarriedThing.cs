namespace Quarn.Places;

/// <summary>Sits down on a thing that is carried to it, and flies home once that is let go: a butterfly.</summary>
public sealed class LandsOnCarriedThing : Component, IUpdate
{
    const float Reach = 1.2f; // A finger that points at the butterfly carries its thing above it.
    const float FlyingSpeed = 9f;
    const int InFront = 5; // The sorting order that shows it in front of the thing.

    PlaysetObject? thing;
    Renderer drawing = null!;

    public void Update(float dt)
    {
        if (thing is not { IsInTheAir: true, IsBeingTouched: true }) thing = FindThing();
        drawing.SortingOrder = thing is null ? 0 : InFront;
        var goal = thing?.TouchParser!.CBArea!.GetTopCenterWorldPoint() ?? Node.Parent!.Position2D;
        Node.Position2D = Maths.MoveTowards(Node.Position2D, goal, FlyingSpeed * dt);
    }

    protected override void Start() => drawing = Node.Need<Renderer>();

    PlaysetObject? FindThing()
    {
        foreach (var drag in Draggable.CurrentlyDraggedObjects)
        {
            if (drag.Owner is not PlaysetObject { IsInTheAir: true, TouchParser.CBArea: { } area } carried) continue;
            if (Vector2.Distance(area.WorldRect.Clamp(Node.Position2D), Node.Position2D) < Reach) return carried;
        }
        return null;
    }
}
