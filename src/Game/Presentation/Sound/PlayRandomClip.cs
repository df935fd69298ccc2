namespace Quarn.Presentation;

/// <summary>Plays one of a few clips from its owner. Content may write just their names: "pop plop".</summary>
public sealed class PlayRandomClip : VornComponent, IFromText<PlayRandomClip>
{
    [Authored] public bool Enabled;

    /// <summary>When there are none, the clip of <see cref="Parameters"/> is played.</summary>
    [Authored] public List<SoundClip> AudioClips = [];

    [Authored] public AudioParameters Parameters = new();
    [Authored] public SyncedAudio Sync = new();

    /// <summary>The sound that was started last.</summary>
    public AudioParams? AudioParams { get; private set; }

    public int CurrentAudioClipIndex { get; private set; } = -1;

    public bool IsPlaying => AudioParams is { IsPlaying: true };

    /// <summary>Seconds that the clip chosen last takes; 0 without one.</summary>
    public float ClipLength => Enabled ? Parameters.Clip?.Length ?? 0f : 0f;

    public static PlayRandomClip FromText(string text, ContentLibrary content) =>
        new() { Enabled = true, AudioClips = SoundNames.Read(text, content) };

    /// <summary>Does nothing while its last sound still plays.</summary>
    /// <param name="clipIndex">Below 0 chooses at random.</param>
    public void Play(int clipIndex = -1, bool allowDuplicates = false)
    {
        if (Enabled) PlayAt(Node, clipIndex, allowDuplicates);
    }

    /// <summary>Like <see cref="Play"/>, for a component that is no container and so cannot be the owner.</summary>
    public void PlayAt(Node emitter, int clipIndex = -1, bool allowDuplicates = false)
    {
        if (!Enabled || IsPlaying) return;

        AudioManager.Stop(AudioParams);
        if (AudioClips.Count > 0)
        {
            CurrentAudioClipIndex = clipIndex < 0 ? Game.Random.Range(0, AudioClips.Count) : clipIndex;
            Parameters.Clip = AudioClips[CurrentAudioClipIndex];
        }

        AudioParams = AudioParams.Create(emitter, Parameters);
        AudioManager.Play(AudioParams, allowDuplicates);
        Sync.OnAudioStart(AudioParams);
    }

    public void Stop()
    {
        if (!Enabled) return;

        Sync.OnAudioStop();
        AudioManager.Stop(AudioParams);
    }
}
