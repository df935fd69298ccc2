namespace Quarn.Behaviours;

public sealed class SerializableSynchedMultipleTapper : SerializableBaseCC
{
    SerializableStepTappableObject stepTappable;

    StepTappableObject Stepper => ((SynchedMultipleTapper)Live).StepTappable;

    public override RecordType GetUniqueID() => RecordType.SynchedMultipleTapper;

    public override void Write(SaveDataWriter writer)
    {
        stepTappable.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        stepTappable = SerializableStepTappableObject.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        if (Stepper.Enabled) stepTappable = SerializableStepTappableObject.Of(Stepper);
        base.Save();
    }

    public override void Load()
    {
        if (Stepper.Enabled) stepTappable.Load(Stepper);
        base.Load();
    }
}
