namespace Quarn.Locations;

/// <summary>Remembers the set that is up, and whether the curtain is raised.</summary>
public sealed class SerializableTheatricCurtain : SerializableSceneObject
{
    int currentStageSetIndex = TheatricCurtain.EmptyIndex;
    bool isRaised = true;

    // Part of the file format. A load does not need them, because the sets name their props by id themselves.
    List<IDcomponent> stageSetObjectIds = [];

    TheatricCurtain Curtain => (TheatricCurtain)Live;

    public override RecordType GetUniqueID() => RecordType.TheatricCurtain;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(currentStageSetIndex);
        writer.WriteBool(isRaised);
        writer.WriteIds(stageSetObjectIds);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        currentStageSetIndex = reader.ReadInt();
        isRaised = reader.ReadBool();
        stageSetObjectIds = reader.ReadIds();
        base.Read(reader);
    }

    public override void Save()
    {
        currentStageSetIndex = Curtain.CurStageSet;
        isRaised = Curtain.IsRaised;
        stageSetObjectIds = [.. Curtain.AllSets.SelectMany(set => set.SetObjects).Select(prop => prop.Object.Id)];
        base.Save();
    }

    public override void Load()
    {
        var isKnownSet = currentStageSetIndex >= 0 && currentStageSetIndex < Curtain.AllSets.Length;
        Curtain.CurStageSet = isKnownSet ? currentStageSetIndex : TheatricCurtain.EmptyIndex;
        Curtain.IsRaised = isRaised;
        base.Load();
    }
}
