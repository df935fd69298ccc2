namespace Quarn.Gifts;

public sealed class SerializableGiftShelfManager : SerializableBaseCC
{
    int shelfIndex;
    List<GiftShelfSaveData> saveDatas = [];

    ShelfList Shelves => ((GiftShelfManager)Live).List;

    public override RecordType GetUniqueID() => RecordType.GiftShelfManager;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(shelfIndex);
        writer.WriteInt(saveDatas.Count);
        foreach (var shelf in saveDatas) shelf.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        shelfIndex = reader.ReadInt();
        saveDatas = [];
        for (var left = reader.ReadCount(); left > 0; left--) saveDatas.Add(GiftShelfSaveData.Read(reader));
        base.Read(reader);
    }

    public override void Save()
    {
        shelfIndex = Shelves.ShelfIndex;
        saveDatas = Shelves.SaveDatas;
        base.Save();
    }

    public override void Load()
    {
        Shelves.ShelfIndex = shelfIndex;
        Shelves.SaveDatas = saveDatas;
        base.Load();
    }
}
