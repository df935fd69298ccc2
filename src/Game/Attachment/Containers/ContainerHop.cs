namespace Quarn.Attachment;

/// <summary>How a thing gets to its place in a container.</summary>
/// <param name="From">Where the thing was released, in the container's space, still in front of everything.</param>
/// <param name="InstantSortAtLerptime">The share of the way after which it is behind the rim.</param>
public readonly record struct ContainerHop(Vector3 From, float HeightOffset = 1.5f, float InstantSortAtLerptime = 0.5f);
