using static Quarn.Locations.FishingBehaviour;

namespace Quarn.Locations;

/// <summary>The record of a rod or a creel hauler. Lure and catch have records of their own.</summary>
public sealed class SerializableFishingBehaviour : RecordOf<FishingBehaviour>
{
    FishingState state;

    public override int GetUniqueID() => 4;

    protected override void ExchangeOwn(SaveData file) => state = file.Enum(state);

    protected override void Save(FishingBehaviour tool) => state = tool.State;

    protected override void Load(FishingBehaviour tool) => tool.State = Enum.IsDefined(state) ? state : FishingState.None;
}
