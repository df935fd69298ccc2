using static Quarn.Behaviours.TappableObject;

namespace Quarn.Behaviours;

/// <summary>What a <see cref="DoStuffOnAnimationFrame"/> does at one frame, and on what conditions.</summary>
public sealed class FrameEvent
{
    public enum DirectionEnum { Forward, Reverse, Both }

    public enum TouchAreaType { Default, Alternative }

    [Authored] public int Frame;

    /// <summary>The event holds only at <see cref="Frame"/>. Otherwise it holds at every frame.</summary>
    [Authored] public bool ShouldResetOnWrongFrame;

    /// <summary>The event holds only while the animator plays.</summary>
    [Authored] public bool ShouldResetOnAnimationStop;

    /// <summary>The event is neither done nor undone while the animator plays in another direction.</summary>
    [Authored] public DirectionEnum AnimationDirection;

    /// <summary>The event holds only while this prop is in the <see cref="RequiredTappableState"/>.</summary>
    [Authored] public EffectObject? ResetIfThisTapStateWrong;

    [Authored] public StateEnum RequiredTappableState;

    /// <summary>The event holds only while the scenery on the animator's node is in the <see cref="TappableState"/>.</summary>
    [Authored] public bool UseTappableState;

    [Authored] public StateEnum TappableState;

    [Authored] public bool ResetOnStart, ShouldResetOnDisable;

    /// <summary>The frame that is shown at the start counts as seen already.</summary>
    [Authored] public bool IgnoreOnStart;

    [Authored] public PlayRandomClip PlaySound = new();

    /// <summary>On shows <see cref="ToggleObject"/> and the contents of <see cref="ToggleContainer"/>; Off hides them.</summary>
    [Authored] public StateEnum ToggleState = StateEnum.Off;

    [Authored] public Node? ToggleObject;
    [Authored] public Container? ToggleContainer;
    [Authored] public Renderer? RendererToEnable;
    [Authored] public TouchInputParser? InputParserToChangeArea;
    [Authored] public TouchAreaType ChangeToArea;

    StateEnum lastRecordedTapState;

    /// <summary>The event's effects are undone.</summary>
    public bool HasReset { get; private set; } = true;

    internal bool IsWatchedToggleRight => (WatchedState ?? RequiredTappableState) == RequiredTappableState;

    internal bool HasWatchedToggleChanged => (WatchedState ?? lastRecordedTapState) != lastRecordedTapState;

    StateEnum? WatchedState => ResetIfThisTapStateWrong?.Tappable.State;

    internal bool Follows(bool isReversed) => AnimationDirection != (isReversed ? DirectionEnum.Forward : DirectionEnum.Reverse);

    internal void NoteWatchedToggle() => lastRecordedTapState = WatchedState ?? lastRecordedTapState;

    internal void DoStuff(Node emitter, bool silently)
    {
        if (!silently || PlaySound.Parameters.Loop) PlaySound.PlayAt(emitter);
        Apply(isDone: true);
    }

    internal void RevertDoStuff()
    {
        if (PlaySound.Parameters.Loop) PlaySound.Stop();
        Apply(isDone: false);
    }

    void Apply(bool isDone)
    {
        HasReset = !isDone;
        var shows = isDone == (ToggleState == StateEnum.On);
        ToggleObject?.SetActiveAndRestack(shows);
        if (ToggleContainer is { } container && container.IsEnabled != shows) container.SetContentsActive(shows);
        RendererToEnable?.On = isDone;
        if (isDone == (ChangeToArea == TouchAreaType.Alternative)) InputParserToChangeArea?.ActivateAlternativeArea();
        else InputParserToChangeArea?.ActivateDefaultTouchArea();
    }
}
