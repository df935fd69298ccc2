namespace Quarn.Places;

public sealed class SerializableSceneLamp : SerializableBaseCC
{
    SerializableTappableObject tappable;
    SerializableLightSource light;

    SceneLamp Lamp => (SceneLamp)Live;

    public override RecordType GetUniqueID() => RecordType.SceneLamp;

    public override void Write(SaveDataWriter writer)
    {
        tappable.Write(writer);
        light.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        tappable = SerializableTappableObject.Read(reader);
        light = SerializableLightSource.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        if (Lamp.Tappable.Enabled) tappable = SerializableTappableObject.Of(Lamp.Tappable);
        if (Lamp.LightComponent is { } source) light = SerializableLightSource.Of(source);
        base.Save();
    }

    public override void Load()
    {
        // The tappable comes last, for the light follows it where they disagree.
        if (Lamp.LightComponent is { } source) light.Load(source);
        if (Lamp.Tappable.Enabled) tappable.Load(Lamp.Tappable);
        base.Load();
    }
}
