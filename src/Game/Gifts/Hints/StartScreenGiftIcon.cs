using Quarn.Navigation;

namespace Quarn.Gifts;

/// <summary>The present on the play button, and the bubble that names it. A tap on either is a tap on the button.</summary>
public sealed class StartScreenGiftIcon : Component
{
    const float SecondsToGrow = 0.35f;

    protected override void Created() => Node.Need<TouchInputParser>().OnRelease += OnTapped;

    protected override void Start()
    {
        var authored = Node.LocalScale;
        Node.LocalScaleXY = Vector2.Zero;
        Node.TweenScale(authored, SecondsToGrow).With(Ease.BackOut);
    }

    void OnTapped(Touch touch, bool insideTouchArea)
    {
        if (touch.Phase != TouchPhase.Cancelled) Node.GetInParents<PlayButton>()?.TryPress();
    }
}
