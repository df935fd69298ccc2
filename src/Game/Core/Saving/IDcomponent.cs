namespace Quarn.Core;

/// <summary>Who a saved thing is: the scene that first held it and its number there. It never changes.</summary>
public sealed record IDcomponent(string? OriginalScene, uint SceneID)
{
    /// <summary>Stands in for the scene of things that were made in play.</summary>
    public const string Instantiated = "Instantiated";

    /// <summary>Of a thing that has no number yet.</summary>
    public static IDcomponent Empty { get; } = new(null, 0);

    public bool HasData => !string.IsNullOrEmpty(OriginalScene) || SceneID != 0;

    public override string ToString() => $"{OriginalScene}{SceneID}";
}
