namespace Quarn.Locations;

/// <summary>The robot cafe's crocodile.</summary>
public sealed class WaffleMaker : BakingMachine;
