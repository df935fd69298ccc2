using Topten.RichTextKit;

namespace Quarn.VectorArt;

/// <summary>The way into the text library, which joins and orders letters, falls back on other fonts and finds breaks.</summary>
static class Shaper
{
    /// <summary>The library's units for one em.</summary>
    public const float Em = 100f;

    /// <param name="width">In ems; null for lines of any length.</param>
    public static TextBlock Shape(string text, TextStyle style, TextDirection direction, float? width = null)
    {
        var block = new TextBlock
        {
            FontMapper = Typefaces.Shared,
            BaseDirection = direction,
            Alignment = Topten.RichTextKit.TextAlignment.Left,
            MaxWidth = width * Em,
        };
        block.AddText(text, new Style
        {
            FontFamily = style.Font.Family,
            FontSize = Em,
            FontWeight = style.FontStyle.HasFlag(FontStyle.Bold) ? Typefaces.BoldWeight : Typefaces.NormalWeight,
        });
        return block;
    }

    /// <summary>
    /// The direction of the text's first letter, used for all lines: an Arabic line may begin with a Latin name.
    /// </summary>
    public static TextDirection DirectionOf(string text, TextStyle style)
    {
        if (System.Text.Ascii.IsValid(text)) return TextDirection.LTR;

        // A full stop has no direction of its own, so at the very beginning it takes that of the text.
        return Shape($".{text}", style, TextDirection.Auto).Lines[0].Runs.First(run => run.Start == 0).Direction;
    }
}
