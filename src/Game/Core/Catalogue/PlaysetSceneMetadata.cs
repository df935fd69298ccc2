namespace Quarn.Core;

/// <summary>Tells which scenes a location's elevator leads to.</summary>
public sealed class PlaysetSceneMetadata : Asset
{
    [Authored] public string Title = "";

    /// <summary>Titles; the first is the location's elevator scene.</summary>
    [Authored] public string[] ElevatorScenes = [];
}
