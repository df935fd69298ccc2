namespace Quarn.Ui;

/// <summary>Makes its <see cref="AnchoredRect"/>, which fills a canvas, keep clear of the screen's notches and bars.</summary>
public sealed class ScaleRectTransformToSafeArea : Component
{
    // Before any Start, where screens note the places of their buttons.
    protected override void TurnedOn()
    {
        var (screen, rect) = (World.Screen, Node.Need<AnchoredRect>());
        var unitsPerPixel = (Node.GetInParents<Canvas>()?.Size ?? screen.Size) / screen.Size;
        rect.Size = (screen.SafeArea.Size - screen.Size) * unitsPerPixel;
        rect.AnchoredPosition = (screen.SafeArea.Center - screen.Size / 2f) * unitsPerPixel;
    }
}
