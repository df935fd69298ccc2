namespace Quarn.Locations;

/// <summary>Drops or raises the bank's shutters at a tap.</summary>
public sealed class BankLockdownButton : Component
{
    /// <summary>Shutters that their movers slide.</summary>
    [Authored] public EffectObject[] MetalCurtains = [];

    /// <summary>A shutter that its toggle animates.</summary>
    [Authored] public EffectObject? AnimatedMetalCurtain;

    TouchInputParser touchParser = null!;

    protected override void Created() => touchParser = Node.Need<TouchInputParser>();

    protected override void TurnedOn() => touchParser.OnRelease += Lockdown;

    protected override void TurnedOff() => touchParser.OnRelease -= Lockdown;

    void Lockdown(Touch touch, bool insideTouchArea)
    {
        if (!touch.IsTap) return; // A swipe scrolls the place.

        foreach (var curtain in MetalCurtains) curtain.Mover.SwitchState();
        AnimatedMetalCurtain?.Tappable.SwitchState();
    }
}
