namespace Quarn.Substances;

/// <summary>The hole of a <see cref="CropGrower"/>. It takes one seed, fertiliser at any time, and anything while it is open.</summary>
public sealed class GrowHole : Container
{
    CropGrower Grower => field ??= Node.GetInParents<CropGrower>()!;

    public override bool HasRoomFor(Item item, bool forceNoShake = false) =>
        item.Seed.IsFertilizer
        || (Grower.CanBeSeeded() && (item.Seed.Enabled || Grower.Tappable.IsOn) && base.HasRoomFor(item, forceNoShake: true));

    public override bool IsWideEnoughToContain(PlaysetObject thing) =>
        thing is Item { Seed.IsFertilizer: true } || base.IsWideEnoughToContain(thing);
}
