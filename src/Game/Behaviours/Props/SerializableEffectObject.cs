namespace Quarn.Behaviours;

public class SerializableEffectObject : SerializableBaseCC
{
    SerializableTappableObject tappable;
    SerializableStepTappableObject stepTappable;
    SerializableLightSource light;
    SerializableObjectMover mover;

    EffectObject Prop => (EffectObject)Live;

    public override RecordType GetUniqueID() => RecordType.EffectObject;

    public override void Write(SaveDataWriter writer)
    {
        tappable.Write(writer);
        stepTappable.Write(writer);
        light.Write(writer);
        mover.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        tappable = SerializableTappableObject.Read(reader);
        stepTappable = SerializableStepTappableObject.Read(reader);
        light = SerializableLightSource.Read(reader);
        mover = SerializableObjectMover.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        if (Prop.Tappable.Enabled) tappable = SerializableTappableObject.Of(Prop.Tappable);
        if (Prop.StepTappable.Enabled) stepTappable = SerializableStepTappableObject.Of(Prop.StepTappable);
        if (Prop.LightComponent is { } lamp) light = SerializableLightSource.Of(lamp);
        if (Prop.Mover.Enabled) mover = SerializableObjectMover.Of(Prop.Mover);
        base.Save();
    }

    public override void Load()
    {
        // The toggle is loaded last, so that it corrects the light and the mover if they disagree with it.
        if (Prop.StepTappable.Enabled) stepTappable.Load(Prop.StepTappable);
        if (Prop.LightComponent is { } lamp) light.Load(lamp);
        if (Prop.Mover.Enabled) mover.Load(Prop.Mover);
        if (Prop.Tappable.Enabled) tappable.Load(Prop.Tappable);
        base.Load();
    }
}
