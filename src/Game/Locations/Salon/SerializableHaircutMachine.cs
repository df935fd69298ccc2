namespace Quarn.Locations;

/// <summary>The file holds the pictures of all three panes. The outer two follow from the middle one.</summary>
public sealed class SerializableHaircutMachine : SerializableBaseCC
{
    int top, center, bottom;

    ImageWheel Wheel => ((HaircutMachine)Live).SelectionWheel;

    public override RecordType GetUniqueID() => RecordType.HaircutMachine;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(top);
        writer.WriteInt(center);
        writer.WriteInt(bottom);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        top = reader.ReadInt();
        center = reader.ReadInt();
        bottom = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        (top, center, bottom) = (Wheel.Top, Wheel.Center, Wheel.Bottom);
        base.Save();
    }

    public override void Load()
    {
        Wheel.Center = center;
        base.Load();
    }
}
