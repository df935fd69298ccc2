namespace Quarn.Navigation;

/// <summary>The start screen's music: a short intro, then a loop to which the play button bounces and the emblem sways.</summary>
public sealed class TitleMusic : MusicBeats
{
    [Authored] public Squash PlayGameButton = null!;
    [Authored] public BeatSway? Logo;
    [Authored] public SoundClip? IntroClip;
    [Authored] public SoundClip LoopClip = null!;

    const float SecondsBeforeIntro = 0.2f;

    bool isSwitchedOn;

    protected override void Start()
    {
        Source.Clip = LoopClip; // The base class measures the beats on this clip.
        base.Start();
        isSwitchedOn = AudioManager.AllowedToPlayMusic();
        if (isSwitchedOn) Run(PlayIntro());
    }

    // The music switch is in the parents' pages, so it can only have changed while the game was away.
    protected override void Paused(bool paused)
    {
        if (paused || !HasStarted || isSwitchedOn == AudioManager.AllowedToPlayMusic()) return;

        isSwitchedOn = !isSwitchedOn;
        StopRoutines();
        Source.Stop();
        if (isSwitchedOn) Run(PlayLoop());
    }

    protected override void Beat(int beat)
    {
        if (beat % 4 == 2) PlayGameButton.DoSquash();
        if (beat % 2 == 0) Logo?.Sway(left: beat % 4 == 0);
    }

    IEnumerator<Wait> PlayIntro()
    {
        yield return Wait.Seconds(SecondsBeforeIntro);
        Source.Clip = IntroClip;
        Source.Loop = false;
        Source.Play();
        yield return Run(PlayLoop());
    }

    IEnumerator<Wait> PlayLoop()
    {
        yield return Wait.Seconds(IntroClip?.Length ?? 0f);
        Source.Clip = LoopClip;
        Source.Loop = true;
        yield return Run(Reset(0f));
    }
}
