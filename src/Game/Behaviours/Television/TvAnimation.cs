namespace Quarn.Behaviours;

/// <summary>A TV's screen: a standing film, another on a tap, and others on request, with light and hum.</summary>
public sealed class TvAnimation : ComponentContainer
{
    const float SecondsBeforeSoundLoop = 1f;

    /// <summary>The standing film. Without one, the screen is dark.</summary>
    [Authored] public Film? DefaultVideoFilePath, DefaultVideoFilePathLowEnd;

    /// <summary>The film of every other tap, if the node has a touch parser. Without a film, that tap turns it off.</summary>
    [Authored] public Film? TapVideoFilePath;

    /// <summary>A film that is switched to with sound begins when this has been played.</summary>
    [Authored] public PlayRandomClip TurnOnSound = new();

    /// <summary>Loops after a switch with sound.</summary>
    [Authored] public PlaySoundLoop WhileOnLoop = new();

    /// <summary>Loops whatever the screen shows.</summary>
    [Authored] public PlaySoundLoop SoundLoop = new();

    [Authored] public LightSource? LightComponent;

    Film? currentFilm, input;
    Routine? switchRoutine;
    bool tapped, isPlayingOnce;

    public FilmPlayer MediaPlayer => field ??= Node.Need<FilmPlayer>();

    /// <summary>The film that can be seen; null while the screen is dark.</summary>
    [Reported] public Film? Showing => MediaPlayer.IsVisible ? MediaPlayer.Film : null;

    bool IsWaitingToSwitch => switchRoutine is { IsRunning: true };

    Film? StandingFilm => input ?? (GameManager.IsLowEndDevice ? DefaultVideoFilePathLowEnd : null) ?? DefaultVideoFilePath;

    /// <summary>Switches to a film. One that is playing already plays on.</summary>
    /// <param name="silently">With <paramref name="playSound"/>, the hum begins at once, without the turn-on sound.</param>
    public void PlayDisc(Film? film, bool playSound, bool silently = false)
    {
        StopSwitching();
        if (film is null)
        {
            Log.Error("videopath is empty!");
            return;
        }

        LightComponent?.TurnOn(silently);
        if (IsLive) switchRoutine = StartCountedRoutine(SwitchTo(film, playSound, silently));
    }

    public void StopDisc()
    {
        StopSwitching();
        EndOnceOnlyPlay();
        currentFilm = null;
        MediaPlayer.Stop();
        MediaPlayer.IsVisible = false;
        LightComponent?.TurnOff();
    }

    /// <summary>Switches the screen off, and lets go of its film.</summary>
    public void Unload()
    {
        StopDisc();
        MediaPlayer.Unload();
    }

    /// <summary>Shows what a disc player or microscope sends, also once a tap film is over. Null darkens the screen.</summary>
    public void ShowInput(Film? film, bool playSound = false, bool silently = false)
    {
        input = film;
        tapped = false;
        if (film is null) StopDisc();
        else PlayDisc(film, playSound, silently);
    }

    /// <summary>Plays a film once. Then the film from before begins again, or the screen goes dark if there was none.</summary>
    public void PlayOnceVideoAndReturnToNormal(Film film)
    {
        switchRoutine?.Stop();
        EndOnceOnlyPlay();
        isPlayingOnce = true;
        MediaPlayer.Ended += OnOnceVideoFinished;
        MediaPlayer.Loop = false;
        MediaPlayer.Stop();
        Show(film);
        LightComponent?.TurnOn();
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.Get<FilmPlayer>() is null) complain("A TvAnimation needs a FilmPlayer on its node.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        SceneExit.Instance.WaitForSceneStart += StopSwitching;
        Node.Get<TouchInputParser>()?.OnRelease += OnRelease;
        if (HasStarted) ScrollingBackground.RegisterFallthrough(Node.Get<TouchInputParser>());
        if (SoundLoop.Enabled) Run(PlaySoundLoopSoon());

        tapped = false;
        MediaPlayer.Loop = true;
        if (StandingFilm is { } film) PlayDisc(film, playSound: false);
        else StopDisc();
    }

    protected override void Start()
    {
        base.Start();
        ScrollingBackground.RegisterFallthrough(Node.Get<TouchInputParser>());
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        SceneExit.Instance.WaitForSceneStart -= StopSwitching;
        Node.Get<TouchInputParser>()?.OnRelease -= OnRelease;
        ScrollingBackground.ReleaseFallthrough(Node.Get<TouchInputParser>());
        StopSwitching();
        SoundLoop.Stop();
    }

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (!touch.IsTap || IsWaitingToSwitch) return;

        tapped = !tapped;
        if ((tapped ? TapVideoFilePath : StandingFilm) is { } film) PlayDisc(film, playSound: tapped);
        else StopDisc();
    }

    IEnumerator<Wait> SwitchTo(Film film, bool playSound, bool silently)
    {
        EndOnceOnlyPlay();
        currentFilm = film;
        if (playSound && !silently && TurnOnSound.Enabled)
        {
            TurnOnSound.Play();
            yield return Wait.Seconds(TurnOnSound.ClipLength);
        }

        if (playSound) WhileOnLoop.Play();
        Show(film);
    }

    void Show(Film film)
    {
        if (MediaPlayer.Film != film) MediaPlayer.Load(film);
        MediaPlayer.IsVisible = true;
        MediaPlayer.Play();
    }

    void StopSwitching()
    {
        switchRoutine?.Stop();
        TurnOnSound.Stop();
        WhileOnLoop.Stop();
    }

    void OnOnceVideoFinished()
    {
        EndOnceOnlyPlay();
        if (currentFilm is null) StopDisc();
        else Show(currentFilm);
    }

    // Looping is left alone unless a once-only play turned it off, because other owners set it too.
    void EndOnceOnlyPlay()
    {
        if (!isPlayingOnce) return;

        isPlayingOnce = false;
        MediaPlayer.Loop = true;
        MediaPlayer.Ended -= OnOnceVideoFinished;
    }

    IEnumerator<Wait> PlaySoundLoopSoon()
    {
        yield return Wait.Seconds(SecondsBeforeSoundLoop);
        SoundLoop.Play();
    }
}
