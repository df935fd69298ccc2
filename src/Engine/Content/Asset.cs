namespace Quarn.Engine;

/// <summary>A typed record from content/settings. A game has one of each, shared and never copied.</summary>
public abstract class Asset
{
    /// <summary>The name that content gave it; empty for one that was written in place.</summary>
    public string Name { get; internal set; } = "";
}
