namespace Quarn.Behaviours;

public readonly record struct SerializableStepTappableObject(int CurrentFrame)
{
    public static SerializableStepTappableObject Of(StepTappableObject stepper) => new(stepper.CurrentFrame);

    public SerializableStepTappableObject Exchange(SaveData file) => new(file.Int(CurrentFrame));

    /// <summary>Only sets the frame; the stepper's Start shows it.</summary>
    public void Load(StepTappableObject stepper) => stepper.CurrentFrame = CurrentFrame;
}
