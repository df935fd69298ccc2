namespace Quarn.Places;

/// <summary>Notes whether it was day. Loading ignores that: the preference decides, for the whole town.</summary>
public sealed class SerializableSun : SerializableBaseCC
{
    bool isDay;

    public override RecordType GetUniqueID() => RecordType.Sun;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(isDay);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        isDay = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        isDay = Sun.IsDay;
        base.Save();
    }
}
