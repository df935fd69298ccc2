namespace Quarn.Places;

/// <summary>From this x on, drags are divided by the value.</summary>
public readonly record struct DragThreshold([property: Authored] float Position, [property: Authored] float Value);

/// <summary>
/// Makes drags slower beyond thresholds. Each sets in over one unit, and wears off over one unit on the way back.
/// </summary>
sealed class SlowDrag
{
    DragThreshold? reached;

    /// <returns>The divisor for drags at x; 0 where no threshold applies.</returns>
    public float DivisorAt(float x, List<DragThreshold> thresholds)
    {
        DragThreshold? passed = null;
        foreach (var threshold in thresholds)
            if (threshold.Position <= x && threshold.Position >= (passed?.Position ?? float.MinValue)) passed = threshold;

        if (passed is { } ahead)
        {
            var divisor = Maths.Lerp(reached?.Value ?? 1f, ahead.Value, x - ahead.Position);
            if (x - ahead.Position >= 1f) reached ??= ahead;
            return divisor;
        }

        if (reached is not { } behind) return 0f;

        if (behind.Position - x >= 1f) reached = null;
        return Maths.Lerp(behind.Value, 1f, behind.Position - x);
    }
}
