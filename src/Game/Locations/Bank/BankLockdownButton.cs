namespace Quarn.Locations;

/// <summary>Drops or raises the bank's shutters as soon as a finger comes down on it.</summary>
public sealed class BankLockdownButton : Component
{
    /// <summary>Shutters that their movers slide.</summary>
    [Authored] public EffectObject[] MetalCurtains = [];

    /// <summary>A shutter that its toggle animates.</summary>
    [Authored] public EffectObject? AnimatedMetalCurtain;

    TouchInputParser touchParser = null!;

    protected override void Created() => touchParser = Node.Need<TouchInputParser>();

    protected override void TurnedOn() => touchParser.OnPick += Lockdown;

    protected override void TurnedOff() => touchParser.OnPick -= Lockdown;

    void Lockdown(Touch touch, bool insideTouchArea)
    {
        foreach (var curtain in MetalCurtains) curtain.Mover.SwitchState();
        AnimatedMetalCurtain?.Tappable.SwitchState();
    }
}
