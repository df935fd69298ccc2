/*
 * Carries the directions of the vault's three knobs between the puzzle and the save file.
 */
namespace Quarn.Locations;

public sealed class SerializableBankVaultPuzzle : RecordOf<BankVaultPuzzle>
{
    readonly BankVaultPuzzle.KnobState[] knobStates = new BankVaultPuzzle.KnobState[3];

    public override int GetUniqueID() => 30;

    protected override void ExchangeOwn(SaveData file)
    {
        foreach (ref var state in knobStates.AsSpan())
        {
            state = file.Enum(state);
            // A number that is no KnobState becomes Up, the zero value, so a file cannot bring in
            // a direction that the knobs lack.
            if (!Enum.IsDefined(state)) state = default;
        }
    }

    protected override void Save(BankVaultPuzzle vault) => vault.KnobStates.CopyTo(knobStates);

    protected override void Load(BankVaultPuzzle vault) => knobStates.CopyTo(vault.KnobStates);
}
