namespace Quarn.Presentation;

/// <summary>A loop that grows louder and higher the harder something works: a motor, a tap, a wind.</summary>
public sealed class LoopingAudioIntensityContainer
{
    [Authored] public Node? Emitter;
    [Authored] public AudioParameters Source = new();
    [Authored] public Curve IntensityToVolumeEvaluator = Curve.Line(0f, 0f, 1f, 1f);
    [Authored] public Curve IntensityToPitchEvaluator = Curve.Constant(1f);

    public AudioParams? Audio { get; private set; }

    public void SetIntensity(float intensity)
    {
        Audio ??= AudioParams.Create(Emitter, Source);
        var sound = Audio.Parameters;
        sound.Volume = IntensityToVolumeEvaluator.Evaluate(intensity);
        sound.Pitch = IntensityToPitchEvaluator.Evaluate(intensity);
        if (Audio.Source is { } playing) (playing.Volume, playing.Pitch) = (sound.Volume, sound.Pitch);
        else AudioManager.Play(Audio);
    }
}
