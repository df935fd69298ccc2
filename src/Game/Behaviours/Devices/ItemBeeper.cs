namespace Quarn.Behaviours;

/// <summary>Beeps at what is dragged through its area, like a shop's gate, or at what it is held over, like a scanner.</summary>
public sealed class ItemBeeper : ComponentContainer
{
    const float SecondsBetweenScans = 0.5f;

    /// <summary>It is a scanner: a part of an item, which looks for other items while a finger holds it still.</summary>
    [Authored] public bool ShouldOnlyBeepWhenSelfMoved;

    [Authored] public bool BeepOnItems = true;
    [Authored] public bool BeepOnCharacters;

    /// <summary>If false, a scanner passes over the item that it beeped at last.</summary>
    [Authored] public bool CanBeepRepeatedlyOnSameThing = true;

    [Authored] public CollisionArea BeepArea = null!;
    [Authored] public PlayRandomClip BeepSound = new();
    [Authored] public MeshAnimator? Animator, SecondaryAnimator;

    /// <summary>Played once by both animators.</summary>
    [Authored] public MeshAnimationAsset? Animation;

    /// <summary>Shown only during a beep.</summary>
    [Authored] public Node? ToggleObject;

    /// <summary>The seconds of a beep, in which no other begins.</summary>
    [Authored] public float CoolDownTime = 1f;

    [Authored] public TouchInputParser? TouchParserToLockWhileBeeping;

    Item? ownerItem;
    float nextScanTime;

    public static ListView<ItemBeeper> AllItemBeepers => new(Live);

    [Reported] public bool IsBeeping { get; private set; }

    public PlaysetObject? LastBeepedObject { get; private set; }

    static List<ItemBeeper> Live => Game.State<List<ItemBeeper>>();

    /// <summary>Called by a scanner's item in each step in which it is held still.</summary>
    public void TryBeep()
    {
        if (Game.Time.Now < nextScanTime) return;

        // After a long rest this time lags behind, so a scanner that has just been taken up answers at once.
        nextScanTime += SecondsBetweenScans;
        foreach (var item in Item.AllItemsInScene)
        {
            if (!CanScan(item)) continue;

            Beep(item);
            return;
        }
    }

    public void Beep(PlaysetObject thing)
    {
        if (IsBeeping || !BeepsOn(thing)) return;

        LastBeepedObject = thing;
        BeepExt();
    }

    /// <summary>Beeps at nothing in particular.</summary>
    [Operation]
    public void BeepExt()
    {
        if (IsLive && !IsBeeping) StartCountedRoutine(Beeping());
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (BeepArea is null) complain($"{Node.Name} is missing it's beep area!");
    }

    protected override void Created()
    {
        if (ShouldOnlyBeepWhenSelfMoved) ownerItem = Node.GetInParents<Item>();
        ownerItem?.ChildItemBeeper = this;
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
    }

    protected override void Start()
    {
        base.Start();
        ToggleObject?.Active = IsBeeping;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        StopCountedRoutines();
    }

    bool CanScan(Item item) =>
        item != ownerItem && item.Drag.Enabled && (CanBeepRepeatedlyOnSameThing || item != LastBeepedObject)
        && Vector2.Distance(item.Node.Position2D, Node.Position2D) <= BeepArea.GetLocalSize().Length() / 2f
        && BeepArea.Touches(item.WorldCollisionDetector.GroundCollisionBox);

    bool BeepsOn(PlaysetObject thing) =>
        (BeepOnItems || thing is not Item) && (BeepOnCharacters || thing is not Character)
        && (AcceptableTagsBehaviour is not { } accepted || thing.HasAnyTag(accepted.AcceptableTags));

    IEnumerator<Wait> Beeping()
    {
        BeepSound.Play();
        SetBeeping(true);
        try
        {
            yield return Wait.Seconds(CoolDownTime);
        }
        finally
        {
            // Also when the beeper is put away in the middle of a beep.
            SetBeeping(false);
        }
    }

    void SetBeeping(bool isBeeping)
    {
        IsBeeping = isBeeping;
        TouchParserToLockWhileBeeping?.SetTouchBusy(this, isBeeping);
        ToggleObject.OrNull()?.Active = isBeeping;
        Animate(Animator);
        Animate(SecondaryAnimator);
    }

    void Animate(MeshAnimator? animator)
    {
        if (Animation is null || !animator.Exists()) return;

        if (IsBeeping) animator.Play(Animation);
        else animator.Stop(0);
    }
}
