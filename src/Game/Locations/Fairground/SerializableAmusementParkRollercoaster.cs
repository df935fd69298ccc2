namespace Quarn.Locations;

public sealed class SerializableAmusementParkRollercoaster : SerializableInternalCC
{
    float[] carsDistFromStart = [];

    AmusementParkRollercoaster Coaster => (AmusementParkRollercoaster)Live;

    public override RecordType GetUniqueID() => RecordType.AmusementParkRollercoaster;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteByte((byte)carsDistFromStart.Length);
        foreach (var distance in carsDistFromStart) writer.WriteDouble(distance);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        carsDistFromStart = new float[reader.ReadByte()];
        for (var i = 0; i < carsDistFromStart.Length; i++) carsDistFromStart[i] = (float)reader.ReadDouble();
        base.Read(reader);
    }

    public override void Save()
    {
        carsDistFromStart = Coaster.GetCarsDistFromStart();
        base.Save();
    }

    public override void Load()
    {
        Coaster.LoadedCarsDistFromStart = carsDistFromStart;
        base.Load();
    }
}
