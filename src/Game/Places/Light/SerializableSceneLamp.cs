/*
 * Saves a lamp as the states of its tappable and its light, copied from the lamp by Save and back
 * by Load.
 */
namespace Quarn.Places;

public sealed class SerializableSceneLamp : RecordOf<SceneLamp>
{
    SerializableTappableObject tappable;
    SerializableLightSource light;

    public override int GetUniqueID() => 14;

    protected override void ExchangeOwn(SaveData file)
    {
        // Exchange returns a new value, so it must be assigned. The order of these two is their
        // order in the file.
        tappable = tappable.Exchange(file);
        light = light.Exchange(file);
    }

    protected override void Save(SceneLamp lamp)
    {
        // A part that the lamp lacks, or a disabled tappable, leaves its field as it was.
        if (lamp.Tappable.Enabled) tappable = SerializableTappableObject.Of(lamp.Tappable);
        if (lamp.LightComponent is { } source) light = SerializableLightSource.Of(source);
    }

    protected override void Load(SceneLamp lamp)
    {
        // The tappable comes last, for the light follows it where they disagree.
        if (lamp.LightComponent is { } source) light.Load(source);
        if (lamp.Tappable.Enabled) tappable.Load(lamp.Tappable);
    }
}
