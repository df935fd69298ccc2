using static Quarn.Locations.FishingBehaviour;

namespace Quarn.Locations;

/// <summary>The record of a rod or a creel hauler. Lure and catch have records of their own.</summary>
public sealed class SerializableFishingBehaviour : SerializableBaseCC
{
    FishingState state;

    FishingBehaviour Tool => (FishingBehaviour)Live;

    public override RecordType GetUniqueID() => RecordType.FishingBehaviour;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt((int)state);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        state = (FishingState)reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        state = Tool.State;
        base.Save();
    }

    public override void Load()
    {
        Tool.State = Enum.IsDefined(state) ? state : FishingState.None;
        base.Load();
    }
}
