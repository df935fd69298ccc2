namespace Quarn.Online;

/// <summary>Watches whether the game is online. Each scene has its own, made on first use, which begins offline.</summary>
[MadeByCode]
public sealed class ContinuousOnlineCheck : Component, IUpdate
{
    const float TimeBetweenChecks = 30f;
    const float FirstTimeout = 5f;
    const float Timeout = 10f;

    float timer;
    bool networkWasAvailable;

    public event Action<bool>? OnConnectionStateChanged;

    public static ContinuousOnlineCheck Instance
    {
        get
        {
            var slot = Game.State<Slot>();
            return slot.Watcher = slot.Watcher.OrNull()
                ?? Game.World.CreateNode(nameof(ContinuousOnlineCheck)).Add<ContinuousOnlineCheck>();
        }
    }

    [Reported] public bool IsOnline { get; private set; }

    // Offline is the state it begins in, so that would be no change, and nobody would hear of it.
    protected override void Start() => NetworkController.Instance.CheckInternetConnection(
        online =>
        {
            if (!online && IsLive) Announce(false);
        },
        FirstTimeout, delayed: false);

    public void Update(float dt)
    {
        timer -= Clock.StepSeconds;
        var hadNetwork = networkWasAvailable;
        networkWasAvailable = Web.Network.IsReachable;
        if (!networkWasAvailable) SetOnline(false);
        else if (timer < 0f || !hadNetwork)
        {
            NetworkController.Instance.CheckInternetConnection(SetOnline, Timeout, delayed: !hadNetwork);
            timer = TimeBetweenChecks;
        }
    }

    void SetOnline(bool online)
    {
        if (online == IsOnline || !IsLive) return;

        IsOnline = online;
        Announce(online);
    }

    void Announce(bool online) => Guarded.Raise(OnConnectionStateChanged, online, "going online or offline");

    sealed class Slot
    {
        public ContinuousOnlineCheck? Watcher { get; set; }
    }
}
