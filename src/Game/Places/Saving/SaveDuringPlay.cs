using System.Diagnostics;

namespace Quarn.Places;

/// <summary>
/// Saves the open place while play goes on: it only looks, and takes a little of each step. It gives up when another save or a
/// change of the records crosses it, for its picture would be of two moments.
/// </summary>
sealed class SaveDuringPlay(OvraSerialization world)
{
    const int ThingsAtOnce = 16;
    const float SecondsBetweenTries = 1f;
    static readonly TimeSpan ShareOfStep = TimeSpan.FromMilliseconds(2);

    long stepBegan;

    WorldRecords Records => world.Records;

    bool HasUsedItsShare => Stopwatch.GetElapsedTime(stepBegan) >= ShareOfStep;

    public IEnumerator<Wait> Run()
    {
        for (var isSaved = false; !isSaved;)
        {
            while (!world.IsLoaded || Game.Scenes.FindAll<INeedsRest>().Exists(each => !each.IsAtRest))
                yield return Wait.Seconds(SecondsBetweenTries);

            stepBegan = Stopwatch.GetTimestamp();
            foreach (var hasCommitted in Capture().Concat(Commit()))
            {
                isSaved = hasCommitted;
                if (!HasUsedItsShare) continue;

                yield return Wait.NextStep;
                stepBegan = Stopwatch.GetTimestamp();
            }
            if (!isSaved) yield return Wait.Seconds(SecondsBetweenTries);
        }
    }

    // What is made while the first are captured has its turn in the next round.
    IEnumerable<bool> Capture()
    {
        world.PrepareSave(isPause: null);
        var captured = new HashSet<ComponentContainer>();
        while (world.ThingsToSave().FindAll(captured.Add) is [_, ..] things)
            foreach (var some in things.Chunk(ThingsAtOnce))
            {
                world.Capture([.. some.Where(thing => thing.Exists())]);
                yield return false;
            }
    }

    // True once the save is on its way to the disk.
    IEnumerable<bool> Commit()
    {
        var commits = Records.CommitCount;
        var changed = Records.ChangedStores();
        var files = changed.ConvertAll(Records.ToFile);
        var written = new Dictionary<RecordStore, byte[]>();
        changed.ForEach(static store => store.IsChanged = false);
        try
        {
            foreach (var (store, file) in changed.Zip(files))
                foreach (var bytes in file.ToBytesInParts(store.Title))
                {
                    if (bytes is not null) written[store] = bytes;
                    yield return false;
                    if (commits != Records.CommitCount || changed.Exists(static store => store.IsChanged)) yield break;
                }
            world.Commit(written);
            yield return true;
        }
        finally
        {
            // Another save has written them all.
            if (commits == Records.CommitCount) changed.ForEach(static store => store.IsChanged = true);
        }
    }
}
