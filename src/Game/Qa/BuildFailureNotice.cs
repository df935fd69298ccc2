/*
 * Shows a failed build's message as text on a coloured banner, on a canvas of its own above the
 * scene. Each call removes the canvas kept from the last one, so notices never pile up. The text
 * is laid out first, because the banner takes its height from it.
 */
namespace Quarn.Qa;

/// <summary>Tells an author, across the top of the window, why the changed content could not be shown.</summary>
public static class BuildFailureNotice
{
    const int MostLines = 9;
    const int OverAllOtherCanvases = 1000;
    const float LetterSize = 0.28f;
    const float Margin = 0.3f;

    static readonly Color Paper = Color.Parse("#A3283F"), Ink = Color.Parse("#FFF1D8");

    /// <summary>It stays until the next try, or until the scene is left.</summary>
    public static void Show(string mistakes)
    {
        var shown = Game.State<Shown>();
        shown.Canvas.OrNull()?.Node.Destroy();
        shown.Canvas = Game.World.CreateNode(nameof(BuildFailureNotice)).Add(new Canvas { Order = OverAllOtherCanvases });

        var root = shown.Canvas.Node;
        var corner = shown.Canvas.Size / 2f;
        var style = new TextStyle { Anchor = TextAnchor.UpperLeft, Alignment = TextAlignment.Left, CharacterSize = LetterSize };
        // Cut twice: long messages are shortened before wrapping, and wrapping can then push the
        // count past nine again. The heading uses up one of the nine lines.
        var message = TextCuts.FirstLines($"The content was not built. Mend this, and press F5:\n{mistakes.Trim()}", MostLines);
        var lines = TextCuts.FirstLines(TextCuts.Wrap(message, style, 2f * (corner.X - Margin) / LetterSize), MostLines);
        var text = root.CreateChild("Text").Add(new TextRenderer { Text = lines, Style = style, Color = Ink });
        // The canvas has its origin in the middle, so the upper left corner is (-corner.X,
        // corner.Y). The lower Z keeps the letters in front of the banner.
        text.Node.LocalPosition = new(Margin - corner.X, corner.Y - Margin, -1f);

        var banner = new Rect(new(-corner.X, corner.Y - text.Bounds.Size.Y - 2f * Margin), corner);
        root.CreateChild("Banner").Add(new MeshRenderer { Mesh = Mesh.Quad(banner, Material.Opaque), Color = Paper });
    }

    sealed class Shown
    {
        public Canvas? Canvas;
    }
}
