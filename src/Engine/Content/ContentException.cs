namespace Quarn.Engine;

/// <summary>A mistake in content. The message is written for its author.</summary>
public sealed class ContentException(string message, SourceLine? where = null) : Exception(message)
{
    /// <summary>None when whoever catches it knows the place better.</summary>
    public SourceLine? Where { get; } = where;
}
