namespace Quarn.Attachment;

/// <summary>A pile that sinks as things are taken off it. A finger anywhere on the pile takes the one on top.</summary>
public sealed class AreaDispenser : Dispenser
{
    [Authored] public Node? PileTransform;

    /// <summary>The steps in which the pile sinks by <see cref="MaxOffset"/>.</summary>
    [Authored] public int MaxObjects = 4;

    [Authored] public Vector2 MaxOffset;

    /// <summary>Where the full pile stands, in its parent's space.</summary>
    [Authored] public Vector2 StartPosition;

    [Authored] public CollisionArea? DragArea;

    /// <summary>Played when the last thing is taken.</summary>
    [Authored] public Template? ParticlesOnDispense;

    CollisionArea? ownAlternativeArea;

    public override Item? Dispense(bool silently)
    {
        var item = base.Dispense(silently);
        if (!silently && Offered is null) ParticlesOnDispense?.Instantiate(prepare: node => node.Position = Node.Position);
        return item;
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (PileTransform is null || DragArea is null || MaxObjects <= 0)
            complain("An AreaDispenser needs a PileTransform, a DragArea and MaxObjects above 0.");
    }

    protected override void SetWaiting(Item item, bool isWaiting)
    {
        base.SetWaiting(item, isWaiting);
        if (item.TouchParser is not { } parser) return;

        if (parser.AlternativeArea != DragArea) ownAlternativeArea = parser.AlternativeArea;
        parser.AlternativeArea = isWaiting ? DragArea : ownAlternativeArea;
        if (isWaiting) parser.ActivateAlternativeArea();
        else parser.ActivateDefaultTouchArea();
    }

    protected override void ShowStock()
    {
        base.ShowStock();
        var steps = Math.Abs(NumberOfDispenseObjects - MaxObjects - (Offered is null ? 1 : 0));
        PileTransform!.LocalXY = StartPosition + MaxOffset / MaxObjects * steps;
    }
}
