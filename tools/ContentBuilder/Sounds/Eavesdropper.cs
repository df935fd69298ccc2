using Quarn.Presentation;

namespace Quarn.ContentBuilder;

/// <summary>Takes the mix of a place as a loudspeaker would, and notes how loud each sound in it gets.</summary>
sealed class Eavesdropper(string place) : Component, ILateUpdate
{
    readonly Dictionary<SoundClip, float> volumes = [];
    readonly List<float> mix = [];
    readonly float[] step = new float[2 * Mixer.SampleRate / Clock.StepsPerSecond];

    /// <summary>The sounds so far, with the highest volume of each in either ear.</summary>
    public IReadOnlyDictionary<SoundClip, float> Volumes => volumes;

    public float Loudness => Ear.OfMix([.. mix]);

    public void LateUpdate(float dt)
    {
        World.Listener.Mixer.Mix(step);
        if (Game.Scenes.Active.Title != place) return;

        mix.AddRange(step);
        foreach (var sound in AudioManager.AllActiveParams)
        {
            if (sound is not { Clip: { } clip, Source.VolumeInEars: var (left, right) }) continue;
            volumes[clip] = MathF.Max(volumes.GetValueOrDefault(clip), MathF.Max(left, right));
        }
    }

    protected override void TurnedOn() => World.Listener.Mixer.IsHeard = true;

    protected override void TurnedOff() => World.Listener.Mixer.IsHeard = false;
}
