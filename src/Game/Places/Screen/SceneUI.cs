namespace Quarn.Places;

/// <summary>Slides the buttons that lie directly on its canvas out of the picture, and back in.</summary>
public sealed class SceneUI : Component
{
    const float SecondsToShow = 0.5f;
    const float SecondsToHide = 0.3f;

    readonly List<(VornButton Button, float X)> buttons = [];

    [Operation]
    public void ShowButtons() => ShowButtons(skipAnimations: false);

    public void ShowButtons(bool skipAnimations)
    {
        foreach (var (button, x) in buttons)
        {
            button.WantsTouches = true;
            var slide = button.DOMoveX(x, SecondsToShow).With(Ease.BackOut);
            if (skipAnimations) slide.Finish();
        }
    }

    /// <summary>Slides each button out by the side that it is anchored to.</summary>
    [Operation]
    public void HideButtons()
    {
        foreach (var (button, x) in buttons)
        {
            var beyondTheEdge = button.Anchor.Normalized.X < 0.5f ? -button.Size.X : button.Size.X;
            button.WantsTouches = false;
            button.DOMoveX(x + 2f * beyondTheEdge, SecondsToHide);
        }
    }

    protected override void Start()
    {
        foreach (var child in Node.Children)
            if (child.Get<VornButton>() is { } button) buttons.Add((button, button.GetUIPosition().X));
    }
}
