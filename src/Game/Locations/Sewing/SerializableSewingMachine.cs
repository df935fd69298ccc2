namespace Quarn.Locations;

public sealed class SerializableSewingMachine : SerializableEffectObject
{
    public override RecordType GetUniqueID() => RecordType.SewingMachine;
}
