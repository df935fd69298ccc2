namespace Quarn.Engine;

/// <summary>Plays one of its named clips at a time. What a clip has set stays when it ends or is stopped.</summary>
/// <example>ClipAnimation: { Clips: { Wiggle: { Tracks: [[Angle, [[0, 0], [0.1, 8], [0.3, -8], [0.4, 0]]]] } } }</example>
public sealed class ClipAnimation : Component, IPlayback, IChecksContent
{
    readonly List<float> valuesBefore = new(capacity: 4); // So that a first play makes no garbage.
    AnimationClip? clip;
    float time;
    float blendSeconds;
    float sinceBeginning;
    int plays;

    [Authored] public Dictionary<string, AnimationClip> Clips { get; set; } = [];

    /// <summary>The first clip plays whenever the component is turned on.</summary>
    [Authored] public bool AutoPlay { get; set; }

    /// <summary>A factor on the clip's speed; 0 holds it still. Clips never run backwards.</summary>
    [Authored] public float Speed { get; set; } = 1f;

    /// <summary>The name of the clip that is playing.</summary>
    public string? Playing { get; private set; }

    public bool IsPlaying => Playing is not null;

    public void CheckContent(Action<string> complain)
    {
        if (Clips.Count == 0) complain("A ClipAnimation needs at least one clip.");
        foreach (var track in Clips.Values.SelectMany(clip => clip.Tracks))
        {
            if (track.Curve is null) complain($"A track for {track.Value} has no curve.");
            if (track.NeedsRenderer && NodeOf(track).Get<Renderer>() is null)
                complain($"A clip sets {track.Value} of {NodeOf(track).Name}, which draws nothing.");
        }
    }

    /// <summary>Plays the first clip.</summary>
    [Operation]
    public void Play()
    {
        var names = Clips.Keys.GetEnumerator(); // Without LINQ, whose garbage would come at every beat of a tune.
        Play(names.MoveNext() ? names.Current : "");
    }

    /// <summary>From its beginning, also if it is playing already.</summary>
    /// <param name="blendSeconds">In this time the values glide from where they are now onto the curves.</param>
    public void Play(string name, float blendSeconds = 0f)
    {
        clip = Clips.GetValueOrDefault(name) ?? throw new ContentException($"{this} has no clip \"{name}\".", Node.Source);
        Playing = name;
        time = 0f;
        sinceBeginning = 0f;
        this.blendSeconds = blendSeconds;
        plays++;
        valuesBefore.Clear();
        foreach (var track in clip.Tracks) valuesBefore.Add(track.Read(NodeOf(track)));
    }

    [Operation]

    public void Stop()
    {
        clip = null;
        Playing = null;
        plays++;
    }

    protected internal override void TurnedOn()
    {
        if (AutoPlay) Play();
    }

    protected internal override void TurnedOff() => Stop();

    void IPlayback.Advance(float dt)
    {
        if (clip is not { } current || Speed <= 0f) return;

        var from = time;
        var to = time + dt * Speed;
        var length = current.Length;
        var comesRound = current.Loops && length > 0f && to >= length;
        time = comesRound ? to % length : to;
        sinceBeginning += dt;
        Pose(current);
        if (!current.Loops && to > length && sinceBeginning >= blendSeconds) Stop();

        var play = plays;
        Call(current, from, comesRound ? float.MaxValue : to, play);
        if (comesRound) Call(current, 0f, time, play);
    }

    void Pose(AnimationClip current)
    {
        var weight = sinceBeginning < blendSeconds ? sinceBeginning / blendSeconds : 1f;
        for (var i = 0; i < current.Tracks.Length; i++)
        {
            var track = current.Tracks[i];
            var value = float.Lerp(valuesBefore[i], track.Curve.Evaluate(time), weight);
            if (NodeOf(track).Exists()) track.Write(NodeOf(track), value);
        }
    }

    // A call may stop the clip or play another; the rest of its calls are then left out.
    void Call(AnimationClip current, float from, float before, int play)
    {
        foreach (var call in current.Calls)
            if (play == plays && call.Time >= from && call.Time < before) call.Operation.Invoke(call.Number);
    }

    Node NodeOf(ClipTrack track) => track.Target ?? Node;
}
