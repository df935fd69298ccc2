namespace Quarn.Gifts;

/// <summary>Shows some nodes while gifts are waiting at the post office, and others while none are.</summary>
public sealed class HasPendingGiftsToggle : Component, IUpdate
{
    [Authored] public Node[] EnableWhenGiftsAvailable = [], EnableWhenNoGiftsAvailable = [];

    bool hasUnlockableGifts;

    public void Update(float dt)
    {
        if (GiftServiceManager.Instance.HasUnlockableGifts != hasUnlockableGifts) Refresh();
    }

    protected override void TurnedOn() => Refresh();

    void Refresh()
    {
        hasUnlockableGifts = GiftServiceManager.Instance.HasUnlockableGifts;
        foreach (var node in EnableWhenGiftsAvailable) node.Active = hasUnlockableGifts;
        foreach (var node in EnableWhenNoGiftsAvailable) node.Active = !hasUnlockableGifts;
        if (HasStarted) Node.Get<ComponentContainer>()?.Restack();
    }
}
