namespace Quarn.Substances;

/// <summary>Makes an item a present. What it holds lives on as its inactive children, until a tap opens it.</summary>
public sealed class Wrapping : VornComponent
{
    const float ScrapDrop = 0.5f;
    const float Spacing = 0.7f; // Between things that come out together, so that each is seen.

    [Authored] public bool Enabled;

    /// <summary>The scrap of paper that may be left.</summary>
    [Authored] public Template? TrashObject;

    // Each of these stands in for what all presents share: confetti, the poof and its sounds.
    [Authored] public Template? UnwrapParticles;
    [Authored] public PlayRandomClip UnwrapSound = new();
    [Authored] public Template? OverrideWrapParticlesTemplate;
    [Authored] public SoundClip? OverrideWrapSound;

    public List<Item> ContainedItems => [.. Node.Children.Select(child => child.Get<Item>()).OfType<Item>()];

    Item Present => (Item)Owner;

    bool HasLoad => Present.DepthSorting.AttachedBases.Exists(static load => load.Node.ActiveInTree);

    static ResourcePackageGeneral? Package => ResourcePackageGeneral.Instance;

    public static void WrapAtStart(Item item)
    {
        if (item.StartWrappedTemplateReference is not { } wrapper) return;

        item.StartWrappedTemplateReference = null;
        if (wrapper.Root.Get<Item>() is { WrappingComponent.Enabled: true })
            WrappingSpot.CreateWrapper(item, wrapper, delayed: item.Combine.IsSliceCombo, useItemRotation: true, playFx: false);
        else Log.Error($"{item.Node.Name}'s WrapIntoThisOnStart is not a wrapper!");
    }

    /// <summary>Hides the item in the present.</summary>
    public void Enclose(Item item)
    {
        item.StopAllRoutinesAndCleanDelegates(); // A hop would end at a place that is measured in the old holder.
        item.AttachTo(Node);
        item.Node.Active = false;
    }

    public void PlayWrapping()
    {
        (OverrideWrapParticlesTemplate ?? Package?.Pfx_PoofOnce)?.BurstAt(Present.Footprint.Center);
        AudioManager.Play(AudioParams.Create(OverrideWrapSound ?? Package?.Sfx_WrapUp, Node));
        if (OverrideWrapSound is not null) return;

        AudioManager.Play(AudioParams.Create(Package?.Sfx_Poof, Node));
        AudioManager.Play(AudioParams.Create(Package?.Sfx_Sparkle, Node, delay: Package?.Sfx_Poof?.Length ?? 0f));
    }

    /// <summary>Puts the contents where the present is, and removes it. Refused on a wrapping table and under a load.</summary>
    public bool UnWrap()
    {
        var holder = Present.Holder;
        if (!Enabled || holder is WrappingSpot || HasLoad) return false;

        var leavesScrap = WrappingTrashCounter.IsSpawnAllowed(Present.HeldBy?.Owner as Character);
        var foot = Present.Footprint;
        var contents = ContainedItems;
        foreach (var item in contents) item.Detach();
        OvraDestroyer.Destroy(Present);
        Node.Active = false; // Or the contents might land on the present before it is gone.

        var x = foot.Center.X - (contents.Count - 1) * Spacing / 2f;
        foreach (var item in contents)
        {
            Reveal(item, new(x, foot.Min.Y), holder);
            x += Spacing;
        }
        if (leavesScrap) LeaveScrap();
        return true;
    }

    /// <summary>Gives the item to what held the present. It falls if that has no room or no use for it.</summary>
    static void HandOver(Item item, ComponentContainer? holder)
    {
        var foot = new Vector2(item.Node.X, item.Footprint.Min.Y);
        if (holder is WorldSurface surface && SurfaceChoice.Takes(item, surface, foot))
            item.MoveToCollider(foot, surface.SurfaceCollider);
        else if (holder is Hand hand && HandSearch.CanAttachToHand(item.Attachable) && HandSearch.Accepts(hand, item.Attachable))
            item.AttachTo(hand.Node, processLater: true);
        else if (holder is Container { KeepsUnwrapped: false })
            item.Fall.BeginBefore(holder.GetBaseObject()!);
        else if (holder is Container box && item.Attachable.AttachToContainer && ContainerSearch.Accepts(box, item))
            item.AttachTo(box.Node, processLater: true);
        else item.BoxCastDown();
    }

    void Reveal(Item item, Vector2 foot, ComponentContainer? holder)
    {
        item.Node.Active = true;
        item.Node.LocalScale = item.GetOriginalRootObjectScale();
        item.Node.Angle = item.SurfaceRotation;
        item.PublicStart();
        item.Node.Position2D = foot + new Vector2(0f, item.WorldCollisionDetector.GetOffsetYToTransformWorldPosY());

        if (UnwrapSound.Enabled) UnwrapSound.PlayAt(item.Node); // A sound of the present's would end with it.
        else AudioManager.Play(AudioParams.Create(Package?.Sfx_Poof, item.Node));
        (UnwrapParticles ?? Package?.Pfx_Confetti)?.BurstAt(item.Footprint.Center);

        HandOver(item, holder);
        item.CheckForEventAreas(forceExit: false);
        item.Node.Get<IGift>()?.OnUnwrapped();
    }

    void LeaveScrap()
    {
        if (TrashObject?.Root.Get<Item>() is not { TrashCounter.Enabled: true }) return;

        var scrap = TrashObject.SpawnUnique(Node.Position2D - new Vector2(0f, ScrapDrop)).Need<Item>();
        scrap.FallOnStart = true;
    }
}
