namespace Quarn.Locations;

/// <summary>The file holds the pictures of all three panes. The outer two follow from the middle one.</summary>
public sealed class SerializableHaircutMachine : RecordOf<HaircutMachine>
{
    int top, center, bottom;

    public override int GetUniqueID() => 12;

    protected override void ExchangeOwn(SaveData file)
    {
        top = file.Int(top);
        center = file.Int(center);
        bottom = file.Int(bottom);
    }

    protected override void Save(HaircutMachine machine) =>
        (top, center, bottom) = (machine.SelectionWheel.Top, machine.SelectionWheel.Center, machine.SelectionWheel.Bottom);

    protected override void Load(HaircutMachine machine) => machine.SelectionWheel.Center = center;
}
