/*
 * Blends, steps, wraps and smooths numbers, vectors and angles in degrees. Blends go through
 * Clamp01, and the angle functions rest on DeltaAngle, which wraps through Repeat. Nothing is
 * remembered between calls, so a caller of SmoothDamp must keep the speed and pass it in again
 * each step.
 */
namespace Quarn.Engine;

/// <summary>Small functions that everyone needs. Blends clamp to 0..1; use <c>float.Lerp</c> for one that does not.</summary>
public static class Maths
{
    const float NearlyNothing = 1e-6f;
    const float NearlyNoAngle = 0.1f;

    public static float Clamp01(float value) => Math.Clamp(value, 0f, 1f);

    public static float Lerp(float from, float to, float t) => from + (to - from) * Clamp01(t);

    public static Vector2 Lerp(Vector2 from, Vector2 to, float t) => Vector2.Lerp(from, to, Clamp01(t));

    public static Vector3 Lerp(Vector3 from, Vector3 to, float t) => Vector3.Lerp(from, to, Clamp01(t));

    /// <summary>
    /// Equal ends would divide by zero, so they give 0. The ends may be in falling order: from 10
    /// to 0, the value 2.5 gives 0.75.
    /// </summary>
    public static float InverseLerp(float from, float to, float value) => from == to ? 0f : Clamp01((value - from) / (to - from));

    public static float SmoothStep(float from, float to, float t)
    {
        t = Clamp01(t);
        return Lerp(from, to, t * t * (3f - 2f * t));
    }

    /// <summary>
    /// Lands exactly on the target once it is within reach, so repeated steps do not jitter around
    /// it.
    /// </summary>
    public static float MoveTowards(float from, float to, float reach) =>
        MathF.Abs(to - from) <= reach ? to : from + MathF.CopySign(1f, to - from) * reach;

    public static Vector2 MoveTowards(Vector2 from, Vector2 to, float reach) =>
        Vector2.Distance(from, to) <= reach ? to : from + (to - from).Normalized * reach;

    /// <summary>
    /// The tolerance is absolute up to 1 and grows with the larger value beyond: near 1000 it is
    /// about 0.001.
    /// </summary>
    public static bool Nearly(float a, float b) =>
        MathF.Abs(a - b) <= NearlyNothing * MathF.Max(1f, MathF.Max(MathF.Abs(a), MathF.Abs(b)));

    /// <summary>Wraps the value into the range from 0 (inclusive) to the length (exclusive).</summary>
    public static float Repeat(float value, float length)
    {
        var rest = value - MathF.Floor(value / length) * length;
        // Rounding can leave the rest just outside the range, and a length of 0 makes it NaN; both
        // end as 0.
        return rest >= 0f && rest < length ? rest : 0f;
    }

    /// <summary>
    /// With length 2, the value 3 has turned back and gives 1.
    /// </summary>
    public static float PingPong(float value, float length) => length - MathF.Abs(Repeat(value, 2f * length) - length);

    public static float WrapAngle(float degrees) => degrees is >= 0f and < 360f ? degrees : Repeat(degrees, 360f);

    /// <summary>The turn from one angle to another the shorter way round, -180 to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        // From 350 to 10 the difference of -340 wraps to 20. An exact half turn gives 180, not
        // -180.
        var turn = WrapAngle(to - from);
        return turn > 180f ? turn - 360f : turn;
    }

    /// <summary>
    /// The result is not wrapped: from 350 to 10 it ends at 370.
    /// </summary>
    public static float LerpAngle(float from, float to, float t) => from + DeltaAngle(from, to) * Clamp01(t);

    public static bool NearlySameAngle(float a, float b) => MathF.Abs(DeltaAngle(a, b)) < NearlyNoAngle;

    /// <summary>Follows a target like a critically damped spring, and never swings past it.</summary>
    public static float SmoothDamp(float current, float target, ref float speed, float smoothTime, float dt)
    {
        // The lower limit keeps a smooth time of 0 from dividing by zero.
        var stiffness = 2f / MathF.Max(smoothTime, 0.0001f);
        var decay = MathF.Exp(-stiffness * dt);
        var gap = current - target;
        var push = (speed + stiffness * gap) * dt;
        // Solves the spring's motion exactly for the whole step instead of adding up small pushes,
        // so a long step stays stable.
        var nextGap = (gap + push) * decay;
        // A change of sign means the target was passed, so the value stops there with no speed
        // left.
        var hasCrossed = gap * nextGap < 0f;
        speed = hasCrossed ? 0f : (speed - stiffness * push) * decay;
        return hasCrossed ? target : target + nextGap;
    }

    public static float SmoothDampAngle(float current, float target, ref float speed, float smoothTime, float dt) =>
        SmoothDamp(current, current + DeltaAngle(current, target), ref speed, smoothTime, dt);

    /// <summary>Smooth hills between 0 and 1, about one unit wide, the same in every run.</summary>
    public static float Noise(float x, float y)
    {
        // Floor, unlike a bare cast, puts -0.5 in cell -1, so cells keep their width across zero.
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        // Blends along x on both rows, then along y. Neighbouring cells share their corner
        // heights, so no seams show.
        return SmoothStep(
            SmoothStep(Height(column, row), Height(column + 1, row), x - column),
            SmoothStep(Height(column, row + 1), Height(column + 1, row + 1), x - column),
            y - row);

        static float Height(int column, int row)
        {
            var bits = (uint)column * 0x9E3779B1u + (uint)row * 0x85EBCA77u + 0x27D4EB2Fu;
            bits = (bits ^ (bits >> 15)) * 0x2C1B3C6Du;
            bits = (bits ^ (bits >> 12)) * 0x297A2D39u;
            // Keeps the top 24 bits, which a float holds exactly, so the height stays below 1.
            return (bits >> 8) / (float)(1 << 24);
        }
    }
}
