namespace Quarn.Substances;

/// <summary>A mask that turns its wearer's skin to slime, and coats in slime whatever the wearer is handed.</summary>
public sealed class SlimeMask : Component, IUpdate
{
    static readonly Tag SlimeWrapping = new("IsSlimeWrapping");

    [Authored] public Color SkinColor;
    [Authored] public float TimeBeforeWrapHeldObject = 1f;

    /// <summary>The coats of slime, of which one is chosen at random.</summary>
    [Authored] public Template[] Wrappings = [];

    [Authored] public Template? OnAttachParticlesTemplate, OnDetachParticlesTemplate;
    [Authored] public PlayRandomClip OnAttachSound = new();

    readonly List<Hand> hands = [];
    Character? wearer;
    Routine? settling;

    /// <summary>The mask has arrived on a character's face.</summary>
    [Reported] public bool HasFinishedMoveToFace { get; private set; }

    Item MaskItem => field ??= Node.Need<Item>();

    // Dressing and editing apply the wearer's look again, and with it the old skin.
    public void Update(float dt)
    {
        if (HasFinishedMoveToFace && wearer.Exists() && wearer.PartHelper.Skin.SkinColor != SkinColor)
            wearer.PartHelper.Skin.SetSkinColor(SkinColor);
    }

    protected override void TurnedOn()
    {
        MaskItem.OnAttachedTo += OnAttachToAnything;
        MaskItem.OnDetachedTo += OnDetachFromAnything;
        if (MaskItem.Holder is MaskSpot spot) PutOn(spot, silently: true);
    }

    protected override void TurnedOff()
    {
        MaskItem.OnAttachedTo -= OnAttachToAnything;
        MaskItem.OnDetachedTo -= OnDetachFromAnything;
        TakeOff();
    }

    void OnAttachToAnything(ComponentContainer parent)
    {
        if (parent is MaskSpot spot) PutOn(spot, silently: MaskItem.IsSettling);
    }

    void OnDetachFromAnything(ComponentContainer parent)
    {
        if (parent is not MaskSpot || !wearer.Exists()) return;

        Makeover.Show(OnDetachParticlesTemplate, wearer.MaskSpot.Node);
        TakeOff();
    }

    void PutOn(MaskSpot spot, bool silently)
    {
        TakeOff();
        wearer = spot.Owner as Character;
        if (wearer is not null) settling = Run(WaitWhileMaskIsMovingToFace(wearer, silently));
    }

    IEnumerator<Wait> WaitWhileMaskIsMovingToFace(Character character, bool silently)
    {
        do yield return Wait.NextStep;
        while (MaskItem.Falling);

        HasFinishedMoveToFace = true;
        hands.AddRange(character.Node.GetAllInChildren<Hand>().Where(hand => hand.Owner == character));
        foreach (var hand in hands) hand.OnReceiveObject += OnCharacterHeldObject;
        if (silently) yield break;

        OnAttachSound.PlayAt(Node);
        Makeover.Show(OnAttachParticlesTemplate, character.MaskSpot.Node);
    }

    void TakeOff()
    {
        settling?.Stop();
        foreach (var hand in hands) hand.OnReceiveObject -= OnCharacterHeldObject;
        hands.Clear();
        if (HasFinishedMoveToFace && wearer.Exists()) wearer.PartHelper.Skin.SetSkinColor(wearer.FeatureSet.SkinColor.Color);
        HasFinishedMoveToFace = false;
        wearer = null;
    }

    void OnCharacterHeldObject(PlaysetObject thing)
    {
        if (thing is Item { Wrappable: true } item && !item.HasTag(SlimeWrapping))
            MaskItem.StartCountedRoutine(WrapObjectWithDelay(item, Game.Random.Pick(Wrappings)));
    }

    IEnumerator<Wait> WrapObjectWithDelay(Item item, Template wrapping)
    {
        var objectsToWrap = Game.State<Pending>().Items;
        if (!objectsToWrap.Add(item)) yield break;

        try
        {
            yield return Wait.Seconds(TimeBeforeWrapHeldObject);

            // Meanwhile it may have been eaten, or be under a finger again.
            if (item.Exists() && item is { CanBeWrapped: true, BringsAnimal: false }
                && item.Holder is Hand hand && hands.Contains(hand))
                WrappingSpot.CreateWrapper(item, wrapping, delayed: false, useItemRotation: false, playFx: true);
        }
        finally
        {
            objectsToWrap.Remove(item);
        }
    }

    /// <summary>The things that wait for their coat, from any mask.</summary>
    sealed class Pending
    {
        public readonly HashSet<Item> Items = [];
    }
}
