/*
 * Turns picks and releases from its node's touch parser into a pressed look, a sound and the
 * Tapped event. The handlers are attached only while the component is turned on. Show is public so
 * that the puzzle can move the button without a touch.
 */
namespace Quarn.Locations;

/// <summary>A button of a <see cref="MallDisplayPuzzle"/>: it sinks and sounds under a finger, and counts when let go.</summary>
public sealed class EmojiButton : Component, IChecksContent
{
    [Authored] public PlayRandomClip ButtonSound = new();

    public event Action<EmojiButton>? Tapped;

    public TouchInputParser TouchParser => field ??= Node.Need<TouchInputParser>();

    MeshAnimator Animator => field ??= Node.GetInChildren<MeshAnimator>()!;

    public void Show(bool isPressed) => Animator.Jump(isPressed ? 1 : 0);

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<TouchInputParser>() is null) complain("Button needs a TouchInputParser!");
        if (Node.GetInChildren<MeshAnimator>(includeInactive: true) is null) complain("Button needs a MeshAnimator!");
    }

    protected override void TurnedOn()
    {
        TouchParser.OnPick += OnPick;
        TouchParser.OnRelease += OnRelease;
        TouchParser.OnForceRelease += OnLetGo;
    }

    protected override void TurnedOff()
    {
        TouchParser.OnPick -= OnPick;
        TouchParser.OnRelease -= OnRelease;
        TouchParser.OnForceRelease -= OnLetGo;
    }

    void OnPick(Touch touch, bool insideTouchArea)
    {
        if (!insideTouchArea) return;

        Show(isPressed: true);
        ButtonSound.Stop();
        ButtonSound.PlayAt(Node);
    }

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        // The button rises before listeners run, so whatever a listener shows on it is not undone
        // here.
        Show(isPressed: false);
        if (insideTouchArea) Tapped?.Invoke(this);
    }

    /// <summary>
    /// A forced release, as when the puzzle locks its buttons, lifts the button without raising
    /// Tapped.
    /// </summary>
    void OnLetGo(Touch touch, bool insideTouchArea) => Show(isPressed: false);
}
