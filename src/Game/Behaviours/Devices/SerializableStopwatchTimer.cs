/*
 * Carries a stopwatch's running flag and the frame of each digit between the live component and
 * its save data.
 */
namespace Quarn.Behaviours;

public sealed class SerializableStopwatchTimer : RecordOf<StopwatchTimer>
{
    bool isRunning;
    List<int> animatorIndexes = [];

    public override int GetUniqueID() => 35;

    protected override void ExchangeOwn(SaveData file)
    {
        isRunning = file.Bool(isRunning);
        animatorIndexes = file.Ints(animatorIndexes);
    }

    protected override void Save(StopwatchTimer watch)
    {
        isRunning = watch.IsRunning;
        animatorIndexes = [.. watch.NumberAnimators.Select(digit => digit.CurrentFrame)];
    }

    protected override void Load(StopwatchTimer watch)
    {
        // Sets the flag alone; the watch's own Start works out the button's look and reachedLimit.
        watch.IsRunning = isRunning;
        // Zip ends with the shorter list, so a digit without a saved frame stays as it is.
        foreach (var (digit, frame) in watch.NumberAnimators.Zip(animatorIndexes)) digit.Jump(frame);
    }
}
