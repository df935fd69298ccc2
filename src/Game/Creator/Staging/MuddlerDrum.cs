namespace Quarn.Creator;

/// <summary>Has a drum saved where it stops, which a stepper with several frames to a tap does not do by itself.</summary>
public sealed class MuddlerDrum : Component
{
    StepTappableObject Stepper => Node.Need<EffectObject>().StepTappable;

    protected override void Created() => Stepper.OnTapped += NoteNextStop;

    void NoteNextStop() => Stepper.CurrentFrame = (Stepper.CurrentFrame + Stepper.FramesPerClick) % Stepper.Animator!.FrameCount;
}
