namespace Quarn.Locations;

/// <summary>Makes the item on its node buzz while a finger or a character holds it.</summary>
public sealed class ElectricToothbrushBehaviour : Component
{
    [Authored] public ShakeBehaviour ShakeBehaviour = null!;

    Item item = null!;
    TouchInputParser parser = null!;

    protected override void Created()
    {
        item = Node.Need<Item>();
        parser = Node.Need<TouchInputParser>();
    }

    protected override void TurnedOn()
    {
        item.OnAttachedTo += HolderChanged;
        item.OnDetachedTo += HolderChanged;
        parser.OnHold += Hold;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    protected override void TurnedOff()
    {
        item.OnAttachedTo -= HolderChanged;
        item.OnDetachedTo -= HolderChanged;
        parser.OnHold -= Hold;
        parser.OnRelease -= Release;
        parser.OnForceRelease -= Release;
    }

    void Hold(Touch touch, bool insideTouchArea) => ShakeBehaviour.Shake();

    void Release(Touch touch, bool insideTouchArea) => BuzzOnlyInHand();

    // Asks who holds it now: when it goes straight from one hand to another, the new hand is reported first.
    void HolderChanged(ComponentContainer holder) => BuzzOnlyInHand();

    void BuzzOnlyInHand()
    {
        if (item.HeldBy is not null) ShakeBehaviour.Shake(silently: item.IsSettling);
        else if (ShakeBehaviour.IsShaking) ShakeBehaviour.StopShaking();
    }
}
