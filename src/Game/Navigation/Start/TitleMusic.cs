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

    public override void Update(float dt)
    {
        FollowSwitch();
        base.Update(dt);
    }

    protected override void Beat(int beat)
    {
        if (beat % 4 == 2) PlayGameButton.DoSquash();
        if (beat % 2 == 0) Logo?.Sway(left: beat % 4 == 0);
    }

    // The settings page, which can switch the music off, opens over the start screen while this plays.
    void FollowSwitch()
    {
        if (isSwitchedOn == AudioManager.AllowedToPlayMusic()) return;

        isSwitchedOn = !isSwitchedOn;
        StopRoutines();
        Source.Stop();
        if (isSwitchedOn) Run(PlayLoop());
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
