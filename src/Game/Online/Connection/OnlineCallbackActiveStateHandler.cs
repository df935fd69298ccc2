namespace Quarn.Online;

/// <summary>Shows nodes only while the game is online, or only while it is not. Until that is known, they stay.</summary>
public sealed class OnlineCallbackActiveStateHandler : Component
{
    public enum OnlineState { Online = 0, Offline = 1 }

    [Authored] public bool SubscribeToOnlineCallbacks = true;
    [Authored] public bool SubscribeToOfflineCallbacks = true;
    [Authored] public OnlineState SceneObjectsActiveOnState = OnlineState.Offline;
    [Authored] public Node[] SceneObjects = [];

    ContinuousOnlineCheck? watcher;

    protected override void TurnedOn()
    {
        watcher = ContinuousOnlineCheck.Instance;
        watcher.OnConnectionStateChanged += Switch;
    }

    protected override void TurnedOff() => watcher?.OnConnectionStateChanged -= Switch;

    void Switch(bool online)
    {
        if (!(online ? SubscribeToOnlineCallbacks : SubscribeToOfflineCallbacks)) return;

        foreach (var node in SceneObjects) node.OrNull()?.Active = online == (SceneObjectsActiveOnState == OnlineState.Online);
    }
}
