namespace Quarn.Behaviours;

/// <summary>Switches props on when its node begins to sound, and off when it falls silent. In between, taps still work.</summary>
public sealed class SetTappableByAudio : Component, IUpdate
{
    [Authored] public EffectObject[] EffectObjectsToTap = [];

    /// <summary>Only these count; left empty, every sound of the node does.</summary>
    [Authored] public SoundClip[] Clips = [];

    bool wasSounding;

    public void Update(float dt)
    {
        if (IsSounding() == wasSounding) return;

        wasSounding = !wasSounding;
        foreach (var prop in EffectObjectsToTap)
            if (prop.Tappable.IsOn != wasSounding) prop.Tappable.SetOn(wasSounding);
    }

    bool IsSounding()
    {
        var sounds = AudioManager.AllActiveParams;
        for (var i = 0; i < sounds.Count; i++)
            if (sounds[i].Emitter == Node && (Clips is [] || Array.IndexOf(Clips, sounds[i].Clip) >= 0)) return true;
        return false;
    }
}
