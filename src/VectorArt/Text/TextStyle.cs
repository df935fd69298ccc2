namespace Quarn.VectorArt;

/// <summary>The point of a text's box that lies on its node.</summary>
public enum TextAnchor
{
    UpperLeft, UpperCenter, UpperRight,
    MiddleLeft, MiddleCenter, MiddleRight,
    LowerLeft, LowerCenter, LowerRight,
}

/// <summary>How shorter lines stand beside the longest. For a text that runs from the right, it is mirrored.</summary>
public enum TextAlignment { Left, Center, Right }

[Flags]
public enum FontStyle { Normal = 0, Bold = 1, Italic = 2 }

/// <summary>A family of fonts. Letters that it lacks are taken from others.</summary>
/// <param name="LineHeight">In ems, and the same in all languages, so that a screen keeps its shape.</param>
public sealed record Font([property: Authored] string Family, [property: Authored] float LineHeight = 1.35f)
{
    public Font() : this("Quicksand") { }

    /// <summary>Prefers the fonts in a folder to the system's. Call it before the first text is set.</summary>
    public static void Bring(string folder) => Typefaces.Shared.Bring(folder);
}

/// <summary>How a text is set. Change it with <c>with</c>.</summary>
public sealed record TextStyle
{
    [Authored] public Font Font { get; init; } = new();

    [Authored] public TextAnchor Anchor { get; init; } = TextAnchor.MiddleCenter;

    [Authored] public TextAlignment Alignment { get; init; } = TextAlignment.Center;

    [Authored] public float CharacterSize { get; init; } = 1f;

    [Authored] public float FontSize { get; init; } = 10f;

    /// <summary>A multiple of the font's own.</summary>
    [Authored] public float LineSpacing { get; init; } = 1f;

    /// <summary>From one tab stop to the next, in spaces.</summary>
    [Authored] public float TabSize { get; init; } = 4f;

    [Authored] public FontStyle FontStyle { get; init; }

    /// <summary>What stands between &lt;color=#RRGGBB&gt; and &lt;/color&gt; is tinted. Off for typed texts.</summary>
    [Authored] public bool ReadsColorTags { get; init; } = true;

    /// <summary>The size of an em, in the node's units.</summary>
    public float DrawnSize => CharacterSize * FontSize / 10f;

    /// <summary>In ems.</summary>
    public float HeightOf(int lines) => Font.LineHeight * (1f + (lines - 1) * LineSpacing);
}
