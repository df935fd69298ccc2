namespace Quarn.Behaviours;

/// <summary>A disc player's slot. While it is on, it hides its disc and sends a screen the film, or else static.</summary>
public sealed class DiscSpot : ComponentContainer, IAttachTarget, ISwitchable
{
    public const string StaticVideo = "TvAnimations/static";

    /// <summary>The player's switch. A parser that is set in it switches as soon as a finger comes down.</summary>
    [Authored] public TappableObject TappableObject = new();

    /// <summary>A disc that is let go touching this area goes in.</summary>
    [Authored] public CollisionArea? DiscArea;

    /// <summary>Where a disc falls from when another one pushes it out.</summary>
    [Authored] public Node? EjectSpot;

    [Authored] public TvAnimation? Screen;

    /// <summary>A further button; a tap on it switches the player.</summary>
    [Authored] public TouchInputParser? ExtraTouchParser;

    public static ListView<DiscSpot> AllDiscSpots => new(Live);

    [Reported] public Item? ContainedDvd { get => field.OrNull(); private set; }

    TargetKind IAttachTarget.Kind => TargetKind.Disc;

    Vector2? IAttachTarget.Middle => DiscArea?.GetWorldCenter();

    TappableObject ISwitchable.Toggle => TappableObject;

    static List<DiscSpot> Live => Game.State<List<DiscSpot>>();

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableDiscSpot();

    public override void SyncLoadStateWhenInstantiated()
    {
        base.SyncLoadStateWhenInstantiated();
        TappableObject.ShowState();
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (DiscArea is null) complain($"{Node.Name} is missing it's disc area!");
        if (EjectSpot is null) complain($"{Node.Name} is missing it's eject transform!");
        if (Screen is null) complain($"{Node.Name} is missing it's screen!");
    }

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        thing is { AttachToTv: true, Owner: Item } && thing.Touches(DiscArea);

    protected override void Created()
    {
        base.Created();

        // Never unsubscribed: a player that is loaded inside a present is turned off, yet must learn what it holds.
        TappableObject.OnSwitched += OnSwitched;
        DepthSorting.OnAttachPost += ReceiveDvd;
        DepthSorting.OnDetachPost += LoseDisc;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        ExtraTouchParser?.OnRelease += SwitchState;
        TappableObject.Enable(ownersParser: null);
    }

    protected override void Start()
    {
        base.Start();
        TappableObject.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        ExtraTouchParser?.OnRelease -= SwitchState;
        TappableObject.Disable();
    }

    void SwitchState(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) TappableObject.SwitchState();
    }

    void ReceiveDvd(ComponentContainer thing)
    {
        if (thing is not Item disc) return;

        if (ContainedDvd is { } old && old != disc) Eject(old);
        ContainedDvd = disc;
        disc.StopAllRoutinesAndCleanDelegates();
        disc.Node.Position2D = Node.Position2D;
        disc.Node.LocalAngle = 0f;

        var isLoading = disc.IsLoading;
        if (TappableObject.IsOn) OnSwitched(silently: isLoading, remotely: false);
        else if (!isLoading) TappableObject.TurnOn();
    }

    void Eject(Item disc)
    {
        SetHidden(disc, false);
        disc.Detach();
        disc.Node.Position2D = (EjectSpot ?? Node).Position2D;
        disc.FallInView();
    }

    void LoseDisc(ComponentContainer thing)
    {
        if (ContainedDvd is not { } disc || thing != disc) return;

        SetHidden(disc, false);
        ContainedDvd = null;
        if (TappableObject.IsOn) OnSwitched(silently: true, remotely: false);
        else if (Screen is { Showing: null }) Screen.Unload(); // The tap film may be on, which needs no disc.
    }

    void OnSwitched(bool silently, bool remotely)
    {
        if (ContainedDvd is { } disc) SetHidden(disc, TappableObject.IsOn);

        if (!TappableObject.IsOn) Screen?.ShowInput(null);
        else if (ContainedDvd?.Attachable.VideoFileName is { } film) Screen?.ShowInput(film, playSound: true, silently);
        else Screen?.ShowInput(Film.Named(StaticVideo));
    }

    void SetHidden(Item disc, bool hidden)
    {
        disc.SetRenderersEnabled(!hidden);
        disc.TouchParser?.SetTouchBusy(this, hidden);
        disc.TouchParser?.On = !hidden;
    }
}
