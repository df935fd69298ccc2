namespace Quarn.Core;

/// <summary>A colour in the settings, whose name content may write for an <see cref="OptionalColor"/>.</summary>
public abstract class NamedColor : Asset
{
    public abstract Color Color { get; }
}
