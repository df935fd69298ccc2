/*
 * Animates a view through its own getters and setters, so that a move also places the node at once
 * and a resize keeps the anchor point where it is.
 */
namespace Quarn.Ui;

/// <summary>Tweens of a view's UI position and size.</summary>
public static class VornUITweeningExtensions
{
    extension(VornView view)
    {
        public Tween DOMove(Vector2 to, float seconds) =>
            view.Tween("place", view.GetUIPosition, view.SetUIPosition, to, seconds, Vector2.Lerp);

        // Only x is written and y is read afresh, so this can run beside DOMoveY.
        public Tween DOMoveX(float to, float seconds) =>
            view.Tween("x", () => view.GetUIPosition().X, view.SetUIPositionX, to, seconds);

        public Tween DOMoveY(float to, float seconds) =>
            view.Tween("y", () => view.GetUIPosition().Y, view.SetUIPositionY, to, seconds);

        public Tween DOResize(Vector2 to, float seconds) =>
            view.Tween("size", () => view.Size, size => view.Size = size, to, seconds, Vector2.Lerp);

        // The height is taken from the view at each step, which lets DOResizeY run meanwhile.
        public Tween DOResizeX(float to, float seconds) =>
            view.Tween("width", () => view.Size.X, width => view.Size = view.Size with { X = width }, to, seconds);

        public Tween DOResizeY(float to, float seconds) =>
            view.Tween("height", () => view.Size.Y, height => view.Size = view.Size with { Y = height }, to, seconds);
    }
}
