namespace Quarn.Engine;

/// <summary>How a motion sets off and arrives. The default is <see cref="QuadOut"/>.</summary>
public enum Ease
{
    QuadOut, QuadIn, QuadInOut,
    CubicOut, CubicIn, CubicInOut,
    SineOut, SineIn, SineInOut,
    ExpoOut, ExpoIn, ExpoInOut,
    BackOut, BackIn, BackInOut,
    ElasticOut, ElasticIn, ElasticInOut,
    QuintOut, QuintIn, QuintInOut,
    CircOut, CircIn, CircInOut,
    Linear,
}

public static class Easing
{
    public const float UsualOvershoot = 1.70158f;

    /// <summary>
    /// How far the motion has come at a share of its time, which is clamped. Back and elastic eases go beyond 0..1.
    /// </summary>
    public static float At(this Ease ease, float t, float overshoot = UsualOvershoot)
    {
        if (t is <= 0f or >= 1f || ease == Ease.Linear) return Maths.Clamp01(t);

        // The enum lists each family as Out, In, InOut. Out and InOut are derived from In.
        var way = (int)ease % 3;
        var family = ease - way + 1;
        return way switch
        {
            0 => 1f - In(family, 1f - t, overshoot),
            1 => In(family, t, overshoot),
            _ => t < 0.5f ? In(family, 2f * t, overshoot) / 2f : 1f - In(family, 2f - 2f * t, overshoot) / 2f,
        };
    }

    static float In(Ease family, float t, float overshoot) => family switch
    {
        Ease.QuadIn => t * t,
        Ease.CubicIn => t * t * t,
        Ease.QuintIn => t * t * t * t * t,
        Ease.CircIn => 1f - MathF.Sqrt(1f - t * t),
        Ease.SineIn => 1f - float.CosPi(t / 2f),
        Ease.ExpoIn => MathF.Pow(2f, 10f * (t - 1f)),
        Ease.BackIn => t * t * ((overshoot + 1f) * t - overshoot),
        _ => MathF.Pow(2f, 10f * (t - 1f)) * float.CosPi((1f - t) * 20f / 3f),
    };
}
