namespace Quarn.Places;

/// <summary>Slides the screen buttons of a place out of the picture, and back in. It belongs on their canvas.</summary>
public sealed class SceneUI : Component
{
    const float SecondsToShow = 0.5f;
    const float SecondsToHide = 0.3f;

    readonly List<(PointerTarget Button, Vector2 Place)> buttons = [];

    [Operation]
    public void ShowButtons() => ShowButtons(skipAnimations: false);

    public void ShowButtons(bool skipAnimations)
    {
        foreach (var (button, place) in buttons)
        {
            button.IsInteractable = true;
            var slide = button.Node.TweenLocalPosition(place, SecondsToShow).With(Ease.BackOut);
            if (skipAnimations) slide.Finish();
        }
    }

    /// <summary>Slides each button out by the side that it is anchored to.</summary>
    [Operation]
    public void HideButtons()
    {
        foreach (var (button, place) in buttons)
        {
            var rect = button.Node.Need<AnchoredRect>();
            var beyondTheEdge = rect.Anchor.X < 0.5f ? -rect.Size.X : rect.Size.X;
            button.IsInteractable = false;
            button.Node.TweenLocalPosition(place with { X = place.X + 2f * beyondTheEdge }, SecondsToHide);
        }
    }

    protected override void Start()
    {
        foreach (var button in Node.GetAllInChildren<PointerTarget>()) buttons.Add((button, button.Node.LocalXY));
    }
}
