/*
 * Starts a part at InactivePosition, then moves it through Toggle when something is attached to
 * TriggerSurface or the last thing is taken off.
 */
namespace Quarn.Behaviours;

/// <summary>Slides a part to another position while anything lies on a surface: the pan of a pair of scales.</summary>
public sealed class SlideAnimator : Component, IChecksContent
{
    const float Seconds = 0.3f;

    /// <summary>By default its own node.</summary>
    [Authored] public Node? SlidingObject;

    [Authored] public Vector2 ActivePosition, InactivePosition;
    [Authored] public WorldSurface TriggerSurface = null!;

    [Reported] public bool IsActive { get; private set; }

    Node Sliding => SlidingObject ?? Node;

    public void Toggle(bool active, bool silently = false)
    {
        IsActive = active;
        var position = active ? ActivePosition : InactivePosition;
        // Ends a slide that is still under way, which would otherwise go on pulling the part
        // towards the earlier position.
        Sliding.StopTweens();
        if (silently) Sliding.LocalXY = position;
        else Sliding.TweenLocalPosition(position, Seconds);
    }

    public void CheckContent(Action<string> complain)
    {
        if (TriggerSurface is null) complain("A SlideAnimator needs a TriggerSurface.");
    }

    protected override void Created() => Toggle(false, silently: true);

    protected override void TurnedOn()
    {
        TriggerSurface.OnAttachPost += ToggleOn;
        TriggerSurface.OnDetachPost += ToggleOff;
    }

    protected override void TurnedOff()
    {
        TriggerSurface.OnAttachPost -= ToggleOn;
        TriggerSurface.OnDetachPost -= ToggleOff;
    }

    /// <summary>
    /// A thing that is settling puts the part in place at once, without a slide.
    /// </summary>
    void ToggleOn(ComponentContainer thing) => Toggle(true, silently: thing.IsSettling);

    void ToggleOff(ComponentContainer thing)
    {
        // Relies on the detached thing having left the list: of two things, the first to go leaves
        // a count of 1 and the part stays, the second leaves 0.
        if (TriggerSurface.AttachedThings.Count == 0) Toggle(false);
    }
}
