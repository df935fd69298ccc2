namespace Quarn.Locations;

public sealed class SerializableBankVaultPuzzle : SerializableBaseCC
{
    readonly BankVaultPuzzle.KnobState[] knobStates = new BankVaultPuzzle.KnobState[3];

    BankVaultPuzzle Vault => (BankVaultPuzzle)Live;

    public override RecordType GetUniqueID() => RecordType.BankVaultPuzzle;

    public override void Write(SaveDataWriter writer)
    {
        foreach (var state in knobStates) writer.WriteInt((int)state);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        for (var i = 0; i < knobStates.Length; i++)
        {
            var state = (BankVaultPuzzle.KnobState)reader.ReadInt();
            knobStates[i] = Enum.IsDefined(state) ? state : default;
        }
        base.Read(reader);
    }

    public override void Save()
    {
        Vault.KnobStates.CopyTo(knobStates);
        base.Save();
    }

    public override void Load()
    {
        knobStates.CopyTo(Vault.KnobStates);
        base.Load();
    }
}
