/*
 * Marks the record that WashingMachine constructs with ID 3, adding no fields.
 */
namespace Quarn.Locations;

public sealed class SerializableWashingMachine : SerializableEffectObject
{
    public override int GetUniqueID() => 3;
}
