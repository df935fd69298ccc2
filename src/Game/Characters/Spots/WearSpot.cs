namespace Quarn.Characters;

/// <summary>A place on a body that takes things to wear. Its node's own area is what they must touch.</summary>
public abstract class WearSpot : ComponentContainer, IAttachTarget
{
    [Authored] public FaceAnimator? FaceAnimator;

    readonly List<Item> worn = [];
    DirectionX bedDirection;

    public abstract TargetKind Kind { get; }

    /// <summary>The character, pet or prop that the spot is a part of; null for a mannequin.</summary>
    public PlaysetObject? Owner => field ??= Node.GetInParents<PlaysetObject>();

    public Vector2? Middle => Node.Position2D;

    /// <summary>In the order in which they were put on.</summary>
    public ListView<Item> Worn => new(worn);

    public bool IsOwnerAsleep => bedDirection != DirectionX.None;

    protected Character? Character => Owner as Character;

    protected bool IsOwnerHeldBySleeper => Owner?.HeldBy is { Sleeping: true };

    public virtual bool Wants(AttachableComponent thing) =>
        Owner is not null && thing.Owner is Item && thing.Touches(Node.Get<CollisionArea>()) && !thing.IsBlockedFrom(this);

    /// <summary>What is worn goes to bed with its wearer: a pet sleeps, and a hat takes nothing. None wakes them.</summary>
    public void SleepTowards(DirectionX direction)
    {
        if (bedDirection == direction) return;

        bedDirection = direction;
        foreach (var item in worn) TellOfSleep(item);
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.Get<CollisionArea>() is null) complain($"{Node.Name} needs a CollisionArea for things to touch.");
    }

    /// <summary>Whether sparkles and poppers may play: not for what was found worn, nor on the start screen.</summary>
    protected static bool MayCelebrate(Item item) =>
        !item.HasJustAppeared && Game.Scenes.Active.Title != PlaysetPlugin.StartScene?.Title;

    protected abstract void PutOn(Item item);

    protected abstract void TakeOff(Item item);

    /// <summary>Brings a point of the item onto the spot, at once if the item appeared there.</summary>
    protected void Place(Item item, Vector2 pivot, float angle, Action? onArrival = null)
    {
        if (item.HasJustAppeared)
        {
            PlaceImmediately(item, pivot, angle);
            onArrival?.Invoke();
            return;
        }

        item.StopAllRoutinesAndCleanDelegates();
        item.Motions.PostMoveToPivotAndRotate = _ => onArrival?.Invoke();
        item.Motions.MoveToPivotAndRotate(angle, pivot, swing: Node.Angle);
    }

    protected static void PlaceImmediately(Item item, Vector2 pivot, float angle)
    {
        item.Node.LocalAngle = angle;
        item.Node.LocalXY = -(pivot with { X = item.ScaleComponent.Mirrored ? -pivot.X : pivot.X }).Turned(angle);
    }

    /// <summary>Lets all else that is worn here fall to the ground.</summary>
    protected void DropAllBut(Item item)
    {
        foreach (var old in worn.FindAll(other => other != item && other.Holder == this))
        {
            old.StopAllRoutinesAndCleanDelegates();
            old.Detach();
            old.Attachable.SafeAnimate(ItemAnimator.StateEnum.Default);
            old.BoxCastDown();
        }
    }

    protected void Celebrate(Item item)
    {
        if (!MayCelebrate(item)) return;

        Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_SparkleQuickGold, Node);
        Makeover.Play(ResourcePackageGeneral.Instance?.Sfx_PartyPopper, Node);
    }

    protected void React(Item item, FaceExpressionEnum face)
    {
        if (!IsOwnerAsleep && !item.HasJustAppeared) FaceAnimator?.SetExpressionTemporarily(face, 1f);
    }

    protected static FeatureId FeatureOf(Item? item) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureItem(item?.GetTemplate())?.FeatureId ?? FeatureId.Clear;

    protected override void TurnedOn()
    {
        base.TurnedOn();
        DepthSorting.OnAttachPost += OnAttached;
        DepthSorting.OnDetachPost += OnDetached;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        DepthSorting.OnAttachPost -= OnAttached;
        DepthSorting.OnDetachPost -= OnDetached;
    }

    // At night a hat is as bright as the head that it is on.
    static void Brighten(Item item, float minimum) =>
        item.ScaleComponent.ScaleTransform?.Get<SvgMeshInterface>()?.Lit.MinimumBrightness = minimum;

    void OnAttached(ComponentContainer thing)
    {
        if (thing is not Item item || worn.Contains(item)) return;

        worn.Add(item);
        item.OnDestroyDelegate += OnDestroyed;
        Brighten(item, Node.Parent?.Get<SvgMeshInterface>()?.Lit.MinimumBrightness ?? 0f);
        PutOn(item);
        if (IsOwnerAsleep) TellOfSleep(item);
    }

    void OnDetached(ComponentContainer thing)
    {
        if (thing is not Item item || !worn.Remove(item)) return;

        item.OnDestroyDelegate -= OnDestroyed;
        if (item.Holder is not WearSpot) Brighten(item, 0f);
        TakeOff(item);
    }

    void OnDestroyed(PlaysetObject thing)
    {
        if (IsLive && !World.Scenes.IsUnloading) OnDetached(thing);
    }

    void TellOfSleep(Item item)
    {
        if (!IsOwnerAsleep)
        {
            item.AwakeReact();
            return;
        }

        item.SleepReact();
        item.BedReact(bedDirection, animateFace: true, rotate: false, animateArms: true, playSoundAndParticles: true);
    }
}
