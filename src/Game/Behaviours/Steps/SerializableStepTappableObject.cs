namespace Quarn.Behaviours;

public readonly record struct SerializableStepTappableObject(int CurrentFrame)
{
    public static SerializableStepTappableObject Of(StepTappableObject stepper) => new(stepper.CurrentFrame);

    public static SerializableStepTappableObject Read(SaveDataReader reader) => new(reader.ReadInt());

    public void Write(SaveDataWriter writer) => writer.WriteInt(CurrentFrame);

    /// <summary>Only sets the frame; the stepper's Start shows it.</summary>
    public void Load(StepTappableObject stepper) => stepper.CurrentFrame = CurrentFrame;
}
