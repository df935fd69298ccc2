namespace Quarn.Behaviours;

public sealed class SerializableIncreaseDecreaseTapper : SerializableBaseCC
{
    int singularDigit, tenDigit;

    IncreaseDecreaseTapper Counter => (IncreaseDecreaseTapper)Live;

    public override RecordType GetUniqueID() => RecordType.IncreaseDecreaseTapper;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(singularDigit);
        writer.WriteInt(tenDigit);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        singularDigit = reader.ReadInt();
        tenDigit = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        singularDigit = Counter.SingularDigit;
        tenDigit = Counter.TenDigit;
        base.Save();
    }

    public override void Load()
    {
        Counter.SingularDigit = singularDigit;
        Counter.TenDigit = tenDigit;
        base.Load();
    }
}
