namespace Quarn.Engine;

/// <summary>A mistake in content. The message is written for its author.</summary>
public sealed class ContentException(string message, SourceLine? where = null) : Exception(message)
{
    /// <summary>The mistake's place; null when the code that catches the exception knows it better.</summary>
    public SourceLine? Where { get; } = where;
}
