namespace Quarn.Engine;

/// <summary>A short movement: curves that set values of nodes over time, and calls on the way.</summary>
public sealed class AnimationClip
{
    [Authored] public ClipTrack[] Tracks { get; set; } = [];

    [Authored] public ClipCall[] Calls { get; set; } = [];

    [Authored] public bool Loops { get; set; }

    /// <summary>Seconds to the clip's last key or call.</summary>
    public float Length
    {
        get
        {
            var length = 0f;
            foreach (var track in Tracks) length = MathF.Max(length, track.Curve.Duration);
            foreach (var call in Calls) length = MathF.Max(length, call.Time);
            return length;
        }
    }
}

/// <summary>Content writes [time, "path:Kind.Operation"], with a number after it if the operation takes one.</summary>
public readonly record struct ClipCall(
    [property: Authored] float Time,
    [property: Authored] Binding Operation,
    [property: Authored] float Number = 0f);
