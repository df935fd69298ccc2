/*
 * Slides the button to its resting height, with a scale punch and a sound that both start 0.1
 * seconds before the slide ends.
 */
namespace Quarn.Navigation;

/// <summary>Brings a hidden screen button in from beyond its edge, with a bounce.</summary>
static class ButtonReveal
{
    const float ShowDuration = 0.5f;
    const float PunchDelay = 0.4f;
    const float PunchDuration = 0.2f;

    public static void Play(VornButton button)
    {
        button.Node.Active = true;
        var y = button.GetUIPosition().Y;
        // The resting height must be read before this overwrites it. A height of 100 and a y of
        // -60 start the slide at 160.
        button.SetUIPositionY(button.Size.Y - y);
        button.DOMoveY(y, ShowDuration).With(Ease.BackOut);
        button.GetScaleTransform().PunchScale(1.1f, PunchDuration, vibrato: 10, elasticity: 1f).After(PunchDelay);
        AudioManager.Play(AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack, delay: PunchDelay));
    }
}
