/*
 * Saves a tapper's frame state by way of the record for its StepTappable.
 */
namespace Quarn.Behaviours;

public sealed class SerializableSynchedMultipleTapper : RecordOf<SynchedMultipleTapper>
{
    SerializableStepTappableObject stepTappable;

    public override int GetUniqueID() => 29;

    protected override void ExchangeOwn(SaveData file) => stepTappable = stepTappable.Exchange(file);

    protected override void Save(SynchedMultipleTapper tapper)
    {
        // With a disabled StepTappable nothing is copied, and the record keeps the value it had.
        if (tapper.StepTappable.Enabled) stepTappable = SerializableStepTappableObject.Of(tapper.StepTappable);
    }

    protected override void Load(SynchedMultipleTapper tapper)
    {
        if (tapper.StepTappable.Enabled) stepTappable.Load(tapper.StepTappable);
    }
}
