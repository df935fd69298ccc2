namespace Quarn.Core;

/// <summary>A colour in the settings, whose name content may write for an <see cref="OptionalColor"/>.</summary>
public class NamedColor : Asset
{
    [Authored] public Color Color = Color.White;
}
