namespace Quarn.Core;

/// <summary>Two values in either order.</summary>
public readonly record struct RangeFloat([property: Authored] float Value1, [property: Authored] float Value2)
{
    public float Min => MathF.Min(Value1, Value2);

    public float Max => MathF.Max(Value1, Value2);

    /// <summary>A range that ends at 0 counts as not filled in, (-2, 0) too.</summary>
    public bool HasValues => Max is < 0f or > 0f;

    public float GetRandomValueInRange() => Game.Random.Range(Value1, Value2);
}
