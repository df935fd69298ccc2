namespace Quarn.Objects;

/// <summary>One way down: to the water's depth below the line, but never below the bottom.</summary>
sealed class Sinking
{
    const float SecondsTimesSpeed = 25f; // The faster the fall, the sooner the thing is down.
    const float SecondsPerUnit = 2.5f;

    readonly float startY, startLine, endLine, duration;
    float time;

    public Sinking(float y, float line, WaterLevels levels, float fallSpeed)
    {
        var endFoot = MathF.Max(MathF.Min(line, levels.Top) - levels.Draught, levels.Bottom);
        startY = y;
        startLine = line;
        EndY = y + endFoot - levels.Body.Min.Y;

        // Near the front there is no room to go down, so the water rises over the thing instead.
        endLine = MathF.Min(endFoot + levels.Draught, levels.Top);
        var way = MathF.Abs(startY - EndY) + MathF.Abs(endLine - startLine);
        duration = MathF.Min(SecondsTimesSpeed / fallSpeed, SecondsPerUnit * way);
    }

    /// <summary>The world y at which the thing will rest.</summary>
    public float EndY { get; }

    public (float Y, float Line, bool IsDone) Advance(float dt)
    {
        time += dt;
        if (time >= duration) return (EndY, endLine, true);

        var t = Ease.CubicOut.At(time / duration);
        return (float.Lerp(startY, EndY, t), float.Lerp(startLine, endLine, t), false);
    }
}
