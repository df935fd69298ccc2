namespace Quarn.Behaviours;

/// <summary>The sounds and particles that belong to each state of a <see cref="TappableObject"/>.</summary>
sealed class ToggleEffects(TappableObject toggle)
{
    const float QuietSeconds = 1f; // After a silent switch, as on entering a place, the loop starts this much later.

    Routine? delayedLoop;

    public void Begin(bool on, bool silently)
    {
        delayedLoop?.Stop();
        if (on && !silently) toggle.WhileOffParticles?.Stop();
        if (!silently || toggle.PlayParticlesOnStart) PlayParticles(on);

        var (click, loop) = Sounds(on);
        if (!silently) click.Play();
        if (!loop.Enabled) return;

        if (!silently && !Character.IsOnShelf(toggle.Node)) loop.Play(delay: click.ClipLength);
        else if (toggle.Node.ActiveInTree) delayedLoop = toggle.Owner.Run(PlayAfterQuiet(loop));
    }

    public void End(bool on)
    {
        if (on) toggle.WhileOnParticles?.Stop();
        var (click, loop) = Sounds(on);
        loop.Stop();
        click.Stop();
    }

    /// <summary>Stops both loops, so that a radio in a shut box is not heard.</summary>
    public void StopLoops()
    {
        toggle.OnSoundLoop.Stop();
        toggle.OffSoundLoop.Stop();
    }

    void PlayParticles(bool on)
    {
        if (!on) toggle.WhileOffParticles?.Play();
        else if (!toggle.CanBeTurnedOffByMusicSetting || AudioManager.AllowedToPlayMusic()) toggle.WhileOnParticles?.Play();
    }

    (PlayRandomClip Click, PlaySoundLoop Loop) Sounds(bool on) =>
        on ? (toggle.TurnOnSound, toggle.OnSoundLoop) : (toggle.TurnOffSound, toggle.OffSoundLoop);

    // A radio on the shelf of characters is not heard until it is brought into the place.
    IEnumerator<Wait> PlayAfterQuiet(PlaySoundLoop loop)
    {
        yield return Wait.Seconds(QuietSeconds);
        while (Character.IsOnShelf(toggle.Node)) yield return Wait.NextStep;
        if (!loop.IsPlaying) loop.Play();
    }
}
