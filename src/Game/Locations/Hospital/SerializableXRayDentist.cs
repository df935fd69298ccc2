namespace Quarn.Locations;

public sealed class SerializableXRayDentist : SerializableBaseCC
{
    XRayDentist.PictureSet set;
    int frame;

    XRayDentist Dentist => (XRayDentist)Live;

    public override RecordType GetUniqueID() => RecordType.XRayDentist;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt((int)set);
        writer.WriteInt(frame);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        set = (XRayDentist.PictureSet)reader.ReadInt();
        frame = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        set = Dentist.ShownSet;
        frame = Dentist.ShownFrame;
        base.Save();
    }

    public override void Load()
    {
        Dentist.ShownSet = set;
        Dentist.ShownFrame = frame;
        base.Load();
    }
}
