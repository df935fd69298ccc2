namespace Quarn.Presentation;

/// <summary>Finds, plays and stops the sounds of one thing.</summary>
public static class AudioHelper
{
    /// <summary>Plays the sounds authored on a thing for an event; if it has none, the sound of its material.</summary>
    /// <param name="startFlag">The thing is only taking up its state: loops start, single sounds stay silent.</param>
    public static void PlayEventSound(
        Node emitter, SoundEvents soundEvent, AudioTypeEnum material = AudioTypeEnum.None, bool startFlag = false,
        float delay = 0f)
    {
        if (Place.IsSettling || PlayAuthored(emitter, soundEvent, startFlag, delay)) return;
        if (MaterialSounds.For(emitter, soundEvent, material) is not { } clip) return;

        var sound = AudioParams.Create(clip, emitter, delay: delay, pitch: emitter.Get<ILandsOnFeet>()?.PitchOfFeet ?? 1f);
        sound.SoundEvent = soundEvent;
        AudioManager.Play(sound);
    }

    public static void StopEventSound(Node? emitter, SoundEvents soundEvent)
    {
        var sounds = AudioManager.AllActiveParams;
        for (var i = sounds.Count - 1; i >= 0; i--)
            if (sounds[i].Emitter == emitter && sounds[i].SoundEvent == soundEvent) AudioManager.Stop(sounds[i]);
    }

    public static AudioParams? GetParametersForClip(SoundClip? clip, Node? emitter)
    {
        var sounds = AudioManager.AllActiveParams;
        for (var i = 0; i < sounds.Count && emitter is not null; i++)
            if (sounds[i].Clip == clip && sounds[i].Emitter == emitter) return sounds[i];
        return null;
    }

    public static void StopClip(SoundClip? clip, Node? emitter) => AudioManager.Stop(GetParametersForClip(clip, emitter));

    static bool PlayAuthored(Node emitter, SoundEvents soundEvent, bool startFlag, float delay)
    {
        var anyPlayed = false;
        foreach (var component in emitter.Components)
        {
            if (component is not AudioParams sound || sound.SoundEvent != soundEvent) continue;
            if (sound.Parameters.Loop ? sound.IsPlaying : startFlag) continue;

            sound.Parameters.Delay = delay;
            AudioManager.Play(sound);
            anyPlayed = true;
        }

        return anyPlayed;
    }
}
