namespace Quarn.Locations;

/// <summary>Opens the hidden part of a place for as long as the right card is in its slot. The card is its only memory.</summary>
public sealed class KeycardReader : Component, IChecksContent
{
    static readonly Vector2 OutOfSight = new(-100f, 100f);

    /// <summary>What the right card carries.</summary>
    [Authored] public Tag Tag;

    /// <summary>The seconds for which a card must stay in before it is read.</summary>
    [Authored] public float ValidationTime = 0.5f;

    [Authored] public Container KeycardContainer = null!;

    /// <summary>A cover: the slot takes cards only while it is on.</summary>
    [Authored] public EffectObject? KeycardContainerBlocker;

    /// <summary>Shown at their local (0, 0) with the right card, and without it.</summary>
    [Authored] public ComponentContainer[] ObjectsToRevealOnSuccess = [], ObjectsToRevealOnFail = [];

    /// <summary>On with the right card: doors and lamps.</summary>
    [Authored] public EffectObject[] EffectObjectsToTap = [];

    /// <summary>In the hidden part. Shut, they take nothing, or the card could be locked in as the view moves back.</summary>
    [Authored] public WorldSurface[] HiddenSurfaces = [];

    [Authored] public PlayRandomClip CorrectCardSound = new(), WrongCardSound = new();

    Routine? reading;

    [Reported] public bool IsUnlocked { get; private set; }

    public void CheckContent(Action<string> complain)
    {
        if (KeycardContainer is null) complain("A keycard reader needs a KeycardContainer.");
    }

    // Never unsubscribed: slot and cover are parts of the reader.
    protected override void Created()
    {
        KeycardContainer.DepthSorting.OnAttachPost += OnInsertKeycard;
        KeycardContainer.DepthSorting.OnDetachPost += OnRemoveKeycard;
        if (KeycardContainerBlocker?.Tappable is { } cover)
            cover.OnSwitched += (_, _) => KeycardContainer.SetLatched(this, !cover.IsOn);
    }

    protected override void Start() => Check(silently: true);

    void OnInsertKeycard(ComponentContainer card)
    {
        if (Place.IsSettling) Check(silently: true);
        else if (reading is not { IsRunning: true }) reading = Run(Read());
    }

    void OnRemoveKeycard(ComponentContainer card)
    {
        if (reading is { IsRunning: true }) reading.Stop();
        else Check(silently: Place.IsSettling);
    }

    IEnumerator<Wait> Read()
    {
        yield return Wait.Seconds(ValidationTime);
        Check(silently: false);
    }

    void Check(bool silently)
    {
        var card = KeycardContainer.Node.GetInChildren<Item>();
        IsUnlocked = card.HasTag(Tag);

        foreach (var prop in EffectObjectsToTap)
            if (silently || prop.Tappable.IsOn != IsUnlocked) prop.Tappable.SetOn(IsUnlocked, silently, remotely: true);
        ScrollingBackground.GetInstance()?.SwitchToAlternativeArea(IsUnlocked, shouldTryMoveCamera: !silently);
        foreach (var surface in HiddenSurfaces) surface.IsEnabled = IsUnlocked;
        if (card is not null && !silently) (IsUnlocked ? CorrectCardSound : WrongCardSound).PlayAt(Node);
        foreach (var part in ObjectsToRevealOnSuccess) part.Node.LocalXY = IsUnlocked ? Vector2.Zero : OutOfSight;
        foreach (var part in ObjectsToRevealOnFail) part.Node.LocalXY = IsUnlocked ? OutOfSight : Vector2.Zero;
    }
}
