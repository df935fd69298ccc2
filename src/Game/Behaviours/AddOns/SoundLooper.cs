namespace Quarn.Behaviours;

/// <summary>When its prop is switched on, plays a loop a few times and then stops.</summary>
public sealed class SoundLooper : Component
{
    const int QuietSteps = 3; // Switches in the first steps come from loading a prop that was left on, and play nothing.

    [Authored] public PlaySoundLoop Sound = new();
    [Authored] public int SoundLoops = 3;

    EffectObject prop = null!;
    Routine? looping;
    int turnedOnAtStep;

    protected override void Created()
    {
        prop = Node.Need<EffectObject>();
        Sound.Awake(prop);
    }

    protected override void TurnedOn()
    {
        prop.Tappable.OnTurnedOn += StartLooping;
        prop.Tappable.OnTurnedOff += StopLooping;
        turnedOnAtStep = Game.Time.StepNumber;
    }

    protected override void TurnedOff()
    {
        prop.Tappable.OnTurnedOn -= StartLooping;
        prop.Tappable.OnTurnedOff -= StopLooping;
    }

    public void StartLooping(bool silently, bool remotely)
    {
        if (IsLive && Game.Time.StepNumber - turnedOnAtStep >= QuietSteps) looping ??= Run(Loop());
    }

    public void StopLooping(bool silently, bool remotely)
    {
        if (looping is null) return;

        looping.Stop();
        looping = null;
        Sound.Stop();
    }

    // Plays one loop for all rounds, so that there is no gap between them.
    IEnumerator<Wait> Loop()
    {
        if (Sound.IsPlaying || SoundLoops < 1 || Sound.Parameters.Clip is not { } clip) yield break;

        Sound.Play();
        yield return Wait.Seconds(SoundLoops * clip.Length);
        Sound.Stop();
    }
}
