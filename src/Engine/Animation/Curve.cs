namespace Quarn.Engine;

/// <summary>A point of a curve. Content writes [time, value] or [time, value, slope before, slope after].</summary>
/// <param name="In">None leaves it to the curve, which then runs smoothly through the key and is level at peaks and ends.</param>
public readonly record struct CurveKey(
    [property: Authored] float Time,
    [property: Authored] float Value,
    [property: Authored] float? In = null,
    [property: Authored] float? Out = null);

/// <summary>A value over time. Content writes its keys, [[0, 0], [0.7, 1.2], [1, 1]], or the name of an ease.</summary>
public sealed class Curve : Asset, IFromText<Curve>
{
    const int KeysForAnEase = 32;

    [Authored] readonly CurveKey[] keys = [];

    public Curve(params CurveKey[] keys) => this.keys = keys;

    Curve() { }

    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>The last key's time.</summary>
    public float Duration => keys is [.., var last] ? last.Time : 0f;

    public static Curve Constant(float value) => new(new CurveKey(0f, value));

    public static Curve Line(float fromTime, float from, float toTime, float to)
    {
        var slope = (to - from) / (toTime - fromTime);
        return new(new CurveKey(fromTime, from, slope, slope), new CurveKey(toTime, to, slope, slope));
    }

    /// <summary>From 0 to 1 within one second.</summary>
    public static Curve Of(Ease ease)
    {
        if (ease == Ease.Linear) return Line(0f, 0f, 1f, 1f);

        var times = Enumerable.Range(0, KeysForAnEase + 1).Select(i => (float)i / KeysForAnEase);
        return new([.. times.Select(time => new CurveKey(time, ease.At(time)))]);
    }

    public static Curve FromText(string text, ContentLibrary content) =>
        float.TryParse(text, out var value) ? Constant(value)
        : Enum.TryParse<Ease>(text, out var ease) ? Of(ease)
        : throw new ContentException(
            $"\"{text}\" is neither a curve nor an ease.{Spelling.Suggest(text, Enum.GetNames<Ease>())}");

    /// <summary>Before the first key and after the last it keeps their values; without keys it is 0.</summary>
    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 0f;
        if (time >= keys[^1].Time) return keys[^1].Value;
        if (time <= keys[0].Time) return keys[0].Value;

        var next = 1;
        while (keys[next].Time < time) next++;
        var (from, to) = (keys[next - 1], keys[next]);
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var rise = to.Value - from.Value;
        var leaving = (from.Out ?? from.In ?? SmoothSlope(next - 1)) * span;
        var arriving = (to.In ?? SmoothSlope(next)) * span;
        return from.Value + t * (leaving + t * (3f * rise - 2f * leaving - arriving + t * (leaving + arriving - 2f * rise)));
    }

    float SmoothSlope(int index)
    {
        if (index == 0 || index == keys.Length - 1) return 0f;

        var (before, key, after) = (keys[index - 1], keys[index], keys[index + 1]);
        var isPeak = (key.Value - before.Value) * (after.Value - key.Value) <= 0f;
        return isPeak ? 0f : (after.Value - before.Value) / (after.Time - before.Time);
    }
}
