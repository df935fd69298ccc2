using Quarn.Navigation;

namespace Quarn.Gifts;

/// <summary>The bubble on the play button that says that gifts are waiting. A tap on it is a tap on the button.</summary>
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
