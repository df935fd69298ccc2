namespace Quarn.Presentation;

/// <summary>Plays every sound of a scene on pooled sources. A scene without one gets one with its first sound.</summary>
[MadeByCode]
public sealed class AudioManager : Component, ILateUpdate
{
    public const string MusicPreference = "music_enabled";

    sealed class Shared
    {
        public AudioManager? Live;
        public bool IsMuted;
    }

    /// <summary>A placed manager sets <see cref="IsMuted"/> to this when it wakes.</summary>
    [Authored] public bool Mute;

    readonly List<AudioParams> active = [];
    readonly Dictionary<AudioParams, Routine> fades = [];
    SourcePool pool = null!;

    /// <summary>The scene's manager; null while a scene unloads or the game quits.</summary>
    public static AudioManager? Instance => Live ?? FindOrMake();

    public static bool IsMuted { get => Game.State<Shared>().IsMuted; set => Game.State<Shared>().IsMuted = value; }

    /// <summary>The sounds that were started and not yet stopped, oldest first.</summary>
    public static IReadOnlyList<AudioParams> AllActiveParams => (IReadOnlyList<AudioParams>?)Live?.active ?? [];

    static AudioManager? Live { get => Game.State<Shared>().Live; set => Game.State<Shared>().Live = value; }

    public static bool AllowedToPlayMusic() => Game.Preferences.GetInt(MusicPreference, 1) != 0;

    /// <param name="allowDuplicates">Otherwise it replaces the same clip on the same emitter.</param>
    public static void Play(AudioParams? sound, bool allowDuplicates = false, bool ignoreMute = false)
    {
        if (sound?.Clip is not null && Instance is { } manager && (ignoreMute || !IsMuted)) manager.Begin(sound, allowDuplicates);
    }

    /// <summary>Plays a bare clip, flat and at full volume.</summary>
    public static void Play(SoundClip? clip)
    {
        if (clip is not null) Play(AudioParams.Create(clip));
    }

    /// <summary>Stops a sound, unless the scene is on its way out: its sounds end with it.</summary>
    public static void Stop(AudioParams? sound)
    {
        if (Game.Scenes is { Pending: null, IsUnloading: false } && !Game.World.App.IsQuitting) Live?.End(sound);
    }

    public static void Stop(SoundSource? source) => Stop(Live?.SoundOn(source));

    /// <summary>Fades a sound, replacing a fade that is under way.</summary>
    public static void FadeClipToVolume(AudioParams? sound, float volume, float duration, bool stop = false)
    {
        if (sound?.Source is not { } source || Live is not { } manager) return;

        manager.EndFade(sound);
        var fade = manager.Run(Fade(sound, source, volume, duration, stop));
        if (fade.IsRunning) manager.fades[sound] = fade;
    }

    public static void FadeOutAndStopAllClips(float duration)
    {
        foreach (var sound in AllActiveParams.ToArray()) FadeClipToVolume(sound, 0f, duration, stop: true);
    }

    protected override void Created()
    {
        Live = this;
        IsMuted = Mute;
        pool ??= new SourcePool(Node);
    }

    public void LateUpdate(float dt)
    {
        Node.Position2D = World.Listener.Position; // This node is the emitter of sounds that have no other.
        for (var i = active.Count - 1; i >= 0; i--)
            if (!active[i].IsPlaying || HasLostItsEmitter(active[i])) End(active[i]);
    }

    protected override void Removed()
    {
        while (active.Count > 0) End(active[^1]);
        if (Live == this) Live = null;
    }

    static AudioManager? FindOrMake()
    {
        if (!Game.World.IsPlaying || Game.Scenes.IsUnloading || Game.World.App.IsQuitting) return null;

        var manager = Game.Scenes.Find<AudioManager>()
            ?? Game.World.CreateNode(nameof(AudioManager)).Add(new AudioManager { Mute = IsMuted });
        manager.Created(); // A placed manager may not have been created yet.
        return manager;
    }

    // A short sound may finish while its thing is put away; a loop would never end.
    static bool HasLostItsEmitter(AudioParams sound) =>
        sound.Emitter is { } emitter && (!emitter.Exists() || (sound.Parameters.Loop && !emitter.ActiveInTree));

    static IEnumerator<Wait> Fade(AudioParams sound, SoundSource source, float volume, float duration, bool stop)
    {
        var start = source.Volume;
        for (var elapsed = 0f; elapsed < duration && start != volume;)
        {
            yield return Wait.EndOfFrame;
            elapsed += Game.Time.Delta;
            source.Volume = Maths.Lerp(start, volume, elapsed / duration);
        }

        source.Volume = volume;
        if (stop) Stop(sound);
    }

    void Begin(AudioParams sound, bool allowDuplicates)
    {
        if (!allowDuplicates) End(AudioHelper.GetParametersForClip(sound.Clip, sound.Emitter));
        if (pool.Lend(sound) is not { } source) return;

        End(SoundOn(source));
        End(sound); // A sound plays on only one source at a time.
        sound.PlayOn(source);
        active.Add(sound);
    }

    void End(AudioParams? sound)
    {
        if (sound?.Source is not { } source) return;

        EndFade(sound);
        source.Clip = null;
        source.Follows = null;
        sound.Source = null;
        active.Remove(sound);
    }

    void EndFade(AudioParams sound)
    {
        if (fades.Remove(sound, out var fade)) fade.Stop();
    }

    AudioParams? SoundOn(SoundSource? source)
    {
        foreach (var sound in active)
            if (sound.Source == source) return sound;
        return null;
    }
}
