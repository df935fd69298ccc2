namespace Quarn.Gifts;

/// <summary>The post office's gift machine: a lid, and a button under it that claims one waiting gift at each tap.</summary>
public sealed class PostOfficeGiftButton : Component, IUpdate, ILateUpdate
{
    public enum InteractionState { Closed = 0, Open = 1 }

    const float SecondsShutAfterClaim = 2f;
    const string LidUp = "Up", LidDown = "Down";

    [Authored] public EffectObject ClaimButton = null!, LidButton = null!;

    /// <summary>On the lid, with the clips "Up" and "Down".</summary>
    [Authored] public ClipAnimation LidAnimation = null!;

    [Authored] public PlayRandomClip OpenLidSound = new(), CloseLidSound = new();

    /// <summary>One for each rarity, in their order.</summary>
    [Authored] public PlayRandomClip[] TapSounds = [];

    [Authored] public GiftDelivery Delivery = null!;

    float animationCooldown;
    float? lidTransformZ;

    [Reported] public InteractionState State { get; private set; }

    // Late, for the lid's depth, and so that the button has started before it is disabled.
    protected override int StepOrder => StepOrders.AfterDepth;

    public void Update(float dt)
    {
        if (animationCooldown >= 0f) animationCooldown -= dt;
        else if (State == InteractionState.Open) ClaimButton.StatelessTappable.MyEnabled = true;
    }

    // Keeps the lid over the button, however the machine is stacked later.
    public void LateUpdate(float dt) => LidAnimation.Node.LocalZ = lidTransformZ ??= LidAnimation.Node.LocalZ;

    protected override void TurnedOn()
    {
        ClaimButton.StatelessTappable.OnTapped += ReceiveNextGift;
        LidButton.StatelessTappable.OnTapped += OpenLid;
    }

    protected override void Start()
    {
        ClaimButton.StatelessTappable.MyEnabled = false;
        GiftServiceManager.Instance.ForceNewGiftRequest(); // The game may have been open since yesterday.
    }

    protected override void TurnedOff()
    {
        ClaimButton.StatelessTappable.OnTapped -= ReceiveNextGift;
        LidButton.StatelessTappable.OnTapped -= OpenLid;
    }

    void ReceiveNextGift()
    {
        if (GiftSerializationManager.Instance.ReceiveNextGift() is { } gift)
        {
            Facade.TrackEvent("Gift Redemption", ("Gift Name", gift.Name));
            foreach (var sound in TapSounds) sound.Stop();
            TapSounds[(int)gift.Rarity].PlayAt(Node);
            Delivery.Deliver(gift);
            animationCooldown = SecondsShutAfterClaim;
        }
        if (!GiftServiceManager.Instance.HasUnlockableGifts) CloseLid();
    }

    void OpenLid()
    {
        if (State != InteractionState.Closed || animationCooldown > 0f) return;

        State = InteractionState.Open;
        LidAnimation.Play(LidUp);
        OpenLidSound.PlayAt(Node);
        animationCooldown = LidAnimation.Clips[LidUp].Length / 2f;
    }

    void CloseLid()
    {
        State = InteractionState.Closed;
        LidAnimation.Play(LidDown);
        CloseLidSound.PlayAt(Node);
        ClaimButton.StatelessTappable.MyEnabled = false;
    }
}
