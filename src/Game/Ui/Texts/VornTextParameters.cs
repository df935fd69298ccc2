namespace Quarn.Ui;

/// <summary>How a text view sets its text. An em is the character size times the font size, divided by 10.</summary>
public sealed record VornTextParameters
{
    [Authored] public float CharacterSize { get; init; } = 0.1f;

    [Authored] public int FontSize { get; init; } = 40;

    [Authored] public float LineSpacing { get; init; } = 1f;

    [Authored] public TextAlignment Alignment { get; init; }

    [Authored] public float TabSize { get; init; } = 4f;

    [Authored] public FontStyle FontStyle { get; init; }

    /// <summary>Colour tags tint. Their colours are multiplied by <see cref="Color"/>, so make that white for them.</summary>
    [Authored] public bool RichText { get; init; } = true;

    [Authored] public Font Font { get; init; } = new();

    [Authored] public Color Color { get; init; } = Color.Parse("#3B2545");

    internal TextStyle ToStyle(TextAnchor anchor) => new()
    {
        Anchor = anchor,
        CharacterSize = CharacterSize,
        FontSize = FontSize,
        LineSpacing = LineSpacing,
        Alignment = Alignment,
        TabSize = TabSize,
        FontStyle = FontStyle,
        Font = Locale.FontFor(Font),
    };
}
