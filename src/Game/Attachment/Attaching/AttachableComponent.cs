namespace Quarn.Attachment;

/// <summary>Says which targets may take a thing that the child lets go of, and how it then sits on them.</summary>
public sealed partial class AttachableComponent : VornComponent
{
    /// <summary>The area that must touch a target's area for the target to take the thing.</summary>
    [Authored] public CollisionArea? AttachDetectionArea;

    [Authored] public bool AttachToContainer { get => field && !Suspension.IsLocked; set; }
    [Authored] public float ContainedRotationAngle;
    [Authored] public float StackedRotationAngle;

    [Authored] public bool AttachToHand { get => field && !Suspension.IsLocked; set; }
    [Authored] public bool AttachToHead { get => field && !Suspension.IsLocked; set; }
    [Authored] public bool AttachToFace { get => field && !Suspension.IsLocked; set; }
    [Authored] public bool AttachToSaddleSpot { get => field && !Suspension.IsLocked; set; }
    [Authored] public bool Hangable { get => field && !Suspension.IsLocked; set; }

    [Authored] public ParticleSystem? OnAttachedParticles;
    [Authored] public bool OnlyPlayInHand;
    [Authored] public bool TurnOffParticlesWhenRemoved;

    /// <summary>The thing's sound and particles count as music, and obey the music setting.</summary>
    [Authored] public bool CanBeTurnedOffByMusicSetting;

    public event Action<Container>? OnAttachToContainer, OnDetachFromContainer;

    /// <summary>While locked, no target takes the thing: a loaded tray does not go into a bag.</summary>
    public OwnedLock Suspension { get; } = new();

    /// <summary>Where the finger is on a carried item; null for one that stays gripped where it was taken.</summary>
    public Vector2? GripPoint => Owner is Item { Drag: { CenterTouch: true } drag } ? Node.Position2D - drag.DragOffset : null;

    bool MayPlay => !CanBeTurnedOffByMusicSetting || AudioManager.AllowedToPlayMusic();

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (ResetMirroringWhenHeld && MoveToHandInDragDirection)
            Log.Error("Attachable's ResetMirroringWhenHeld and MoveToHandInDragDirection can't both be true!");
    }

    /// <summary>Called from the item's start.</summary>
    public void Start() => CheckPivots();

    /// <summary>Whether a character has any way to take the thing along.</summary>
    public bool CanBeCarried(ComponentContainer thing) =>
        AttachToContainer || AttachToHand || AttachToHead || AttachToFace || AttachToSaddleSpot
        || (Hangable && thing.Node.Get<TagBehaviour>() is not { StrictHangable: true });

    /// <summary>Gives the thing to the best of the targets that want it.</summary>
    public bool Attach()
    {
        if (AttachTargets.Choose(this) is not { } target) return false;

        // A pram with a baby in it must not go into a bag.
        var carriesSomebody = Owner is Item && Node.GetInChildren<Character>() is not null;
        if (carriesSomebody && target.Node.GetInParents<Item>() is not null) return false;

        target.Take(this);
        return true;
    }

    public bool Touches(CollisionArea? targetArea) => AttachDetectionArea?.Touches(targetArea) == true;

    /// <summary>Stricter than <see cref="Touches"/>, for targets that must not snatch what is meant for a table.</summary>
    public bool IsHeldOver(CollisionArea? targetArea) =>
        GripPoint is { } finger ? targetArea.Exists() && targetArea.Contains(finger) : Touches(targetArea);

    /// <summary>Whether scenery stands between the thing and a target, as a shut door before a hook.</summary>
    public bool IsBlockedFrom(IAttachTarget target) =>
        Owner is PlaysetObject { WorldCollisionDetector.GroundCollisionBox: { } foot }
        && SceneBlocker.DoesOverlapWithSceneBlockers(foot, target.Node.Z, Node);

    /// <summary>Sends the item to a container that lies close under it. False if there is none.</summary>
    public bool FindSpecialSurfaces(ReadOnlySpan<CollisionHit> hits, bool goingUp)
    {
        if (!AttachToContainer || Owner is not Item { IsInWater: false } item) return false;
        if (ContainerSearch.FindAmong(hits, goingUp, item) is not { } container) return false;

        item.MoveToCollider(container.Node.Position2D, container.Surface);
        return true;
    }

    public bool HasAllowingTagSet(ComponentContainer target)
    {
        if (target.UnAcceptableTagsBehaviour is { } refused && Owner.HasAnyTag(refused.UnAcceptableTags)) return false;
        if (Owner.TagBehaviour is { StrictHangable: true })
            return target.AcceptableTagsBehaviour is { } asked && (target is not Hook || Owner.HasAnyTag(asked.AcceptableTags));

        return target.AcceptableTagsBehaviour?.AcceptableTags is not [_, ..] wanted || Owner.HasAnyTag(wanted);
    }

    public void OnAttachTo(ComponentContainer parent)
    {
        if (parent is Hand hand) OnTakenBy(hand);
        var isShown = parent is Hand || (!OnlyPlayInHand && parent is not (WorldSurface or Hook or Magnet));
        if (isShown && MayPlay && !Owner.IsSettling) OnAttachedParticles?.Play();
        if (parent is Container container) OnAttachToContainer?.Invoke(container);
    }

    public void OnDetachedFrom(ComponentContainer parent)
    {
        if (parent is Hand hand) OnLetGoBy(hand);
        if (TurnOffParticlesWhenRemoved && !Owner.DepthSorting.IsAttached) OnAttachedParticles?.Stop();
        if (parent is Container container) OnDetachFromContainer?.Invoke(container);
    }
}
