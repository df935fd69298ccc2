namespace Quarn.Locations;

public sealed class SerializableCometCrater : SerializableBaseCC
{
    CometCrater.CometCraterState state;
    float couchPosY;

    CometCrater Comet => (CometCrater)Live;

    public override RecordType GetUniqueID() => RecordType.CometCrater;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt((int)state);
        writer.WriteFloat(couchPosY);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        state = (CometCrater.CometCraterState)reader.ReadInt();
        if (!Enum.IsDefined(state)) state = CometCrater.CometCraterState.Finished; // Which brings the couch home.
        couchPosY = reader.ReadFloat();
        base.Read(reader);
    }

    public override void Save()
    {
        state = Comet.State;
        couchPosY = Comet.CouchHeight;
        base.Save();
    }

    public override void Load()
    {
        Comet.State = state;
        Comet.CouchHeight = couchPosY;
        base.Load();
    }
}
