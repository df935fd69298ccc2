namespace Quarn.Core;

/// <summary>Two values in either order.</summary>
public readonly record struct RangeFloat([property: Authored] float Value1, [property: Authored] float Value2)
{
    public float Min => MathF.Min(Value1, Value2);

    public float Max => MathF.Max(Value1, Value2);

    /// <summary>False when <see cref="Max"/> is 0, which counts as not filled in, even for (-2, 0).</summary>
    public bool HasValues => Max is < 0f or > 0f;

    public float GetRandomValueInRange() => Game.Random.Range(Value1, Value2);
}
