namespace Quarn.Substances;

/// <summary>A fixed basin, such as a bird bath. It can be filled, never pours, and does not remember its liquid.</summary>
public sealed class LiquidHolderSimple : ComponentContainer
{
    [Authored] public LiquidContainer LiquidHolder = new();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        LiquidHolder.Enable();
    }

    protected override void Start()
    {
        base.Start();
        LiquidHolder.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        LiquidHolder.Disable();
    }

    protected override void Removed()
    {
        LiquidHolder.OnDestroy();
        base.Removed();
    }
}
