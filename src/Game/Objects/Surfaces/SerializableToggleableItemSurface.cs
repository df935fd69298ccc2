using static Quarn.Objects.ToggleableItemSurface;

namespace Quarn.Objects;

public sealed class SerializableToggleableItemSurface : SerializableBaseCC
{
    bool isOn;

    ToggleableItemSurface Surface => (ToggleableItemSurface)Live;

    public override RecordType GetUniqueID() => RecordType.ToggleableItemSurface;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(isOn);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        isOn = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        isOn = Surface.State == StateEnum.On;
        base.Save();
    }

    public override void Load()
    {
        Surface.SetState(isOn ? StateEnum.On : StateEnum.Off, force: true);
        base.Load();
    }
}
