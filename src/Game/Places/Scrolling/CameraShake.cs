/*
 * Works out where the camera stands during a shake from the time alone; ScrollingBackground asks
 * for the place anew in each step.
 */
namespace Quarn.Places;

public enum ShakeType { CubicDecrease, Pulse }

/// <summary>A shake of the camera around one position, in a new direction at every interval.</summary>
readonly record struct CameraShake(
    ShakeType Type, Vector2 Middle, Vector2 Magnitude, float StartTime, float StopTime, float Interval)
{
    const float NoiseStride = 0.78f;

    public float StrengthAt(float now)
    {
        var progress = Maths.InverseLerp(StartTime, StopTime, now);
        return Type == ShakeType.Pulse ? float.SinPi(progress) : MathF.Pow(1f - progress, 3f);
    }

    public Vector2 PlaceAt(float now)
    {
        var jolts = Interval > 0f ? now / Interval : 0f;
        // The floor keeps one direction per interval. The sine starts each jolt at Middle, and an
        // Interval of 0 stays there.
        var direction = Vector2.UnitX.Turned(360f * Maths.Noise(MathF.Floor(jolts) * NoiseStride, 0f));
        return Middle + direction * Magnitude * StrengthAt(now) * float.SinPi(jolts % 1f);
    }
}
