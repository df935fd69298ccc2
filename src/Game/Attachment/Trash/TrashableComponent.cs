namespace Quarn.Attachment;

/// <summary>How an item may be got rid of: binned, eaten, paid or burst.</summary>
public sealed class TrashableComponent : VornComponent
{
    public enum EatTypeEnum { Normal, Crispy, Slushy, Swallow }

    [Authored] public bool Enabled;
    [Authored] public bool Edible;
    [Authored] public EatTypeEnum EatType;

    /// <summary>The colours of the food's crumbs.</summary>
    [Authored] public Color FoodPrimary;

    [Authored] public Color FoodSecondary;
    [Authored] public Template? PostEatParticles;
    [Authored] public bool Cashable;

    /// <summary>A tap bursts the item into confetti.</summary>
    [Authored] public bool TrashOnTap;

    /// <summary>Heard in place of a party popper.</summary>
    [Authored] public SoundClip? BurstSound;

    /// <summary>What every bin, mouth and cash register asks first.</summary>
    public bool CanBeThrownAway => Enabled && !ContainsUnthrowable();

    Item Item => (Item)Owner;

    public void Start()
    {
        if (!Enabled) Item.WorldCollisionDetector.ModifyLayermask(false, true, LayerFlags.Trashbin);
    }

    /// <summary>Whether the item is, or holds, anybody or anything that must not be thrown away. Hidden ones count.</summary>
    public bool ContainsUnthrowable() =>
        Node.GetAllInChildren<PlaysetObject>(includeInactive: true)
            .Exists(static thing => thing is Character or Item { IsAlive: true } or Item { Trashable.Enabled: false });

    /// <param name="destroy">False leaves the item to the target: a mouth may keep its food.</param>
    public void ThrowAway(ISwallower target, bool destroy)
    {
        target.Swallow(Item);
        if (destroy) OvraDestroyer.Destroy(Item);
    }

    public void PlayChewSound()
    {
        var sounds = ResourcePackageGeneral.Instance;
        var chewing = EatType switch
        {
            EatTypeEnum.Normal => sounds?.Sfx_Chew,
            EatTypeEnum.Crispy => sounds?.Sfx_ChewCrispy,
            EatTypeEnum.Slushy => sounds?.Sfx_ChewSloppy,
            EatTypeEnum.Swallow => sounds?.Sfx_ChewSwallow,
            _ => null,
        };
        if (chewing is not null) AudioManager.Play(AudioParams.Create(chewing));
    }

    /// <returns>Whether the item has burst.</returns>
    public bool OnTap()
    {
        if (!Enabled || !TrashOnTap) return false;

        var package = ResourcePackageGeneral.Instance;
        package?.Pfx_Confetti?.BurstAt(Item.Footprint.Center);
        AudioManager.Play(AudioParams.Create(BurstSound ?? package?.Sfx_PartyPopper));
        OvraDestroyer.Destroy(Item);
        return true;
    }

    /// <summary>Sends the item into the first bin or cash register on its way that catches it. False if there is none.</summary>
    public bool FindSpecialSurface(ReadOnlySpan<CollisionHit> hits, bool goingUp)
    {
        var foot = Item.Footprint.Min.Y;
        CollisionHit? first = null;
        foreach (var hit in hits)
        {
            if (first is { Point.Y: var height } && (goingUp ? hit.Point.Y >= height : hit.Point.Y <= height)) continue;
            if (hit.Collider.Node.Get<ISwallower>()?.Catches(Item, MathF.Abs(foot - hit.Point.Y)) == true) first = hit;
        }
        if (first is not var (collider, point) || !CanBeThrownAway) return false;

        Item.MoveToCollider(point, collider.Node.Need<ComponentContainer>().GetPart<SurfaceCollider>()!);
        return true;
    }
}
