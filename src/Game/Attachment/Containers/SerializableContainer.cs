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
        // A container that is disabled only because it is held, or lies in a shut box, is saved as enabled.
        myEnabled = Container.IsEnabled || !Container.IsKeptShut;
        base.Save();
    }

    public override void Load()
    {
        Container.SetEnabled(myEnabled); // The lid's own record hides or shows the contents.
        base.Load();
    }
}
