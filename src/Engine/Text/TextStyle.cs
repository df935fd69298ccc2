namespace Quarn.Engine;

/// <summary>The point of a text's box that lies on its node.</summary>
public enum TextAnchor
{
    UpperLeft, UpperCenter, UpperRight,
    MiddleLeft, MiddleCenter, MiddleRight,
    LowerLeft, LowerCenter, LowerRight,
}

/// <summary>How shorter lines stand beside the longest.</summary>
public enum TextAlignment { Left, Center, Right }

[Flags]
public enum FontStyle { Normal = 0, Bold = 1, Italic = 2 }

/// <summary>How a text is set. Change it with <c>with</c>.</summary>
public sealed record TextStyle
{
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
}
