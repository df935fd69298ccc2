namespace Quarn.Locations;

/// <summary>The lock of the squirrel's room.</summary>
public sealed class TreePuzzle : CombinationLock;
