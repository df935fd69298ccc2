namespace Quarn.Tests;

/// <summary>Lets a test's content refer to things in both ways.</summary>
sealed class Referrer : Component
{
    [Authored] public List<Node> Nodes { get; set; } = [];

    [Authored] public ThingReference? Thing { get; set; }
}
