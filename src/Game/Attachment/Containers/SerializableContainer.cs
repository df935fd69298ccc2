namespace Quarn.Attachment;

public class SerializableContainer : SerializableInternalCC
{
    bool myEnabled;

    Container Container => (Container)Live;

    public override RecordType GetUniqueID() => RecordType.Container;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(myEnabled);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        reader.RequireKnownVersion();
        if (reader.Version == 0) reader.ReadBool();
        myEnabled = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        // Being held or lying in a shut box switches it off for the moment only.
        myEnabled = Container.IsEnabled || !Container.IsKeptShut;
        base.Save();
    }

    public override void Load()
    {
        Container.SetEnabled(myEnabled); // Hiding the contents is the business of its lid.
        base.Load();
    }
}
