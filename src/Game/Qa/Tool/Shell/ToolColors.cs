/*
 * Holds one palette, parsed once, with a helper that picks a colour for a log entry and one that
 * writes a colour into a text view.
 */
namespace Quarn.Qa;

/// <summary>The colours of the tool's buttons and texts.</summary>
static class ToolColors
{
    public static readonly Color Plain = Color.Parse("#F6E0BC");
    public static readonly Color Chosen = Color.Parse("#F9CF63");
    public static readonly Color Red = Color.Parse("#F4AFA6");
    public static readonly Color Green = Color.Parse("#C5E3AC");
    public static readonly Color Cyan = Color.Parse("#B0E0DC");
    public static readonly Color Grey = Color.Parse("#EFE7DA");

    public static readonly Color Ink = Color.Parse("#3B2545");
    public static readonly Color FaintInk = Color.Parse("#A99AA6");
    public static readonly Color RedInk = Color.Parse("#B8334C");
    public static readonly Color GreenInk = Color.Parse("#3C7D4A");

    /// <summary>
    /// IsError is asked before the level, so an error is red whatever its level says.
    /// </summary>
    public static Color Of(LogEntry entry) => entry.IsError ? Red : entry.Level == LogLevel.Warning ? Chosen : Plain;

    /// <summary>For a view without a text style, which would overrule it.</summary>
    public static void SetInk(this VornTextView view, Color color)
    {
        var text = view.TextComponent;
        // Only the colour is replaced in the copied parameters. The comparison spares an
        // assignment when QAScreenText asks for the same colour frame after frame.
        if (text.Parameters.Color != color) text.Parameters = text.Parameters with { Color = color };
    }
}
