namespace Quarn.Presentation;

/// <summary>Plays a <see cref="Film"/> on a screen at its node, unlit, and with its sounds heard from there.</summary>
public sealed class FilmPlayer : Component, IUpdate, IChecksContent
{
    const float HeardFullyWithin = 7f, HeardWithin = 24f;

    /// <summary>The screen's glass. It is not drawn: the film is fitted to it, and shows only inside it.</summary>
    [Authored] public Drawing Shape = null!;

    [Authored] public bool Loop = true;

    /// <summary>The film plays whenever the player is turned on.</summary>
    [Authored] public bool AutoPlay;

    [Authored] public float Volume = 0.4f;

    readonly List<AudioParams> sounds = [];
    FilmStage? stage;

    /// <summary>Raised at the end of each round. A listener may load and play another film.</summary>
    public event Action? Ended;

    /// <summary>The loaded film. To change it in play, call <see cref="Load"/>.</summary>
    [Authored, Reported] public Film? Film { get; set; }

    [Reported] public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the round.</summary>
    public float Time { get; private set; }

    /// <summary>While false, the film plays on unseen.</summary>
    public bool IsVisible
    {
        get;
        set
        {
            field = value;
            stage?.Root.Active = value;
        }
    } = true;

    /// <summary>Shows the film's first picture, and waits for <see cref="Play"/>.</summary>
    public void Load(Film film)
    {
        Unload();
        Film = film;
        stage = new(film, Node, Shape);
        stage.Root.Active = IsVisible;
        stage.Pose(0f);

        if (Node.Get<ComponentContainer>()?.DepthSorting is not { } sorter) return;

        sorter.OverrideThicknessWithPathCount = (int)MathF.Ceiling(stage.Thickness / SVGRuntime.ZOffset);
        sorter.CalculateBaseThickness();
    }

    /// <summary>Plays from the beginning, unless the film is playing already.</summary>
    [Operation]
    public void Play()
    {
        if (IsPlaying || Film is null) return;

        if (stage is null) Load(Film);
        IsPlaying = true;
        Time = 0f;
        stage!.Pose(0f);
        if (Film.Background is { } background) PlaySound(background, 1f, loop: true);
    }

    /// <summary>Leaves the picture as it is, and ends all its sounds.</summary>
    [Operation]
    public void Stop()
    {
        IsPlaying = false;
        foreach (var sound in sounds) AudioManager.Stop(sound);
        sounds.Clear();
    }

    public void Unload()
    {
        Stop();
        stage?.Root.Active = false;
        stage?.Root.Destroy();
        stage = null;
        Film = null;
    }

    public void CheckContent(Action<string> complain)
    {
        if (Shape is null) complain("A FilmPlayer needs the Shape of its screen.");
    }

    public void Update(float dt)
    {
        if (!IsPlaying || Film is not { } film) return;

        foreach (var cue in film.Sounds)
            if (cue.Time >= Time && cue.Time < Time + dt) PlaySound(cue.Sound, cue.Volume ?? 1f, loop: false);
        Time = MathF.Min(Time + dt, film.Seconds);
        stage!.Pose(Time);
        if (Time < film.Seconds) return;

        if (Loop) Time = 0f;
        else Stop();
        Ended?.Invoke();
    }

    protected override void TurnedOn()
    {
        if (AutoPlay) Play();
    }

    protected override void TurnedOff() => Stop();

    void PlaySound(SoundClip clip, float volume, bool loop)
    {
        var sound = AudioParams.Create(
            clip, Node, volume * Volume, force2D: false, loop, maxDistance: HeardWithin, minDistance: HeardFullyWithin);
        sounds.RemoveAll(static old => old.Source is null);
        sounds.Add(sound);
        AudioManager.Play(sound, allowDuplicates: true);
    }
}
