namespace Quarn.Locations;

public sealed class SerializableFerrisWheel : SerializableBaseCC
{
    float wheelFrameRotationZ;

    FerrisWheel Wheel => (FerrisWheel)Live;

    public override RecordType GetUniqueID() => RecordType.FerrisWheel;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteFloat(wheelFrameRotationZ);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        wheelFrameRotationZ = reader.ReadFloat();
        base.Read(reader);
    }

    public override void Save()
    {
        wheelFrameRotationZ = Wheel.WheelFrame.Angle;
        base.Save();
    }

    public override void Load()
    {
        Wheel.WheelFrame.Angle = wheelFrameRotationZ;
        base.Load();
    }
}
