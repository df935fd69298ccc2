namespace Quarn.Substances;

/// <summary>A <see cref="CropGrower"/>'s hole, for one seed, for fertiliser, or for anything while it is open.</summary>
public sealed class GrowHole : Container
{
    CropGrower Grower => field ??= Node.GetInParents<CropGrower>()!;

    public override bool HasRoomFor(Item item, bool forceNoShake = false) =>
        item.Seed.IsFertilizer
        || (Grower.CanBeSeeded() && (item.Seed.Enabled || Grower.Tappable.IsOn) && base.HasRoomFor(item, forceNoShake: true));

    public override bool IsWideEnoughToContain(PlaysetObject thing) =>
        thing is Item { Seed.IsFertilizer: true } || base.IsWideEnoughToContain(thing);
}
