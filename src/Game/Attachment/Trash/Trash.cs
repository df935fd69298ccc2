namespace Quarn.Attachment;

/// <summary>The opening of a bin. It swallows items that are let go at its node, or just above its collider.</summary>
public class Trash : ComponentContainer, IAttachTarget, ISwallower
{
    const float SecondsToGulp = 0.2f;
    const float SoundDelay = 0.3f;
    const float ArcHeight = 2f;
    const float Tolerance = 0.001f;

    [Authored] public SurfaceCollider Surface = new();
    [Authored] public float MaxDropDistance = 0.25f;
    [Authored] public float FlyTime = 0.25f;

    /// <summary>Plays its clip "Squish" when an item has gone in.</summary>
    [Authored] public ClipAnimation? OptionalAnimation;

    /// <summary>A lid that plays its frames once, to let an item in.</summary>
    [Authored] public MeshAnimator? Lid;

    /// <summary>Takes no new touches while the bin is eating. Whoever holds the bin out keeps it.</summary>
    [Authored] public TouchInputParser? TouchParser;

    /// <summary>Plays the sound that all bins share; otherwise one of <see cref="CustomAudioClips"/>.</summary>
    [Authored] public bool StandardTrash = true;

    [Authored] public SoundClip[] CustomAudioClips = [];

    public event Action? OnEat;

    public event Action<Item>? OnEatItem;

    TargetKind IAttachTarget.Kind => TargetKind.Bin;

    SoundClip? EatSound =>
        StandardTrash ? ResourcePackageGeneral.Instance?.Sfx_Trash
        : CustomAudioClips.Length > 0 ? Game.Random.Pick(CustomAudioClips)
        : null;

    public void Swallow(Item item)
    {
        item.AttachTo(Node);
        Ate(item, SecondsToGulp);
        var height = MathF.Abs(item.WorldCollisionDetector.GetOffsetYToTransformWorldPosY()) + ArcHeight;
        TemporaryFlyingObject.ArcCopyToTrash(item.Node, Node, FlyTime, height, zeroZ: true);
    }

    public bool Catches(Item item, float distance) => distance <= MaxDropDistance + Tolerance;

    /// <summary>Reacts to a meal, and squishes after the delay.</summary>
    public void Ate(Item item, float delay)
    {
        if (TouchParser?.IsTouching() == false) TouchParser.SetTouchBusy(this, true);
        OnEat?.Invoke();
        OnEatItem?.Invoke(item);
        Lid?.Play(0, 1f);
        StopRoutines();
        Run(Gulp(delay));
        if (EatSound is { } sound) AudioManager.Play(AudioParams.Create(sound, Node, delay: SoundDelay));
    }

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        thing.AttachDetectionArea?.Contains(Node.Position2D) == true
        && thing.Owner is Item { Trashable.CanBeThrownAway: true } item && Snatches(item) && !thing.IsBlockedFrom(this);

    void IAttachTarget.Take(AttachableComponent thing) => ((Item)thing.Owner).Trashable.ThrowAway(this, destroy: true);

    /// <summary>Whether it takes an item that is let go right before it. What falls in from above is always taken.</summary>
    protected virtual bool Snatches(Item item) => true;

    protected override void Created()
    {
        Surface.Type = SurfaceType.Trash;
        base.Created();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        TouchParser?.SetTouchBusy(this, false);
    }

    IEnumerator<Wait> Gulp(float delay)
    {
        yield return Wait.Seconds(delay);
        TouchParser?.SetTouchBusy(this, false);
        OptionalAnimation?.Play("Squish");
    }
}
