namespace Quarn.Locations;

/// <summary>Marks an item as one of the toys that the toy house's stand counts.</summary>
public sealed class CombinationPuzzleItem : Component;
