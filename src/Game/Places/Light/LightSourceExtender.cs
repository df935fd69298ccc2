namespace Quarn.Places;

/// <summary>Lets a lamp brighten in step with its switch animation, and go out at once: a neon tube.</summary>
public sealed class LightSourceExtender : Component
{
    [Authored] public SceneLamp LightSourceExtendee = null!;

    Routine? fade;

    LightSource Light => LightSourceExtendee.LightComponent!;

    public void TurnOn()
    {
        if (!Light.IsTurnedOn && fade is not { IsRunning: true }) fade = LightSourceExtendee.StartCountedRoutine(FadeIn());
    }

    public void TurnOff()
    {
        CancelTurnOn();
        Light.Share = 0f;
        Light.ShowState(false);
    }

    /// <summary>The brightness stays where it is.</summary>
    public void CancelTurnOn() => fade?.Stop();

    protected override void Created() => Light.LightSourceExtender = this;

    IEnumerator<Wait> FadeIn()
    {
        var start = Light.Share;
        for (var elapsed = 0f; elapsed < Light.ToggleTime;)
        {
            // The light is told before the animation begins, so the first step cannot ask it.
            if (elapsed > 0f && LightSourceExtendee.Tappable.Animator is { IsComplete: true }) break;

            elapsed += Game.Time.Delta;
            Light.Share = Maths.Lerp(start, 1f, elapsed / Light.ToggleTime);
            yield return Wait.NextStep;
        }

        Light.Share = 1f;
        Light.ShowState(true);
    }
}
