namespace Quarn.Gifts;

/// <summary>A drawing that shows whether gifts can arrive, which they do only online.</summary>
public abstract class ConnectionIcon : Component
{
    ContinuousOnlineCheck? watcher;

    protected SVGMeshComponent Icon => Node.Need<SVGMeshComponent>();

    // The map makes its houses as they come into view, long after the connection is known.
    protected override void TurnedOn()
    {
        watcher = ContinuousOnlineCheck.Instance;
        watcher.OnConnectionStateChanged += OnConnectionStateChanged;
        OnConnectionStateChanged(watcher.IsOnline);
    }

    protected override void TurnedOff() => watcher?.OnConnectionStateChanged -= OnConnectionStateChanged;

    protected abstract void OnConnectionStateChanged(bool online);
}

/// <summary>The present on the start screen's play button.</summary>
public sealed class GiftStartScreenIcon : ConnectionIcon
{
    protected override void OnConnectionStateChanged(bool online) => Icon.On = Node.Need<TouchInputParser>().On = online;
}

/// <summary>The pelican on the roof of the map's post office: awake with a present, or asleep.</summary>
public sealed class PostOfficeGiftIconAnimator : ConnectionIcon
{
    [Authored] public Drawing HasGiftSVG = null!, NoGiftSVG = null!;

    protected override void OnConnectionStateChanged(bool online) => Icon.SetMesh(online ? HasGiftSVG : NoGiftSVG);
}
