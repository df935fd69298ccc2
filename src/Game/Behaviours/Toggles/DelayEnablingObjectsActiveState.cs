namespace Quarn.Behaviours;

/// <summary>Shows nodes one by one after its own node has become active, and hides them all with it.</summary>
public sealed class DelayEnablingObjectsActiveState : Component, IUpdate
{
    /// <summary>Content writes ["Star", [0.5, 1]]: a node, and the range of its delay in seconds.</summary>
    public sealed class ActiveStateDelayer
    {
        [Authored] public Node Object = null!;
        [Authored] public RangeFloat DelayRange;

        internal float TimeToSetActive { get; set; }
    }

    [Authored] public ActiveStateDelayer[] ObjectsToDelay = [];

    public void Update(float dt)
    {
        foreach (var each in ObjectsToDelay)
            if (Game.Time.Now >= each.TimeToSetActive) each.Object.SetActiveAndRestack(true);
    }

    protected override void TurnedOn()
    {
        foreach (var each in ObjectsToDelay) each.TimeToSetActive = Game.Time.Now + each.DelayRange.GetRandomValueInRange();
    }

    protected override void TurnedOff()
    {
        foreach (var each in ObjectsToDelay) each.Object.OrNull()?.Active = false;
    }
}
