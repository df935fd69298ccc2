namespace Quarn.Locations;

/// <summary>One set of a <see cref="TheatricCurtain"/>: its handle, its scenery and its props.</summary>
public sealed class ToggleSet
{
    /// <summary>A prop, and the world y at which it stands on stage.</summary>
    public readonly record struct SetObject([property: Authored] ThingReference Object, [property: Authored] float StageY);

    /// <summary>The world y at which the props of the other sets wait.</summary>
    public const float ParkingY = 50f;

    [Authored] public TheatricCurtainTrigger? Trigger;

    /// <summary>The scenery, active only while the set is up.</summary>
    [Authored] public Node? ToggleStuff;

    [Authored] public SetObject[] SetObjects = [];

    internal void Show(bool isUp)
    {
        ToggleStuff?.Active = isUp;
        foreach (var (reference, stageY) in SetObjects)
        {
            if (reference.FindInPlay() is not { } prop || IsPlayedWith(prop)) continue;

            prop.Node.Y = isUp ? stageY : ParkingY;
            prop.DepthSorting.Sort();
        }
    }

    // What a child has moved stays where it was put, and a throne does not leave with the king on it.
    static bool IsPlayedWith(ComponentContainer prop) =>
        prop is PlaysetObject { Touched: true } or PlaysetObject { IsBeingTouched: true }
        || prop.DepthSorting is { IsAttached: true } or { AttachedBases.Count: > 0 };
}
