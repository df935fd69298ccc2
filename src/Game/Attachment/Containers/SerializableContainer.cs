namespace Quarn.Attachment;

public sealed class SerializableContainer : PartRecordOf<Container>
{
    bool myEnabled;

    public override int GetUniqueID() => 19;

    protected override void ExchangeOwn(SaveData file)
    {
        if (file.IsOlderThan(1)) file.Bool(default); // It had another flag.
        myEnabled = file.Bool(myEnabled);
    }

    // A container that is disabled only because it is held, or lies in a shut box, is saved as enabled.
    protected override void Save(Container container) => myEnabled = container.IsEnabled || !container.IsKeptShut;

    // The lid's own record hides or shows the contents.
    protected override void Load(Container container) => container.SetEnabled(myEnabled);
}
