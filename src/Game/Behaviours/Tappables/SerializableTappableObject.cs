namespace Quarn.Behaviours;

/// <summary>A toggle's saved state. The default value is on and not enabled.</summary>
public readonly record struct SerializableTappableObject(TappableObject.StateEnum TappableState, bool MyEnabled)
{
    public static SerializableTappableObject Of(TappableObject tappable) => new(tappable.State, tappable.MyEnabled);

    public static SerializableTappableObject Read(SaveDataReader reader) =>
        new(reader.ReadBool() ? TappableObject.StateEnum.On : TappableObject.StateEnum.Off, reader.ReadBool());

    public void Write(SaveDataWriter writer)
    {
        writer.WriteBool(TappableState == TappableObject.StateEnum.On);
        writer.WriteBool(MyEnabled);
    }

    public void Load(TappableObject tappable)
    {
        tappable.State = TappableState;
        tappable.ShowState();
        tappable.MyEnabled = MyEnabled;
    }
}
