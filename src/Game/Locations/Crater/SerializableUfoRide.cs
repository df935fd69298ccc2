namespace Quarn.Locations;

public sealed class SerializableUfoRide : SerializableBaseCC
{
    float rideRotationZ;

    UfoRide Ride => (UfoRide)Live;

    public override RecordType GetUniqueID() => RecordType.UfoRide;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteFloat(rideRotationZ);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        rideRotationZ = reader.ReadFloat();
        base.Read(reader);
    }

    public override void Save()
    {
        rideRotationZ = Ride.CurrentAngle;
        base.Save();
    }

    public override void Load()
    {
        Ride.RotateRide(rideRotationZ);
        base.Load();
    }
}
