/*
 * Gives the sewing machine's save record its own ID and adds no state.
 */
namespace Quarn.Locations;

public sealed class SerializableSewingMachine : SerializableEffectObject
{
    public override int GetUniqueID() => 13;
}
