/*
 * Carries the state of a prop's toggle, stepper, light and mover between the prop and a save. Save
 * copies only the parts that the prop uses, and Load hands them back under the same conditions.
 * ExchangeOwn passes the four records through the file.
 */
namespace Quarn.Behaviours;

public class SerializableEffectObject : RecordOf<EffectObject>
{
    SerializableTappableObject tappable;
    SerializableStepTappableObject stepTappable;
    SerializableLightSource light;
    SerializableObjectMover mover;

    public override int GetUniqueID() => 22;

    protected override void ExchangeOwn(SaveData file)
    {
        // All four are exchanged, even those the prop does not use, so the sequence in the file is
        // the same for each prop. Changing the order changes the format.
        tappable = tappable.Exchange(file);
        stepTappable = stepTappable.Exchange(file);
        light = light.Exchange(file);
        mover = mover.Exchange(file);
    }

    protected override void Save(EffectObject prop)
    {
        if (prop.Tappable.Enabled) tappable = SerializableTappableObject.Of(prop.Tappable);
        if (prop.StepTappable.Enabled) stepTappable = SerializableStepTappableObject.Of(prop.StepTappable);
        if (prop.LightComponent is { } lamp) light = SerializableLightSource.Of(lamp);
        if (prop.Mover.Enabled) mover = SerializableObjectMover.Of(prop.Mover);
    }

    protected override void Load(EffectObject prop)
    {
        // The toggle is loaded last, so that it corrects the light and the mover if they disagree with it.
        if (prop.StepTappable.Enabled) stepTappable.Load(prop.StepTappable);
        if (prop.LightComponent is { } lamp) light.Load(lamp);
        if (prop.Mover.Enabled) mover.Load(prop.Mover);
        if (prop.Tappable.Enabled) tappable.Load(prop.Tappable);
    }
}
