namespace Quarn.Locations;

public sealed class SerializableWaterPuzzle : SerializableBaseCC
{
    Dictionary<int, IDcomponent> hiddenIds = [];
    bool crystalActive;

    WaterfallPuzzle Puzzle => (WaterfallPuzzle)Live;

    public override RecordType GetUniqueID() => RecordType.WaterfallPuzzle;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteByte(checked((byte)hiddenIds.Count));
        foreach (var (index, id) in hiddenIds)
        {
            writer.WriteId(id);
            writer.WriteInt(index);
        }
        writer.WriteBool(crystalActive);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        hiddenIds = [];
        for (int left = reader.ReadByte(); left > 0; left--)
        {
            var id = reader.ReadID();
            var index = reader.ReadInt();
            if (id is not null) hiddenIds[index] = id;
        }
        crystalActive = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        hiddenIds = [];
        if (Game.World.IsPlaying)
            for (var i = 0; i < Puzzle.HiddenEntities.Length; i++)
                if (Puzzle.FindUntouched(i) is { } thing) hiddenIds[i] = thing.MySaveState.MyID;
        crystalActive = Puzzle.CrystalActive;
        base.Save();
    }

    public override void Load()
    {
        Puzzle.SavedHiddenIds = hiddenIds;
        Puzzle.CrystalActive = crystalActive;
        base.Load();
    }
}
