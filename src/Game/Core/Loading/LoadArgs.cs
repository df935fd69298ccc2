namespace Quarn.Core;

/// <summary>What a change of place tells its listeners. Derive from it to tell them more.</summary>
public class LoadArgs
{
    public string SceneName { get; set; } = "";
}
