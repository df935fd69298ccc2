namespace Quarn.Substances;

/// <summary>Seed and produce have records of their own, as children of the hole and the slots.</summary>
public sealed class SerializableCropGrower : SerializableInternalCC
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
    bool[] producePlucked = [];

    CropGrower Grower => (CropGrower)Live;

    public override RecordType GetUniqueID() => RecordType.CropGrower;

    public override void Write(SaveDataWriter writer)
    {
        tappable.Write(writer);
        liquid.Write(writer);
        writer.WriteBool(isTransferableBetweenLocations);
        writer.WriteBool(isInOriginalState);
        writer.WriteId(seedID);
        writer.WriteInt(cropCacheIndex);
        writer.WriteInt(currentGrowthStage);
        writer.WriteInt(framesPerStage);
        writer.WriteBool(hasBeenFertilized);
        writer.WriteInt(producePlucked.Length);
        foreach (var isPlucked in producePlucked) writer.WriteBool(isPlucked);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        tappable = SerializableTappableObject.Read(reader);
        liquid = SerializableLiquidContainer.Read(reader);
        isTransferableBetweenLocations = reader.ReadBool();
        isInOriginalState = reader.ReadBool();
        seedID = reader.ReadIDComponentOrLegacyHash();
        cropCacheIndex = reader.ReadInt();
        currentGrowthStage = reader.ReadInt();
        framesPerStage = reader.ReadInt();
        hasBeenFertilized = reader.ReadBool();
        producePlucked = new bool[reader.ReadCount()];
        foreach (ref var isPlucked in producePlucked.AsSpan()) isPlucked = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        tappable = SerializableTappableObject.Of(Grower.Tappable);
        liquid = SerializableLiquidContainer.Of(Grower.LiquidHolder);
        isTransferableBetweenLocations = Grower.Node.GetInParents<Item>()?.IsTransferableBetweenLocations(recurse: true) == true;
        isInOriginalState = !Grower.HasStarted;
        seedID = Grower.Seed?.MySaveState.MyID;
        cropCacheIndex = Grower.CropCacheIndex;
        currentGrowthStage = Grower.CurrentGrowthStage;
        framesPerStage = Grower.Crop?.FramesPerStep ?? 0;
        hasBeenFertilized = Grower.HasBeenFertilized;
        var slots = Grower.ProduceTransforms.Take(Grower.HasProduce ? Grower.Crop!.ProduceTransforms.Length : 0);
        producePlucked = [.. slots.Select(slot => CropGrower.ProduceOn(slot) is null)];
        base.Save();
    }

    public override void Load()
    {
        tappable.Load(Grower.Tappable);
        liquid.Load(Grower.LiquidHolder);
        Grower.CropCacheIndex = cropCacheIndex;
        Grower.CurrentGrowthStage = currentGrowthStage;
        Grower.HasBeenFertilized = hasBeenFertilized;
        Grower.HasProduce = producePlucked.Length > 0 && Grower.Crop is not null;
        base.Load();
    }
}
