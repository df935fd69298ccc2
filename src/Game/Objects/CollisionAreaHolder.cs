namespace Quarn.Objects;

/// <summary>Puts an area on a list that others search, as <see cref="JumpDetector"/> does for obstacles.</summary>
public sealed class CollisionAreaHolder : ComponentContainer
{
    [Authored] public CollisionArea? Area;

    /// <summary>The holders that are turned on.</summary>
    public static List<CollisionAreaHolder> AllAreaHolders => Game.State<List<CollisionAreaHolder>>();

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
}
