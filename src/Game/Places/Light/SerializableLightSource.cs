/*
 * Carries a light's IsTurnedOn to and from a save; Load sets only that field, without a fade or
 * halo change.
 */
namespace Quarn.Places;

public readonly record struct SerializableLightSource(bool TurnedOn)
{
    public static SerializableLightSource Of(LightSource light) => new(light.IsTurnedOn);

    public SerializableLightSource Exchange(SaveData file) => new(file.Bool(TurnedOn));

    public void Load(LightSource light) => light.IsTurnedOn = TurnedOn;
}
