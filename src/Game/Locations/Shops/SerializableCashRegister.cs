namespace Quarn.Locations;

public sealed class SerializableCashRegister : SerializableInternalCC
{
    SerializableTappableObject drawer;

    TappableObject Drawer => ((CashRegister)Live).TappableObject;

    public override RecordType GetUniqueID() => RecordType.CashRegister;

    public override void Write(SaveDataWriter writer)
    {
        drawer.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        drawer = SerializableTappableObject.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        if (Drawer.Enabled) drawer = SerializableTappableObject.Of(Drawer);
        base.Save();
    }

    public override void Load()
    {
        if (Drawer.Enabled) drawer.Load(Drawer);
        base.Load();
    }
}
