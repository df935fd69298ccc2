namespace Quarn.Locations;

public sealed class SerializableWashingMachine : SerializableEffectObject
{
    public override RecordType GetUniqueID() => RecordType.WashingMachine;
}
