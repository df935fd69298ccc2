namespace Quarn.Locations;

/// <summary>The lock of the octopus's chest.</summary>
public sealed class AmusementParkOctopusPuzzle : CombinationLock;
