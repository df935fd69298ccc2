using System.Text.RegularExpressions;

namespace Quarn.Qa;

/// <summary>Tells an author, across the top of the window, why the changed content could not be shown.</summary>
public static partial class BuildFailureNotice
{
    const int MostLines = 8;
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

        var (root, corner) = (shown.Canvas.Node, shown.Canvas.Size / 2f);
        var text = root.CreateChild("Text").Add(new TextRenderer
        {
            Text = string.Join('\n', Lines(mistakes).Take(MostLines).Prepend("The content was not built. Mend this, and press F5:")),
            Style = new() { Anchor = TextAnchor.UpperLeft, Alignment = TextAlignment.Left, CharacterSize = LetterSize },
            Color = Ink,
        });
        text.Node.LocalPosition = new(Margin - corner.X, corner.Y - Margin, -1f);

        var banner = new Rect(new(-corner.X, corner.Y - text.Bounds.Size.Y - 2f * Margin), corner);
        root.CreateChild("Banner").Add(new MeshRenderer { Mesh = Mesh.Quad(banner, Material.Opaque), Color = Paper });
    }

    static IEnumerable<string> Lines(string text) => Line().Matches(text).Select(line => line.Value.TrimEnd());

    // Up to 100 letters, which fit the narrowest window, broken between words where it has any.
    [GeneratedRegex(@"\S.{0,99}(?=\s|$)|\S{100}")]
    private static partial Regex Line();

    sealed class Shown
    {
        public Canvas? Canvas;
    }
}
