namespace Quarn.Places;

/// <summary>What it takes to make a placed thing that can travel, without reading the scene that it comes from.</summary>
/// <param name="Path">As its scene's author wrote it.</param>
/// <param name="Parts">The ids of its parts, in the order of <see cref="ThingParts.Of"/>.</param>
public sealed record Traveller(IDcomponent Id, string Path, Template? Template, List<IDcomponent> Parts)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>The node to copy: in its first scene the placed one, which is at hand, and elsewhere its template's.</summary>
    public Node? Original =>
        Template is null || Id.OriginalScene == PlaysetPlugin.CurrentSceneName ? Id.FindPlaced() : Template.Root;
}
