namespace Quarn.Locations;

public sealed class SerializableWaterShooter : SerializableBaseCC
{
    int targetFrame1, targetFrame2;

    WaterShooter Shooter => (WaterShooter)Live;

    public override RecordType GetUniqueID() => RecordType.WaterShooter;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(targetFrame1);
        writer.WriteInt(targetFrame2);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        targetFrame1 = reader.ReadInt();
        targetFrame2 = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        targetFrame1 = Shooter.Blue.Points;
        targetFrame2 = Shooter.Yellow.Points;
        base.Save();
    }

    public override void Load()
    {
        Shooter.Blue.Points = Math.Clamp(targetFrame1, 0, Shooter.PointsToWin);
        Shooter.Yellow.Points = Math.Clamp(targetFrame2, 0, Shooter.PointsToWin);
        base.Load();
    }
}
