/*
 * Carries a grower's state to and from a save. Save copies it out of the component, ExchangeOwn
 * passes each value through the file, and Load puts it back. Load only sets fields: the grower's
 * CatchUp must run afterwards to show the plant and settle its produce.
 */
namespace Quarn.Substances;

/// <summary>Seed and produce have records of their own, as children of the hole and the slots.</summary>
public sealed class SerializableCropGrower : PartRecordOf<CropGrower>
{
    SerializableTappableObject tappable;
    SerializableLiquidContainer liquid;
    bool isTransferableBetweenLocations;
    bool isInOriginalState;
    IDcomponent? seedID;
    int cropCacheIndex;
    int currentGrowthStage;
    int framesPerStage;
    bool hasBeenFertilized;
    List<bool> producePlucked = [];

    public override int GetUniqueID() => 23;

    protected override void ExchangeOwn(SaveData file)
    {
        // The order and types of these calls are the layout of the record, so changing them would
        // misread existing saves.
        tappable = tappable.Exchange(file);
        liquid = liquid.Exchange(file);
        isTransferableBetweenLocations = file.Bool(isTransferableBetweenLocations);
        isInOriginalState = file.Bool(isInOriginalState);
        seedID = file.IdOrLegacyHash(seedID);
        cropCacheIndex = file.Int(cropCacheIndex);
        currentGrowthStage = file.Int(currentGrowthStage);
        framesPerStage = file.Int(framesPerStage);
        hasBeenFertilized = file.Bool(hasBeenFertilized);
        producePlucked = file.List(producePlucked, static (file, isPlucked) => file.Bool(isPlucked));
    }

    protected override void Save(CropGrower grower)
    {
        tappable = SerializableTappableObject.Of(grower.Tappable);
        liquid = SerializableLiquidContainer.Of(grower.LiquidHolder);
        isTransferableBetweenLocations = grower.Node.GetInParents<Item>()?.IsTransferableBetweenLocations(recurse: true) == true;
        isInOriginalState = !grower.HasStarted;
        seedID = grower.Seed?.Id;
        cropCacheIndex = grower.CropCacheIndex;
        currentGrowthStage = grower.CurrentGrowthStage;
        framesPerStage = grower.Crop?.FramesPerStep ?? 0;
        hasBeenFertilized = grower.HasBeenFertilized;
        // Before the plant bears, the list is empty. With four places and one picked, it holds
        // four entries, one of them true.
        var slots = grower.ProduceTransforms.Take(grower.HasProduce ? grower.Crop!.ProduceTransforms.Length : 0);
        producePlucked = [.. slots.Select(slot => CropGrower.ProduceOn(slot) is null)];
    }

    protected override void Load(CropGrower grower)
    {
        tappable.Load(grower.Tappable);
        liquid.Load(grower.LiquidHolder);
        grower.CropCacheIndex = cropCacheIndex;
        // Taken over unchecked, since CatchUp clamps it to the crop's stages.
        grower.CurrentGrowthStage = currentGrowthStage;
        grower.HasBeenFertilized = hasBeenFertilized;
        // Any entry means that the plant has borne, even if all say plucked; CatchUp then clears
        // it.
        grower.HasProduce = producePlucked.Count > 0 && grower.Crop is not null;
    }
}
