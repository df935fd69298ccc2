/*
 * Carries the lift's list of shelves and its turn between GiftShelfManager and the save; loading
 * only hands them over, and FillShelves puts things on the boards when OnLoadedAll is raised.
 */
namespace Quarn.Gifts;

public sealed class SerializableGiftShelfManager : RecordOf<GiftShelfManager>
{
    int shelfIndex;
    List<GiftShelfSaveData> saveDatas = [];

    public override int GetUniqueID() => 34;

    protected override void ExchangeOwn(SaveData file)
    {
        shelfIndex = file.Int(shelfIndex);
        saveDatas = file.List(saveDatas, static (file, shelf) => (shelf ?? new()).Exchange(file));
    }

    protected override void Save(GiftShelfManager manager)
    {
        // The list's shelves learn of things on shown boards only here or when a board is
        // recycled.
        foreach (var board in manager.Shelves) board.NoteItems();
        shelfIndex = manager.List.ShelfIndex;
        saveDatas = manager.List.SaveDatas;
    }

    protected override void Load(GiftShelfManager manager)
    {
        manager.List.ShelfIndex = shelfIndex;
        manager.List.SaveDatas = saveDatas;
    }
}
