namespace Quarn.Presentation;

/// <summary>
/// Drawings shown one after another. Content writes "Playset/door" for all frames of a drawing at the usual rate,
/// { Of: "Playset/door", FPS: 12 }, { Frames: ["Playset/door.2", "Playset/door.0"], Duration: 1 }, or the name of settings.
/// </summary>
public sealed class MeshAnimationAsset : Asset, IFromText<MeshAnimationAsset>
{
    const float UsualFramesPerSecond = 8f;

    [Authored] public List<Drawing?> Frames = [];

    float? framesPerSecond;
    float duration;

    /// <summary>Sets <see cref="Frames"/> to all frames of one drawing.</summary>
    [Authored]
    public FramesOfDrawing? Of
    {
        get;
        set
        {
            field = value;
            Frames = value is null ? Frames : [.. value.Frames];
        }
    }

    /// <summary>Frames a second. With 0 or less the duration sets the pace.</summary>
    [Authored]
    public float FPS
    {
        get => framesPerSecond ?? (duration > 0f ? 0f : UsualFramesPerSecond);
        set => framesPerSecond = value;
    }

    [Authored]
    public float Duration
    {
        get => duration == 0f && FPS > 0f ? Frames.Count / FPS : duration;
        set => duration = value;
    }

    /// <summary>Seconds for one frame; 0 for an animation without a pace, which stands still.</summary>
    public float Interval => FPS > 0f ? 1f / FPS : duration / Math.Max(1, Frames.Count);

    public static MeshAnimationAsset FromText(string text, ContentLibrary content) =>
        content.FindSettings<MeshAnimationAsset>(text) ?? new() { Of = FramesOfDrawing.FromText(text, content) };
}

/// <summary>All frames of one drawing, which content names like "Playset/door".</summary>
public sealed record FramesOfDrawing(IReadOnlyList<Drawing> Frames) : IFromText<FramesOfDrawing>
{
    public static FramesOfDrawing FromText(string text, ContentLibrary content) =>
        SVGMeshResource.Of(content).FramesOf(text) is [_, ..] frames
            ? new(frames)
            : throw new ContentException($"\"{text}\" is neither among the drawings nor an animation's settings.");
}
