/*
 * Carries the drawer's state between a till and the save file; a TappableObject that is not
 * enabled is neither read on saving nor written on loading.
 */
namespace Quarn.Locations;

public sealed class SerializableCashRegister : PartRecordOf<CashRegister>
{
    SerializableTappableObject drawer;

    public override int GetUniqueID() => 17;

    protected override void ExchangeOwn(SaveData file) => drawer = drawer.Exchange(file);

    protected override void Save(CashRegister register)
    {
        if (register.TappableObject.Enabled) drawer = SerializableTappableObject.Of(register.TappableObject);
    }

    protected override void Load(CashRegister register)
    {
        if (register.TappableObject.Enabled) drawer.Load(register.TappableObject);
    }
}
