namespace Quarn.Places;

public readonly record struct SerializableLightSource(bool TurnedOn)
{
    public static SerializableLightSource Of(LightSource light) => new(light.IsTurnedOn);

    public static SerializableLightSource Read(SaveDataReader reader) => new(reader.ReadBool());

    public void Write(SaveDataWriter writer) => writer.WriteBool(TurnedOn);

    public void Load(LightSource light) => light.IsTurnedOn = TurnedOn;
}
