namespace Quarn.Presentation;

/// <summary>Plays an animation, drawing by drawing: once, several times or for ever, forwards or backwards.</summary>
public sealed class MeshAnimator : Component, IUpdate
{
    public const int Forever = -1;

    [Authored] public bool AutoPlay;
    [Authored] public bool StartOnRandomFrame;

    /// <summary>The frame shown at first.</summary>
    [Authored] public int DefaultFrame;

    SvgMeshInterface? shown;
    int plays;

    /// <summary>Raised with the counter each time a frame is shown, also for those that one long step passes through.</summary>
    public event Action<int>? OnSwitchFrame;

    /// <summary>Raised when a play that is not for ever has reached its end.</summary>
    public event Action? OnPlayComplete;

    /// <summary>Setting an animation leaves the shown drawing as it is; setting null shows nothing.</summary>
    [Authored]
    public MeshAnimationAsset? Animation
    {
        get;
        set
        {
            field = value;
            if (value is null) shown?.ResetMesh();
            else RequestFrames();
        }
    }

    /// <summary>How often the animation repeats after the first time, or <see cref="Forever"/>.</summary>
    [Authored]
    public int Loop
    {
        get;
        set => field = Math.Max(value, Forever);
    }

    /// <summary>Its other frames are built in idle steps, so that none is late when it plays.</summary>
    public bool BuildsFramesAhead { get; set; } = true;

    public IMeshAnimatorDelegate? Delegate { get; set; }

    public bool Reversed { get; set; }

    public float SpeedMultiplier { get; set; } = 1f;

    /// <summary>Seconds carried towards the next frame.</summary>
    public float AccumulatedTime { get; set; }

    /// <summary>A counter that runs through all repeats; <see cref="CurrentIndex"/> says which drawing that is.</summary>
    public int CurrentFrame { get; set; }

    public bool IsPlaying { get; private set; }

    public bool IsComplete { get; private set; }

    public int FrameCount => Animation?.Frames.Count ?? 0;

    public bool IsLoaded => FrameCount > 0;

    public int CurrentIndex => IsLoaded ? (CurrentFrame % FrameCount + FrameCount) % FrameCount : 0;

    public int LastIndex => Math.Max(0, FrameCount - 1);

    public int LastFrame => Math.Max(0, FrameCount * (Math.Max(0, Loop) + 1) - 1);

    public Drawing? CurrentSvg => IsLoaded ? Animation!.Frames[CurrentIndex] : null;

    /// <summary>The renderer that shows the frames. It is added to a node that has none.</summary>
    public SvgMeshInterface SvgMeshInterface => shown ?? SetUp();

    public void Jump(int frame, float accumulatedTime = 0f)
    {
        var target = SvgMeshInterface; // Fetched first, because setting it up jumps to the default frame.
        if (Animation is null)
        {
            target.ResetMesh();
            return;
        }

        AccumulatedTime = accumulatedTime;
        Show(frame);
    }

    /// <summary>Plays on from the frame that is shown.</summary>
    public void Play(float speedMultiplier = 1f) => Begin(null, speedMultiplier, reversed: false);

    public void Play(int frame, float speedMultiplier) => Begin(frame, speedMultiplier, reversed: false);

    /// <summary>Plays another animation once, from its beginning.</summary>
    public void Play(MeshAnimationAsset? animation)
    {
        Animation = animation;
        Loop = 0;
        Jump(0);
        Play();
    }

    public void PlayForever(int frame)
    {
        Loop = Forever;
        Play(frame, 1f);
    }

    /// <summary>Stands still on a frame of another animation.</summary>
    public void Hold(MeshAnimationAsset animation, int frame)
    {
        Animation = animation;
        Loop = 0;
        Stop(frame);
    }

    public void PlayReversed(float speedMultiplier = 1f) => Begin(null, speedMultiplier, reversed: true);

    public void PlayReversed(int frame, float speedMultiplier) => Begin(frame, speedMultiplier, reversed: true);

    public void Stop()
    {
        if (!IsPlaying) return;

        AccumulatedTime = 0f;
        IsPlaying = false;
        Delegate?.OnMeshAnimatorStop(this);
    }

    public void Stop(int frame)
    {
        Stop();
        Jump(frame);
    }

    public void SetColor(Color color) => SvgMeshInterface.SetColor(color);

    public void SetAlternateColor(Color color, UserType userType) => SvgMeshInterface.SetAlternateColor(color, userType);

    protected override void Created()
    {
        if (shown is null) SetUp();
    }

    protected override void Start()
    {
        if (AutoPlay) Play(StartOnRandomFrame ? World.Random.Range(0, FrameCount) : 0, 1f);
    }

    public void Update(float dt)
    {
        var interval = IsPlaying && FrameCount > 1 ? Animation!.Interval : 0f;
        if (interval <= 0f)
        {
            AccumulatedTime = 0f;
            return;
        }

        AccumulatedTime += SpeedMultiplier * dt;
        var steps = (int)MathF.Floor(AccumulatedTime / interval);
        AccumulatedTime -= steps * interval;

        // Stops catching up if a listener has stopped this play or begun another.
        for (var play = plays; steps > 0 && IsPlaying && play == plays; steps--) Advance();
    }

    SvgMeshInterface SetUp()
    {
        shown = Node.GetOrAdd<SvgMeshInterface>();
        Delegate ??= Node.Get<IMeshAnimatorDelegate>();
        RequestFrames();
        if (Animation is not null) Jump(DefaultFrame);
        return shown;
    }

    void RequestFrames()
    {
        if (!BuildsFramesAhead || shown is null || Animation is null) return;

        var shelf = SVGMeshResource.Of(World.Content);
        foreach (var frame in Animation.Frames)
            if (frame is not null) shelf.SubmitMeshCacheRequest(frame, shown.ToleranceLevel);
    }

    void Begin(int? frame, float speedMultiplier, bool reversed)
    {
        Stop();
        Reversed = reversed;
        if (frame is { } first) Jump(first);
        SpeedMultiplier = speedMultiplier;
        if (IsPlaying) return; // A listener has begun another play already.

        plays++;
        AccumulatedTime = 0f;
        IsComplete = false;
        IsPlaying = true;
        Delegate?.OnMeshAnimatorPlay(this);
        Delegate?.OnMeshAnimatorFrame(this);
    }

    void Advance()
    {
        if (Loop != Forever && CurrentFrame == (Reversed ? 0 : LastFrame))
        {
            IsComplete = true;
            Stop();
            OnPlayComplete?.Invoke();
            return;
        }

        Show(CurrentFrame + (Reversed ? -1 : 1));
        Delegate?.OnMeshAnimatorFrame(this);
    }

    void Show(int frame)
    {
        CurrentFrame = ClampFrame(frame);
        if (IsLoaded) SvgMeshInterface.SetMesh(CurrentSvg);
        OnSwitchFrame?.Invoke(CurrentFrame);
    }

    int ClampFrame(int frame)
    {
        if (!IsLoaded) return 0;
        if (Loop != Forever) return Math.Clamp(frame, 0, LastFrame);

        return frame % FrameCount + (Reversed ? FrameCount : 0);
    }
}
