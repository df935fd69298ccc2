/*
 * Turns the map's speed into wind loudness and ticks as the map settles. Swoosh must go on being
 * called at rest, because the wind fades only through those calls.
 */
namespace Quarn.Navigation;

/// <summary>The wind of a turning globe, and the tick with which it comes to rest.</summary>
public sealed class ScrollSounds
{
    [Authored] public SoundClip? SnapTick;
    [Authored] public List<LoopingAudioIntensityContainer> SwooshLoops = [];

    const float SpeedOfFullSwoosh = 150f;
    const float SwellRate = 8f;
    const float EbbRate = 4f;
    const float WayOfLoudestTick = 0.4f * GlobeDistrict.Width;

    float intensity;

    internal void Swoosh(float speed, float dt)
    {
        var wanted = Maths.Clamp01(MathF.Abs(speed) / SpeedOfFullSwoosh);
        intensity = Maths.Lerp(intensity, wanted, dt * (wanted > intensity ? SwellRate : EbbRate));
        foreach (var loop in SwooshLoops) loop.SetIntensity(intensity);
    }

    internal void TickAfterFlick() => AudioManager.Play(AudioParams.Create(SnapTick, delay: 0.2f));

    /// <summary>
    /// The nearer the map already is, the fainter the tick: 0.2 of a district's width gives volume
    /// 0.5, 0.4 or more gives 1.
    /// </summary>
    internal void TickAfterGlide(float wayLeft) => AudioManager.Play(
        AudioParams.Create(SnapTick, volume: Maths.Clamp01(MathF.Abs(wayLeft) / WayOfLoudestTick), delay: 0.4f));
}
