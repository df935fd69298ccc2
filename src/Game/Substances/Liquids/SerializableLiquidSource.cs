namespace Quarn.Substances;

public sealed class SerializableLiquidSource : RecordOf<LiquidSource>
{
    bool isTurnedOn;

    public override int GetUniqueID() => 21;

    protected override void ExchangeOwn(SaveData file) => isTurnedOn = file.Bool(isTurnedOn);

    // A run for a held cup would never end after a load.
    protected override void Save(LiquidSource source) => isTurnedOn = source.ForcedTurnedOn;

    protected override void Load(LiquidSource source) => source.IsTurnedOn = isTurnedOn;
}
