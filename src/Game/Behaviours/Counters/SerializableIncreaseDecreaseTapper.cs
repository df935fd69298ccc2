/*
 * Saves a counter's two digits as integers, units first.
 */
namespace Quarn.Behaviours;

public sealed class SerializableIncreaseDecreaseTapper : RecordOf<IncreaseDecreaseTapper>
{
    int singularDigit, tenDigit;

    public override int GetUniqueID() => 31;

    protected override void ExchangeOwn(SaveData file)
    {
        singularDigit = file.Int(singularDigit);
        tenDigit = file.Int(tenDigit);
    }

    protected override void Save(IncreaseDecreaseTapper counter)
    {
        singularDigit = counter.SingularDigit;
        tenDigit = counter.TenDigit;
    }

    protected override void Load(IncreaseDecreaseTapper counter)
    {
        counter.SingularDigit = singularDigit;
        // This sets the number without touching the animator. The frame for the tens follows when
        // CarryIntoTens runs, as it does in the counter's Start.
        counter.TenDigit = tenDigit;
    }
}
