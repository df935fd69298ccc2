using Quarn.Places;

namespace Quarn.ContentBuilder;

/// <summary>That one scene, or all templates and settings together, were found flawless.</summary>
/// <param name="Scenes">The titles of all scenes that the check read. It holds until one of them changes.</param>
/// <param name="Stamp">Of the files of these scenes.</param>
/// <param name="Files">What the scene adds to the default states.</param>
sealed record Verdict(List<string> Scenes, string Stamp, List<ShippedFile> Files);
