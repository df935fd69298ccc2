namespace Quarn.Places;

/// <summary>Notes whether it was day.</summary>
public sealed class SerializableSun : RecordOf<Sun>
{
    bool isDay;

    public override int GetUniqueID() => 7;

    protected override void ExchangeOwn(SaveData file) => isDay = file.Bool(isDay);

    protected override void Save(Sun sun) => isDay = Sun.IsDay;

    protected override void Load(Sun sun) { } // The preference decides, for the whole town.
}
