/*
 * Gives the toggle an animation of its own and, while turned on, swaps that animation's frame list
 * ahead of each switch: all frames for on, the shortened list for off. Created must run first,
 * since both handlers write to the animation made there.
 */
namespace Quarn.Behaviours;

/// <summary>Leaves the last frames of a scene object's toggle animation out when it turns off, such as a flourish.</summary>
public sealed class SkipToggleAnimationFramesOnTurnOff : Component, IChecksContent
{
    [Authored] public int NumberOfFramesToSkip;

    MeshAnimationAsset own = null!;
    List<Drawing?> allFrames = [], shortened = [];

    TappableObject Toggle => field ??= Node.Need<SceneObject>().Tappable;

    public void CheckContent(Action<string> complain)
    {
        // A missing SceneObject or animation counts as 0 frames, so it draws the complaint even
        // when nothing is to be skipped.
        var frames = Node.Get<SceneObject>()?.Tappable.ToggleAnimation?.Frames.Count ?? 0;
        if (NumberOfFramesToSkip < 0 || NumberOfFramesToSkip >= frames)
            complain("It needs a SceneObject whose ToggleAnimation has more frames than NumberOfFramesToSkip.");
    }

    protected override void Created()
    {
        // A copy, because other things may share the animation.
        var shared = Toggle.ToggleAnimation!;
        allFrames = shared.Frames;
        // With 10 frames and 3 to skip, this keeps frames 0 to 6.
        shortened = allFrames[..^NumberOfFramesToSkip];
        // Turns seconds per frame back into a rate, 0.04 into 25; an interval of 0 gives 0 instead
        // of a division by zero.
        own = new() { Frames = allFrames, FPS = shared.Interval > 0f ? 1f / shared.Interval : 0f };
        Toggle.ToggleAnimation = own;
    }

    protected override void TurnedOn()
    {
        Toggle.PreTurnedOn += UseAllFrames;
        Toggle.PreTurnedOff += UseShortened;
    }

    protected override void TurnedOff()
    {
        Toggle.PreTurnedOn -= UseAllFrames;
        Toggle.PreTurnedOff -= UseShortened;
    }

    void UseAllFrames(bool silently, bool remotely) => own.Frames = allFrames;

    void UseShortened(bool silently, bool remotely) => own.Frames = shortened;
}
