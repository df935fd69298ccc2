namespace Quarn.Substances;

public sealed class SerializableLiquidSource : SerializableBaseCC
{
    bool isTurnedOn;

    LiquidSource Source => (LiquidSource)Live;

    public override RecordType GetUniqueID() => RecordType.LiquidSource;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(isTurnedOn);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        isTurnedOn = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        isTurnedOn = Source.ForcedTurnedOn; // A run for a held cup would never end after a load.
        base.Save();
    }

    public override void Load()
    {
        Source.IsTurnedOn = isTurnedOn;
        base.Load();
    }
}
