/*
 * Carries the crystal state and the untouched treasures of a waterfall puzzle through a save, each
 * treasure as its id and its index in HiddenEntities.
 */
namespace Quarn.Locations;

public sealed class SerializableWaterPuzzle : RecordOf<WaterfallPuzzle>
{
    List<(IDcomponent? Id, int Index)> hiddenIds = [];
    bool crystalActive;

    public override int GetUniqueID() => 26;

    protected override void ExchangeOwn(SaveData file)
    {
        hiddenIds = file.ShortList(hiddenIds, static (file, hidden) => (file.Id(hidden.Id), file.Int(hidden.Index)));
        crystalActive = file.Bool(crystalActive);
    }

    protected override void Save(WaterfallPuzzle puzzle)
    {
        // Outside play no treasure is looked up, and the list is saved empty.
        hiddenIds = [];
        if (Game.World.IsPlaying)
            for (var i = 0; i < puzzle.HiddenEntities.Length; i++)
                if (puzzle.FindUntouched(i) is { } thing) hiddenIds.Add((thing.Id, i));
        crystalActive = puzzle.CrystalActive;
    }

    protected override void Load(WaterfallPuzzle puzzle)
    {
        // An index without a record stays out of the dictionary, and FindUntouched then falls back
        // on the authored thing.
        puzzle.SavedHiddenIds.Clear();
        foreach (var (id, index) in hiddenIds) puzzle.SavedHiddenIds[index] = id;
        puzzle.CrystalActive = crystalActive;
    }
}
