namespace Quarn.Objects;

/// <summary>
/// What a fall is for, which tells where the thing may land and how it finds room there. By default, somebody has let go of it.
/// </summary>
public readonly record struct FallPurpose
{
    /// <summary>Back to where a press has found the thing, however little room is there.</summary>
    public static readonly FallPurpose PutBack = new() { IsPutBack = true };

    /// <summary>Out of a jar or a machine, but into no bin or seat.</summary>
    public static readonly FallPurpose HandedOut =
        new() { SeeksRoom = true, Barred = LayerFlags.Trashbin | LayerFlags.CashSpot | LayerFlags.Chair | LayerFlags.Bed };

    public bool IsPutBack { get; private init; }

    /// <summary>No child has chosen the spot, so the thing lands beside all that lies there.</summary>
    public bool SeeksRoom { get; private init; }

    /// <summary>What the thing hops down from, to free ground before it.</summary>
    public ComponentContainer? Furniture { get; private init; }

    LayerFlags Barred { get; init; }

    WorldSurface? Full { get; init; }

    /// <param name="full">The part of the furniture that has no room: the thing doesn't land there again.</param>
    public static FallPurpose HopDown(ComponentContainer furniture, WorldSurface? full) => new()
    {
        SeeksRoom = true,
        Barred = ~(LayerFlags.Normal | LayerFlags.Ice | LayerFlags.Water),
        Furniture = furniture,
        Full = full,
    };

    public bool Allows(ComponentContainer place) => !Barred.Holds(place.Node.Layer) && place != Full && !IsHiddenRug(place);

    // Behind the furniture, the thing would stay hidden.
    bool IsHiddenRug(ComponentContainer place) =>
        Furniture is { Node: var front } && place is WorldSurface { OwnerItem: { IsRug: true, Node: var rug } }
        && rug.Z > front.Z && !front.IsWithin(rug);
}
