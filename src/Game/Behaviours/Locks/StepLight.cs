namespace Quarn.Behaviours;

/// <summary>Answers one step of a puzzle: it shines while that step is right, and sounds as it comes on.</summary>
public sealed class StepLight
{
    [Authored] public Node Light = null!;
    [Authored] public SoundClip? Sound;

    public void Show(bool isRight)
    {
        if (Light.Active == isRight) return;

        Light.SetActiveAndRestack(isRight);
        if (isRight && Sound is not null && !Place.IsSettling) AudioManager.Play(AudioParams.Create(Sound, Light));
    }
}
