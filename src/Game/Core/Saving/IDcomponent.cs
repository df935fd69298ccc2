namespace Quarn.Core;

/// <summary>A saved thing's id: the scene that first held it and its number there. It never changes.</summary>
public sealed record IDcomponent(string? OriginalScene, uint SceneID)
{
    /// <summary>Stands in for the scene of things that were made in play.</summary>
    public const string Instantiated = "Instantiated";

    /// <summary>The id of a thing that has not been given one yet.</summary>
    public static IDcomponent Empty { get; } = new(null, 0);

    public bool HasData => !string.IsNullOrEmpty(OriginalScene) || SceneID != 0;

    public override string ToString() => $"{OriginalScene}{SceneID}";
}
