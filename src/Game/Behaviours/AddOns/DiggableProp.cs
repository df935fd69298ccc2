namespace Quarn.Behaviours;

/// <summary>Lets a rake or spade switch the prop on its node: a molehill, a heap of leaves.</summary>
public sealed class DiggableProp : Component, IDiggable
{
    public TappableObject Toggle => field ??= Node.Need<ISwitchable>().Toggle;

    protected override void TurnedOn() => IDiggable.All.Add(this);

    protected override void TurnedOff() => IDiggable.All.Remove(this);
}
