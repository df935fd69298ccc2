namespace Quarn.Behaviours;

public sealed class SerializableConveyorBelt : SerializableBaseCC
{
    int currentSpeed, motion;

    ConveyorBelt Belt => (ConveyorBelt)Live;

    public override RecordType GetUniqueID() => RecordType.ConveyorBelt;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(currentSpeed);
        writer.WriteInt(motion);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        currentSpeed = reader.ReadInt();
        motion = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        currentSpeed = (int)Belt.CurrentSpeed;
        motion = (int)Belt.Motion;
        base.Save();
    }

    public override void Load()
    {
        Belt.CurrentSpeed = Enum.IsDefined((ConveyorBelt.SpeedEnum)currentSpeed) ? (ConveyorBelt.SpeedEnum)currentSpeed : default;
        Belt.Motion = (ConveyorBelt.MotionEnum)Math.Sign(motion);
        base.Load();
    }
}
