namespace Quarn.Locations;

/// <summary>The sounds of a <see cref="MachinePuzzle"/>: a start, a hum, a layer for further buttons, a stop.</summary>
public sealed class MachineSounds : VornComponent
{
    /// <summary>The hum of one button, then the layer that goes over it for two, three and so on.</summary>
    [Authored] public SoundClip[] WhileOnClips = [];

    [Authored] public PlayRandomClip OnStartAudio = new(), OnStopAudio = new();

    /// <summary>They get their clips from <see cref="WhileOnClips"/>.</summary>
    [Authored] public PlayRandomClip WhileOnAudio = new(), ExtraWhileOnAudio = new();

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        foreach (var clip in WhileOnClips) clip.Preload();
    }

    /// <summary>The number of buttons that are on has changed by one.</summary>
    /// <param name="silently">Leaves out the start, but the machine hums all the same.</param>
    public void Follow(int before, int now, bool silently)
    {
        if (now == 1 && before > 1) return;

        OnStartAudio.Stop();
        OnStopAudio.Stop();
        ExtraWhileOnAudio.Stop();
        if (now == 0)
        {
            WhileOnAudio.Stop();
            OnStopAudio.Play();
        }
        else if (now == 1)
        {
            if (!silently) OnStartAudio.Play();
            WhileOnAudio.Parameters.Delay = OnStartAudio.ClipLength;
            Play(WhileOnAudio, now);
        }
        else
        {
            Play(ExtraWhileOnAudio, now);
        }
    }

    void Play(PlayRandomClip layer, int buttons)
    {
        if (buttons <= WhileOnClips.Length) layer.Parameters.Clip = WhileOnClips[buttons - 1];
        layer.Play();
    }
}
