namespace Quarn.Objects;

/// <summary>Offers one area to whoever looks through all such areas of the scene, as a jumping character does.</summary>
public sealed class CollisionAreaHolder : ComponentContainer
{
    [Authored] public CollisionArea? Area;

    /// <summary>Those that are switched on.</summary>
    public static List<CollisionAreaHolder> AllAreaHolders => Game.State<Holders>();

    protected override void TurnedOn()
    {
        AllAreaHolders.Add(this);
        base.TurnedOn();
    }

    protected override void TurnedOff()
    {
        AllAreaHolders.Remove(this);
        base.TurnedOff();
    }

    sealed class Holders : List<CollisionAreaHolder>;
}
