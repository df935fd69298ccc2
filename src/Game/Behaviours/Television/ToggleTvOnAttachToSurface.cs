/*
 * Listens to the surfaces while turned on, and hands the screen a film as its input: one chosen by
 * the attached thing's tag and the device, or the screen's default film on a detach.
 */
namespace Quarn.Behaviours;

/// <summary>Changes a screen's film when something is put on one of some surfaces, and back when it is taken off.</summary>
public sealed class ToggleTvOnAttachToSurface : Component
{
    [Authored] public WorldSurface[] Surfaces = [];
    [Authored] public TvAnimation Tv = null!;
    [Authored] public Film? StandardVideoPath, StandardVideoPathLowEnd;

    /// <summary>Things with this tag show the special film.</summary>
    [Authored] public Tag? SpecialBehaviorTag;

    [Authored] public Film? SpecialBehaviorVideoPath, SpecialBehaviorVideoPathLowEnd;

    protected override void TurnedOn()
    {
        foreach (var surface in Surfaces)
        {
            surface.OnAttachPost += ToggleTvAttach;
            surface.OnDetachPost += ToggleTvDetach;
        }
    }

    protected override void TurnedOff()
    {
        foreach (var surface in Surfaces)
        {
            surface.OnAttachPost -= ToggleTvAttach;
            surface.OnDetachPost -= ToggleTvDetach;
        }
    }

    void ToggleTvAttach(ComponentContainer thing)
    {
        // Comes before ShowInput, because TvAnimation starts its switch routine only while it is
        // live.
        Tv.Node.SetActiveAndRestack(true);
        // The pair is chosen whole: a tagged thing without a special film does not fall back on
        // the standard one, and the screen's input stays as it was.
        var (usual, lowEnd) = SpecialBehaviorTag is { } tag && thing.HasTag(tag)
            ? (SpecialBehaviorVideoPath, SpecialBehaviorVideoPathLowEnd)
            : (StandardVideoPath, StandardVideoPathLowEnd);
        // During loading the film starts without turn-on sound or hum.
        if (((GameManager.IsLowEndDevice ? lowEnd : null) ?? usual) is { } film)
            Tv.ShowInput(film, !Tv.IsLoading, silently: Tv.IsLoading);
    }

    void ToggleTvDetach(ComponentContainer thing)
    {
        if (Tv.DefaultVideoFilePath is { } idle) Tv.ShowInput(idle, playSound: true);
    }
}
