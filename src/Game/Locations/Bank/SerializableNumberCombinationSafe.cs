/*
 * Carries the digits shown on a safe's buttons to the save file and back, in the order of the
 * buttons.
 */
namespace Quarn.Locations;

public sealed class SerializableNumberCombinationSafe : PartRecordOf<NumberCombinationSafe>
{
    List<int> numbers = [];

    public override int GetUniqueID() => 45;

    protected override void ExchangeOwn(SaveData file)
    {
        numbers = file.Ints(numbers);
    }

    protected override void Save(NumberCombinationSafe safe) =>
        numbers = [.. safe.Buttons.Select(button => button.SelectedNumber)];

    // The safe may have had another number of buttons when it was saved.
    protected override void Load(NumberCombinationSafe safe)
    {
        // A button without a saved number gets 0, and a saved 12 becomes 9, since the safe uses
        // the digit as an index into NumberAnimations.
        foreach (var (index, button) in safe.Buttons.Index())
            button.SelectedNumber = Math.Clamp(numbers.ElementAtOrDefault(index), 0, NumberCombinationSafe.DigitCount - 1);
    }
}
