namespace Quarn.Presentation;

/// <summary>A loop that its owner starts and stops. Content may write just the sound's name.</summary>
public sealed class PlaySoundLoop : VornComponent, IFromText<PlaySoundLoop>
{
    [Authored] public bool Enabled;

    /// <summary>Music is always turned off by it.</summary>
    [Authored] public bool CanBeTurnedOffByMusicSetting;

    [Authored] public SoundClip? AudioClip;

    /// <summary>If there are any, one of them is chosen once and used instead of <see cref="AudioClip"/>.</summary>
    [Authored] public List<SoundClip> AudioClips = [];

    /// <summary>The node that the loop is heard from; by default the owner's.</summary>
    [Authored] public Node? FollowOverride;

    /// <summary>By default it lies under the place's tune, and is not heard from a screen away.</summary>
    [Authored] public AudioParameters Parameters = new() { Force2D = false, Volume = 0.45f, MaxDistance = 20f };

    [Authored] public SyncedAudio Sync = new();

    /// <summary>The running loop, or the last one.</summary>
    public AudioParams? AudioParams { get; private set; }

    /// <summary>
    /// True from <see cref="Play"/> until <see cref="Stop"/>, even if another sound has taken the loop's source.
    /// </summary>
    public bool IsPlaying { get; private set; }

    public static PlaySoundLoop FromText(string text, ContentLibrary content) =>
        new() { Enabled = true, AudioClips = SoundNames.Read(text, content) };

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (!Enabled) return;

        Parameters.Clip = AudioClips.Count > 0 ? Game.Random.Pick(AudioClips) : AudioClip ?? Parameters.Clip;
        Parameters.Loop = true;
        Parameters.Clip?.Preload();
    }

    /// <param name="delay">A delay other than 0 is kept for later plays.</param>
    public void Play(float delay = 0f)
    {
        var isMusic = CanBeTurnedOffByMusicSetting || Parameters.Clip is { Beats: > 0 };
        if (!Enabled || (isMusic && !AudioManager.AllowedToPlayMusic())) return;

        if (delay != 0f) Parameters.Delay = delay;
        AudioParams = AudioParams.Create(FollowOverride ?? Node, Parameters);
        AudioManager.Play(AudioParams);
        Sync.OnAudioStart(AudioParams);
        IsPlaying = true;
    }

    public void Stop()
    {
        if (!Enabled) return;

        Sync.OnAudioStop();
        AudioManager.Stop(AudioParams);
        IsPlaying = false;
    }
}
