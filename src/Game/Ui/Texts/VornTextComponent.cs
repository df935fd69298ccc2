/*
 * Compares what a view wants shown with what was shown last, and only on a difference fits the
 * text again and writes it to the TextRenderer on the view's node. Fitting goes across first, then
 * down, so the vertical cut also counts the line breaks that wrapping put in. VornTextView calls
 * Update from its layout and from SetText.
 */
namespace Quarn.Ui;

/// <summary>Fits a text into its view's rectangle and hands it to the renderer, whenever either has changed.</summary>
public sealed class VornTextComponent
{
    /// <summary>What becomes of a line that is too long. Resize also shrinks a text that is too high.</summary>
    public enum TextFitMode { OverFlow = 0, Wrap = 1, Truncate = 2, Resize = 3 }

    public enum VerticalWrapMode { Truncate = 0, Overflow = 1 }

    const float Rounding = 1e-3f;

    [Authored] public TextFitMode HorizontalTextFitMode;
    [Authored] public VerticalWrapMode VerticalTextFitMode = VerticalWrapMode.Overflow;
    [Authored] public VornTextParameters Parameters = new();

    (string, VornTextParameters, TextAnchor, Vector2, TextFitMode, VerticalWrapMode) shown;

    /// <summary>Colour tags are shown as they are written, whatever the parameters say.</summary>
    internal bool ShowsTags { get; set; }

    public void Update(string text, VornView owner)
    {
        // Whole steps of a thousandth, so that float noise in the layout does not cause a new fit.
        var roughSize = Vector2.Round(owner.Size / Rounding);
        var wanted = (text, Parameters, owner.Anchor, roughSize, HorizontalTextFitMode, VerticalTextFitMode);
        // Parameters are a record and compare by value. ShowsTags is not compared, so set it
        // before the first call.
        if (wanted == shown) return;

        shown = wanted;
        var mesh = owner.Node.GetOrAdd<TextRenderer>();
        var style = Parameters.ToStyle(owner.Anchor) with { ReadsColorTags = Parameters.RichText && !ShowsTags };
        (mesh.Text, mesh.Style) = Fit(text, style, owner.Size);
        mesh.Color = Parameters.Color;
    }

    (string Text, TextStyle Style) Fit(string text, TextStyle style, Vector2 room)
    {
        // Also keeps the divisions by DrawnSize below from meeting zero.
        if (text == "" || style.DrawnSize <= 0f) return ("", style);

        (text, style) = HorizontalTextFitMode switch
        {
            TextFitMode.OverFlow => (text, style),
            TextFitMode.Wrap => (TextCuts.Wrap(text, style, room.X / style.DrawnSize), style),
            TextFitMode.Truncate => (TextCuts.Truncate(text, style, room.X / style.DrawnSize), style),
            TextFitMode.Resize => (text, Resized(text, style, room)),
            _ => throw new ArgumentOutOfRangeException(nameof(HorizontalTextFitMode)),
        };
        return (VerticalTextFitMode == VerticalWrapMode.Truncate ? TruncateVertical(text, style, room.Y) : text, style);
    }

    static TextStyle Resized(string text, TextStyle style, Vector2 room)
    {
        var shares = room / Vector2.Max(Locale.CalculateTextDimensions(text, style, style.DrawnSize), new(Rounding));
        // Room 3 by 1 for a text 4 by 1 gives shares 0.75 and 1, so font size 40 becomes 30.
        // Rounding keeps an exact fit from being floored one size lower.
        var size = MathF.Floor(MathF.Min(shares.X, shares.Y) * style.FontSize + Rounding);
        return style with { FontSize = Math.Clamp(size, 1f, style.FontSize) };
    }

    static string TruncateVertical(string text, TextStyle style, float height)
    {
        // One line always stays, even if it is higher than the room.
        var lines = text.Count('\n') + 1;
        while (lines > 1 && style.HeightOf(lines) * style.DrawnSize > height + Rounding) lines--;
        return TextCuts.FirstLines(text, lines);
    }
}
