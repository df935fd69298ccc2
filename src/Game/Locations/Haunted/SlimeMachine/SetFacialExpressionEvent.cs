namespace Quarn.Locations;

/// <summary>Gives the pets on a surface an expression, for as long as the event is on and they stay there.</summary>
public sealed class SetFacialExpressionEvent : MachineEvent
{
    [Authored] public FaceExpressionEnum Expression;
    [Authored] public WorldSurface Surface = null!;

    // Never unsubscribed: the surface is a part of the machine.
    public override void SetOwner(ComponentContainer owner)
    {
        base.SetOwner(owner);
        Surface.DepthSorting.OnDetachPost += thing => Show(thing as Pet, on: false);
    }

    public override void Run(bool on, bool instantly)
    {
        foreach (var child in Surface.Node.Children) Show(child.Get<Pet>(), on);
    }

    void Show(Pet? pet, bool on) => pet?.FaceAnimator?.SetExpressionAndStay(on ? Expression : FaceExpressionEnum.Neutral);
}
