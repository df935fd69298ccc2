namespace Quarn.Locations;

public sealed class SerializableNumberCombinationSafe : SerializableInternalCC
{
    int[] numbers = [];

    NumberCombinationSafe Safe => (NumberCombinationSafe)Live;

    public override RecordType GetUniqueID() => RecordType.NumberCombinationSafe;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(numbers.Length);
        foreach (var number in numbers) writer.WriteInt(number);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        numbers = new int[reader.ReadCount(sizeof(int))];
        for (var i = 0; i < numbers.Length; i++) numbers[i] = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        numbers = [.. Safe.Buttons.Select(button => button.SelectedNumber)];
        base.Save();
    }

    // The safe may have had another number of buttons when it was saved.
    public override void Load()
    {
        foreach (var (index, button) in Safe.Buttons.Index())
            button.SelectedNumber = Math.Clamp(numbers.ElementAtOrDefault(index), 0, NumberCombinationSafe.DigitCount - 1);
        base.Load();
    }
}
